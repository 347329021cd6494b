/*
 * Hands the username and email address to Mixpanel whenever the stored user changes, once there is
 * a user id.
 */
import {useRedux} from '@app/store'
import {selectUser} from '@app/store/selectors'
import {eventLogger} from '@platform/eventLogger'
import {useEffect} from 'react'

/** Tells the analytics how the player is called. */
export function useIdentity(): void {
  const user = useRedux(selectUser)
  useEffect(() => {
    const {userId, profile} = user
    if (!userId) return
    try {
      eventLogger.getLibrary('mixpanel')?.setProfile({
        $name: profile?.username,
        $email: profile?.email?.address,
      })
    } catch (error) {
      // An error of the analytics is logged and stops here, so the screen goes on.
      eventLogger.error(error)
    }
  }, [user])
}
