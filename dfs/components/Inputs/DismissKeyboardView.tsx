/*
 * Wraps one child so that a tap runs the caller's onPress first and then hands the same press
 * event to keyboard.dismissBeside.
 */
import {keyboard} from '@platform/keyboard'
import type {ReactElement} from 'react'
import {TouchableWithoutFeedback} from 'react-native'

/** A tap beside its fields and buttons closes the keyboard. */
export function DismissKeyboardView({
  onPress,
  children,
}: {
  onPress?: () => void
  /**
   * One element, not a list: TouchableWithoutFeedback accepts a single child.
   */
  children: ReactElement
}) {
  return (
    <TouchableWithoutFeedback
      accessible={false}
      focusable={false}
      onPress={press => {
        onPress?.()
        keyboard.dismissBeside(press)
      }}
    >
      {children}
    </TouchableWithoutFeedback>
  )
}
