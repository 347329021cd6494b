/*
 * Opens the live chat or a mail to the support. Both go through contact, which turns a failure to
 * open into an alert for the player and logs the contact either way, so neither way of contact has
 * to handle errors itself.
 */
import {SupportMethods} from '@dfs/enums/users'
import {handleNetworkError} from '@dfs/errors/failures'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectUserUsername} from '@dfs/store/selectors'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {supportChat} from '@platform/supportChat'
import {useCallback} from 'react'
import {
  useConfigService,
  useGoogleAnalyticsService,
  useI18nService,
} from '../useService'
import {mailLink} from './mailLink'

export function useContactCustomerSupport() {
  const analytics = useGoogleAnalyticsService()
  const configService = useConfigService()
  const i18nService = useI18nService()
  const username = useStoreSelector(selectUserUsername)

  const contact = useCallback(
    async (
      open: () => unknown,
      problem: Parameters<typeof getNagAlertMessage>[0],
    ): Promise<void> => {
      // Because open is called and awaited inside the try, an error it throws at once is caught
      // just like a rejected promise.
      try {
        await open()
      } catch (failure) {
        handleNetworkError(failure)
        showNagAlert(getNagAlertMessage(problem))
      }
      // Stands after the try, so an attempt that failed is counted too. It isn't awaited, so the
      // caller doesn't wait for the logging.
      start(analytics.logContactSupport(SupportMethods.INTERCOM))
    },
    [analytics],
  )

  const intercomLiveChat = useCallback(
    async (before?: () => unknown): Promise<void> => {
      // Runs outside contact: if it fails, the chat isn't opened, nothing is logged and the error
      // goes to the caller.
      await before?.()
      await contact(() => supportChat.present(), {
        error: {errorCode: 'localErrors.supportUnavailable'},
        // The title is nothing but "Error".
        i18nKey: 'errorMessaging.localErrors.supportUnavailable.content',
      })
    },
    [contact],
  )

  const emailSupport = useCallback(async (): Promise<void> => {
    // The translation holds the whole mail link, subject included. A player without a username
    // gets an empty string in its place.
    const text = i18nService.t('helpCenter.contact.emailButton', {
      supportEmail: configService.getUrl('supportEmail'),
      username: username ?? '',
    })
    // mailLink encodes the subject after the username has been filled in, so special characters in
    // a name can't change the link.
    await contact(() => links.openURL(mailLink(text)), {
      i18nKey: 'helpCenter.contact.mailToError',
    })
  }, [contact, configService, i18nService, username])

  return {intercomLiveChat, emailSupport}
}
