import {isPasswordAcceptable} from '@dfs/account/passwordRules'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {setNestedOnboardingRoot} from '@dfs/navigation/roots'
import {useAppDispatch} from '@dfs/store'
import {setMethod} from '@dfs/store/slices/registration'
import {useResetPassword} from '@dfs/useCases/account/useResetPassword'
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
  const dispatch = useAppDispatch()
  const {resetPassword} = useResetPassword()
  const {isBusy, run} = useOneAtATime()
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const meetsRules = isPasswordAcceptable(password)
  const isMatch = password === confirmation
  const maySubmit = meetsRules && isMatch

  const confirm = async () => {
    keyboard.dismiss()
    const {error} = await resetPassword({emailAddress, code, password})
    if (error) {
      tellError(error)
      return
    }
    if (emailAddress) return
    dispatch(setMethod({method: AuthenticationMethods.EMAIL_PASSWORD}))
    setNestedOnboardingRoot()
    showNagAlert({
      type: 'success',
      i18nKey: 'onboarding.identityVerification.verificationSuccess.title',
    })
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
    confirm: () => maySubmit && run(confirm),
  }
}
