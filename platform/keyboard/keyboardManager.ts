import {isBrowser, isIOS} from '@platform/device/os'
import {makeListeners} from '@platform/listeners/makeListeners'
import {useSyncExternalStore} from 'react'

let isOn = false
const listeners = makeListeners()

/**
 * On iPhones the keyboard covers what lies under it. While this is on, scroll
 * views make room for it; screens that do so themselves switch it off.
 */
export const keyboardManager = {
  setEnabled(isEnabled: boolean): void {
    isOn = isEnabled && isIOS && !isBrowser
    listeners.tell()
  },
}

export const useMakesRoomForKeyboard = (): boolean =>
  useSyncExternalStore(
    listeners.add,
    () => isOn,
    () => isOn,
  )
