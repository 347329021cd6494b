import {branchDeeplinkHandler} from '@dfs/navigation/branchDeeplinkHandler'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {goToOnboarding} from '@dfs/navigation/roots'
import type {LinkHandler} from '@dfs/services/BranchService'
import {store} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {
  type Attribution,
  advertisementOf,
  keepAttribution,
  referralOf,
} from '../attribution/linkAttribution'

const isSignedIn = () => !!selectAccessToken(store.getState())

/** For whoever isn't in yet. */
function bringToOnboarding(attribution: Attribution | undefined): boolean {
  if (!attribution || isSignedIn()) return false
  keepAttribution(attribution)
  goToOnboarding()
  return true
}

/** Golf hears of it too, and shows it where the fantasy section would cover it. */
const leagueInviteCallback: LinkHandler = ({params: {data}}) => {
  const isInvite = !!(data as {inviteId?: unknown} | undefined)?.inviteId
  if (isInvite) returnToGolf()
  return isInvite
}

/** Takes the links that name a place in the app. */
const marketingDeepLinkCallback: LinkHandler = ({params}) => {
  if (!params.$deeplink_path) return false
  branchDeeplinkHandler(params, isSignedIn())
  return true
}

const referralCallback: LinkHandler = ({params}) =>
  bringToOnboarding(referralOf(params))

const appInstallAdvertisingCallback: LinkHandler = ({params}) =>
  bringToOnboarding(advertisementOf(params))

const callbacks = {
  leagueInviteCallback,
  marketingDeepLinkCallback,
  referralCallback,
  appInstallAdvertisingCallback,
}

/** What marketing links lead to; they look at who is signed in when a link comes. */
export const useBranchLinkCallbacks = () => callbacks
