import {keyboard} from '@platform/keyboard'
import {useRequestResetPassword} from '@services/account/useRequestResetPassword'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {Logo} from '../kit/Logo'
import {H} from '../kit/measures'
import {OnboardingButton} from '../kit/OnboardingButton'
import {TextField} from '../kit/TextField'
import type {OnboardingScreen} from '../routes'
import {useAttempt} from '../session/useAttempt'
import {useValidateInput} from './useValidateInput'

/** Has an e-mail sent whose link leads to a new password. */
export function ForgotPassword({
  navigation,
  route,
}: OnboardingScreen<'OnboardingForgotPassword'>) {
  const signInEmail = route.params?.signInEmail
  const i18n = useI18n()
  const {state, handleInputChange, upsertField, clearFields} =
    useOnboardingContext()
  const {requestResetPassword} = useRequestResetPassword()
  const {validateRequestResetPassword} = useValidateInput()
  const {attempt} = useAttempt()

  useEffect(
    () => upsertField('resetPasswordEmailAddress', signInEmail ?? null),
    [signInEmail, upsertField],
  )
  // A refused request empties the form; what the field shows is what is sent.
  const resetPasswordEmailAddress =
    state.resetPasswordEmailAddress ?? signInEmail ?? null

  const submit = () => {
    keyboard.dismiss()
    const form = {...state, resetPasswordEmailAddress}
    if (!validateRequestResetPassword(form)) return
    const backToStart = () => {
      clearFields()
      navigation.popToTop()
    }
    attempt(() => requestResetPassword(form, backToStart, clearFields))
  }

  return (
    <FormContainer>
      <View style={commonStyles.groupMiddle}>
        <Logo />
        <View style={[commonStyles.textFieldsContainer, styles.fields]}>
          <TextField
            placeholder={i18n.t('onboarding.signIn.enterEmail')}
            value={resetPasswordEmailAddress ?? ''}
            onChangeText={handleInputChange('resetPasswordEmailAddress')}
            keyboardType="email-address"
            autoComplete="email"
            textContentType="emailAddress"
            returnKeyType="done"
            onSubmitEditing={submit}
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
    </FormContainer>
  )
}

const styles = StyleSheet.create({fields: {marginTop: 0.15 * H}})
