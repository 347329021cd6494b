/*
 * Runs the course that name changes have in common: check the name, send it, keep it, go back. The
 * caller supplies the sending, the keeping and the texts, while useLeagueChange reports failures
 * to the player. Team uses it for the team name.
 */
import {isValidLeagueName} from '@app/domain/validation'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {GolfServiceResult} from '@services/shared/results'
import {NameForm} from '../create/NameForm'
import {useLeagueChange} from './useLeagueChange'

type TextFieldUpdateProps = {
  currentValue: string | undefined
  placeholder?: string
  nav: {goBack: () => void}
  /** Sends the new name. */
  onSuccess: (name: string) => Promise<GolfServiceResult>
  /** Keeps it once the server has taken it. */
  onComplete: (name: string) => void
  resourceMap: {
    header: string
    continueButton: string
    validation: {title: string; body: string; okButtonLabel: string}
  }
  /** Names the screen in the error log. */
  type: string
}

/** A screen that changes one name. */
export function TextFieldUpdate({
  currentValue,
  placeholder,
  nav,
  onSuccess,
  onComplete,
  resourceMap,
  type,
}: TextFieldUpdateProps) {
  const {togglePopup} = usePopupToggle()
  const {isBusy, run} = useOneAtATime()
  const change = useLeagueChange()

  const update = async (name: string) => {
    // The last callback runs only when the request itself rejects. A refusal that arrives as an
    // ordinary result gets a popup but no entry in the log.
    const isDone = await change(
      () => onSuccess(name),
      () => onComplete(name),
      error =>
        managers.get('loggingManager').logError({
          error,
          context: {method: `${type}Name'.onError()`},
        }),
    )
    if (isDone) nav.goBack()
  }
  const submit = (name: string) => {
    // A name that fails the check is answered with the caller's texts and isn't sent, so onSuccess
    // receives only names that have passed.
    if (!isValidLeagueName(name)) {
      togglePopup(true, resourceMap.validation)
      return
    }
    start(run(() => update(name)))
  }

  return (
    <NameForm
      continueButton={resourceMap.continueButton}
      header={resourceMap.header}
      initialName={currentValue}
      isBusy={isBusy}
      placeholder={placeholder}
      onSubmit={submit}
    />
  )
}
