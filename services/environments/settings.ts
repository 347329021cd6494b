/*
 * Settles the addresses and tokens of a build when the module loads. Each comes from its own
 * variable, and `??` falls back only on undefined or null, so a variable that is set but empty is
 * kept. API and config service addresses share one fallback, `settings.backendUrl`: a build that
 * sets none of them points all environments at the same back-end.
 */
import {settings} from '@platform/settings'

/**
 * Fallback of both Mixpanel tokens: with neither variable set, `mixpanelTokens.test` and
 * `mixpanelTokens.production` are equal.
 */
const ANALYTICS_TOKEN = '5f0c1d2e3a4b49788695a4b3c2d1e0f1'

/**
 * What a build sets for each golf environment. The bundler replaces only whole
 * `process.env.EXPO_PUBLIC_…` expressions, so each one is written out.
 */
export const golfSettings = {
  apiUrls: {
    devDeployed:
      process.env.EXPO_PUBLIC_GOLF_API_DEV_DEPLOYED ?? settings.backendUrl,
    demo: process.env.EXPO_PUBLIC_GOLF_API_DEMO ?? settings.backendUrl,
    qa1: process.env.EXPO_PUBLIC_GOLF_API_QA1 ?? settings.backendUrl,
    qa2: process.env.EXPO_PUBLIC_GOLF_API_QA2 ?? settings.backendUrl,
    staging: process.env.EXPO_PUBLIC_GOLF_API_STAGING ?? settings.backendUrl,
    production:
      process.env.EXPO_PUBLIC_GOLF_API_PRODUCTION ?? settings.backendUrl,
  },
  configServiceUrls: {
    devDeployed:
      process.env.EXPO_PUBLIC_GOLF_CONFIG_DEV_DEPLOYED ?? settings.backendUrl,
    demo: process.env.EXPO_PUBLIC_GOLF_CONFIG_DEMO ?? settings.backendUrl,
    qa1: process.env.EXPO_PUBLIC_GOLF_CONFIG_QA1 ?? settings.backendUrl,
    qa2: process.env.EXPO_PUBLIC_GOLF_CONFIG_QA2 ?? settings.backendUrl,
    staging: process.env.EXPO_PUBLIC_GOLF_CONFIG_STAGING ?? settings.backendUrl,
    production:
      process.env.EXPO_PUBLIC_GOLF_CONFIG_PRODUCTION ?? settings.backendUrl,
  },
  mixpanelTokens: {
    test: process.env.EXPO_PUBLIC_GOLF_MIXPANEL_TEST ?? ANALYTICS_TOKEN,
    production:
      process.env.EXPO_PUBLIC_GOLF_MIXPANEL_PRODUCTION ?? ANALYTICS_TOKEN,
  },
  sentryDsn:
    process.env.EXPO_PUBLIC_GOLF_SENTRY_DSN ??
    'https://5f0c1d2e3a4b49788695a4b3c2d1e0f1@errors.pelto.test/1',
} as const
