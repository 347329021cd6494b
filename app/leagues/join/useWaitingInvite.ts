import {store, useRedux} from '@app/store'
import {selectInviteId} from '@app/store/selectors'
import {resetInvite} from '@app/store/slices/invite'
import {session} from '@platform/session'
import {useEffect, useEffectEvent, useRef} from 'react'
import {useJoinLeague} from './useJoinLeague'

/**
 * A player joins the league of an invite, also of one that had to wait for the log-in. Until
 * that has come to an end the invite stays: the server may end the session first.
 */
export function useWaitingInvite(): void {
  const inviteId = useRedux(selectInviteId)
  const {joinLeague} = useJoinLeague()
  const earlier = useRef<Promise<void>>(undefined)
  const join = useEffectEvent(async (id: string) => {
    const isStillIn = session.rememberPlayer()
    await earlier.current
    if (isStillIn()) await joinLeague({inviteId: id})
    const isNewest = selectInviteId(store.getState()) === id
    if (session.now() && isStillIn() && isNewest) store.dispatch(resetInvite())
  })

  // One that is opened while another league is being joined has its turn after it.
  useEffect(() => {
    if (inviteId) earlier.current = join(inviteId)
  }, [inviteId])
}
