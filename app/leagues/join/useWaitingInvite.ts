import {store, useRedux} from '@app/store'
import {selectInviteId} from '@app/store/selectors'
import {resetInvite} from '@app/store/slices/invite'
import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {useEffect, useEffectEvent} from 'react'
import {useJoinLeague} from './useJoinLeague'

/**
 * A player joins the league of an invite, also of one that had to wait for the log-in. Until
 * that has come to an end the invite stays: the server may end the session first.
 */
export function useWaitingInvite(): void {
  const inviteId = useRedux(selectInviteId)
  const {joinLeague} = useJoinLeague()
  const join = useEffectEvent(async (id: string) => {
    const isSamePlayer = session.rememberPlayer()
    await joinLeague({inviteId: id})
    if (session.now() && isSamePlayer()) store.dispatch(resetInvite())
  })

  useEffect(() => {
    if (inviteId) start(join(inviteId))
  }, [inviteId])
}
