/*
 * Fixed names through which configuration, services, feature flags, the HTTP cache and push
 * notifications are addressed. The constants supply the strings at run time, and the types derived
 * from them let the compiler reject other strings. In several tables key and value differ, so the
 * value has to be passed on, not the name of the key.
 */
import type {ValueOf} from './valueOf'

/** The keys of the configuration’s table of addresses. */
export const ContentTypes = {
  MEDIA: 'media',
  USER_CONTENT: 'userContent',
  GROUPS: 'groups',
  SUPPORT_EMAIL: 'supportEmail',
  WALLET: 'wallet',
  PAYMENT: 'payment',
  CLIENT_BACKEND: 'clientBackendUrl',
  API: 'api',
  CONTEST_SSE: 'contestSSEUrl',
  CBE_SSE: 'clientBackendSSEUrl',
  PRIVACY: 'privacy',
  TERMS: 'terms',
  ANDROID_PLAY_STORE: 'androidAppStore',
  IOS_APP_STORE: 'iosAppStore',
  VASK_LANDING: 'vaskLandingPage',
  HOW_TO_PLAY: 'howToPlay',
  FAQ: 'faq',
  SECURE_PHOTO_ID_UPLOAD: 'securePhotoIdUpload',
  SPORTS_BOOK: 'sportsbook',
  GAME_SCORE_HOW_TO_PLAY: 'gameScoreHowToPlay',
  MULTI_SPORT_HOW_TO_PLAY: 'multiSportHowToPlay',
  HOW_TO_PLAY_WHEELS: 'wheelsHowToPlay',
  HOW_TO_PLAY_SQUAD: 'squadHowToPlay',
  MONEYLINE: 'moneyline',
  DISCORD: 'discord',
} as const
/**
 * The type covers the values, not the keys: CLIENT_BACKEND gives 'clientBackendUrl', and
 * HOW_TO_PLAY_WHEELS gives 'wheelsHowToPlay' with its words in another order.
 */
export type ContentTypes = ValueOf<typeof ContentTypes>

/** The names under which the services provider offers its services. */
export const Services = {
  USER_SERVICE: 'userService',
  CONFIG_SERVICE: 'configService',
  LAUNCH_SERVICE: 'launchService',
  I18N_SERVICE: 'i18nService',
  NETWORKING_SERVICE: 'networkingService',
  BRANCH_SERVICE: 'branchService',
  AUTHENTICATION_SERVICE: 'authenticationService',
  WALLET_SERVICE: 'walletService',
  CONTEST_SERVICE: 'contestService',
  PAYMENT_SERVICE: 'paymentService',
  CLIENTBACKEND_SERVICE: 'clientBackendService',
  APPSFLYER_SERVICE: 'appsflyerService',
  SPORTSBOOK_SERVICE: 'sportsbookService',
  FIREBASE_SERVICE: 'firebaseService',
  GOOGLEANALYTICS_SERVICE: 'googleAnalyticsService',
} as const
export type Services = ValueOf<typeof Services>

/** Where a link in a text opens: in the app or in the system’s browser. */
export const URLTypes = {
  Internal: 'internal',
  External: 'external',
} as const
export type URLTypes = ValueOf<typeof URLTypes>

/** The keys read from the remote feature flags. */
export const FirebaseRemoteConfigKeys = {
  ungatedLobbyAccess: 'ungatedLobbyAccess',
} as const
export type FirebaseRemoteConfigKeys = ValueOf<typeof FirebaseRemoteConfigKeys>

/**
 * Both values are plain strings, so renaming one means that whatever was stored under the old name
 * is no longer found.
 */
export const HttpCacheKeys = {
  DEFAULT_PREFIX: 'httpcache',
  BULK_QUESTION_LOCK: 'questionLocked',
} as const
export type HttpCacheKeys = ValueOf<typeof HttpCacheKeys>

/**
 * In HTTP caching a public response may be kept by shared caches, a private one only by the cache
 * of a single user.
 */
export const CacheControlScope = {
  PUBLIC: 'PUBLIC',
  PRIVATE: 'PRIVATE',
} as const
export type CacheControlScope = ValueOf<typeof CacheControlScope>

/**
 * Android ties a user's notification settings to the channel id, so a changed id makes a new
 * channel without them. The name is only what the system settings show, and may change.
 */
export const Notifications = {
  ANDROID_CHANNEL_ID: 'vask-dfs',
  ANDROID_CHANNEL_NAME: 'Vask DFS Push Notifications',
} as const
export type Notifications = ValueOf<typeof Notifications>
