// No screen uses it.

import {
  AppsflyerInstallResponses,
  AppsflyerStatus,
  AttributionPartners,
} from '@dfs/enums/attribution'
import {goToOnboarding} from '@dfs/navigation/roots'
import {batch, store} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
} from '@dfs/store/slices/registration'
import type {AttributionLink, InstallData} from '@platform/appsFlyer'
import {useEffect} from 'react'
import {useAppsflyerService, useConfigService} from '../useService'

/**
 * Overwrites channel and campaign even with undefined, so no value of an earlier campaign mixes
 * with the new one.
 */
function keepAttribution(campaign?: string, channel?: string): void {
  batch(() => {
    store.dispatch(setAttributionChannel({channel}))
    store.dispatch(setAttributionCampaign({campaign}))
    const partner = AttributionPartners.appsflyer
    store.dispatch(setAttributionPartner({partner}))
  })
}

function installCallback({data}: InstallData): void {
  // The flag may arrive as a boolean or as text; String makes true and 'true' equal.
  const isFirstLaunch = String(data.is_first_launch) === 'true'
  const {nonOrganicInstall} = AppsflyerInstallResponses
  if (!isFirstLaunch || data.af_status !== nonOrganicInstall) return
  keepAttribution(data.campaign, data.media_source)
}

function linkCallback({status, data}: AttributionLink): void {
  // With || an empty media_source also falls through to af_channel. Without either the link is
  // dropped.
  const channel = data?.media_source || data?.af_channel
  if (status !== AppsflyerStatus.success || !channel) return
  // Being signed in spares the player only the onboarding; the attribution is stored all the same.
  const isSignedIn = !!selectAccessToken(store.getState())
  keepAttribution(data.campaign, channel)
  if (!isSignedIn) goToOnboarding()
}

/** Hears which campaign led a new player to the app. */
export function useAppsflyerSubscription(enabled: boolean): void {
  const appsflyerService = useAppsflyerService()
  const devKey = useConfigService().getValue<string>(
    'defaults.appsflyer.devKey',
  )
  useEffect(() => {
    if (!enabled || !devKey) return
    // Listening starts before init, so data that arrives right after the start isn't missed.
    const stopInstalls = appsflyerService.onInstall(installCallback)
    const stopLinks = appsflyerService.handleDeepLink(linkCallback)
    appsflyerService.init(devKey)
    // Ends both listeners on unmount and before the effect runs again with another key; init
    // itself isn't undone.
    return () => {
      stopInstalls()
      stopLinks()
    }
  }, [enabled, devKey, appsflyerService])
}
