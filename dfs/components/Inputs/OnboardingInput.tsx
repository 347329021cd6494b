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
  | 'returnKeyType'
  | 'onSubmitEditing'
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
  ...props
}: FieldProps &
  Pick<
    TextInputProps,
    | 'value'
    | 'secureTextEntry'
    | 'keyboardType'
    | 'textContentType'
    | 'editable'
  > & {
    /** Wins over an error. */
    highlight?: boolean
  }) {
  return (
    <View style={themedStyles.container}>
      <TextInput
        {...props}
        ref={inputRef}
        value={value}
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
