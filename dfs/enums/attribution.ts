/*
 * Fixed strings for install attribution and for the channels and features of links. A constant
 * object and a type share one name, which TypeScript allows because values and types live apart.
 * Without `as const` the strings would widen, and the types with them.
 */
import type {ValueOf} from './valueOf'

export const AttributionPartners = {
  appsflyer: 'appsflyer',
  branch: 'branch',
} as const
export type AttributionPartners = ValueOf<typeof AttributionPartners>

/**
 * AppsFlyer reports these exact spellings, capitals and hyphen included.
 */
export const AppsflyerInstallResponses = {
  nonOrganicInstall: 'Non-organic',
  organicInstall: 'Organic',
} as const
export type AppsflyerInstallResponses = ValueOf<
  typeof AppsflyerInstallResponses
>

export const AppsflyerStatus = {
  success: 'success',
  failure: 'failure',
} as const
export type AppsflyerStatus = ValueOf<typeof AppsflyerStatus>

export const BranchChannels = {
  IN_APP_CHANNEL: 'app',
  EMAIL_NOTIFICATION: 'Email Notification',
} as const
export type BranchChannels = ValueOf<typeof BranchChannels>

export const BranchFeatures = {
  REFERRAL: 'referral',
  PAID_ADVERTISING: 'paid advertising',
  MARKETING: 'marketing',
} as const
export type BranchFeatures = ValueOf<typeof BranchFeatures>
