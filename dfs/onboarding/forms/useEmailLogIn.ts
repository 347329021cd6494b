/*
 * Holds the state and the steps of the e-mail log-in. Address and password stay in component state
 * and reach the registration store only when the player goes over to the sign-up. Submitting first
 * asks whether the address has an account: if it surely has none, a popup offers the sign-up,
 * otherwise the log-in is tried.
 */
import {validateEmail, validatePassword} from '@dfs/account/validators'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {showPopup} from '@dfs/navigation/messages'
import {batch, useAppDispatch} from '@dfs/store'
import {
  setEmail as keepEmail,
  setPassword as keepPassword,
  setMethod,
} from '@dfs/store/slices/registration'
import {useCheckEmail} from '@dfs/useCases/account/useCheckEmail'
import {useLogIn} from '@dfs/useCases/account/useLogIn'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'
import {usernamePage} from '../usernamePage'

const method = AuthenticationMethods.EMAIL_PASSWORD

export function useEmailLogIn(knownEmail = '') {
  const dispatch = useAppDispatch()
  const {checkEmail} = useCheckEmail()
  const {logIn} = useLogIn()
  const {push} = useNavigation()
  const {isBusy, run} = useOneAtATime()
  // Whoever goes back to the sign-up wants no log-in any more.
  const latest = useLatest()
  const [email, setEmail] = useState(knownEmail)
  const [password, setPassword] = useState('')
  const isEmailValid = validateEmail(email)
  // Who signed up in golf has chosen it by golf's rules.
  const isPasswordValid = validatePassword(password).passwordLength
  const isValid = isEmailValid && isPasswordValid

  // Carries the typed address and password over to the store, so that nobody has to enter them
  // twice. The store is filled before the push, because the pages of the sign-up work from the
  // registration there.
  const signUpInstead = () => {
    batch(() => {
      dispatch(keepEmail({email}))
      dispatch(keepPassword({password}))
      dispatch(setMethod({method}))
    })
    start(push(usernamePage))
  }

  // The cancel button has no handler of its own, so neither the form nor the store changes and the
  // address can be corrected.
  const offerSignUp = () =>
    showPopup({
      title: {i18nKey: 'onboarding.loginNoAccount.title'},
      content: {i18nKey: 'onboarding.loginNoAccount.description'},
      buttons: [
        {
          type: 'secondary',
          text: {i18nKey: 'onboarding.loginNoAccount.cancel'},
        },
        {
          type: 'primary',
          text: {i18nKey: 'onboarding.loginNoAccount.signup'},
          onPress: signUpInstead,
        },
      ],
    })

  const submit = async () => {
    keyboard.dismiss()
    const check = await latest(() => checkEmail({email}))
    if (!check) return
    // A failed check doesn't stop the log-in. With check.error set, this condition is false
    // whatever exists says, and logIn runs and reports its own error if it has one.
    if (!check.error && !check.exists) {
      offerSignUp()
      return
    }
    const {error} = await logIn({email, password, method})
    if (error) tellError(error)
  }

  // An empty field isn't marked as wrong, so a fresh form shows no errors even though it can't be
  // submitted yet.
  return {
    email,
    password,
    setEmail,
    setPassword,
    isValid,
    isBusy,
    isEmailWrong: !!email && !isEmailValid,
    isPasswordWrong: !!password && !isPasswordValid,
    // The keyboard's submit key gets here even while the button is disabled. An invalid form then
    // just closes the keyboard and sends no request.
    submit: () => (isValid ? run(submit) : keyboard.dismiss()),
  }
}
