export type GolfEnvironment =
  'demo' | 'devDeployed' | 'production' | 'qa1' | 'qa2' | 'staging'

/** The same in every environment. */
export type BaseConfig = {
  minimumAge: number
  /** Where errors are reported. */
  sentryDsn: string
  clientVersion: number
  /** Begins the links that choose an environment or a configuration. */
  steerableBuildPrefix: string
}

export type EnvironmentConfig = {
  apiUrl: string
  configServiceUrl: string
  /** Takes the place of `configServiceUrl` for one partner's product. */
  sharedApiUrl?: string
  enableLogger: boolean
  enableRestrictions: boolean
  enableDebugTools: boolean
  defaultRefreshToken: string
  /** Whether only the built-in texts are used. */
  useLocalI18n?: boolean
  allowLocalI18?: boolean
  disableClientNotifications: boolean
  /** The bearer token of everybody who isn't signed in. */
  defaultToken: string
  /** Without it nothing goes to product analytics. */
  mixpanelToken?: string
}

export type GolfEnvironmentConfig = EnvironmentConfig & BaseConfig
