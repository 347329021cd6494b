import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {load} from '@app/loading/load'
import type {GolfThunk} from '@app/store'
import {setLeagueInvites} from '@app/store/slices/leagues'
import {fetchGroupInvites} from '@app/store/thunks/leagues'
import {useRead} from '@platform/reads/useRead'
import {session} from '@platform/session'
import {ServiceFailure} from '@services/shared/answered'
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
    if (invites.length > 0 || !isOwn || !isOpen) return
    const made = await publicInvite(groupId)
    if (made?.error) throw new ServiceFailure(made.error)
    if (made) dispatch(setLeagueInvites({invites: [{...made.result, groupId}]}))
  }

/** Loads what the members of a league pass on to their friends. */
export function useGroupInvite({groupId}: {groupId: string | undefined}) {
  const read = useRead(
    load('invite', [groupId], () => loadInvite(groupId ?? '')),
  )
  const [lateId, setLateId] = useState<string>()
  useEffect(() => {
    const timer = setTimeout(setLateId, LONGEST_WAIT_MS, groupId)
    return () => clearTimeout(timer)
  }, [groupId])
  return {...read, isLoading: read.isLoading && lateId !== groupId}
}
