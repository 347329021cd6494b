/**
 * Checks which settings a build is told it lacks, from the environment it is given.
 */
const {missingSettings} = require('../storeSettings')

const url = {EXPO_PUBLIC_BACKEND_URL: 'https://pelto.test'}
const email = {EXPO_PUBLIC_SUPPORT_EMAIL: 'help@pelto.test'}

// Each row holds a name, the given settings and the missing ones in their expected order. Without
// a build kind, a production build is held to the players' settings.
test.each([
  ['development', {NODE_ENV: 'development'}, []],
  ['a test', {EXPO_PUBLIC_BUILD_KIND: 'test'}, []],
  [
    'players, which nobody said',
    email,
    ['EXPO_PUBLIC_BACKEND_URL', 'EXPO_PUBLIC_ANONYMOUS_TOKEN_PRODUCTION'],
  ],
  [
    'players of another environment',
    {
      ...url,
      ...email,
      EXPO_PUBLIC_BUILD_KIND: 'store',
      EXPO_PUBLIC_GOLF_ENVIRONMENT: 'devDeployed',
      EXPO_PUBLIC_ANONYMOUS_TOKEN_PRODUCTION: 'token',
    },
    ['EXPO_PUBLIC_ANONYMOUS_TOKEN_DEV_DEPLOYED'],
  ],
  [
    'players, with all settings',
    {...url, ...email, EXPO_PUBLIC_ANONYMOUS_TOKEN_PRODUCTION: 'token'},
    [],
  ],
])('a build for %s lacks settings', (_, given, missing) => {
  // Production is only the default here; the development row overrides it.
  expect(missingSettings({NODE_ENV: 'production', ...given})).toEqual(missing)
})
