/*
 * Turns the path and parameters of an opened push notification into calls that navigate. The
 * parameters are untyped, so the cases that use them look for the needed values before opening
 * something, and an unknown path passes through the switch without effect. Contests and tabs are
 * handed to other methods of the same object. These are called by the object's name and not by
 * `this`, so `handleDeepLink` also works when passed around as a bare function.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {isDefined} from '@platform/values/isDefined'
import {
  dismissAll,
  openModalV2,
  openWebView,
  type WebViewOptions,
} from './modals'
import {namedEntry} from './namedEntry'
import {
  goToDeposits,
  goToMultiLineWheelsContest,
  goToSquadContest,
} from './openers'
import {selectTab} from './selectTab'

export const NavigationRefPaths = {
  PAST_ENTRIES: 'pastEntries',
  DEPOSITS: 'deposits',
  CONTEST: 'contest',
  OPEN_WEB_VIEW: 'openWebView',
  TO_TAB: 'toTab',
} as const

/** What came with a message; any of it may be missing or of another kind. */
type Params = Record<string, unknown>

/** Not a number for anything that doesn't read as one. */
function tabIndex(value: unknown): number {
  // Text such as '1' becomes 1, 'x' becomes NaN, and null becomes 0, the first tab. A missing
  // value is neither text nor null, so it gives NaN and the caller stays put.
  if (typeof value === 'number') return value
  return typeof value === 'string' || value === null
    ? Number(value)
    : Number.NaN
}

/** Where an opened push notification leads. What lacks a needed value leads nowhere. */
export const PushNavigationRef = {
  handleDeepLink(path: string, params: Params): void {
    switch (path) {
      case NavigationRefPaths.PAST_ENTRIES: {
        const entry = namedEntry(params)
        if (entry) openModalV2(entry)
        return
      }
      case NavigationRefPaths.DEPOSITS:
        goToDeposits({resetRootToLobby: true})
        return
      case NavigationRefPaths.CONTEST:
        PushNavigationRef.handleContestDeepLink(params)
        return
      case NavigationRefPaths.OPEN_WEB_VIEW:
        // `typeof null` is 'object' too, hence the second test. The cast checks none of the
        // fields.
        if (typeof params.webViewData === 'object' && params.webViewData) {
          openWebView(params.webViewData as WebViewOptions)
        }
        return
      case NavigationRefPaths.TO_TAB: {
        const index = tabIndex(params.currentTabIndex)
        // The destination only has to be present; the tab that opens is the other value. A
        // destination of 2 with an index of '1' opens tab 1.
        if (isDefined(params.destinationTabNumber) && !Number.isNaN(index)) {
          start(PushNavigationRef.navigateToTab(index))
        }
      }
    }
  },

  handleContestDeepLink(params: Params): void {
    const {contestId, renderType, league, statistic} = params as Record<
      string,
      string | undefined
    >
    // Both kinds of contest need the id, so nothing opens without it. Further down, a squad
    // contest also needs its league and statistic, and an unknown render type does nothing.
    if (!contestId) return
    if (
      renderType === ContestRenderTypes.evergreen ||
      renderType === ContestRenderTypes.wheels
    ) {
      goToMultiLineWheelsContest({contestId})
      // It opens on the More Games tab, which may be behind another one.
      start(selectTab({currentTabId: NAVIGATION_ROOTS.MORE_GAMES}))
    } else if (
      renderType === ContestRenderTypes.squad &&
      isDefined(league) &&
      isDefined(statistic)
    ) {
      goToSquadContest({contestId, resetRootToLobby: true, league, statistic})
    }
  },

  async navigateToTab(currentTabIndex?: number | null): Promise<void> {
    if (!isDefined(currentTabIndex)) return
    // The order matters: modals close first, then the three stacks return to their first screens,
    // and only then is the tab selected, so the player doesn't land on a leftover screen. A step
    // that rejects keeps the later ones from running.
    await dismissAll()
    await Navigation.popToRoot(NAVIGATION_ROOTS.PROFILE)
    await Navigation.popToRoot(NAVIGATION_ROOTS.LOBBY)
    await Navigation.popToRoot(NAVIGATION_ROOTS.MORE_GAMES)
    await selectTab({currentTabIndex})
  },
}
