import {
  AttributionPartners,
  BranchChannels,
  BranchFeatures,
} from '@dfs/enums/attribution'
import type {LinkHandler} from '@dfs/services/BranchService'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {batch, store} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
  setReferredBy,
} from '@dfs/store/slices/registration'
import {followMarketingLink} from './followMarketingLink'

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
  LibrarySetup.getInstance().navigation().goToOnboarding()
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
  marketingDeepLinkCallback: followMarketingLink,
  referralCallback,
  appInstallAdvertisingCallback,
}

/** What marketing links lead to; they look at who is signed in when a link comes. */
export const useBranchLinkCallbacks = () => callbacks
