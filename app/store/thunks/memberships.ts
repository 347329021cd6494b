/*
 * Loads who is in which league, from two sides: everybody in given leagues, for the standings, or
 * all memberships of one player. Both sides pass through the same news into the same slice. The
 * standings loads ask by GraphQL, add pictures and remove members who are no longer in a league.
 * The load for one player goes through the group manager, removes nothing, and helps to end the
 * wait for leagues.
 */
import {GroupUtil} from '@app/domain/groups'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Membership} from '@services/shared/records'
import {required} from '@services/shared/required'
import {
  GetGroupsMembershipsForStandings,
  GetLeagueMembershipsForStandingsQuery,
} from '../documents/memberships'
import {membershipNews} from '../news'
import {
  deleteLeagueMembership,
  setLeagueMemberships,
} from '../slices/leagueMemberships'
import {noteAnswered} from '../slices/ui'
import type {GolfThunk} from '../store'
import {subjects} from '../subjects'
import {askGraphQL} from './askGraphQL'
import {endLeaguesWait, endWaitIfRefused} from './leagues'

/**
 * The picture comes beside the record and not in it; fetchWithPictures joins the two before
 * anything is stored.
 */
type QueriedMembership = {
  /** The server's full record. */
  raw: Membership
  user?: {avatarURL?: string}
}

/** Everybody in some leagues. Who was in one of them before has left it, perhaps unheard. */
const fetchWithPictures =
  (
    url: string | undefined,
    request: Parameters<typeof askGraphQL>[1],
  ): GolfThunk =>
  async (dispatch, getState) => {
    if (!TypingUtil.isStringWithLength(url)) return
    // Taken before the request on purpose. A membership stored while the answer is on its way
    // isn't in this list, so it can't be deleted for being absent from an answer that is older
    // than itself.
    const before = Object.values(getState().leagueMemberships)
    await membershipNews.read(
      async () => {
        const {groups} = await askGraphQL<{
          groups: {memberships?: QueriedMembership[]}[]
        }>(url, request)
        return required(groups)
          .flatMap(({memberships = []}) => memberships)
          .map(({raw, user}) => ({...raw, avatarURL: user?.avatarURL}))
      },
      leagueMemberships => {
        dispatch(setLeagueMemberships({leagueMemberships}))
        const ids = new Set(leagueMemberships.map(({_id}) => _id))
        // The leagues are taken from the memberships that came, not from the request. A league
        // that came back without members is therefore neither noted as answered nor searched for
        // those who left.
        const leagueIds = new Set(leagueMemberships.map(one => one.groupId))
        dispatch(noteAnswered([...leagueIds].map(subjects.members)))
        for (const {_id: memberId, groupId} of before) {
          // Say m1 and m2 were stored for league a and m3 for league b, and the answer holds only
          // m1. Then m2 is deleted, while m3 stays because nothing was heard of b.
          if (leagueIds.has(groupId) && !ids.has(memberId)) {
            dispatch(deleteLeagueMembership({memberId}))
          }
        }
      },
    )
  }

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
    // This document takes one leagueId where the one for several takes groupIds; each variable has
    // to keep the name its own document declares.
    const request = {
      query: GetLeagueMembershipsForStandingsQuery,
      operationName: 'GetLeagueMembershipsForStandings',
      variables: {leagueId: groupId},
    }
    await dispatch(fetchWithPictures(graphQlUrl, request))
  }

export const fetchStandingGroupsMemberships =
  ({
    graphQlUrl,
    groupIds,
  }: {
    graphQlUrl: string | undefined
    groupIds: readonly string[] | undefined
  }): GolfThunk =>
  async dispatch => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    // Ends before the request, so with no ids left no membership is touched.
    if (ids.length === 0) return
    const request = {
      query: GetGroupsMembershipsForStandings,
      operationName: 'GetGroupsMembershipsForStandings',
      variables: {groupIds: ids},
    }
    await dispatch(fetchWithPictures(graphQlUrl, request))
  }

export const fetchAllUsersMemberships =
  (user: {userId: string; groupStatuses?: string[]}): GolfThunk<Membership[]> =>
  async (dispatch, getState) => {
    const ask = async () => {
      const {memberships} = await answered(
        managers.get('groupManager').getAllMembershipsForUser(user),
      )
      return required(memberships)
    }
    const take = (leagueMemberships: Membership[]) => {
      dispatch(setLeagueMemberships({leagueMemberships}))
      // Read after the request, so leagues that arrived in the meantime count. If one of the
      // memberships points to a league not stored yet, the wait goes on, and
      // fetchGroupsForGroupIds can end it. With no memberships at all `every` is true, and the
      // wait ends at once.
      const {leagues} = getState()
      // Those of a player who is only in royales may have come before.
      if (leagueMemberships.every(({groupId}) => groupId in leagues)) {
        dispatch(endLeaguesWait)
      }
    }
    // Resolves to the memberships for callers that go on with them. After a final refusal no
    // league ids will come from here, so the wait ends, and the caller still gets the error.
    return membershipNews.read(ask, take).catch(endWaitIfRefused(dispatch))
  }
