/*
 * Makes a thunk that asks for one question of one contest and adds its choices to the store, which
 * is where callers find them.
 */
import type {GolfThunk} from '@app/store'
import {addChoices} from '@app/store/slices/choices'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import type {GolfChoice} from '@services/shared/records'

const GetQuestionChoices = `query GetQuestionChoices(
  $contestId: String
  $questionId: String
) {
  contests(input: { ids: [$contestId] }) {
    questions(input: { ids: [$questionId] }) {
      choices { raw }
    }
  }
}`

type Answer = {
  contests: {questions?: {choices?: {raw: GolfChoice}[]}[]}[]
}

/** Stores all choices of a question. */
export const fetchQuestionChoices =
  (
    url: string,
    variables: {contestId: string; questionId: string},
  ): GolfThunk =>
  async dispatch => {
    const {contests} = await askGraphQL<Answer>(url, {
      query: GetQuestionChoices,
      operationName: 'GetQuestionChoices',
      variables,
    })
    // One id of each kind is asked for, so the first of each list is the one meant. A missing
    // contest or question leaves an empty list.
    const choices = contests?.[0]?.questions?.[0]?.choices ?? []
    dispatch(addChoices({choices: choices.map(({raw}) => raw)}))
  }
