/*
 * Changes the username in a modal, starting from the one in the store. Saving passes through a
 * fixed row of checks: is the name different, could it be checked, is it usable, was it updated.
 * Each step that fails shows its message and leaves the modal open with the typed name; only a
 * successful update closes it.
 */
import {UsernameHelp} from '@dfs/account/UsernameHelp'
import {usernameProblem} from '@dfs/account/usernameProblem'
import {useUsernameField} from '@dfs/account/useUsernameField'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectUserUsername} from '@dfs/store/selectors'
import {useCheckUsername} from '@dfs/useCases/account/useCheckUsername'
import {useUpdateUsername} from '@dfs/useCases/account/useUpdateUsername'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {EditModal} from './EditModal'

const TEXTS = 'profile.edit.username'

export function EditUsername({componentId}: ScreenProps) {
  const i18nService = useI18nService()
  const stored = useStoreSelector(selectUserUsername) ?? ''
  const {checkUsername} = useCheckUsername()
  const {updateUsername} = useUpdateUsername()
  const {isBusy, run} = useOneAtATime()
  // Without its setter, the rest of the field's state goes on to UsernameHelp as it is.
  const {changeUsername, ...field} = useUsernameField(stored)
  const {username, isValid} = field

  const save = async () => {
    // Caught before any request is made: with 'anna' stored and 'anna' typed, only a warning is
    // shown.
    if (username === stored) {
      showNagAlert({
        type: 'warning',
        i18nKey: 'errorMessaging.localErrors.usernameNotChanged.title',
        additionalOptions: {username},
        autoDismiss: true,
      })
      return
    }
    const check = await checkUsername({username})
    if (check.error) {
      tellError(check.error)
      return
    }
    // The result becomes part of a text key, so whatever usernameProblem returns needs a title
    // under localErrors.
    const problem = usernameProblem(check)
    if (problem) {
      showNagAlert({
        type: 'error',
        i18nKey: `errorMessaging.localErrors.${problem}.title`,
        autoDismiss: true,
      })
      return
    }
    const {error} = await updateUsername(username)
    if (error) tellError(error)
    else await Navigation.dismissModal(componentId)
  }
  // Shared by the button and the keyboard's done key. The key doesn't pass through the button, so
  // validity is tested here.
  const submit = () => isValid && run(save)

  return (
    <EditModal
      componentId={componentId}
      texts={TEXTS}
      isValid={isValid}
      isBusy={isBusy}
      onSubmit={submit}
    >
      <OnboardingInput
        accessibilityLabel={i18nService.t(`${TEXTS}.placeholder`)}
        value={username}
        editable={!isBusy}
        maxLength={15}
        returnKeyType="done"
        onChangeText={changeUsername}
        onSubmitEditing={submit}
      />
      <UsernameHelp texts={TEXTS} {...field} isBusy={isBusy} />
    </EditModal>
  )
}

EditUsername.screenName = NAVIGATION_SCREENS.PROFILE.EDIT_USERNAME
