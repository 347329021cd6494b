import {isValidLeagueName} from '@app/domain/validation'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {GolfServiceResult} from '@services/shared/results'
import {NameForm} from '../create/NameForm'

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
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy, run} = useOneAtATime()
  const latest = useLatest()

  const update = async (name: string) => {
    const isShown = await latest(async () => {
      const {error} = await onSuccess(name)
      if (error) {
        togglePopup(true, i18n.getErrorMessage(error))
        return false
      }
      onComplete(name)
      return true
    })
    if (isShown) nav.goBack()
  }
  const submit = (name: string) => {
    if (!isValidLeagueName(name)) {
      togglePopup(true, resourceMap.validation)
      return
    }
    run(() =>
      update(name).catch(error =>
        managers.get('loggingManager').logError({
          error,
          context: {method: `${type}Name'.onError()`},
        }),
      ),
    )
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
