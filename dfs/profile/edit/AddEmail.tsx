/*
 * Lets a signed-in account enter an e-mail address, checks whether it is taken, and only then
 * stores it. The typed text lives in this component, and the stored address serves only to word
 * the refusal. One runner guards the whole save, so its busy flag covers the check and the update
 * alike and locks the field meanwhile.
 */
import {validateEmail} from '@dfs/account/validators'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectUserEmail} from '@dfs/store/selectors'
import {useCheckEmail} from '@dfs/useCases/account/useCheckEmail'
import {useUpdateEmail} from '@dfs/useCases/account/useUpdateEmail'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {useState} from 'react'
import {EditModal} from './EditModal'

const TEXTS = 'profile.add.email'

/** For an account that exists; a sign-up has a step of its own. */
export function AddEmail({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const stored = useStoreSelector(selectUserEmail)
  const {checkEmail} = useCheckEmail()
  const {updateEmail} = useUpdateEmail()
  const {isBusy, run} = useOneAtATime()
  const [email, setEmail] = useState('')
  const isValid = validateEmail(email)

  // Works on the address as it was when the button was pressed; the locked field keeps it from
  // changing on screen.
  const save = async () => {
    keyboard.dismiss()
    const check = await checkEmail({email})
    if (check.error) {
      tellError(check.error)
      return
    }
    // An address that exists may be the account's own, so it is compared with the stored one to
    // choose between "not changed" and "duplicate".
    if (check.exists) {
      const problem = email === stored ? 'emailNotChanged' : 'duplicateEmail'
      const error = {errorCode: `localErrors.${problem}`}
      showNagAlert(getNagAlertMessage({error, additionalOptions: {email}}))
      return
    }
    // The modal closes only after a successful update. After an error it stays open with the
    // address still in the field.
    const {error} = await updateEmail(email)
    if (error) tellError(error)
    else await Navigation.dismissModal(componentId)
  }

  // The submit handler tests validity itself, so an invalid address never starts a save. An empty
  // field isn't marked as wrong, though it can't be submitted either.
  return (
    <EditModal
      componentId={componentId}
      texts={TEXTS}
      isValid={isValid}
      isBusy={isBusy}
      onSubmit={() => isValid && run(save)}
    >
      <OnboardingInput
        accessibilityLabel={i18nService.t(`${TEXTS}.placeholder`)}
        value={email}
        editable={!isBusy}
        error={!!email && !isValid}
        autoComplete="email"
        keyboardType="email-address"
        textContentType="emailAddress"
        onChangeText={setEmail}
      />
    </EditModal>
  )
}

AddEmail.screenName = NAVIGATION_SCREENS.PROFILE.ADD_EMAIL
