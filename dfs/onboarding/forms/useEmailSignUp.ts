/*
 * Runs the e-mail sign-up on top of the registration slice, which holds the address and the
 * password. Submitting checks the address first. A new one leads on to the username page, while a
 * known one is tried as a log-in with the same password, and a popup tells that the account exists
 * if that fails. The credentials stay in the store for the page that follows.
 */
import {isPasswordAcceptable} from '@dfs/account/passwordRules'
import {validateEmail} from '@dfs/account/validators'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {showPopup} from '@dfs/navigation/messages'
import {batch, store, useAppDispatch, useStoreSelector} from '@dfs/store'
import {
  selectRegistrationEmail,
  selectRegistrationPassword,
} from '@dfs/store/selectors'
import {
  setEmail,
  setMethod,
  setPassword,
  setPhoneNumber,
} from '@dfs/store/slices/registration'
import {earlierDetails} from '@dfs/useCases/account/signUpFields'
import {useCheckEmail} from '@dfs/useCases/account/useCheckEmail'
import {useLogIn} from '@dfs/useCases/account/useLogIn'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {logInPage} from '../logInPage'
import {usernamePage} from '../usernamePage'

const method = AuthenticationMethods.EMAIL_PASSWORD

export function useEmailSignUp() {
  const dispatch = useAppDispatch()
  // A missing value becomes an empty string, so the inputs stay controlled and the validators get
  // a string.
  const email = useStoreSelector(selectRegistrationEmail) ?? ''
  const password = useStoreSelector(selectRegistrationPassword) ?? ''
  const {checkEmail} = useCheckEmail()
  const {logIn} = useLogIn()
  const {push} = useNavigation()
  const {isBusy, run} = useOneAtATime()
  // Whoever turns to the other way in wants no account by e-mail any more.
  const latest = useLatest()
  const isEmailValid = validateEmail(email)
  const isValid = isEmailValid && isPasswordAcceptable(password)

  const tellAccountExists = () =>
    showPopup({
      title: {i18nKey: 'onboarding.signUpAccountExists.title'},
      content: {
        i18nKey: 'onboarding.signUpAccountExists.description',
        additionalOptions: {emailAddress: email},
      },
      buttons: [
        {
          type: 'secondary',
          text: {i18nKey: 'onboarding.signUpAccountExists.cancel'},
          // Giving up empties both fields, ready for another address.
          onPress: () =>
            batch(() => {
              dispatch(setEmail({email: ''}))
              dispatch(setPassword({password: ''}))
            }),
        },
        {
          type: 'primary',
          text: {i18nKey: 'onboarding.signUpAccountExists.login'},
          // The address goes along to the log-in page, but the password has to be typed there
          // again.
          onPress: () => start(push(logInPage(email))),
        },
      ],
    })

  const signUp = async () => {
    keyboard.dismiss()
    const check = await latest(() => checkEmail({email}))
    if (!check) return
    // Unlike in the log-in, a failed check ends the attempt: without its answer it isn't known
    // whether to log in or to go on.
    if (check.error) {
      tellError(check.error)
      return
    }
    // Whoever came back while their account was opened wants another name for it.
    const earlier = earlierDetails({...store.getState().registration, method})
    // An existing account without earlier details means a log-in. An existing account with earlier
    // details goes on to the username page, and so does an address without an account.
    if (check.exists && !earlier) {
      const result = await logIn({email, password, method})
      // Whatever the log-in failed of, the player sees the popup and not the error itself.
      if (result.error) tellAccountExists()
      return
    }
    // The counterpart of what PhoneForms does: the entry of the other method is dropped, so the
    // registration names one way to sign up.
    batch(() => {
      dispatch(setPhoneNumber({phoneNumber: ''}))
      // Where there are no tabs, nobody has chosen it yet.
      dispatch(setMethod({method}))
    })
    await push(usernamePage)
  }

  return {
    email,
    password,
    isValid,
    isBusy,
    isEmailWrong: !!email && !isEmailValid,
    // Typing goes straight to the store, so the text survives a switch to the phone tab, which
    // unmounts this form.
    changeEmail: (text: string) => dispatch(setEmail({email: text})),
    changePassword: (text: string) => dispatch(setPassword({password: text})),
    // An invalid form only closes the keyboard, so signUp can rely on a well-formed address and an
    // acceptable password.
    submit: () => (isValid ? run(signUp) : keyboard.dismiss()),
  }
}
