import {eventLogger} from '@platform/eventLogger'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {offlineError} from '@services/shared/offlineError'
import {useSpinnerState} from '@services/spinner/SpinnerProvider'
import {type Attempt, useCurrentAttempts} from './attempts'

/**
 * For what a button sends to the server: one attempt at a time, and a player who
 * is offline, or to whom no answer comes, is told so.
 */
export function useAttempt() {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy, begin} = useCurrentAttempts()
  // Some requests go on behind the spinner, which keeps no return key away.
  const {visible: isCovered} = useSpinnerState()

  const tell = (signal: AbortSignal, errorCode?: string) => {
    if (signal.aborted) return
    togglePopup(true, i18nManager.getErrorMessage({errorCode}))
  }
  const isOffline = async (signal: AbortSignal) => {
    const error = await offlineError()
    if (error) tell(signal, error.errorCode)
    return !!error
  }

  const attempt = (work: Attempt) => {
    if (isCovered) return
    begin(async signal => {
      try {
        if (!(await isOffline(signal))) await work(signal)
      } catch (error) {
        eventLogger.error(error)
        if (!(await isOffline(signal))) tell(signal)
      }
    })
  }

  return {isBusy, attempt}
}
