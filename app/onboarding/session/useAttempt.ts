import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {network} from '@platform/network'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useSpinnerState} from '@services/spinner/SpinnerProvider'

const NO_CONNECTION = 'core.14'

/**
 * For what a button sends to the server: one attempt at a time, and a player who
 * is offline, or to whom no answer comes, is told so.
 */
export function useAttempt() {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isBusy, run} = useOneAtATime()
  // Some requests go on behind the spinner, which keeps no return key away.
  const {visible: isCovered} = useSpinnerState()

  const isOffline = async () => {
    const {isConnected} = await network.fetch()
    if (isConnected !== false) return false
    togglePopup(true, i18nManager.getErrorMessage({errorCode: NO_CONNECTION}))
    return true
  }

  const attempt = (work: () => unknown) => {
    if (isCovered) return
    run(async () => {
      try {
        if (!(await isOffline())) await work()
      } catch (error) {
        eventLogger.error(error)
        if (!(await isOffline())) {
          togglePopup(true, i18nManager.getErrorMessage({}))
        }
      }
    })
  }

  return {isBusy, attempt}
}
