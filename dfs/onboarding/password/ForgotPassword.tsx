/*
 * Shows the two steps of a password request on one page: first the e-mail address, then the code
 * that was sent to it. useForgotPassword holds the state, and its asksForCode picks both the view
 * and the subtitle. The page calls the hook once and spreads the result into the view on show, so
 * the address outlives the switch between them. A complete code leads on to the page for the new
 * password; nothing here checks it with the server.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextLink} from '@dfs/components/Buttons/TextLink'
import {CodeInput} from '@dfs/components/CodeInput/CodeInput'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TitleHeader} from '@dfs/components/Hero/TitleHeader'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useI18nService} from '@dfs/useCases/useService'
import {View} from 'react-native'
import {themedStyles} from '../styles'
import {useForgotPassword} from './useForgotPassword'

const TEXTS = 'onboarding.forgotPassword'

/**
 * Both views take the hook's whole result as their props, so a field renamed in useForgotPassword
 * shows up here as a type error.
 */
type Form = ReturnType<typeof useForgotPassword>

/** Sends a code by e-mail, and takes it. */
export function ForgotPassword() {
  const form = useForgotPassword()
  return (
    <FormPage>
      <ForgotPasswordHeader showCodeInput={form.asksForCode} />
      <View style={themedStyles.form}>
        {form.asksForCode ? <CodeView {...form} /> : <EmailView {...form} />}
      </View>
    </FormPage>
  )
}

function ForgotPasswordHeader({showCodeInput}: {showCodeInput: boolean}) {
  const i18nService = useI18nService()
  return (
    <TitleHeader
      title={i18nService.t(`${TEXTS}.header`)}
      subtitle={i18nService.t(
        showCodeInput ? `${TEXTS}.enterEmailCodeCopy` : `${TEXTS}.copy`,
      )}
    />
  )
}

/**
 * The keyboard's send key calls requestPassword even while the button is disabled; the hook itself
 * refuses an invalid address. The text link goes to the code input without sending anything, which
 * suits a player who already has a code.
 */
function EmailView(form: Form) {
  const i18nService = useI18nService()
  const label = i18nService.t(`${TEXTS}.email`)
  return (
    <>
      <View style={themedStyles.field}>
        <OnboardingInputHeader text={label} />
        <OnboardingInput
          accessibilityLabel={label}
          value={form.email}
          editable={!form.isBusy}
          autoComplete="email"
          keyboardType="email-address"
          textContentType="emailAddress"
          returnKeyType="send"
          onChangeText={form.setEmail}
          onSubmitEditing={form.requestPassword}
        />
      </View>
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.submitEmail`}}
        disabled={!form.isEmailValid || form.isBusy}
        style={themedStyles.button}
        onPress={form.requestPassword}
      />
      <TextLink
        style={themedStyles.forgotPassword}
        onPress={form.goToCodeInput}
      >
        {i18nService.t(`${TEXTS}.goToCodeInput`)}
      </TextLink>
    </>
  )
}

/**
 * The button needs exactly codeLength characters: with a length of 6, "12345" leaves it disabled.
 * It has no busy state, because choosePassword only opens the next page. The link below sends
 * nothing itself; it returns to the e-mail step, where a code can be requested again.
 */
function CodeView(form: Form) {
  const i18nService = useI18nService()
  const label = i18nService.t(`${TEXTS}.codeInput`)
  return (
    <>
      <View style={themedStyles.field}>
        <OnboardingInputHeader text={label} />
        <CodeInput
          accessibilityLabel={label}
          value={form.code}
          length={form.codeLength}
          onChangeText={form.setCode}
        />
      </View>
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.resetPassword`}}
        disabled={form.code.length !== form.codeLength}
        style={themedStyles.button}
        onPress={form.choosePassword}
      />
      <TextLink
        style={themedStyles.forgotPassword}
        onPress={form.goBackToForgotPasswordInstructions}
      >
        {i18nService.t(`${TEXTS}.resendCode`)}
      </TextLink>
    </>
  )
}

ForgotPassword.screenName = NAVIGATION_SCREENS.ONBOARDING.FORGOT_PASSWORD
ForgotPassword.options = pageOptions('onboarding.forgotPassword.title')
