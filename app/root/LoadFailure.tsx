import {start} from '@platform/async/start'
import {useStatusBar} from '@platform/navigation'
import {useNetworkReturn} from '@platform/network/useNetworkReturn'
import {splash} from '@platform/splash'
import {isStorageBlocked} from '@platform/storage'
import {windows} from '@platform/windows'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect} from 'react'
import {StoppedPage} from './StoppedPage'

/** In the place of what could not be fetched. It is tried again once the device is online. */
export function LoadFailure({
  isRetrying = false,
  onRetry,
}: {
  isRetrying?: boolean
  onRetry: () => void
}) {
  const i18n = useI18n()
  const [title, text]: [TextKey, TextKey] = isStorageBlocked()
    ? ['notices.siteDataBlocked.title', 'notices.siteDataBlocked.body']
    : ['words.noConnection', 'errorMessaging.core.14.content']
  useEffect(splash.hide, [])
  useStatusBar('dark')
  useNetworkReturn(onRetry)

  return (
    <StoppedPage
      title={i18n.t(title)}
      text={i18n.t(text)}
      button={i18n.t('failedContent.retry')}
      isBusy={isRetrying}
      onPress={() => {
        start(windows.update)
        onRetry()
      }}
    />
  )
}
