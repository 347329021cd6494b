import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {eventLogger} from '@platform/eventLogger'
import {keyboard} from '@platform/keyboard'
import type {TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateEmail} from '@services/onboarding/validators'
import {useQueryClient} from '@tanstack/react-query'
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {Logo} from '../kit/Logo'
import {H} from '../kit/measures'
import {OnboardingButton} from '../kit/OnboardingButton'
import {TextField} from '../kit/TextField'
import type {OnboardingScreen} from '../routes'
import {completeSignIn} from '../session/completeSignIn'
import {useAttempt} from '../session/useAttempt'
import {useSignIn} from '../session/useSignIn'
import {useValidateInput} from './useValidateInput'

const {customAppEvents, Navigation} = res

/** By e-mail and password. */
export function SignIn({navigation}: OnboardingScreen<'Login'>) {
  useAnalytics(customAppEvents.loginEmailView)
  const i18n = useI18n()
  const {state, handleInputChange} = useOnboardingContext()
  const {emailAddress, password} = state
  const [isEmailValid, setIsEmailValid] = useState(true)
  const passwordField = useRef<TextInputElement>(null)

  const queryClient = useQueryClient()
  const {signIn} = useSignIn(() => completeSignIn(queryClient))
  const {validateSignIn} = useValidateInput()
  const {isBusy, attempt} = useAttempt()

  const checkEmail = () => {
    const isValid = validateEmail(emailAddress)
    setIsEmailValid(isValid)
    return isValid
  }
  const submit = () => {
    keyboard.dismiss()
    // Only these two: the form may also hold an outside account from a sign-up
    // that was left half-way.
    const typed = {emailAddress, password}
    if (validateSignIn(typed)) attempt(() => signIn(typed))
  }
  const forgotPassword = () => {
    eventLogger.event(customAppEvents.loginEmailForgotPassword)
    navigation.navigate(Navigation.OnboardingForgotPassword, {
      signInEmail: emailAddress ?? undefined,
    })
  }

  return (
    <FormContainer>
      <View style={commonStyles.subContainer}>
        <View style={commonStyles.groupMiddle}>
          <Logo />
          <View style={[commonStyles.textFieldsContainer, styles.fields]}>
            <TextField
              placeholder={i18n.t('onboarding.signIn.enterEmail')}
              value={emailAddress ?? ''}
              onChangeText={handleInputChange('emailAddress')}
              message={
                isEmailValid
                  ? undefined
                  : i18n.t('onboarding.validation.enterValidEmail')
              }
              keyboardType="email-address"
              autoComplete="email"
              textContentType="emailAddress"
              returnKeyType="next"
              blurOnSubmit={false}
              onBlur={checkEmail}
              onSubmitEditing={() => {
                if (checkEmail()) passwordField.current?.focus()
              }}
            />
            <TextField
              ref={passwordField}
              placeholder={i18n.t('onboarding.signIn.enterPassword')}
              value={password ?? ''}
              onChangeText={handleInputChange('password')}
              secureTextEntry
              autoComplete="current-password"
              textContentType="password"
              returnKeyType="done"
              onSubmitEditing={submit}
            />
            <View style={commonStyles.buttonSpace}>
              <OnboardingButton
                styleMode="light"
                text={i18n.t('onboarding.signIn.submitButton')}
                containerStyle={commonStyles.buttonSize}
                isBusy={isBusy}
                onPress={submit}
              />
            </View>
            <Button
              accessibilityRole="link"
              hitSlop={12}
              onPress={forgotPassword}
            >
              <PeltoText
                i18nKey="onboarding.signIn.forgotPasswordButton"
                style={commonStyles.link}
              />
            </Button>
          </View>
        </View>
      </View>
    </FormContainer>
  )
}

const styles = StyleSheet.create({fields: {marginTop: 0.1 * H}})
