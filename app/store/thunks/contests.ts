/*
 * Loads contests and their choices into the store. Each thunk hands its news two functions: one
 * asks the server and returns the bare list, the other stores the list that the read passes on.
 * Contests are asked for by GraphQL and choices through their manager. A failed request rejects to
 * the caller, and nothing is stored then.
 */
import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {ContestTypeVariant} from '@app/constants/variants'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfContest} from '@services/shared/records'
import {required} from '@services/shared/required'
import {GetContests, GetUpdatedContest} from '../documents/contests'
import {choiceNews, contestNews} from '../news'
import {addChoices} from '../slices/choices'
import {setContests, updateContest} from '../slices/contests'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

/**
 * The document that fetchContest uses unless told otherwise. Query and operation name belong
 * together, so a caller replaces both at once.
 */
const wholeContest = {
  query: GetUpdatedContest,
  operationName: 'GetUpdatedContest',
}

type ContestsFilter = {
  graphQlUrl: string | undefined
  contestStatuses?: readonly string[]
  contestIds?: readonly string[]
}

/**
 * Stores the wagering contests and resolves to all of them, whatever their
 * type; to nothing without an address.
 */
export const fetchContests =
  ({
    graphQlUrl,
    contestStatuses,
    contestIds,
  }: ContestsFilter): GolfThunk<GolfContest[] | undefined> =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(graphQlUrl)) return undefined
    // A missing or empty list leaves its key out and doesn't go out as an empty filter: statuses
    // ['active'] with no ids gives {statuses: ['active']}. This works because spreading undefined
    // or 0 adds no key.
    const variables = {
      ...(contestStatuses?.length && {statuses: contestStatuses}),
      ...(contestIds?.length && {ids: contestIds}),
    }
    return contestNews.read(
      async () => {
        const answer = await askGraphQL<{contests: GolfContest[]}>(graphQlUrl, {
          query: GetContests,
          operationName: res.Query.GetContests,
          variables,
        })
        return required(answer.contests)
      },
      contests => {
        const wagering = contests.filter(
          ({type}) => type === ContestTypeVariant.wagering,
        )
        dispatch(setContests({contests: wagering}))
      },
    )
  }

/** One that is stored already, with or without its questions' ids. */
export const fetchContest =
  (contestId: string, document = wholeContest): GolfThunk =>
  async dispatch => {
    // The address comes from the configuration at the time of the call and not from the caller, as
    // it does in fetchContests. Asking by a list of one id brings a list back, so the first item
    // is taken.
    await contestNews.read(
      async () => {
        const answer = await askGraphQL<{contests: GolfContest[]}>(
          configNow()?.defaults?.urls?.graphql ?? '',
          {...document, variables: {ids: [contestId]}},
        )
        return required(answer.contests)
      },
      ([contest]) => dispatch(updateContest({contest})),
    )
  }

export const fetchChoicesFromContestIdAndChoiceIds =
  ({
    contestId,
    choiceIds,
  }: {
    contestId: string | undefined
    choiceIds: string[]
  }): GolfThunk =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(contestId)) return
    // Checked at run time in spite of the type. An empty array passes this check, so it is still
    // sent to the server.
    if (!Array.isArray(choiceIds)) return
    await choiceNews.read(
      async () => {
        const {choices} = await answered(
          managers.get('choiceManager').getChoices({contestId, choiceIds}),
        )
        return required(choices)
      },
      choices => dispatch(addChoices({choices})),
    )
  }
