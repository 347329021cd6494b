import {GAUserProperty} from '@dfs/enums/analytics'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, useUserService} from '../useService'

/** Shuts the player out for some years, and ends marketing pushes in any case. */
export function useSelfExcludeUser() {
  const userService = useUserService()
  const analytics = useGoogleAnalyticsService()

  const [exclude, isLoading] = useAsyncCallback(
    useCallback(
      async (period: {limit: 1 | 2 | 3}) => ({
        ...((await userService.selfExcludeUser(period)) as object),
        error: null,
      }),
      [userService],
    ),
  )

  const selfExcludeUser = useCallback(
    async (period: {limit: 1 | 2 | 3}) => {
      const isSamePlayer = rememberPlayer()
      const result = await exclude(period)
      if (!isSamePlayer()) return result
      await Promise.allSettled([
        analytics.setUserProperty(GAUserProperty.PUSH_NOTIFICATIONS, 'false'),
        userService.updateConsent({marketingPush: false}),
      ])
      return result
    },
    [exclude, analytics, userService],
  )
  return {isLoading, selfExcludeUser}
}
