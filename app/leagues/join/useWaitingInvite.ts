import {store, useRedux} from '@app/store'
import {selectInviteId} from '@app/store/selectors'
import {resetInvite} from '@app/store/slices/invite'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent} from 'react'
import {useJoinLeague} from './useJoinLeague'

/** Whoever had to log in first joins the league of the invite now. */
export function useWaitingInvite(): void {
  const inviteId = useRedux(selectInviteId)
  const {joinLeague} = useJoinLeague()
  const join = useEffectEvent((id: string) => start(joinLeague({inviteId: id})))

  useEffect(() => {
    if (!inviteId) return
    store.dispatch(resetInvite())
    join(inviteId)
  }, [inviteId])
}
