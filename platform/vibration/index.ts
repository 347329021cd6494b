import {isBrowser} from '@platform/device/os'
import {Vibration} from 'react-native'

/** Once, for as long as the system likes. */
export function vibrate(): void {
  // A browser refuses until the player has touched the page, and complains.
  if (isBrowser && navigator.userActivation?.hasBeenActive === false) return
  Vibration.vibrate()
}
