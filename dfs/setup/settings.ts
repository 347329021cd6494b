import {settings} from '@platform/settings'

/**
 * The fantasy library's build settings. The bundler replaces only whole
 * `process.env.EXPO_PUBLIC_…` expressions, so each one is written out.
 */
export const dfsSettings = {
  apiURLs: {
    devDeployed:
      process.env.EXPO_PUBLIC_DFS_API_DEV_DEPLOYED ?? settings.backendUrl,
    demo: process.env.EXPO_PUBLIC_DFS_API_DEMO ?? settings.backendUrl,
    qa1: process.env.EXPO_PUBLIC_DFS_API_QA1 ?? settings.backendUrl,
    qa2: process.env.EXPO_PUBLIC_DFS_API_QA2 ?? settings.backendUrl,
    staging: process.env.EXPO_PUBLIC_DFS_API_STAGING ?? settings.backendUrl,
    production:
      process.env.EXPO_PUBLIC_DFS_API_PRODUCTION ?? settings.backendUrl,
  },
  storeId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '1500000001',
  appsFlyerKey:
    process.env.EXPO_PUBLIC_APPSFLYER_KEY ?? 'Rv3nKw8QpLx2ZtHc6MyJfB',
  /** Where administrators choose among builds. */
  assetHost: process.env.EXPO_PUBLIC_ASSET_HOST ?? settings.backendUrl,
  /** For the location check, where the configuration names none. */
  xpointClientKey:
    process.env.EXPO_PUBLIC_XPOINT_CLIENT_KEY ?? 'k4w7pelto2m9qxz',
} as const
