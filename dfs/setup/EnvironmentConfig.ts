/** What one environment's back-end, stores and vendors need to know of this app. */
export type EnvironmentConfig = {
  minimumAge: number
  clientVersion: number
  /** A launch address that begins like this steers an internal build. */
  steerableBuildPrefix: string
  tenant: string
  product: string
  apiURL: string
  enableLogger: boolean
  enableRestrictions: boolean
  enableDebugTools: boolean
  environment: string
  defaultRefreshToken?: string
  /** Show the built-in texts instead of the fetched ones. */
  useLocalI18n?: boolean
  allowLocalI18?: boolean
  disableClientNotifications: boolean
  category: string
  appsFlyerId: string
  appsFlyerKey: string
  appsFlyerDebug: string
  intercomAppName: string
  /** Only an edition that offers Google's sign-in needs one. */
  googleWebClientId?: string
  appleAppId: string
  androidPackageName: string
  /** Authorises requests made before anybody has signed in. */
  defaultToken: string
}
