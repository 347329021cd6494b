import {res} from '@app/constants/res'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfQuestion} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {GetQuestions} from '../documents/questions'
import {newestQuestions} from '../newest'
import {addQuestions, updateQuestions} from '../slices/questions'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

const {Available, Created} = res.Questions.Status

type Wanted = {
  /** The contest's; only the first one is read. */
  ids: readonly string[]
  questionIds?: readonly string[]
  questionLabels?: readonly string[]
  questionStatuses?: readonly string[]
}

/** With what live events have told of them meanwhile. */
export const readQuestions = (graphQLUrl: string, variables: Wanted) =>
  newestQuestions.read(async () => {
    const {contests} = await askGraphQL<{
      contests: {questions?: GolfQuestion[]}[]
    }>(graphQLUrl, {
      query: GetQuestions,
      operationName: res.Query.GetQuestions,
      variables,
    })
    return contests?.[0]?.questions
  })

export const fetchQuestionsByLabels =
  ({
    graphQLUrl,
    contestIds,
    labels,
  }: {
    graphQLUrl: string | undefined
    contestIds: readonly string[]
    labels: readonly string[] | undefined
  }): GolfThunk =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(graphQLUrl)) return
    if (!contestIds?.length || !labels?.length) return
    const questions = await readQuestions(graphQLUrl, {
      ids: contestIds,
      questionLabels: labels,
      questionStatuses: [Available],
    })
    if (questions.length > 0) {
      dispatch(updateQuestions({questions: keyBy(questions, '_id')}))
    }
  }

export const fetchQuestionsFromContestIdAndQuestionIds =
  ({
    contestId,
    questionIds,
  }: {
    contestId: string | undefined
    questionIds: string[]
  }): GolfThunk =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(contestId)) return
    if (!TypingUtil.isArrayWithLength<string>(questionIds)) return
    const questions = await newestQuestions.read(async () => {
      const answer = await answered(
        managers.get('questionManager').getQuestions({contestId, questionIds}),
      )
      return answer.questions
    })
    if (questions.length > 0) {
      const published = questions.filter(({status}) => status !== Created)
      dispatch(addQuestions({questions: published}))
    }
  }
