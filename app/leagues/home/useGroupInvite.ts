import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {type GolfThunk, useGolfDispatch} from '@app/store'
import {setLeagueInvites} from '@app/store/slices/leagues'
import {fetchGroupInvites} from '@app/store/thunks/leagues'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {useEffect, useState} from 'react'
import {publicInvite} from '../invitation/publicInvite'

/** In milliseconds: the league does without its invite, so it isn't waited for any longer. */
const LONGEST_WAIT_MS = 5000

/** A league whose creation ended too early has none, and its manager alone can make it. */
const loadInvite =
  (groupId: string): GolfThunk =>
  async (dispatch, getState) => {
    const groupType = res.Groups.Invite.Public
    const invites = await dispatch(fetchGroupInvites({groupId, groupType}))
    const league = getState().leagues[groupId]
    const isOwn = GroupUtil.isGroupManager(league, session.now()?.userId)
    const isOpen = league?.status === res.Groups.Status.Registration
    if (invites?.length !== 0 || !isOwn || !isOpen) return
    const made = await publicInvite(groupId)
    if (made?.state !== 'done') return
    dispatch(setLeagueInvites({invites: [{...made.result, groupId}]}))
  }

/** Loads what the members of a league pass on to their friends. */
export function useGroupInvite({groupId}: {groupId: string | undefined}) {
  const dispatch = useGolfDispatch()
  const [doneFor, setDoneFor] = useState<string>()

  useEffect(() => {
    if (!groupId) return
    let isCurrent = true
    const loading = dispatch(loadInvite(groupId))
    start(
      inTime(loading, LONGEST_WAIT_MS, undefined).finally(() => {
        if (isCurrent) setDoneFor(groupId)
      }),
    )
    return () => {
      isCurrent = false
    }
  }, [dispatch, groupId])

  return {isLoading: !!groupId && doneFor !== groupId}
}
