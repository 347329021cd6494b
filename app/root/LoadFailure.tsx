import {useRetry} from '@platform/boundary/useRetry'
import {useStatusBar} from '@platform/navigation'
import {isStorageBlocked} from '@platform/storage'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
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
  useStatusBar('dark')
  const retry = useRetry(onRetry)

  return (
    <StoppedPage
      title={i18n.t(title)}
      text={i18n.t(text)}
      button={i18n.t('failedContent.retry')}
      isBusy={isRetrying}
      onPress={retry}
    />
  )
}
