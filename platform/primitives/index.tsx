/*
 * Wraps the system's text, spinner, text field and scroll view with shared defaults. The first
 * three imports are there for their effects: loading this module is what sets them up. Defaults
 * stand before the spread props, so a caller's value wins; what stands after them is worked out
 * from the props and has the last word.
 */
import './meantPress'
import './mouseScroll'
import './pressByKey'
import {isBrowser} from '@platform/device/os'
import {phoneFont} from '@platform/fonts/phoneFont'
import {useMakesRoomForKeyboard} from '@platform/keyboard/keyboardManager'
import type {Ref} from 'react'
import {
  type ActivityIndicatorProps,
  type ScrollViewProps,
  ActivityIndicator as SystemActivityIndicator,
  ScrollView as SystemScrollView,
  Text as SystemText,
  TextInput as SystemTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native'
import {selecting} from './selecting'
import {useOwnKeyboard} from './useOwnKeyboard'

/** The system's elements with this app's defaults; each may be overruled. */

const drawn: typeof phoneFont = isBrowser ? style => style : phoneFont

/**
 * The style comes after the props because drawn() has already taken in the caller's style; in a
 * browser it returns it unchanged.
 */
export function Text(props: TextProps & {ref?: Ref<SystemText>}) {
  return (
    <SystemText
      allowFontScaling={false}
      {...props}
      style={drawn(props.style)}
    />
  )
}

/** Also who hears the screen knows that something is on its way. */
export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <SystemActivityIndicator accessibilityLabel="Loading" {...props} />
)

/**
 * The ref is taken out of the props so that it passes through useOwnKeyboard first. On phones
 * isBrowser && … is false, and spreading false adds nothing.
 */
export function TextInput({
  ref,
  ...props
}: TextInputProps & {ref?: Ref<SystemTextInput>}) {
  return (
    <SystemTextInput
      ref={useOwnKeyboard(ref)}
      allowFontScaling={false}
      selectionColor="#1B4966"
      {...props}
      {...selecting(props)}
      // A browser's field knows no press of its own.
      {...(isBrowser && {onClick: props.onPressIn})}
      style={drawn(props.style)}
    />
  )
}

export function ScrollView(
  props: ScrollViewProps & {ref?: Ref<SystemScrollView>},
) {
  // Only a default: a caller can still set automaticallyAdjustKeyboardInsets itself.
  const makesRoom = useMakesRoomForKeyboard()
  return (
    <SystemScrollView
      showsVerticalScrollIndicator={false}
      automaticallyAdjustKeyboardInsets={makesRoom}
      {...props}
    />
  )
}

export type {ScrollViewProps, TextInputProps, TextProps}
export type TextInputElement = SystemTextInput
export type ScrollViewElement = SystemScrollView
