import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {network} from '@platform/network'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useRef, useState} from 'react'

/**
 * For what a button sends to the server: one attempt at a time, and a player who
 * is offline, or to whom no answer comes, is told so.
 */
export function useAttempt() {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const [isBusy, setIsBusy] = useState(false)
  // Two presses may come before the screen is drawn again.
  const isRunning = useRef(false)

  const isOffline = async () => {
    const {isConnected} = await network.fetch()
    if (isConnected !== false) return false
    togglePopup(true, {
      title: i18nManager.t('errorMessaging.localErrors.noConnection.title'),
      okButtonLabel: i18nManager.t('errorMessaging.default.okLabel'),
    })
    return true
  }

  const run = async (work: () => unknown) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      if (!(await isOffline())) await work()
    } catch (error) {
      eventLogger.error(error)
      if (!(await isOffline())) {
        togglePopup(true, i18nManager.getErrorMessage({}))
      }
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }

  return {isBusy, attempt: (work: () => unknown) => start(run(work))}
}
