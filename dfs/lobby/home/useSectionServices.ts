/*
 * Gathers hooks that are called for their effects and draw nothing. `LobbyInner` calls this once,
 * so they live as long as it is mounted. Two of them feed others: the link callbacks go to the
 * Branch subscription, and `updateConfiguration` goes to `useCatchUp`.
 */
import {useUpdateGAUserProperties} from '@dfs/useCases/attribution/useUpdateGAUserProperties'
import {useBranchLinkCallbacks} from '@dfs/useCases/links/useBranchLinkCallbacks'
import {useBranchSubscription} from '@dfs/useCases/links/useBranchSubscription'
import {useResetPasswordNavigation} from '@dfs/useCases/links/useResetPasswordNavigation'
import {useCatchUp} from '@dfs/useCases/signals/useCatchUp'
import {useNetInfo} from '@dfs/useCases/signals/useNetInfo'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {useDepositCallToAction} from '@dfs/useCases/wallet/useDepositCallToAction'
import {useMoneyUnderWay} from '@dfs/wallet/useMoneyUnderWay'
import {Navigation} from '@platform/navigation'

/** What runs for as long as the fantasy section is open. */
export function useSectionServices(): void {
  useUpdateGAUserProperties()
  useDepositCallToAction()
  useMoneyUnderWay()
  const {resetPasswordCallback} = useResetPasswordNavigation()
  const links = useBranchLinkCallbacks()
  // The callbacks come from the hooks above, which therefore have to run first.
  useBranchSubscription([
    resetPasswordCallback,
    links.leagueInviteCallback,
    links.marketingDeepLinkCallback,
    links.referralCallback,
    links.appInstallAdvertisingCallback,
  ])
  const {updateConfiguration} = useLoadAppData()
  useNetInfo({dismissOverlay: Navigation.dismissOverlay})
  // Uses the same function that loads the app's data, so catching up needs no loading code of its
  // own.
  useCatchUp(updateConfiguration)
}
