import {Palette} from '@app/theme/Palette'
import {PeltoText} from '@app/ui/PeltoText'
import {TextInput, type TextInputElement} from '@platform/primitives'
import type {ComponentProps, Ref} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from './commonStyles'

type Props = Omit<ComponentProps<typeof TextInput>, 'style'> & {
  ref?: Ref<TextInputElement>
  /** What is wrong with the field's text, if anything is. */
  message?: string
}

/**
 * A field of an onboarding form. Its message has room of its own, so that
 * nothing moves under the finger that is about to press the button.
 */
export function TextField({message, ...input}: Props) {
  return (
    <View style={[commonStyles.textInputBox, styles.roomForMessage]}>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        aria-label={input.placeholder}
        placeholderTextColor={Palette.onboarding.textInput.placeholderText}
        {...input}
        style={[commonStyles.textInput, styles.input]}
      />
      {!!message && (
        <View style={commonStyles.disclaimerBox}>
          <PeltoText
            accessibilityRole="alert"
            style={commonStyles.validationText}
          >
            {message}
          </PeltoText>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  roomForMessage: {marginBottom: 32},
  // The browser's own frame would be a box around a round field.
  input: {outlineStyle: 'solid', outlineWidth: 0},
})
