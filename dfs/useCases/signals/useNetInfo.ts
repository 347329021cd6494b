import {showNagAlert} from '@dfs/navigation/messages'
import {start} from '@platform/async/start'
import {network} from '@platform/network'
import {useEffect, useEffectEvent} from 'react'

const WARNING_ID = '@nagAlerts/noConnection'

function warn(): void {
  showNagAlert({
    type: 'warning',
    i18nKey: 'errorMessaging.localErrors.noConnection.title',
    autoDismiss: false,
    disableDismiss: true,
    // It is true as long as the device is offline, whatever opens and closes meanwhile.
    disableModalDismiss: true,
    options: {overlay: {stays: true}},
    nagAlertId: WARNING_ID,
  })
}

/** Warns while the device is offline. */
export function useNetInfo({
  dismissOverlay,
}: {
  dismissOverlay: (id: string) => unknown
}): void {
  const hideWarning = useEffectEvent(async () => {
    try {
      await dismissOverlay(WARNING_ID)
    } catch {
      // It has gone already.
    }
  })

  useEffect(() => {
    let isOnline = true
    const stop = network.onChange(({isConnected}) => {
      // The system doesn't always know.
      if (isConnected === null || isConnected === isOnline) return
      isOnline = isConnected
      if (isOnline) start(hideWarning())
      else warn()
    })
    return () => {
      stop()
      // The player can't close it, and nobody else would.
      if (!isOnline) start(hideWarning())
    }
  }, [])
}
