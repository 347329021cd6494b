import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import type {TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateEmail, validatePassword} from '@services/onboarding/validators'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {Logo} from '../kit/Logo'
import {OnboardingButton} from '../kit/OnboardingButton'
import {TextField} from '../kit/TextField'
import type {OnboardingScreen} from '../routes'
import {useValidateInput} from './useValidateInput'

const {customAppEvents, Navigation} = res

const TEXTS = 'onboarding.validation'

/** E-mail address and password of a new account; the user name comes next. */
export function SignUp({navigation}: OnboardingScreen<'OnboardingSignUp'>) {
  useAnalytics(customAppEvents.accountCreationEmailView)
  const i18n = useI18n()
  const {state, handleInputChange} = useOnboardingContext()
  const {emailAddress, password, confirmPassword} = state
  const {validateSignUpForm} = useValidateInput()
  const passwordField = useRef<TextInputElement>(null)
  const confirmationField = useRef<TextInputElement>(null)

  // What the player reads changes when a field is left, not while typing.
  const [isEmailValid, setIsEmailValid] = useState(true)
  const [isPasswordValid, setIsPasswordValid] = useState(true)
  const [isMatching, setIsMatching] = useState(true)
  const checkEmail = () => {
    const isValid = validateEmail(emailAddress)
    setIsEmailValid(isValid)
    return isValid
  }
  const checkPassword = () => {
    const isValid = validatePassword(password)
    setIsPasswordValid(isValid)
    return isValid
  }
  const checkMatch = () => setIsMatching(confirmPassword === password)

  const submit = () => {
    if (validateSignUpForm(state)) {
      navigation.navigate(Navigation.OnboardingSignUpUserName)
    }
  }

  return (
    <FormContainer>
      <View style={commonStyles.subContainer}>
        <View style={commonStyles.groupMiddle}>
          <Logo />
          <View style={commonStyles.textFieldsContainer}>
            <TextField
              placeholder={i18n.t('onboarding.signUp.emailAddress')}
              value={emailAddress ?? ''}
              onChangeText={handleInputChange('emailAddress')}
              message={
                isEmailValid ? undefined : i18n.t(`${TEXTS}.enterValidEmail`)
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
              placeholder={i18n.t('onboarding.signUp.pickPassword')}
              value={password ?? ''}
              onChangeText={handleInputChange('password')}
              message={
                isPasswordValid
                  ? undefined
                  : i18n.t(`${TEXTS}.enterValidPassword`)
              }
              secureTextEntry
              autoComplete="new-password"
              textContentType="newPassword"
              returnKeyType="next"
              blurOnSubmit={false}
              onBlur={checkPassword}
              onSubmitEditing={() => {
                if (checkPassword()) confirmationField.current?.focus()
              }}
            />
            <TextField
              ref={confirmationField}
              placeholder={i18n.t('onboarding.signUp.confirmPassword')}
              value={confirmPassword ?? ''}
              onChangeText={handleInputChange('confirmPassword')}
              message={
                isMatching ? undefined : i18n.t(`${TEXTS}.passwordMustMatch`)
              }
              secureTextEntry
              autoComplete="new-password"
              textContentType="newPassword"
              returnKeyType="done"
              blurOnSubmit={false}
              onBlur={checkMatch}
              onSubmitEditing={() => {
                checkMatch()
                submit()
              }}
            />
            <View style={commonStyles.buttonSpace}>
              <OnboardingButton
                styleMode="light"
                text={i18n.t('onboarding.linkFlow.continueButton')}
                containerStyle={commonStyles.buttonSize}
                onPress={submit}
              />
            </View>
          </View>
        </View>
      </View>
    </FormContainer>
  )
}
