/*
 * Asks the server for the exclusion, then withdraws the consent to marketing pushes whether or not
 * that worked. The caller gets the result of the exclusion alone; trouble with analytics or
 * consent doesn't change it.
 */
import {GAUserProperty} from '@dfs/enums/analytics'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, useUserService} from '../useService'

/** In milliseconds; whoever is excluded has to be signed out soon. */
const LONGEST_WAIT = 5000

/** Shuts the player out for some years, and ends marketing pushes in any case. */
export function useSelfExcludeUser() {
  const userService = useUserService()
  const analytics = useGoogleAnalyticsService()

  const [exclude, isLoading] = useAsyncCallback(
    async (period: {limit: 1 | 2 | 3}) => ({
      ...((await userService.selfExcludeUser(period)) as object),
      error: null,
    }),
    [userService],
  )

  const selfExcludeUser = useCallback(
    async (period: {limit: 1 | 2 | 3}) => {
      const isSamePlayer = rememberPlayer()
      const result = await exclude(period)
      // If the player changed during the request, the withdrawal would hit the wrong account.
      if (!isSamePlayer()) return result
      // Started and left alone, so a slow vendor can't hold up the signing out.
      start(
        analytics.setUserProperty(GAUserProperty.PUSH_NOTIFICATIONS, 'false'),
      )
      const withdrawal = userService.updateConsent({marketingPush: false})
      // Waits for the consent at most 5000 ms and swallows its failure, so a player whose
      // exclusion went through isn't told otherwise.
      await inTime(withdrawal, LONGEST_WAIT, undefined).catch(() => {})
      return result
    },
    [exclude, analytics, userService],
  )
  return {isLoading, selfExcludeUser}
}
