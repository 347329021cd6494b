/*
 * Sends one accepted charge to two trackers in different units: Facebook gets dollars, so 2500
 * cents go out as 25, while the event log keeps the cents.
 */
import {centsToDollars} from '@dfs/formats/money'
import {store} from '@dfs/store'
import {selectHasDeposited} from '@dfs/store/selectors'
import {eventLogger} from '@platform/eventLogger'
import {facebook} from '@platform/facebook'

/** Tells marketing of an accepted charge, before the balance has changed. */
export function reportDeposit(cents: number): void {
  // Read before a successful deposit sets the flag, so a first charge still gets the first-time
  // name.
  const state = store.getState()
  const {profile, wallet} = state.user
  facebook.logPurchase(centsToDollars(cents), 'USD', {param: 'value'})
  eventLogger.event(
    selectHasDeposited(state) ? 'DFS_DEPOSIT' : 'DFS_FIRST_TIME_DEPOSIT',
    {
      username: profile?.username,
      userEmail: profile?.email?.address,
      walletBalance: wallet?.currentBalance,
      depositAmount: cents,
      marketingConsent: profile?.consent?.marketingEmail,
    },
  )
}
