/*
 * Loads leagues, royale groups and invites, renews leagues, and decides when the app may stop
 * waiting for them. A wait ends with an answer or, through endWaitIfRefused, with a failure that
 * is final; the thunks for entries, memberships and royale cards use that helper too. Leagues and
 * royales share one news but end different waits: the former set hasLoadedAllLeagues, the latter
 * note the contest as answered.
 */
import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {isFinal} from '@platform/http/refusals'
import {session} from '@platform/session'
import {createAsyncThunk, type UnknownAction} from '@reduxjs/toolkit'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group, GroupInvite} from '@services/shared/records'
import {required} from '@services/shared/required'
import type {ServiceError} from '@services/shared/results'
import keyBy from 'lodash/keyBy'
import {leagueNews} from '../news'
import type {GolfRootState} from '../rootReducer'
import {
  setGroupsFromResponse,
  setLeagueInvites,
  setLeagues,
} from '../slices/leagues'
import {noteAnswered, setHasLoadedAllLeagues} from '../slices/ui'
import type {GolfDispatch, GolfThunk} from '../store'
import {subjects} from '../subjects'

/**
 * One ready-made action for all who end this wait, and the default of endWaitIfRefused.
 */
export const endLeaguesWait = setHasLoadedAllLeagues({
  hasLoadedAllLeagues: true,
})

/** Then what is stored is all there is to show. */
export const endWaitIfRefused =
  (dispatch: GolfDispatch, endWait: UnknownAction = endLeaguesWait) =>
  (failure: unknown): never => {
    // Any other failure leaves the wait open, so a later attempt can still end it. The error is
    // thrown on in both cases; a caller's catch thus never turns a failure into a result.
    if (isFinal(failure)) dispatch(endWait)
    throw failure
  }

/** Renews a finished league for the next season. */
export const repeatLeague = createAsyncThunk<
  {newGroup?: Group},
  string,
  {rejectValue: ServiceError}
>('leagues/repeatLeague', async (groupId, {rejectWithValue}) => {
  // Has to be taken before the request: afterwards it would remember whoever is signed in by then,
  // and the check below could not notice a change.
  const isSamePlayer = session.rememberPlayer()
  const {error, newGroup} = await managers
    .get('groupManager')
    .repeatGroup({groupId})
  // It is no league of the next player.
  if (!isSamePlayer()) return rejectWithValue({})
  // The service reports an error inside its result, and this turns it into a rejected action that
  // carries the error. A change of player rejects with an empty one instead.
  return error ? rejectWithValue(error) : {newGroup}
})

/** Royales may come before it is known what the player is in. */
const tellsOfLeagues = (
  groups: readonly Group[],
  {leagueMemberships, user}: GolfRootState,
): boolean =>
  groups.length === 0 ||
  groups.some(({type}) => type !== res.Groups.Type.SubContest) ||
  Object.values(leagueMemberships).some(({userId}) => userId === user.userId)

export const fetchGroupsForGroupIds =
  ({groupIds}: {groupIds: readonly string[] | undefined}): GolfThunk =>
  async (dispatch, getState, {batch}) => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    // Leaves the wait as it is. For a player without any membership, fetchAllUsersMemberships has
    // ended it by itself.
    if (ids.length === 0) return
    const take = (groups: Group[]) =>
      batch(() => {
        dispatch(setLeagues({leagues: keyBy(groups, '_id')}))
        // The state is read now and not before the request, so memberships that came meanwhile
        // count. The wait stays open in one case: all groups are royales and no stored membership
        // belongs to this player, so leagues may still follow.
        if (tellsOfLeagues(groups, getState())) dispatch(endLeaguesWait)
      })
    const ask = async () => {
      const {groups} = await answered(
        managers.get('groupManager').getGroups({groupIds: ids}),
      )
      return required(groups)
    }
    await leagueNews.read(ask, take).catch(endWaitIfRefused(dispatch))
  }

/** The royale groups of a contest. */
export const fetchGroupsForContest =
  ({contestId}: {contestId: string}): GolfThunk =>
  async dispatch => {
    const ask = async () => {
      const {groups} = await answered(
        managers.get('groupManager').getGroupsForSubContest({contestId}),
      )
      return required(groups)
    }
    const take = (groups: Group[]) => {
      // An empty answer leaves the slice alone; that the contest has no royales is told by the
      // note below.
      if (groups.length > 0) dispatch(setGroupsFromResponse({groups}))
    }
    const endWait = noteAnswered([subjects.royales(contestId)])
    // A final refusal sends the note from within the catch, a success sends it on the next line,
    // and any other failure sends none.
    await leagueNews.read(ask, take).catch(endWaitIfRefused(dispatch, endWait))
    dispatch(endWait)
  }

/** What the members of a league pass on to their friends. */
export const fetchGroupInvites =
  ({
    groupId,
    groupType,
  }: {
    groupId: string
    groupType: string
  }): GolfThunk<GroupInvite[]> =>
  async dispatch => {
    // Goes straight to the service, without news or a wait. A missing list counts as empty, and an
    // empty one isn't stored: earlier invites stay in the store while the caller gets [].
    const {invites = []} = await answered(
      managers.get('userManager').getGroupInvites({groupId, type: groupType}),
    )
    if (invites.length > 0) dispatch(setLeagueInvites({invites}))
    return invites
  }
