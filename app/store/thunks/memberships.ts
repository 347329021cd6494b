import {GroupUtil} from '@app/domain/groups'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Membership} from '@services/shared/records'
import {
  GetGroupsMembershipsForStandings,
  GetLeagueMembershipsForStandingsQuery,
} from '../documents/memberships'
import {setLeagueMemberships} from '../slices/leagueMemberships'
import {setHasLoadedAllLeagues} from '../slices/ui'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

type QueriedMembership = {
  /** The server's full record. */
  raw: Membership
  user?: {avatarURL?: string}
}
type QueriedGroups = {groups: {memberships?: QueriedMembership[]}[]}

const withPicture = ({raw, user}: QueriedMembership): Membership => ({
  ...raw,
  avatarURL: user?.avatarURL,
})

export const fetchStandingGroupMemberships =
  ({
    graphQlUrl,
    groupId,
  }: {
    graphQlUrl: string | undefined
    groupId: string | undefined
  }): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    if (!TypingUtil.isStringWithLength(graphQlUrl)) return
    const {groups} = await askGraphQL<QueriedGroups>(graphQlUrl, {
      query: GetLeagueMembershipsForStandingsQuery,
      operationName: 'GetLeagueMembershipsForStandings',
      variables: {leagueId: groupId},
    })
    const memberships = groups?.[0]?.memberships
    if (memberships) {
      dispatch(
        setLeagueMemberships({leagueMemberships: memberships.map(withPicture)}),
      )
    }
  }

export const fetchStandingGroupsMemberships =
  ({
    graphQlUrl,
    groupIds,
  }: {
    graphQlUrl: string | undefined
    groupIds: readonly string[]
  }): GolfThunk =>
  async dispatch => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    if (ids.length === 0 || !TypingUtil.isStringWithLength(graphQlUrl)) return
    const {groups} = await askGraphQL<QueriedGroups>(graphQlUrl, {
      query: GetGroupsMembershipsForStandings,
      operationName: 'GetGroupsMembershipsForStandings',
      variables: {groupIds: ids},
    })
    const memberships = (groups ?? []).flatMap(group => group.memberships ?? [])
    dispatch(
      setLeagueMemberships({leagueMemberships: memberships.map(withPicture)}),
    )
  }

export const fetchAllUsersMemberships =
  (user: {
    userId: string
    groupStatuses?: string[]
  }): GolfThunk<Membership[] | undefined> =>
  async dispatch => {
    const {memberships} = await answered(
      managers.get('groupManager').getAllMembershipsForUser(user),
    )
    if (memberships) {
      dispatch(setLeagueMemberships({leagueMemberships: memberships}))
    }
    // Then there are no leagues to wait for.
    if (memberships?.length === 0) {
      dispatch(setHasLoadedAllLeagues({hasLoadedAllLeagues: true}))
    }
    return memberships
  }
