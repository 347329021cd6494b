import {Palette} from '@app/theme/Palette'
import {PeltoText} from '@app/ui/PeltoText'
import {Notice} from '@platform/notice/Notice'
import {
  TextInput,
  type TextInputElement,
  type TextInputProps,
} from '@platform/primitives'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {type Ref, type RefObject, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {useCurrentAttempts} from '../session/attempts'

/** What the system should know, to offer the right keyboard and texts. */
const kinds = {
  email: {
    keyboardType: 'email-address',
    autoComplete: 'email',
    textContentType: 'emailAddress',
  },
  password: {
    secureTextEntry: true,
    autoComplete: 'current-password',
    textContentType: 'password',
  },
  newPassword: {
    secureTextEntry: true,
    autoComplete: 'new-password',
    importantForAutofill: 'no',
    textContentType: 'newPassword',
    blurOnSubmit: false,
  },
  username: {autoComplete: 'username', textContentType: 'username'},
} satisfies Record<string, TextInputProps>

type FormFieldProps = Omit<TextInputProps, 'style' | 'onBlur'> & {
  ref?: Ref<TextInputElement>
  /** Which field of the form that all onboarding screens fill. */
  name:
    | 'emailAddress'
    | 'username'
    | 'password'
    | 'confirmPassword'
    | 'resetPasswordEmailAddress'
    | 'newPassword'
    | 'newPasswordConfirm'
  kind: keyof typeof kinds
  /** What is wrong with its text; the player reads it once they have left the field. */
  problem?: string | false
  /** The player reads it from the first letter on. */
  isProblemLive?: boolean
  /** Where the return key leads once nothing is wrong. */
  next?: RefObject<TextInputElement | null>
}

/**
 * A field of an onboarding form. Its message has room of its own, so that
 * nothing moves under the finger that is about to press the button.
 */
export function FormField({
  name,
  kind,
  problem,
  isProblemLive = false,
  next,
  onSubmitEditing,
  ...input
}: FormFieldProps) {
  const {state, handleInputChange} = useOnboardingContext()
  const {isBusy} = useCurrentAttempts()
  const [hasLeft, setHasLeft] = useState(false)
  const message = (isProblemLive || hasLeft) && problem
  const change = handleInputChange(name)

  return (
    <>
      <View style={[commonStyles.textInputBox, styles.box]}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          aria-label={input.placeholder}
          placeholderTextColor={Palette.onboarding.textInput.placeholderText}
          value={state[name] ?? ''}
          // What is read is what is sent.
          readOnly={isBusy}
          // Keyboards add a blank to an address that they suggest.
          onChangeText={text => change(kind === 'email' ? text.trim() : text)}
          returnKeyType={next ? 'next' : 'done'}
          blurOnSubmit={!next}
          {...kinds[kind]}
          {...input}
          onBlur={() => setHasLeft(true)}
          onSubmitEditing={event => {
            setHasLeft(true)
            if (!problem) next?.current?.focus()
            onSubmitEditing?.(event)
          }}
          style={[commonStyles.textInput, styles.input]}
        />
      </View>
      <View style={commonStyles.disclaimerBox}>
        {!!message && (
          <Notice>
            <PeltoText style={commonStyles.validationText}>{message}</PeltoText>
          </Notice>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  box: {marginBottom: 0},
  // The browser's own frame would be a box around a round field.
  input: {outlineStyle: 'solid', outlineWidth: 0},
})
