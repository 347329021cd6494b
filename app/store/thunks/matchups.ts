/*
 * Loads matchups into the store by group. The narrower thunks check their own arguments, build a
 * filter and hand it to fetchMatchups, which sends the one query they share and stores the result.
 * An argument that is missing ends the thunk quietly, without a request.
 */
import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import type {Matchup} from '@services/shared/records'
import {required} from '@services/shared/required'
import {getMatchupsForGroupAndContest} from '../documents/matchups'
import {matchupNews} from '../news'
import {setMatchups} from '../slices/matchups'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

/**
 * Goes out unchanged as the query's variables, so the keys have to keep the names that the
 * document declares.
 */
type Filter = {
  ids: readonly string[]
  contestIds?: readonly string[]
  /** Only this player's. */
  userId?: string
}
type Url = string | undefined

/** Without an address nothing is asked. */
export const fetchMatchups =
  (url: Url, variables: Filter): GolfThunk =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(url)) return
    await matchupNews.read(
      async () => {
        const {groups} = await askGraphQL<{
          groups: {matchups?: Matchup[]}[]
        }>(url, {
          query: getMatchupsForGroupAndContest,
          operationName: res.Query.GetMatchupsForGroupAndContest,
          variables,
        })
        // Joins the groups' lists into one: a group with m1 and m2 and another without the field
        // give [m1, m2]. The matchups no longer show here which group they came under.
        return required(groups).flatMap(({matchups = []}) => matchups)
      },
      matchups => dispatch(setMatchups({matchups})),
    )
  }

/**
 * The filter is spread after the ids: group a with {contestIds: ['golf-5']} asks for {ids: ['a'],
 * contestIds: ['golf-5']}. Left out, it adds no key, and the group alone decides.
 */
const fetchOfOneGroup =
  (url: Url, groupId: string | undefined, filter?: object): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    await dispatch(fetchMatchups(url, {ids: [groupId], ...filter}))
  }

export const fetchMatchupsForLeagueContest =
  ({
    groupId,
    contestId,
    graphQlUrl,
  }: {
    groupId: string | undefined
    contestId: string | undefined
    graphQlUrl: Url
  }): GolfThunk =>
  async dispatch => {
    // Stops here, as the list below would otherwise hold undefined for a contest.
    if (!TypingUtil.isStringWithLength(contestId)) return
    await dispatch(
      fetchOfOneGroup(graphQlUrl, groupId, {contestIds: [contestId]}),
    )
  }

export const fetchAllGroupMatchups = ({
  graphQlUrl,
  groupId,
}: {
  graphQlUrl: Url
  groupId: string | undefined
}): GolfThunk => fetchOfOneGroup(graphQlUrl, groupId)

export const fetchMatchupsForGroups =
  ({
    graphQlUrl,
    groupIds,
  }: {
    graphQlUrl: Url
    groupIds: readonly string[]
  }): GolfThunk =>
  async dispatch => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    // When no id is left there is no request, not one with an empty list.
    if (ids.length > 0) await dispatch(fetchMatchups(graphQlUrl, {ids}))
  }
