/*
 * Takes a phone number, requests a code for it and opens the page where the code is entered. The
 * number lives in the registration slice of the store, so it outlasts this component. Log-in and
 * sign-up share the whole flow: forLogin changes just the button's label, and whether there is an
 * account comes back with the answer to the request.
 */
import {validatePhoneNumber} from '@dfs/account/validators'
import {SubmitButton} from '@dfs/components/Buttons/SubmitButton'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {PhoneInput} from '@dfs/components/Inputs/PhoneInput'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {VerificationIntents} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {batch, useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectRegistrationPhoneNumber} from '@dfs/store/selectors'
import {
  setEmail,
  setPassword,
  setPhoneNumber,
} from '@dfs/store/slices/registration'
import {useRequestPhoneCode} from '@dfs/useCases/account/useRequestPhoneCode'
import {useI18nService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {View} from 'react-native'
import {themedStyles} from '../styles'

/** Asks for a code by text message. The server knows whether it will log in or sign up. */
export function PhoneForms({forLogin = false}: {forLogin?: boolean}) {
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const {push} = useNavigation()
  const {requestPhoneCode} = useRequestPhoneCode()
  const {isBusy, run} = useOneAtATime()
  // Whoever turns to the other way in wants no code any more.
  const latest = useLatest()
  const phoneNumber = useStoreSelector(selectRegistrationPhoneNumber) ?? ''
  // Worked out anew from the stored number on each render, so the button follows the typing
  // without state of its own.
  const isComplete = validatePhoneNumber(phoneNumber)
  const label = i18nService.t('onboarding.signUp.phoneNumber')

  const sendCode = async () => {
    keyboard.dismiss()
    const intent = VerificationIntents.AUTHENTICATION
    // Two outcomes end here. An empty result stops without a word, while an answer with an error
    // is told to the player. Either way the stored e-mail and password are still untouched.
    const sent = await latest(() => requestPhoneCode({phoneNumber, intent}))
    if (!sent) return
    if (sent.error) {
      tellError(sent.error)
      return
    }
    // Emptied only after the code was sent, so a failed request costs nobody what they typed on
    // the e-mail tab. From here on the registration holds the phone number without credentials of
    // the other method.
    batch(() => {
      dispatch(setEmail({email: ''}))
      dispatch(setPassword({password: ''}))
    })
    // The code page gets the length of the code and hasAccount from the answer, and the same
    // intent with which the code was requested. Awaiting the push keeps the task given to run
    // unfinished until the navigation settles.
    await push({
      name: NAVIGATION_SCREENS.ONBOARDING.VERIFY_PHONE_CODE,
      passProps: {
        hasAccount: sent.hasAccount,
        codeLength: sent.length,
        intent,
      },
    })
  }

  return (
    <View style={themedStyles.form}>
      <OnboardingInputHeader text={label} />
      <PhoneInput
        accessibilityLabel={label}
        value={phoneNumber}
        editable={!isBusy}
        onChangeText={text => dispatch(setPhoneNumber({phoneNumber: text}))}
      />
      <SubmitButton
        text={{
          i18nKey: forLogin
            ? 'onboarding.logIn.submitButton'
            : 'onboarding.signUp.signUpButton',
        }}
        isValid={isComplete}
        isBusy={isBusy}
        style={themedStyles.button}
        onPress={() => run(sendCode)}
      />
    </View>
  )
}
