/*
 * Passes React Native's keyboard events on under the shared names, reduced to where the keyboard
 * was and will be.
 */
import {Keyboard as SystemKeyboard} from 'react-native'
import type {Keyboard} from './types'

export type {KeyboardMove} from './types'

const EVENTS = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const

export const keyboard: Keyboard = {
  dismiss: () => SystemKeyboard.dismiss(),
  // A phone's field keeps its presses to itself.
  dismissBeside: () => SystemKeyboard.dismiss(),

  on(moment, listener) {
    const subscription = SystemKeyboard.addListener(EVENTS[moment], event =>
      listener({from: event.startCoordinates, to: event.endCoordinates}),
    )
    // Removes this one listener only, so every call of `on` needs its own stop.
    return () => subscription.remove()
  },
}
