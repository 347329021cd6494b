/*
 * Lets the player choose a user name and turns the filled-in form into an account. The name is
 * kept in the shared onboarding form. A press runs `createAccount` as an attempt with an abort
 * signal: it asks whether the name is free, then hands the whole form to `signUp`. A refused name
 * leaves the player here with a popup.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {store} from '@app/store'
import {resetSettings} from '@app/store/slices/settings'
import {openedDetails} from '@platform/account/openAccount'
import {eventLogger} from '@platform/eventLogger'
import {keyboard} from '@platform/keyboard'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateUsername} from '@services/onboarding/validators'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useState} from 'react'
import {FormField} from '../form/FormField'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {useAttempt} from '../session/useAttempt'
import {ownerOf} from './signUpRequest'
import {useCheckUsername} from './useCheckUsername'
import {useSignUp} from './useSignUp'

const {customAppEvents} = res
const ERRORS = 'onboarding.errors'

/** The last step of a sign-up: with a free user name the account is opened. */
export function SignUpUserName({
  navigation,
}: OnboardingScreen<'OnboardingSignUpUserName'>) {
  useAnalytics(customAppEvents.usernameCreationView)
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {state, upsertField, clearFields} = useOnboardingContext()
  const {username} = state
  // A name kept from an earlier visit is judged at once; an empty field gets no complaint before
  // the first change.
  const [isEdited, setIsEdited] = useState(!!username)
  const isValid = validateUsername(username)
  const rule = i18n.t('onboarding.validation.usernameRule')

  const {isBusy, attempt} = useAttempt()
  const {checkUsername} = useCheckUsername()
  const {signUp, reset} = useSignUp({
    onSuccess: () => {
      // A new player is asked for permissions again.
      store.dispatch(resetSettings())
      // Counts accounts, not log-ins: `signUp` reports success even if signing in fails
      // afterwards.
      eventLogger.event(customAppEvents.accountCreation)
    },
    // Runs when the player confirms the popup of a refusal that left no account. The form is
    // emptied, so the next try starts from the first screen with nothing filled in.
    onError: () => {
      reset()
      clearFields()
      navigation.popToTop()
    },
  })

  const edit = (name: string) => {
    setIsEdited(true)
    // Keyboards add a blank to a name that they suggest.
    upsertField('username', name.trim())
  }
  const createAccount = async (signal: AbortSignal) => {
    eventLogger.event(customAppEvents.usernameCreationConfirm)
    const {error, exists, valid} = await checkUsername({username})
    if (signal.aborted) return
    // An earlier attempt may have opened the account that has the name.
    const earlier = openedDetails(state.openedAccount, ownerOf(state))
    // The player's own name is let through. If an earlier try opened the account as 'Swinger' but
    // the log-in failed, the server now calls 'Swinger' taken, yet `signUp` can still go on to the
    // log-in.
    if (valid || username === earlier?.username) {
      await signUp({form: state, signal})
      return
    }
    // A failed check says nothing about the name, so it is told before the name is blamed.
    if (error) {
      togglePopup(true, i18n.getErrorMessage(error))
      return
    }
    togglePopup(true, {
      title: i18n.t(
        `${ERRORS}.${exists ? 'takenUsername' : 'invalidUsername'}.title`,
      ),
      body: rule,
      okButtonLabel: i18n.t(`${ERRORS}.invalidUsername.okLabel`),
    })
  }

  const submit = () => {
    keyboard.dismiss()
    // The keyboard's submit key leads here too, so validity isn't left to the button.
    if (isValid) attempt(createAccount)
  }

  return (
    <FormScreen
      gap={0.1}
      submitText={i18n.t('onboarding.linkFlow.signUpButton')}
      visibleDisable={!isValid}
      isBusy={isBusy}
      onSubmit={submit}
    >
      <FormField
        autoFocus
        name="username"
        kind="username"
        placeholder={i18n.t('onboarding.linkFlow.enterUsername')}
        onChangeText={edit}
        onSubmitEditing={submit}
        problem={
          isEdited &&
          !isValid &&
          `${i18n.t('onboarding.validation.enterValidUsername')}\n${rule}`
        }
        isProblemLive
      />
    </FormScreen>
  )
}
