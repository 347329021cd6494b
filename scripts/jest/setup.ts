// Runs before each test file's own imports.
import {getConfig} from '@dfs/setup/environments'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import 'react-native-gesture-handler/jestSetup'

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('expo-secure-store', () => require('./secureStore'))
jest.mock('react-native-keychain', () => ({
  getGenericPassword: async () => false,
  resetGenericPassword: async () => true,
}))
// What a test waits for may take a busy machine long.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({asyncUtilTimeout: 30_000})
  return library
})
// It warns about the app in which it finds itself.
jest.mock('expo-notifications', () => ({}))
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({isConnected: true}),
  addNetworkStateListener: () => ({remove() {}}),
}))
// Node has what a browser has, and nothing of a phone.
jest.mock('@platform/digest', () =>
  jest.requireActual('@platform/digest/index.web'),
)

const nothing = () => {}

/** Loaded with the first message, so that a test may mock what it stands on. */
const host = () =>
  (require('@dfs/setup/hostScreens') as typeof import('@dfs/setup/hostScreens'))
    .hostScreens

LibrarySetup.init({
  envConfig: getConfig(),
  localLanguages: {en: async () => (await import('@dfs/i18n/en')).en},
  onRemoteConfig: nothing,
  showNagAlert: alert => host().showNagAlert(alert),
  showPopup: popup => host().showPopup(popup),
  openModalV2: modal => host().openModalV2(modal),
  navigation: {
    setOnboardingRoot: nothing,
    goToConfigFailure: nothing,
    goToForceAppUpdate: nothing,
    goToOnboarding: nothing,
    goToResetPassword: nothing,
    goToDeposits: options => host().goToDeposits(options),
    goToEvergreenContest: nothing,
    goToSquadContest: nothing,
    goToLobby: nothing,
    goToMultiLineWheelsContest: nothing,
  },
  pushNavigationRef: {handleDeepLink: nothing},
  skipVersionRequired: true,
  skipBootstapOnboarding: true,
})

// It asks for its native side as it loads, and every list of screens loads it.
jest.mock('react-native-webview', () => ({WebView: 'WebView'}))

jest.mock('@shopify/flash-list', () => require('./flashList'))
