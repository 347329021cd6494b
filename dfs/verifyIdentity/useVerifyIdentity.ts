/*
 * Holds the identity form's state and carries a submission through to its verdict. An account
 * without an email address gets one first, and a failure there stops the attempt before verifyUser
 * is called. The verdict then branches three ways: success offers to go on, one particular error
 * leads to a photo upload, and others allow a retry with four more digits. Results pass through
 * latest and are dropped once the modal is closed.
 */
import {validateEmail} from '@dfs/account/validators'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {tellError} from '@dfs/errors/tellError'
import {openModalV2} from '@dfs/navigation/modals'
import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectUserEmail} from '@dfs/store/selectors'
import {setIsOutOfVerificationAttempts} from '@dfs/store/slices/user'
import {useCheckEmail} from '@dfs/useCases/account/useCheckEmail'
import {useUpdateEmail} from '@dfs/useCases/account/useUpdateEmail'
import {useVerifyUser} from '@dfs/useCases/verification/useVerifyUser'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePressGuard} from '@platform/async/usePressGuard'
import {Navigation} from '@platform/navigation'
import {useState} from 'react'
import {fullScreenVerificationModalOptions} from './fullScreenVerificationModalOptions'
import {
  detailsOf,
  EMPTY_FORM,
  type IdentityForm,
  isFormValid,
  withZero,
} from './identityRules'
import {tellNotVerified, tellVerified} from './verdictPopups'

const {PHOTO_IDENTIFICATION_UPLOAD} = NAVIGATION_SCREENS.VERIFY_IDENTITY

/** Each attempt counts, so a hasty second press sends nothing. */
const PRESS_MS = 500

export type VerifyIdentityProps = {
  /** What the player wanted to do. */
  onSuccess: () => unknown
  /**
   * Shows the field for the four digits from the start, as after a failed attempt.
   */
  hasAttemptedToVerify?: boolean
}

export function useVerifyIdentity({
  componentId,
  onSuccess,
  hasAttemptedToVerify = false,
}: VerifyIdentityProps & {componentId: string}) {
  const dispatch = useAppDispatch()
  const hasEmail = !!useStoreSelector(selectUserEmail)
  const {checkEmail} = useCheckEmail()
  const {updateEmail} = useUpdateEmail()
  const {verifyUser} = useVerifyUser()
  const {isBusy, run} = useOneAtATime()
  // Once the player has cancelled, no answer may lead on to a payment.
  const latest = useLatest()
  const oncePerPress = usePressGuard(PRESS_MS)
  const [form, setForm] = useState(EMPTY_FORM)
  const [hasAttempted, setHasAttempted] = useState(hasAttemptedToVerify)
  const [isEmailRejected, setIsEmailRejected] = useState(false)
  const isValid = isFormValid(form, hasEmail)

  // Updating from the previous state keeps several changes made before the next render. The
  // rejection mark goes only when a well-formed address is typed, so an emptied field stays
  // marked.
  const change = (field: keyof IdentityForm, text: string) => {
    setForm(before => ({...before, [field]: text}))
    if (field === 'email' && validateEmail(text)) setIsEmailRejected(false)
  }

  // Reads the text inside the update: a blur can follow the last keystroke before a render, when
  // form would still be old.
  const completeDate = (field: 'dobMonth' | 'dobDay') =>
    setForm(before => ({...before, [field]: withZero(before[field])}))

  const rejectEmail = (error: unknown) => {
    tellError(error)
    setIsEmailRejected(true)
  }

  /** Whether the account has an address now. */
  const saveEmail = async (): Promise<boolean> => {
    const {email} = form
    const check = await latest(() => checkEmail({email}))
    if (!check) return false
    // An address in use comes back without an error, so one is made up for the message.
    if (check.error || check.exists) {
      rejectEmail(check.error ?? {errorCode: 'localErrors.duplicateEmail'})
      return false
    }
    const update = await latest(() => updateEmail(email))
    if (update?.error) rejectEmail(update.error)
    return !!update && !update.error
  }

  // The form is closed before onSuccess runs, so whatever that opens doesn't land on top of it.
  const goOn = async () => {
    await Navigation.dismissModal(componentId)
    await onSuccess()
  }

  const askForPhoto = async () => {
    await Navigation.dismissModal(componentId)
    dispatch(setIsOutOfVerificationAttempts())
    openModalV2({
      screen: PHOTO_IDENTIFICATION_UPLOAD,
      options: fullScreenVerificationModalOptions(PHOTO_IDENTIFICATION_UPLOAD),
    })
  }

  const verify = async () => {
    // hasEmail comes from the store, so once an address is there, a later submit goes straight to
    // the check.
    if (!hasEmail && !(await saveEmail())) return
    const result = await latest(async () => {
      const answer = await verifyUser(detailsOf(form))
      // Whoever is being asked whether to cancel goes on only after "No".
      await Navigation.answered()
      return answer
    })
    // A cancelled check may still be on its way out of sight.
    if (!result || !Navigation.isOpen(componentId)) return
    const {error} = result
    if (!error) {
      tellVerified(goOn)
    } else if (
      error instanceof NetworkingError &&
      error.errorCode === ErrorCodesEnum.USER_VERIFICATION_ERROR
    ) {
      await askForPhoto()
    } else {
      // The form keeps its texts, so the player only corrects them or adds the digits.
      setHasAttempted(true)
      tellNotVerified()
    }
  }

  return {
    form,
    change,
    completeDate,
    hasEmail,
    isEmailRejected,
    takesSsn: hasAttempted,
    isValid,
    isBusy,
    // Validity is tested first, so a press on an unfinished form doesn't use up the press guard.
    submit: () => isValid && oncePerPress(() => run(verify)),
  }
}
