/*
 * Lets a player choose a new password, typed twice, and submits it with the code from the e-mail.
 * useResetPasswordForm keeps both entries and derives what the page shows from them: whether the
 * rules are met, whether the entries match and whether the button works. The address and the code
 * arrive as props, and both may be absent.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {
  HeroComponent,
  HeroComponentTypes,
} from '@dfs/components/Hero/HeroComponent'
import {HeroHeader} from '@dfs/components/Hero/HeroHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useI18nService} from '@dfs/useCases/useService'
import {isAndroid} from '@platform/device/os'
import {Text, type TextInputElement} from '@platform/primitives'
import {useRef} from 'react'
import {View} from 'react-native'
import {PasswordField} from '../forms/PasswordField'
import {PasswordRuleIndicator} from '../forms/PasswordRuleIndicator'
import {PasswordRules} from '../forms/PasswordRules'
import {themedStyles} from '../styles'
import {useResetPasswordForm} from './useResetPasswordForm'

const TEXTS = 'onboarding.resetPassword'

/** Takes a new password for the code from the e-mail. */
export function ResetPassword(props: {emailAddress?: string; code?: string}) {
  const i18nService = useI18nService()
  const form = useResetPasswordForm(props)
  // Lets the first field's next key move on to the confirmation. It is null until that field is
  // mounted, hence the optional chaining where it is used.
  const confirmationInput = useRef<TextInputElement>(null)

  // Two empty fields count as a match in the form, so the indicator waits until something is typed
  // as confirmation. Its row is there from the start with the fixed height of themedStyles.rules,
  // so the button does not jump when the indicator appears.
  return (
    <FormPage>
      <HeroHeader>
        <HeroComponent
          type={HeroComponentTypes.TITLE}
          title={i18nService.t(`${TEXTS}.createNew`)}
        />
      </HeroHeader>
      <View style={themedStyles.form}>
        {/* Anybody can send the link to a new password, for an account of their own. */}
        {!!props.emailAddress && (
          <Text style={themedStyles.caption}>{props.emailAddress}</Text>
        )}
        <PasswordField
          label={i18nService.t(`${TEXTS}.choosePasswordHeader`)}
          autoComplete="new-password"
          value={form.password}
          editable={!form.isBusy}
          returnKeyType="next"
          onChangeText={form.setPassword}
          onSubmitEditing={() => {
            // Moving on waits for the rules, so that nobody repeats a password which could not be
            // submitted anyway.
            if (form.meetsRules) confirmationInput.current?.focus()
          }}
        />
        <PasswordRules password={form.password} />
        <PasswordField
          inputRef={confirmationInput}
          label={i18nService.t(`${TEXTS}.confirmPasswordHeader`)}
          autoComplete="new-password"
          value={form.confirmation}
          editable={!form.isBusy}
          onChangeText={form.setConfirmation}
          onSubmitEditing={form.confirm}
        />
        <View style={themedStyles.rules}>
          {!!form.confirmation && (
            <PasswordRuleIndicator
              message={i18nService.t('onboarding.validation.passwords.match')}
              satisfied={form.isMatch}
            />
          )}
        </View>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.confirmButton`}}
          disabled={!form.maySubmit}
          style={themedStyles.button}
          onPress={form.confirm}
        />
      </View>
    </FormPage>
  )
}

// useForgotPassword pushes this same constant with emailAddress and code as passProps, so those
// two names must stay in step with the props above.
ResetPassword.screenName = NAVIGATION_SCREENS.ONBOARDING.RESET_PASSWORD
ResetPassword.options = isAndroid
  ? pageOptions('onboarding.resetPassword.topBarText')
  : undefined
