/*
 * Loads questions along two paths and puts them into the store. One asks a GraphQL address for the
 * questions of a contest, the other asks the question manager for ids that are already known. Both
 * hand questionNews.read a request and a callback that stores its result. The thunk for labels
 * checks its input and leaves the rest to fetchQuestions.
 */
import {res} from '@app/constants/res'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfQuestion} from '@services/shared/records'
import {required} from '@services/shared/required'
import keyBy from 'lodash/keyBy'
import {GetQuestions} from '../documents/questions'
import {questionNews} from '../news'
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

export const fetchQuestions =
  (graphQLUrl: string, variables: Wanted): GolfThunk<GolfQuestion[]> =>
  async dispatch =>
    questionNews.read(
      async () => {
        const {contests} = await askGraphQL<{
          contests: {questions?: GolfQuestion[]}[]
        }>(graphQLUrl, {
          query: GetQuestions,
          operationName: res.Query.GetQuestions,
          variables,
        })
        // An empty list of contests, or a first contest without questions, counts as no questions
        // and gives []; only contests itself is required.
        return required(contests)[0]?.questions ?? []
      },
      questions =>
        dispatch(updateQuestions({questions: keyBy(questions, '_id')})),
    )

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
    // Without an address, contest ids or labels this resolves without a request, so it can be
    // dispatched before these values are known.
    if (!TypingUtil.isStringWithLength(graphQLUrl)) return
    if (!contestIds?.length || !labels?.length) return
    const wanted = {
      ids: contestIds,
      questionLabels: labels,
      questionStatuses: [Available],
    }
    await dispatch(fetchQuestions(graphQLUrl, wanted))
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
    await questionNews.read(
      async () => {
        const {questions} = await answered(
          managers
            .get('questionManager')
            .getQuestions({contestId, questionIds}),
        )
        // Of a question a that is created and a question b that is locked, only b gets through to
        // addQuestions.
        return required(questions).filter(({status}) => status !== Created)
      },
      questions => dispatch(addQuestions({questions})),
    )
  }
