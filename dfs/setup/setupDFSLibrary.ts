import {getConfig} from './environments'
import type {HostNavigation} from './hostTypes'
import {LibrarySetup} from './LibrarySetup'
import {logPaidEntry} from './logPaidEntry'

// Modules of the library may read the set-up while they load, so those that it leads
// to load with their first use.
const messages = () =>
  require('@dfs/navigation/messages') as typeof import('@dfs/navigation/messages')
const modals = () =>
  require('@dfs/navigation/modals') as typeof import('@dfs/navigation/modals')
const roots = () =>
  require('@dfs/navigation/roots') as typeof import('@dfs/navigation/roots')
const openers = () =>
  require('@dfs/navigation/openers') as typeof import('@dfs/navigation/openers')
const pushes = () =>
  require('@dfs/navigation/PushNavigationRef') as typeof import('@dfs/navigation/PushNavigationRef')

const nothing = () => {}

/** The golf app governs its own way in and out; what it wants no part of does nothing. */
const navigation: HostNavigation = {
  setOnboardingRoot: nothing,
  goToConfigFailure: () => roots().goToConfigFailure(),
  goToForceAppUpdate: nothing,
  goToOnboarding: () => roots().goToOnboarding(),
  goToResetPassword: nothing,
  goToDeposits: options => openers().goToDeposits(options),
  goToEvergreenContest: nothing,
  goToSquadContest: nothing,
  goToLobby: nothing,
  goToMultiLineWheelsContest: nothing,
}

/** Tells the fantasy library which app it runs in. Before any of its screens loads. */
export function setupDFSLibrary(): void {
  LibrarySetup.init({
    envConfig: getConfig(),
    localLanguages: {en: async () => (await import('@dfs/i18n/en')).en},
    onRemoteConfig: nothing,
    showNagAlert: options => messages().showNagAlert(options),
    showPopup: options => messages().showPopup(options),
    openModalV2: options => modals().openModalV2(options),
    navigation,
    pushNavigationRef: {
      handleDeepLink: (path, params) =>
        pushes().PushNavigationRef.handleDeepLink(path, params),
    },
    skipVersionRequired: true,
    skipBootstapOnboarding: true,
    onSubmitEntrySuccess: logPaidEntry,
  })
}
