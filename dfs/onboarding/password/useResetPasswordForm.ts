/*
 * Holds the two password entries and submits the new password with the code. A reset that needs a
 * log-in leads there with a success message, and an error is shown while the entries stay.
 */
import {isPasswordAcceptable} from '@dfs/account/passwordRules'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {goToLogIn} from '@dfs/navigation/goToLogIn'
import {showNagAlert} from '@dfs/navigation/messages'
import {useResetPassword} from '@dfs/useCases/account/useResetPassword'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useState} from 'react'

export function useResetPasswordForm({
  emailAddress = '',
  code = '',
}: {
  emailAddress?: string
  code?: string
}) {
  const {resetPassword} = useResetPassword()
  const {isBusy, run} = useOneAtATime()
  // Whoever has gone back is led nowhere.
  const latest = useLatest()
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const meetsRules = isPasswordAcceptable(password)
  const isMatch = password === confirmation
  // Both conditions are needed: two empty entries already match, and an acceptable password may
  // still be mistyped in the confirmation.
  const maySubmit = meetsRules && isMatch

  const confirm = async () => {
    keyboard.dismiss()
    const given = {emailAddress, code, password}
    const result = await latest(() => resetPassword(given))
    // There is no result once the player has left the page, so neither a message nor a change of
    // screen follows.
    if (!result) return
    if ('needsLogIn' in result) {
      goToLogIn(AuthenticationMethods.EMAIL_PASSWORD)
      showNagAlert({
        type: 'success',
        i18nKey: 'onboarding.resetPassword.changed',
      })
    } else if (result.error) tellError(result.error)
  }

  return {
    password,
    setPassword,
    confirmation,
    setConfirmation,
    meetsRules,
    isMatch,
    maySubmit,
    isBusy,
    // The confirmation's keyboard key comes through here too, so the check cannot be left to the
    // disabled button.
    confirm: () => maySubmit && run(confirm),
  }
}
