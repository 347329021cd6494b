import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {store} from '@app/store'
import {resetSettings} from '@app/store/slices/settings'
import {eventLogger} from '@platform/eventLogger'
import {keyboard} from '@platform/keyboard'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateUsername} from '@services/onboarding/validators'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useQueryClient} from '@tanstack/react-query'
import {useState} from 'react'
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
import {useCheckUsername} from './useCheckUsername'
import {useSignUp} from './useSignUp'

const {customAppEvents} = res

/** The last step of a sign-up: with a free user name the account is opened. */
export function SignUpUserName({
  navigation,
}: OnboardingScreen<'OnboardingSignUpUserName'>) {
  useAnalytics(customAppEvents.usernameCreationView)
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const queryClient = useQueryClient()
  const {state, upsertField, clearFields} = useOnboardingContext()
  const {username} = state
  const [isEdited, setIsEdited] = useState(!!username)
  const isValid = validateUsername(username)

  const {isBusy, attempt} = useAttempt()
  const {checkUsername} = useCheckUsername()
  const {signUp, reset} = useSignUp({
    onSuccess: async () => {
      // A new player is asked for permissions again.
      store.dispatch(resetSettings())
      eventLogger.event(customAppEvents.accountCreation)
      await completeSignIn(queryClient)
    },
    onError: () => {
      reset()
      clearFields()
      navigation.popToTop()
    },
  })

  const edit = (name: string) => {
    setIsEdited(true)
    upsertField('username', name)
  }
  const createAccount = async () => {
    eventLogger.event(customAppEvents.usernameCreationConfirm)
    const {valid: isFree} = await checkUsername({username})
    // Whoever went back in the meantime wants no account yet.
    if (!navigation.isFocused()) return
    if (isFree) {
      await signUp(state)
      return
    }
    togglePopup(true, {
      title: i18n.t('onboarding.errors.invalidUsername.title'),
      okButtonLabel: i18n.t('onboarding.errors.invalidUsername.okLabel'),
    })
  }

  return (
    <FormContainer>
      <View style={commonStyles.subContainer}>
        <View style={commonStyles.groupMiddle}>
          <Logo />
          <View style={[commonStyles.textFieldsContainer, styles.fields]}>
            <TextField
              autoFocus
              placeholder={i18n.t('onboarding.linkFlow.enterUsername')}
              value={username ?? ''}
              onChangeText={edit}
              message={
                isEdited && !isValid
                  ? i18n.t('onboarding.validation.enterValidUsername')
                  : undefined
              }
              autoComplete="username-new"
              textContentType="username"
              returnKeyType="done"
            />
            <View style={commonStyles.buttonSpace}>
              <OnboardingButton
                styleMode="light"
                text={i18n.t('onboarding.linkFlow.signUpButton')}
                containerStyle={commonStyles.buttonSize}
                visibleDisable={!isValid}
                isBusy={isBusy}
                onPress={() => {
                  keyboard.dismiss()
                  attempt(createAccount)
                }}
              />
            </View>
          </View>
        </View>
      </View>
    </FormContainer>
  )
}

const styles = StyleSheet.create({fields: {marginTop: 0.1 * H}})
