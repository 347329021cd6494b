import {goToLobbyFromOnboarding} from '@dfs/navigation/fantasySection'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {goToDeposits} from '@dfs/navigation/openers'
import {PushNavigationRef} from '@dfs/navigation/PushNavigationRef'
import {goToOnboarding} from '@dfs/navigation/roots'
import {onConfiguration, onConfigurationFailure} from '@dfs/navigation/section'
import {getConfig} from './environments'
import type {HostNavigation} from './hostTypes'
import {LibrarySetup} from './LibrarySetup'
import {logPaidEntry} from './logPaidEntry'

const nothing = () => {}

/** The golf app governs its own way in and out; what it wants no part of does nothing. */
const navigation: HostNavigation = {
  setOnboardingRoot: nothing,
  goToConfigFailure: onConfigurationFailure,
  goToForceAppUpdate: nothing,
  goToOnboarding,
  goToResetPassword: nothing,
  goToDeposits,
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
    showNagAlert,
    showPopup,
    openModalV2,
    navigation,
    pushNavigationRef: PushNavigationRef,
    skipVersionRequired: true,
    skipBootstapOnboarding: true,
    onSubmitEntrySuccess: logPaidEntry,
  })
}
