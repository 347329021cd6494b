/*
 * Draws the e-mail log-in form: an address field, a password field, a submit button and a link to
 * the forgotten-password page. The state and the checks live in useEmailLogIn, and both inputs are
 * controlled by what it returns, so a keystroke goes into the hook and comes back as value and
 * error flag. The submit key of the password and the button call the same form.submit.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextLink} from '@dfs/components/Buttons/TextLink'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import type {TextInputElement} from '@platform/primitives'
import {useRef} from 'react'
import {View} from 'react-native'
import {themedStyles} from '../styles'
import {PasswordField} from './PasswordField'
import {useEmailLogIn} from './useEmailLogIn'

export function EmailLogin({email}: {email?: string}) {
  const i18nService = useI18nService()
  const {push} = useNavigation()
  // The prop only seeds the hook's state on the first render. A later change of it doesn't replace
  // what stands in the field.
  const form = useEmailLogIn(email)
  // Handed down to PasswordField, so that the "next" key of the address field can move the focus
  // there. It is null until that input is mounted, hence the optional call.
  const passwordInput = useRef<TextInputElement>(null)
  const emailLabel = i18nService.t('onboarding.logIn.email')

  // While isBusy holds, both fields and the button are locked, so the form keeps showing what was
  // submitted.
  return (
    <View style={themedStyles.form}>
      <View style={themedStyles.field}>
        <OnboardingInputHeader text={emailLabel} />
        <OnboardingInput
          testID="onboarding.logIn.email"
          accessibilityLabel={emailLabel}
          value={form.email}
          editable={!form.isBusy}
          error={form.isEmailWrong}
          autoComplete="email"
          keyboardType="email-address"
          textContentType="username"
          returnKeyType="next"
          onChangeText={form.setEmail}
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
      </View>
      <View style={themedStyles.field}>
        <PasswordField
          testID="onboarding.logIn.password"
          inputRef={passwordInput}
          label={i18nService.t('onboarding.logIn.password')}
          value={form.password}
          editable={!form.isBusy}
          error={form.isPasswordWrong}
          onChangeText={form.setPassword}
          onSubmitEditing={form.submit}
        />
      </View>
      <PrimaryButton
        testID="onboarding.logIn.submitButton"
        text={{i18nKey: 'onboarding.logIn.submitButton'}}
        disabled={!form.isValid || form.isBusy}
        style={themedStyles.button}
        onPress={form.submit}
      />
      <TextLink
        style={themedStyles.forgotPassword}
        onPress={() =>
          start(push({name: NAVIGATION_SCREENS.ONBOARDING.FORGOT_PASSWORD}))
        }
      >
        {i18nService.t('onboarding.logIn.forgotPasswordButton')}
      </TextLink>
    </View>
  )
}
