import {goToLobbyFromOnboarding} from '@dfs/navigation/fantasySection'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {PushNavigationRef} from '@dfs/navigation/PushNavigationRef'
import {setOnboardingRoot} from '@dfs/navigation/roots'
import {onConfiguration, onConfigurationFailure} from '@dfs/navigation/section'
import {getConfig} from './environments'
import {hostScreens} from './hostScreens'
import type {HostNavigation} from './hostTypes'
import {LibrarySetup} from './LibrarySetup'
import {logPaidEntry} from './logPaidEntry'

const nothing = () => {}

/** The golf app governs its own way in and out; what it wants no part of does nothing. */
const navigation: HostNavigation = {
  setOnboardingRoot: nothing,
  goToConfigFailure: onConfigurationFailure,
  goToForceAppUpdate: nothing,
  goToOnboarding: setOnboardingRoot,
  // Golf hears of the same link, and has a screen for it.
  goToResetPassword: returnToGolf,
  goToDeposits: hostScreens.goToDeposits,
  goToEvergreenContest: nothing,
  goToSquadContest: nothing,
  goToLobby: goToLobbyFromOnboarding,
  goToMultiLineWheelsContest: nothing,
}

/** Tells the fantasy library which app it runs in. */
export function setupDFSLibrary(): void {
  LibrarySetup.init({
    envConfig: getConfig(),
    localLanguages: {en: async () => (await import('@dfs/i18n/en')).en},
    onRemoteConfig: onConfiguration,
    showNagAlert: hostScreens.showNagAlert,
    showPopup: hostScreens.showPopup,
    openModalV2: hostScreens.openModalV2,
    navigation,
    pushNavigationRef: PushNavigationRef,
    skipVersionRequired: true,
    skipBootstapOnboarding: true,
    onSubmitEntrySuccess: logPaidEntry,
  })
}
