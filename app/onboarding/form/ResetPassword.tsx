import type {TextInputElement} from '@platform/primitives'
import {useResetPassword} from '@services/account/useResetPassword'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validatePassword} from '@services/onboarding/validators'
import {useEffect, useRef, useState} from 'react'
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

/** Opened by the link of the e-mail: a new password, then straight into the app. */
export function ResetPassword({route}: OnboardingScreen<'ResetPassword'>) {
  const {params} = route
  const i18n = useI18n()
  const {state, handleInputChange, upsertField} = useOnboardingContext()
  const {newPassword, newPasswordConfirm} = state
  const {resetPassword} = useResetPassword()
  const {validateResetPassword} = useValidateInput()
  const {attempt} = useAttempt()
  const [isPasswordValid, setIsPasswordValid] = useState(true)
  const confirmationField = useRef<TextInputElement>(null)

  useEffect(() => {
    if (!params) return
    upsertField('code', params.code)
    upsertField('emailAddress', params.emailAddress)
  }, [params, upsertField])

  // The server never sees the repetition: a slip would become the password.
  const submit = () => {
    if (validateResetPassword(state)) attempt(() => resetPassword(state))
  }

  return (
    <FormContainer>
      <View style={commonStyles.groupMiddle}>
        <Logo />
        <View style={[commonStyles.textFieldsContainer, styles.fields]}>
          <TextField
            autoFocus
            placeholder={i18n.t('onboarding.linkFlow.enterPassword')}
            value={newPassword ?? ''}
            onChangeText={handleInputChange('newPassword')}
            message={
              isPasswordValid
                ? undefined
                : i18n.t('onboarding.validation.enterValidPassword')
            }
            secureTextEntry
            autoComplete="new-password"
            textContentType="newPassword"
            returnKeyType="next"
            blurOnSubmit={false}
            onBlur={() => setIsPasswordValid(validatePassword(newPassword))}
            onSubmitEditing={() => confirmationField.current?.focus()}
          />
          <TextField
            ref={confirmationField}
            placeholder={i18n.t('onboarding.linkFlow.confirmPassword')}
            value={newPasswordConfirm ?? ''}
            onChangeText={handleInputChange('newPasswordConfirm')}
            message={
              newPassword === newPasswordConfirm
                ? undefined
                : i18n.t('onboarding.validation.passwordMustMatch')
            }
            secureTextEntry
            autoComplete="new-password"
            textContentType="newPassword"
            returnKeyType="done"
            blurOnSubmit={false}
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
