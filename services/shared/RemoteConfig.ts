import type {GolfEnvironmentConfig} from '@services/environments/types'

/**
 * The document of the configuration service. Every field may be missing:
 * readers bring their own fallback.
 */
export type RemoteConfig = {
  tenantId?: string
  productId?: string
  defaults?: ConfigDefaults
}

/** The running environment's record with the fetched document laid over it. */
export type CurrentConfig = Partial<GolfEnvironmentConfig> & RemoteConfig

export type ContinuePlaySettings = {
  isModalEnabled?: boolean
  /** In days. */
  lastSeenInterval?: number
  /** Whether each royale is offered once only. */
  enforceLastSeen?: boolean
}

export type ConfigUrl =
  | 'adAssets'
  | 'androidAppStore'
  | 'api'
  | 'appStoreRatingUrl'
  | 'appStoreUrl'
  | 'clientBackend'
  | 'configServiceUrl'
  | 'contestSSEUrl'
  | 'faqContent'
  | 'graphql'
  | 'groupSSEUrl'
  | 'groupService'
  | 'infoPopups'
  | 'iosAppStore'
  | 'localization'
  | 'media'
  | 'newAssets'
  | 'officialRules'
  | 'ondrelWebViewUrl'
  | 'playerImages'
  | 'privacy'
  | 'supportEmail'
  | 'terms'
  | 'userContent'

type ConfigDefaults = {
  urls?: Partial<Record<ConfigUrl, string>>
  assets?: Partial<Record<ConfigAsset, string>>
  /** Pictures for the buttons of the ways to sign in. */
  providers?: Partial<Record<'email' | 'facebook' | 'google' | 'apple', string>>
  groupId?: string
  kochava?: {androidGuid?: string; iosGuid?: string}
  minimumVersions?: {
    localizationText?: string | number
    /** The least build number, by operating system. */
    platformSpecific?: {android?: number; ios?: number}
  }
  settings?: {
    ads?: {
      countNeededToShowAd?: number
      leaguesCarouselMaxAds?: number
      ondrelCarouselMaxAds?: number
      royaleCarouselMaxAds?: number
    }
    allowedLeagueSizes?: number[]
    continuePlayModal?: ContinuePlaySettings
    isDFSActive?: boolean
    leaderboardCount?: number
    leagueRepeatAvailable?: boolean
    /** In cents. */
    maxWagerLimit?: number
    minimumPlayoffSeasonTournaments?: number
    minimumRegularSeasonTournaments?: number
    wagerPaginationCount?: number
  }
  wagerPaginationCount?: number
}

export type ConfigAsset =
  | 'continuePlayModal'
  | 'onboardingLocation'
  | 'onboardingNotification'
  | 'ondrelCardBackground'
  | 'royaleCardBackground'
  | 'royaleCardTitle'
  | 'trifectaCardTitle'
