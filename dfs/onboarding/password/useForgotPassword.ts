/*
 * Keeps the state of a password request: the address, the code and which of the two is being asked
 * for. Sending the address leads to the code step unless an error comes back, and choosePassword
 * hands address and code to the reset page.
 */
import {validateEmail} from '@dfs/account/validators'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {tellError} from '@dfs/errors/tellError'
import {useRequestPasswordReset} from '@dfs/useCases/account/useRequestPasswordReset'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'

export function useForgotPassword() {
  const configService = useConfigService()
  const {push} = useNavigation()
  const {requestPasswordReset} = useRequestPasswordReset()
  const {isBusy, run} = useOneAtATime()
  const [email, setEmail] = useState('')
  const [asksForCode, setAsksForCode] = useState(false)
  const [code, setCode] = useState('')
  const [codeLength, setCodeLength] = useState(() =>
    configService.getValue('defaults.settings.resetCodeLength', 6),
  )
  const isEmailValid = validateEmail(email)

  const requestPassword = async () => {
    keyboard.dismiss()
    const sent = await requestPasswordReset({emailAddress: email})
    if (sent.error) {
      tellError(sent.error)
      return
    }
    // The configured length, or 6 without one, holds until an answer names its own; a missing
    // length or 0 changes nothing.
    if (sent.length) setCodeLength(sent.length)
    setAsksForCode(true)
  }

  return {
    email,
    setEmail,
    isEmailValid,
    isBusy,
    asksForCode,
    code,
    setCode,
    codeLength,
    // With an invalid address this returns false and sends nothing, so callers need no check of
    // their own.
    requestPassword: () => isEmailValid && run(requestPassword),
    // Skips the request, so the address may still be empty here; the reset page then shows none.
    goToCodeInput: () => setAsksForCode(true),
    // The typed code is dropped, as a new request may bring another one, while the address stays
    // for sending again.
    goBackToForgotPasswordInstructions: () => {
      setAsksForCode(false)
      setCode('')
    },
    choosePassword: () => {
      keyboard.dismiss()
      start(
        push({
          name: NAVIGATION_SCREENS.ONBOARDING.RESET_PASSWORD,
          passProps: {emailAddress: email, code},
        }),
      )
    },
  }
}
