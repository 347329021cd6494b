import {validatePhoneNumber} from '@dfs/account/validators'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods, VerificationIntents} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {store, useAppDispatch} from '@dfs/store'
import {setPhoneCode, setPhoneNumber} from '@dfs/store/slices/registration'
import {useLogIn} from '@dfs/useCases/account/useLogIn'
import {useRequestPhoneCode} from '@dfs/useCases/account/useRequestPhoneCode'
import {useVerifyPhoneCode} from '@dfs/useCases/account/useVerifyPhoneCode'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {wasRefused} from '@platform/http/refusals'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {useRef} from 'react'

export type PhoneCodeProps = {
  /** Whether the number belongs to an account. */
  hasAccount?: boolean
  codeLength?: number
  intent?: VerificationIntents
  onSuccess?: () => unknown
  /** In place of going back. */
  onChangeNumber?: () => unknown
}

const typed = () => {
  const {phoneNumber = '', phoneCode = ''} = store.getState().registration
  return {phoneNumber, code: phoneCode}
}

export function useVerifyCode({
  hasAccount = false,
  codeLength = 6,
  intent = VerificationIntents.AUTHENTICATION,
  onSuccess,
  onChangeNumber,
}: PhoneCodeProps) {
  const dispatch = useAppDispatch()
  const {push, pop} = useNavigation()
  const {logIn} = useLogIn()
  const {verifyPhoneCode} = useVerifyPhoneCode()
  const {requestPhoneCode} = useRequestPhoneCode()
  const checking = useOneAtATime()
  const resending = useOneAtATime()
  const leaving = useOneAtATime()
  // Whoever has left for another number hears no more of this one.
  const latestCheck = useLatest()
  const latestRequest = useLatest()
  const codesResent = useRef(0)
  const newestRequest = useRef<Promise<unknown>>(undefined)

  const check = async ({
    phoneNumber,
    code,
  }: ReturnType<typeof typed>): Promise<{error?: Error | null}> => {
    if (intent === VerificationIntents.ADD_NUMBER_TO_ACCOUNT) {
      return verifyPhoneCode({phoneNumber, code})
    }
    if (intent === VerificationIntents.AUTHENTICATION && hasAccount) {
      const method = AuthenticationMethods.PHONE
      return logIn({phone: phoneNumber, code, method})
    }
    if (intent === VerificationIntents.AUTHENTICATION) {
      // The sign-up that follows proves the number with this code.
      await push({name: NAVIGATION_SCREENS.ONBOARDING.USERNAME})
    }
    return {}
  }

  /**
   * A phone that fills the code in may report it twice, and a code is good for one use.
   * Another code that is typed meanwhile has its turn when the first was answered.
   */
  const submit = async () => {
    let sent = ''
    for (;;) {
      const now = typed()
      if (now.code.length !== codeLength || now.code === sent) return
      sent = now.code
      const resentBefore = codesResent.current
      const answer = await latestCheck(() => check(now))
      if (!answer) return
      if (answer.error) {
        // Whoever waits for a new code needn't hear that the old one was wrong, if it comes.
        await newestRequest.current
        const isReplaced = codesResent.current > resentBefore
        if (!isReplaced || !wasRefused(answer.error)) tellError(answer.error)
      } else if (intent === VerificationIntents.ADD_NUMBER_TO_ACCOUNT) {
        await onSuccess?.()
      }
    }
  }

  const resend = async () => {
    const {phoneNumber} = typed()
    if (!validatePhoneNumber(phoneNumber)) return
    keyboard.dismiss()
    const request = latestRequest(() => requestPhoneCode({phoneNumber, intent}))
    newestRequest.current = request
    const answer = await request
    if (!answer) return
    if (answer.error) {
      tellError(answer.error)
      return
    }
    codesResent.current += 1
    showNagAlert({
      type: 'info',
      i18nKey: 'onboarding.verifyPhone.reSendConfirmation',
    })
  }

  const goBack = async () => {
    await pop()
    dispatch(setPhoneNumber({phoneNumber: ''}))
  }

  return {
    codeLength,
    /** A code is being sent or checked. The player may go on typing. */
    isWaiting: checking.isBusy || resending.isBusy,
    asksForConsent:
      intent === VerificationIntents.ADD_NUMBER_TO_ACCOUNT ||
      (intent === VerificationIntents.AUTHENTICATION && !hasAccount),
    changeCode: (phoneCode: string) => {
      dispatch(setPhoneCode({phoneCode}))
      if (phoneCode.length === codeLength) start(checking.run(submit))
    },
    resend: () => resending.run(resend),
    changeNumber: () => leaving.run(onChangeNumber ?? goBack),
  }
}
