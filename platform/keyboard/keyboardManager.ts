import {isBrowser, isIOS} from '@platform/device/os'
import {useSyncExternalStore} from 'react'

let isOn = false
const listeners = new Set<() => void>()

/**
 * On iPhones the keyboard covers what lies under it. While this is on, scroll
 * views make room for it; screens that do so themselves switch it off.
 */
export const keyboardManager = {
  setEnabled(isEnabled: boolean): void {
    isOn = isEnabled && isIOS && !isBrowser
    for (const listener of [...listeners]) listener()
  },
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const useMakesRoomForKeyboard = (): boolean =>
  useSyncExternalStore(
    subscribe,
    () => isOn,
    () => isOn,
  )
