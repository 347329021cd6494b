/*
 * Reads from a Branch link's parameters who or what brought a player and keeps that in the store's
 * registration. referralOf and advertisementOf return undefined for a link that isn't of their
 * kind, so a caller can tell whether to go on. keepAttribution stores what they return, and
 * attributionNow reads it back without the partner.
 */
import {
  AttributionPartners,
  BranchChannels,
  BranchFeatures,
} from '@dfs/enums/attribution'
import {batch, store} from '@dfs/store'
import {
  type Registration,
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
  setReferredBy,
} from '@dfs/store/slices/registration'
import type {LinkParameters} from '@platform/branch'

/** Who or what brought a new player; the sign-up tells the server. */
export type Attribution = Pick<
  Registration,
  'referredBy' | 'campaign' | 'channel'
>

/**
 * Empty text, 0 and null become undefined, so they count as not given.
 */
const textOf = (value: unknown) => (value ? String(value) : undefined)

/** From a player who recommends the app. */
export function referralOf(params: LinkParameters): Attribution | undefined {
  const {referredBy} = params
  // Either sign is enough: a referredBy without the feature is a referral, and so is the feature
  // without a name.
  if (params['~feature'] !== BranchFeatures.REFERRAL && !referredBy) return
  return {
    referredBy: textOf(referredBy),
    campaign: textOf(params['~campaign']),
    channel: textOf(params['~channel']) ?? BranchChannels.IN_APP_CHANNEL,
  }
}

const ADVERTISING: unknown[] = [
  BranchFeatures.PAID_ADVERTISING,
  BranchFeatures.MARKETING,
]

export function advertisementOf(
  params: LinkParameters,
): Attribution | undefined {
  if (!ADVERTISING.includes(params['~feature'])) return
  return {
    campaign: textOf(params['~campaign']),
    channel: textOf(params['~channel']),
  }
}

export function keepAttribution({
  referredBy,
  campaign,
  channel,
}: Attribution): void {
  // A missing referrer or campaign leaves the stored one alone, whereas channel and partner are
  // overwritten each time, even with an undefined channel.
  batch(() => {
    if (referredBy) store.dispatch(setReferredBy({referredBy}))
    if (campaign) store.dispatch(setAttributionCampaign({campaign}))
    store.dispatch(setAttributionChannel({channel}))
    const partner = AttributionPartners.branch
    store.dispatch(setAttributionPartner({partner}))
  })
}

/** What the sign-up would tell now. */
export function attributionNow(): Attribution {
  const {referredBy, campaign, channel} = store.getState().registration
  return {referredBy, campaign, channel}
}
