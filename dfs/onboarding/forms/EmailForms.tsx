/*
 * Draws the e-mail and password form of the sign-up. Values, validity and the busy state come from
 * useEmailSignUp, and each edit goes back to it, so the component itself keeps nothing but a
 * reference to the password input.
 */
import {SubmitButton} from '@dfs/components/Buttons/SubmitButton'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {WarningIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Notice} from '@platform/notice/Notice'
import {Text, type TextInputElement} from '@platform/primitives'
import {useRef} from 'react'
import {View} from 'react-native'
import {themedStyles} from '../styles'
import {PasswordField} from './PasswordField'
import {PasswordRules} from './PasswordRules'
import {useEmailSignUp} from './useEmailSignUp'

/** Signs up by e-mail and password; who has an account already is logged in. */
export function EmailForms() {
  const i18nService = useI18nService()
  // The single source for both fields. While its isBusy is true neither input can be edited, so
  // the values on screen stay as they were when the submit began.
  const form = useEmailSignUp()
  // Handed to PasswordField as inputRef, so that the next key on the e-mail keyboard can move the
  // focus there; until the input is mounted, that key does nothing.
  const passwordInput = useRef<TextInputElement>(null)
  const emailLabel = i18nService.t('onboarding.signUp.emailAddressHeader')

  // The outer errorLine view is drawn with or without an error, and the notice appears inside it.
  // The password rules show from the first character typed and hide again when the field is
  // emptied. The password keyboard and the button both end in form.submit.
  return (
    <View style={themedStyles.form}>
      <OnboardingInputHeader text={emailLabel} />
      <OnboardingInput
        testID="onboarding.signUp.emailAddress"
        accessibilityLabel={emailLabel}
        value={form.email}
        editable={!form.isBusy}
        error={form.isEmailWrong}
        autoComplete="email"
        keyboardType="email-address"
        textContentType="emailAddress"
        returnKeyType="next"
        onChangeText={form.changeEmail}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <View style={themedStyles.errorLine}>
        {form.isEmailWrong && (
          <Notice style={themedStyles.errorLine}>
            <WarningIcon width={scaledWidth(16)} color={COLORS.ERROR_ON_DARK} />
            <Text testID="onboarding.emailError" style={themedStyles.errorText}>
              {i18nService.t('onboarding.validation.enterValidEmail')}
            </Text>
          </Notice>
        )}
      </View>
      <PasswordField
        testID="onboarding.signUp.password"
        inputRef={passwordInput}
        label={i18nService.t('onboarding.signUp.pickPassword')}
        autoComplete="new-password"
        value={form.password}
        editable={!form.isBusy}
        onChangeText={form.changePassword}
        onSubmitEditing={form.submit}
      />
      <PasswordRules password={form.password} isShown={!!form.password} />
      <SubmitButton
        testID="onboarding.signUp.signUpButton"
        text={{i18nKey: 'onboarding.signUp.signUpButton'}}
        isValid={form.isValid}
        isBusy={form.isBusy}
        style={themedStyles.button}
        onPress={form.submit}
      />
    </View>
  )
}
