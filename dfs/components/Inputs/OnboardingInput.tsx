/*
 * Draws a single-line field that keeps no text of its own: value comes in from the caller and each
 * edit goes out through onChangeText. FieldProps is the part of the props that PhoneInput takes as
 * well. The remaining props are spread first, so what is set after them wins.
 */
import {
  TextInput,
  type TextInputElement,
  type TextInputProps,
} from '@platform/primitives'
import type {Ref} from 'react'
import {View} from 'react-native'
import {themedStyles} from './styles'

/** What a form may set of the field itself. */
export type FieldProps = Pick<
  TextInputProps,
  | 'onChangeText'
  | 'placeholder'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoComplete'
  | 'editable'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onBlur'
  | 'onKeyPress'
  | 'maxLength'
  | 'style'
  | 'testID'
  | 'accessibilityLabel'
> & {
  error?: boolean
  inputRef?: Ref<TextInputElement>
}

/** The text field of the forms. */
export function OnboardingInput({
  value = '',
  error = false,
  highlight = false,
  autoCapitalize = 'none',
  autoCorrect = false,
  inputRef,
  style,
  onChangeText,
  ...props
}: FieldProps &
  Pick<
    TextInputProps,
    'value' | 'secureTextEntry' | 'keyboardType' | 'textContentType'
  > & {
    /** Wins over an error. */
    highlight?: boolean
  }) {
  // Later styles win: the caller's style overrides the base, and the error and highlight styles
  // override both. A missing value becomes an empty string, so the field stays controlled. With
  // the email keyboard "ab " is reported as "ab"; other keyboards keep the blank.
  return (
    <View style={themedStyles.container}>
      <TextInput
        {...props}
        ref={inputRef}
        value={value}
        // Keyboards add a blank to an address that they suggest.
        onChangeText={text =>
          onChangeText?.(
            props.keyboardType === 'email-address' ? text.trim() : text,
          )
        }
        multiline={false}
        autoCapitalize={autoCapitalize}
        autoCorrect={autoCorrect}
        style={[
          themedStyles.field,
          style,
          error && themedStyles.error,
          highlight && themedStyles.highlight,
        ]}
      />
    </View>
  )
}
