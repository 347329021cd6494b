import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import type {Matchup} from '@services/shared/records'
import {getMatchupsForGroupAndContest} from '../documents/matchups'
import {setMatchups} from '../slices/matchups'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

type Filter = {ids: string[]; contestIds?: string[]}
type Url = string | undefined

async function ask(url: string, variables: Filter) {
  const {groups} = await askGraphQL<{groups: {matchups?: Matchup[]}[]}>(url, {
    query: getMatchupsForGroupAndContest,
    operationName: res.Query.GetMatchupsForGroupAndContest,
    variables,
  })
  return groups
}

const fetchOfOneGroup =
  (url: Url, groupId: string | undefined, filter?: object): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId) || !TypingUtil.isStringWithLength(url))
      return
    const groups = await ask(url, {ids: [groupId], ...filter})
    const matchups = groups?.[0]?.matchups
    if (matchups) dispatch(setMatchups({matchups}))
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
    if (ids.length === 0 || !TypingUtil.isStringWithLength(graphQlUrl)) return
    const groups = await ask(graphQlUrl, {ids})
    if (!groups) return
    const matchups = groups.flatMap(group => group.matchups ?? [])
    dispatch(setMatchups({matchups}))
  }
