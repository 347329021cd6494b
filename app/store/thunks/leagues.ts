import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import {session} from '@platform/session'
import {createAsyncThunk} from '@reduxjs/toolkit'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group} from '@services/shared/records'
import type {ServiceError} from '@services/shared/results'
import keyBy from 'lodash/keyBy'
import {
  setGroupsFromResponse,
  setLeagueInvites,
  setLeagues,
} from '../slices/leagues'
import {setHasLoadedAllLeagues} from '../slices/ui'
import type {GolfThunk} from '../store'

/** Renews a finished league for the next season. */
export const repeatLeague = createAsyncThunk<
  {newGroup?: Group},
  string,
  {rejectValue: ServiceError}
>('leagues/repeatLeague', async (groupId, {rejectWithValue}) => {
  const isSamePlayer = session.rememberPlayer()
  const {error, newGroup} = await managers
    .get('groupManager')
    .repeatGroup({groupId})
  // It is no league of the next player.
  if (!isSamePlayer()) return rejectWithValue({})
  return error ? rejectWithValue(error) : {newGroup}
})

export const fetchGroupsForGroupIds =
  ({groupIds}: {groupIds: readonly string[] | undefined}): GolfThunk =>
  async (dispatch, _, {batch}) => {
    const ids = GroupUtil.removeInitializedFromIdArray(groupIds)
    if (ids.length === 0) return
    const {groups, error} = await answered(
      managers.get('groupManager').getGroups({groupIds: ids}),
    )
    // A refusal doesn't mean that the player has no league.
    if (error) return
    batch(() => {
      dispatch(setLeagues({leagues: keyBy(groups, '_id')}))
      // A royale alone says nothing of the player's leagues.
      const isRoyale = ({type}: Group) => type === res.Groups.Type.SubContest
      if (groups?.length && groups.every(isRoyale)) return
      dispatch(setHasLoadedAllLeagues({hasLoadedAllLeagues: true}))
    })
  }

/** The royale groups of a contest. */
export const fetchGroupsForContest =
  ({contestId}: {contestId: string}): GolfThunk =>
  async dispatch => {
    const {groups} = await answered(
      managers.get('groupManager').getGroupsForSubContest({contestId}),
    )
    if (groups?.length) dispatch(setGroupsFromResponse({groups}))
  }

/** A league's screen does without its invite, so a failure goes unsaid. */
export const fetchGroupInvites =
  ({groupId, groupType}: {groupId?: string; groupType: string}): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    if (!TypingUtil.isStringWithLength(groupType)) return
    try {
      const {invites} = await managers
        .get('userManager')
        .getGroupInvites({groupId, type: groupType})
      if (invites?.length) dispatch(setLeagueInvites({invites}))
    } catch {}
  }
