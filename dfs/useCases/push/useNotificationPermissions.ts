/*
 * Brings the system's notification permission and the player's marketing consent together. A
 * request first checks the permission, then either opens the settings or asks, and hands the
 * outcome to the consent update, which tells the server first and analytics second.
 */
import {GAUserProperty} from '@dfs/enums/analytics'
import {handleNetworkError} from '@dfs/errors/failures'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {notificationPermission} from '@platform/notificationPermission'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, useUserService} from '../useService'

/** Goes on in any case: nobody is kept from playing for a permission. */
async function checkPushNotificationPermissions(
  next?: () => unknown,
): Promise<void> {
  // A failed check is handled here, so `next` runs all the same; the result of the check isn't
  // used.
  await notificationPermission.check().catch(handleNetworkError)
  await next?.()
}

export function useNotificationPermissions() {
  const userService = useUserService()
  const analytics = useGoogleAnalyticsService()

  const [updateUserNotificationsConsent, isLoading] = useAsyncCallback(
    async ({
      pushNotificationsConsentStatus: marketingPush,
    }: {
      pushNotificationsConsentStatus: boolean
    }) => {
      await userService.updateConsent({marketingPush})
      // Reached only when the server has taken the consent. Nobody waits for analytics, so it
      // can't delay the answer.
      start(
        analytics.setUserProperty(
          GAUserProperty.PUSH_NOTIFICATIONS,
          String(marketingPush),
        ),
      )
      return {error: null}
    },
    [userService, analytics],
  )

  const requestPushNotificationPermission = useCallback(async () => {
    const consent = (pushNotificationsConsentStatus: boolean) =>
      updateUserNotificationsConsent({pushNotificationsConsentStatus})
    try {
      // Only the system's settings can change it now, and the player is on the way there.
      if ((await notificationPermission.check()) === 'blocked') {
        // The update is sent before the settings take the player out of the app, and is awaited
        // only afterwards.
        const consenting = consent(true)
        start(links.openSettings())
        // The await keeps a rejection inside this try; a bare return would let it pass the catch.
        return await consenting
      }
      const answer = await notificationPermission.request()
      // Where no permission can be had, the player has decided nothing, so the stored consent
      // stays as it is.
      if (answer === 'unavailable') return {error: null}
      return await consent(answer === 'granted' || answer === 'limited')
    } catch (failure) {
      return handleNetworkError(failure)
    }
  }, [updateUserNotificationsConsent])

  return {
    isLoading,
    checkPushNotificationPermissions,
    updateUserNotificationsConsent,
    requestPushNotificationPermission,
  }
}
