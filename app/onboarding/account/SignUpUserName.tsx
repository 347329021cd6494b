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
import {FormField} from '../form/FormField'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {completeSignIn} from '../session/completeSignIn'
import {useAttempt} from '../session/useAttempt'
import {useCheckUsername} from './useCheckUsername'
import {useSignUp} from './useSignUp'

const {customAppEvents} = res

const ACCOUNT_EXISTS = 'usr.49'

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
  const {signUp, resume, reset} = useSignUp({
    onSuccess: async isNew => {
      if (isNew) {
        // A new player is asked for permissions again.
        store.dispatch(resetSettings())
        eventLogger.event(customAppEvents.accountCreation)
      }
      await completeSignIn(queryClient)
    },
    onError: ({errorCode}) => {
      reset()
      clearFields()
      upsertField('hasAccount', errorCode === ACCOUNT_EXISTS)
      navigation.popToTop()
    },
  })

  const edit = (name: string) => {
    setIsEdited(true)
    upsertField('username', name)
  }
  const createAccount = async (signal: AbortSignal) => {
    eventLogger.event(customAppEvents.usernameCreationConfirm)
    if (await resume({form: state, signal})) return
    const {valid: isFree} = await checkUsername({username})
    if (signal.aborted) return
    if (isFree) {
      await signUp({form: state, signal})
      return
    }
    togglePopup(true, {
      title: i18n.t('onboarding.errors.invalidUsername.title'),
      okButtonLabel: i18n.t('onboarding.errors.invalidUsername.okLabel'),
    })
  }

  return (
    <FormScreen
      gap={0.1}
      submitText={i18n.t('onboarding.linkFlow.signUpButton')}
      visibleDisable={!isValid}
      isBusy={isBusy}
      onSubmit={() => {
        keyboard.dismiss()
        attempt(createAccount)
      }}
    >
      <FormField
        autoFocus
        name="username"
        kind="username"
        // What is read is what is sent.
        readOnly={isBusy}
        placeholder={i18n.t('onboarding.linkFlow.enterUsername')}
        onChangeText={edit}
        problem={
          isEdited &&
          !isValid &&
          i18n.t('onboarding.validation.enterValidUsername')
        }
        isProblemLive
      />
    </FormScreen>
  )
}
