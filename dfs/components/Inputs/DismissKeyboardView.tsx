import {keyboard} from '@platform/keyboard'
import type {ReactElement} from 'react'
import {TouchableWithoutFeedback} from 'react-native'

/** A tap beside its fields and buttons closes the keyboard. */
export function DismissKeyboardView({children}: {children: ReactElement}) {
  return (
    <TouchableWithoutFeedback
      accessible={false}
      onPress={keyboard.dismissBeside}
    >
      {children}
    </TouchableWithoutFeedback>
  )
}
