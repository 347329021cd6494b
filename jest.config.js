/**
 * Splits the tests into two projects: "app" with the Expo preset, and "plain" on bare Node. One
 * list of plain tests steers both: it is what "plain" matches and what "app" ignores, so no test
 * runs twice.
 */
const expo = require('jest-expo/jest-preset')
const {plainTests} = require('./scripts/jest/plainTests')

const plain = plainTests()
/**
 * Turns a path into a pattern for just that path: `a.test.ts` becomes `^a\.test\.ts$`. Unescaped,
 * the dots would match any character.
 */
const asPattern = path => `^${path.replace(/[.+\\]/g, '\\$&')}$`

/**
 * The lookahead names packages that are transformed although they lie in node_modules; a
 * dependency that ships untranspiled code has to be added there.
 */
const shared = {
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|uuid|immer|react-redux|eventsource-parser)(.*)/)',
  ],
}

module.exports = {
  // For what hangs: a busy machine takes long over what is right, too.
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo',
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: ['./scripts/jest/setup.ts'],
      setupFilesAfterEnv: [
        './scripts/jest/afterEnv.ts',
        './scripts/jest/onceMore.ts',
      ],
      testPathIgnorePatterns: [
        ...shared.testPathIgnorePatterns,
        ...plain.map(asPattern),
      ],
    },
    // They need no React Native, whose set-up takes longer than most of them.
    {
      ...shared,
      displayName: 'plain',
      testEnvironment: 'node',
      setupFilesAfterEnv: ['./scripts/jest/onceMore.ts'],
      testMatch: plain,
      moduleNameMapper: expo.moduleNameMapper,
      transform: expo.transform,
      globals: {__DEV__: true},
    },
  ],
}
