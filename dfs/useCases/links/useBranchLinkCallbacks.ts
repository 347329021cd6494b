import {
  AttributionPartners,
  BranchChannels,
  BranchFeatures,
} from '@dfs/enums/attribution'
import {branchDeeplinkHandler} from '@dfs/navigation/branchDeeplinkHandler'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {goToOnboarding} from '@dfs/navigation/roots'
import type {LinkHandler} from '@dfs/services/BranchService'
import {batch, store} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
  setReferredBy,
} from '@dfs/store/slices/registration'

const isSignedIn = () => !!selectAccessToken(store.getState())

const textOf = (value: unknown) => (value ? String(value) : undefined)

/** Who or what brought a new player; the sign-up tells the server. */
function keepAttribution({
  referredBy,
  campaign,
  channel,
}: {
  referredBy?: string
  campaign?: string
  channel: string | undefined
}): void {
  batch(() => {
    if (referredBy) store.dispatch(setReferredBy({referredBy}))
    if (campaign) store.dispatch(setAttributionCampaign({campaign}))
    store.dispatch(setAttributionChannel({channel}))
    const partner = AttributionPartners.branch
    store.dispatch(setAttributionPartner({partner}))
  })
  goToOnboarding()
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

const referralCallback: LinkHandler = ({params}) => {
  const {referredBy} = params
  const isReferral = params['~feature'] === BranchFeatures.REFERRAL
  if (isSignedIn() || !(isReferral || referredBy)) return false
  keepAttribution({
    referredBy: textOf(referredBy),
    campaign: textOf(params['~campaign']),
    channel: textOf(params['~channel']) ?? BranchChannels.IN_APP_CHANNEL,
  })
  return true
}

const ADVERTISING: unknown[] = [
  BranchFeatures.PAID_ADVERTISING,
  BranchFeatures.MARKETING,
]

const appInstallAdvertisingCallback: LinkHandler = ({params}) => {
  if (isSignedIn() || !ADVERTISING.includes(params['~feature'])) return false
  keepAttribution({
    campaign: textOf(params['~campaign']),
    channel: textOf(params['~channel']),
  })
  return true
}

const callbacks = {
  leagueInviteCallback,
  marketingDeepLinkCallback,
  referralCallback,
  appInstallAdvertisingCallback,
}

/** What marketing links lead to; they look at who is signed in when a link comes. */
export const useBranchLinkCallbacks = () => callbacks
