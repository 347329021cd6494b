/*
 * Asks the service to send the code and, once that has succeeded, may show a warning about Gmail.
 * The caller gets back the length from the service's answer.
 */
import {showNagAlert} from '@dfs/navigation/messages'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService, useConfigService} from '../useService'

/** Sends a code for a new password by e-mail. */
export function useRequestPasswordReset() {
  const authenticationService = useAuthenticationService()
  const configService = useConfigService()

  const [requestPasswordReset, isLoading] = useAsyncCallback(
    async ({emailAddress}: {emailAddress: string}) => {
      const {length} = await authenticationService.requestPasswordReset({
        emailAddress,
      })
      // The match takes "gmail" anywhere and in any case, so "GMail" counts too. The flag is read
      // only for an address that matches.
      const mayBeSortedOut =
        emailAddress.toLowerCase().includes('gmail') &&
        configService.getValue('defaults.featureFlags.warnGmailPasswordReset')
      if (mayBeSortedOut) {
        showNagAlert({
          type: 'warning',
          i18nKey: 'errorMessaging.customErrors.gmailWarning.content',
          autoDismiss: false,
        })
      }
      return {length, error: null}
    },
    [authenticationService, configService],
  )
  return {requestPasswordReset, isLoading}
}
