import {useRedux} from '@app/store'
import {useLaunchInit} from './useLaunchInit'
import {useReturningUserPopup} from './useReturningUserPopup'

/**
 * Draws nothing, so that what arrives redraws no screen that doesn't show it. The loads all
 * start anew when the app has to catch up.
 */
export function LaunchLoads() {
  useReturningUserPopup()
  return <Loads key={useRedux(state => state.ui.catchUps)} />
}

function Loads(): null {
  useLaunchInit()
  return null
}
