import {useAppDispatch} from '@dfs/store'
import {start} from '@platform/async/start'
import {useEffect} from 'react'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {FCMService} from './FCMService'

/** Registers the device for push messages while a player is signed in. */
export function useFCMService(): void {
  const isSignedIn = useIsSignedIn()
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!isSignedIn) return
    let isOver = false
    let stop = () => {}
    start(async () => {
      stop = await FCMService.getInstance().initialize(dispatch)
      // The player has signed out before the device was registered.
      if (isOver) stop()
    })
    return () => {
      isOver = true
      stop()
    }
  }, [isSignedIn, dispatch])
}
