/*
 * Makes the handler for a press on a banner: it logs the click, then looks up the hero's action in
 * a table and runs what it finds. Contests go back to the caller's `goToContest`, while the other
 * actions open modals, deposits or a web page from here. Those that need an account are wrapped in
 * `executeIfAuthed`, with an invitation as the fallback.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {HeroActionType} from '@dfs/enums/lobby'
import {Products} from '@dfs/enums/products'
import {openModalV2, openWebView} from '@dfs/navigation/modals'
import {goToDeposits} from '@dfs/navigation/openers'
import {Product} from '@dfs/setup/Product'
import type {LobbyHero} from '@dfs/store/records'
import {useExecuteIfAuthedElseFallback} from '@dfs/useCases/account/useIsSignedIn'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import type {ContestRequest} from './routeContest'

const {WELCOME_MODAL} = NAVIGATION_SCREENS.ONBOARDING

/** For whoever isn't signed in: it offers to sign up. */
const INVITATION = Product.select({
  [Products.ostrel]: WELCOME_MODAL,
  default: NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM_PRIMER,
})

export function useHeroClick(goToContest: (contest: ContestRequest) => void) {
  const analytics = useGoogleAnalyticsService()
  const executeIfAuthed = useExecuteIfAuthedElseFallback()
  const {shareFriendReferral} = useShareFriendReferral()
  const {run} = useOneAtATime()
  const invite = () => openModalV2({screen: INVITATION})

  // The value type admits undefined because the action is a plain string from the data and may
  // have no entry.
  const acts: Record<string, ((hero: LobbyHero) => void) | undefined> = {
    [HeroActionType.contest]: ({contest}) => {
      if (contest) goToContest(contest)
    },
    [HeroActionType.deposit]: () =>
      executeIfAuthed(() => goToDeposits(), invite),
    // `run` sits inside the sign-in check, so it deals with the sharing itself and not with the
    // invitation.
    [HeroActionType.referAFriend]: () =>
      executeIfAuthed(() => run(shareFriendReferral), invite),
    [HeroActionType.welcome]: () => openModalV2({screen: WELCOME_MODAL}),
    // Without a URL the press does nothing more than get logged.
    [HeroActionType.openWebview]: ({url, isUrlExternal}) => {
      if (url) openWebView({source: url, isUrlExternal})
    },
  }
  return (hero: LobbyHero): void => {
    const {action = '', contest} = hero
    // Comes before the lookup, so a click is logged even when its action has no entry.
    start(analytics.logLobbyHeroClick(action, contest?._id))
    acts[action]?.(hero)
  }
}
