import {res} from '@app/constants/res'
import {ContestTypeVariant} from '@app/constants/variants'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfContest} from '@services/shared/records'
import {GetContests} from '../documents/contests'
import {newestContests} from '../newest'
import {addChoices} from '../slices/choices'
import {setContests} from '../slices/contests'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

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
    const contests = await newestContests.read(async () => {
      const answer = await askGraphQL<{contests: GolfContest[]}>(graphQlUrl, {
        query: GetContests,
        operationName: res.Query.GetContests,
        variables: {
          ...(contestStatuses?.length && {statuses: contestStatuses}),
          ...(contestIds?.length && {ids: contestIds}),
        },
      })
      return answer.contests
    })
    if (contests.length === 0) return []
    const wagering = contests.filter(
      ({type}) => type === ContestTypeVariant.wagering,
    )
    dispatch(setContests({contests: wagering}))
    return contests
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
    if (!Array.isArray(choiceIds)) return
    const {choices} = await answered(
      managers.get('choiceManager').getChoices({contestId, choiceIds}),
    )
    if (choices?.length) dispatch(addChoices({choices}))
  }
