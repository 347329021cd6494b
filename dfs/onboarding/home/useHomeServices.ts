/*
 * Starts what accompanies the onboarding's home: the callbacks for incoming links, app tracking,
 * the watch on the session and the set-up of the top bar. The top bar and the support call are
 * handled once on mount. The mode matters just for the title, which is replaced on Android for one
 * product.
 */
import {meetSupport} from '@dfs/account/meetSupport'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {AuthenticationModes} from '@dfs/enums/users'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {Product} from '@dfs/setup/Product'
import {useAppTracking} from '@dfs/useCases/attribution/useAppTracking'
import {useBranchLinkCallbacks} from '@dfs/useCases/links/useBranchLinkCallbacks'
import {useBranchSubscription} from '@dfs/useCases/links/useBranchSubscription'
import {useResetPasswordNavigation} from '@dfs/useCases/links/useResetPasswordNavigation'
import {start} from '@platform/async/start'
import {isAndroid} from '@platform/device/os'
import {useNavigation} from '@platform/navigation'
import {type SessionChange, session} from '@platform/session'
import {useEffect} from 'react'

/** Whoever has signed in there is in here too. */
function followOtherWindow({now, why}: SessionChange): void {
  // Needs both a present session and a change from elsewhere. A sign-out, or a change with another
  // cause, moves nobody to the lobby.
  if (!now || why !== 'elsewhere') return
  LibrarySetup.getInstance().navigation().goToLobby()
}

/** What begins with the first onboarding screen. */
export function useHomeServices(mode: AuthenticationModes): void {
  const {mergeOptions} = useNavigation()
  const {resetPasswordCallback} = useResetPasswordNavigation()
  const links = useBranchLinkCallbacks()
  useBranchSubscription([
    resetPasswordCallback,
    links.leagueInviteCallback,
    links.referralCallback,
    links.marketingDeepLinkCallback,
    links.appInstallAdvertisingCallback,
  ])
  useAppTracking()
  // The arrow returns what onChange returns, and React calls that as the cleanup on unmount. The
  // listener lives outside the component, so it never goes stale and the empty list is enough.
  useEffect(() => session.onChange(followOtherWindow), [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is shown
  useEffect(() => {
    start(mergeOptions({topBar: {visible: true}}))
    start(meetSupport)

    // The title is set only if all three hold: Android, this product and a mode other than SignUp.
    // On another system, for instance, the effect ends here with the bar merely made visible.
    const isPartner = Product.select({[Products.ostrel]: true, default: false})
    if (!isAndroid || !isPartner || mode === AuthenticationModes.SignUp) return
    const title = {
      component: {
        name: NAVIGATION_SCREENS.ONBOARDING.TOP_BAR_TEXT,
        passProps: {text: 'onboarding.logIn.topBarText'},
      },
    }
    start(mergeOptions({topBar: {title}}))
  }, [])
}
