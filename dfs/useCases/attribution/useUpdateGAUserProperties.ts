/*
 * Sends verification, role, push consent and play history to Google Analytics as text while the
 * player is signed in, at first and again when one of them changes.
 */
import {GAUserProperty} from '@dfs/enums/analytics'
import {UserPersona} from '@dfs/enums/users'
import {useStoreSelector} from '@dfs/store'
import {
  selectHasPlayed,
  selectIsVerified,
  selectUserPushNotificationsConsent,
} from '@dfs/store/selectors'
import {start} from '@platform/async/start'
import {useEffect} from 'react'
import {useIsAdmin, useIsInternalTester} from '../account/roles'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useGoogleAnalyticsService} from '../useService'

/** Keeps the analytics informed of what kind of player this is. */
export function useUpdateGAUserProperties(): void {
  const analytics = useGoogleAnalyticsService()
  const isSignedIn = useIsSignedIn()
  const isAdmin = useIsAdmin()
  const isInternalTester = useIsInternalTester()
  const isVerified = useStoreSelector(selectIsVerified)
  // A consent that is missing counts as a refusal.
  const wantsPushes = !!useStoreSelector(selectUserPushNotificationsConsent)
  /** In milliseconds since 1970. */
  const playedAt = useStoreSelector(state => Number(selectHasPlayed(state)))

  useEffect(() => {
    if (!isSignedIn) return
    // The first match wins: somebody who is both admin and internal tester is reported as admin.
    const role =
      (isAdmin && UserPersona.ADMIN) ||
      (isInternalTester && UserPersona.INTERNAL_TESTER) ||
      UserPersona.PLAYER
    // All four go out together, whichever changed. A playedAt of 0 or NaN is sent as 'false',
    // another number as its digits, such as '1700000000000'.
    start(
      analytics.setUserProperties({
        [GAUserProperty.IS_VERIFIED]: String(isVerified),
        [GAUserProperty.ROLE]: role,
        [GAUserProperty.PUSH_NOTIFICATIONS]: String(wantsPushes),
        [GAUserProperty.HAS_PLAYED]: String(playedAt || false),
      }),
    )
  }, [
    analytics,
    isSignedIn,
    isAdmin,
    isInternalTester,
    isVerified,
    wantsPushes,
    playedAt,
  ])
}
