/*
 * Chains the steps of start-up through state: an effect waits for what the step before it has set,
 * then starts its own. The launch link leads to the configuration, which is kept in applied and
 * feeds first the texts and then the version check, while the flags load on their own. Once all of
 * them are in, the last effect sends the player on and sets isBootstrapped. A lost configuration
 * or an outdated build stops the chain, and the step that stopped it opens its own screen.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useAppDispatch} from '@dfs/store'
import {setLaunchURL} from '@dfs/store/slices/ui'
import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'
import {useExecuteIfAuthedElseFallback} from '../account/useIsSignedIn'
import {useFirebaseService, useLaunchService} from '../useService'
import {keptLink, type LaunchLink} from './launchLink'
import {useCheckAppVersion} from './useCheckAppVersion'
import {type AppliedConfig, useFetchRemoteConfig} from './useFetchRemoteConfig'
import {useInitiateI18n} from './useInitiateI18n'

/** A failed start replaces the host's screens, so one lost answer is no failure. */
const RETRY_PAUSES = [500, 2000]

/**
 * Starts the library: launch link, configuration, texts and version check, each
 * as soon as the one before it is done, and the remote flags beside them. A host
 * that skips the onboarding is let through at once and doesn't wait for them.
 */
export function useBootstrap(): {isBootstrapped: boolean} {
  const setup = LibrarySetup.getInstance()
  const isOnboardingSkipped = setup.skipBootstapOnboarding()
  const launchService = useLaunchService()
  const firebaseService = useFirebaseService()
  const dispatch = useAppDispatch()
  const executeIfAuthed = useExecuteIfAuthedElseFallback()
  const {fetchRemoteConfig, isLoading, hasFetchedRemoteConfig} =
    useFetchRemoteConfig()
  const {initiateI18n, hasInitializedI18n} = useInitiateI18n()
  const {checkAppVersion} = useCheckAppVersion()

  // Undefined means that the link hasn't been read yet, and {link: null} that there is none. The
  // configuration waits for the first and goes ahead with the second.
  const [launch, setLaunch] = useState<{link: LaunchLink | null}>()
  const [applied, setApplied] = useState<AppliedConfig>()
  // A host that skips the version check starts out accepted, so the effect below never runs the
  // check.
  const [isVersionAccepted, setIsVersionAccepted] = useState(() =>
    setup.skipVersionRequired(),
  )
  const [areFlagsReady, setAreFlagsReady] = useState(false)
  const [isBootstrapped, setIsBootstrapped] = useState(false)

  useEffect(() => {
    start(async () => {
      // A link that can't be read counts as none, so start-up still goes on.
      const link = await launchService.getLaunchURL().catch(() => null)
      if (link) dispatch(setLaunchURL({initialURL: keptLink(link)}))
      setLaunch({link})
    })
  }, [launchService, dispatch])

  useEffect(() => {
    // fetchRemoteConfig changes isLoading, which runs this effect again; the guard keeps that from
    // sending a second request.
    if (!launch || isLoading || hasFetchedRemoteConfig) return
    start(
      fetchRemoteConfig({
        launchURL: launch.link,
        onSuccess: setApplied,
        retryPauses: RETRY_PAUSES,
      }),
    )
  }, [launch, isLoading, hasFetchedRemoteConfig, fetchRemoteConfig])

  useEffect(() => {
    if (applied) start(initiateI18n(applied))
  }, [applied, initiateI18n])

  useEffect(() => {
    if (isVersionAccepted || !applied || !hasInitializedI18n) return
    const onSuccess = () => setIsVersionAccepted(true)
    start(checkAppVersion({config: applied.config, onSuccess}))
  }, [isVersionAccepted, applied, hasInitializedI18n, checkAppVersion])

  useEffect(() => {
    const ready = () => setAreFlagsReady(true)
    // Both outcomes count as ready, so flags that fail to load don't hold the player back.
    firebaseService.initialize().then(ready, ready)
  }, [firebaseService])

  const isReady =
    hasFetchedRemoteConfig &&
    hasInitializedI18n &&
    isVersionAccepted &&
    areFlagsReady

  useEffect(() => {
    // The first condition keeps navigation to a single time, even if a dependency such as
    // executeIfAuthed changes later.
    if (isBootstrapped || !(isReady || isOnboardingSkipped)) return
    // A host that skips the onboarding keeps its own screens, so nothing navigates here.
    if (!isOnboardingSkipped) {
      const {goToLobby, goToOnboarding} = setup.navigation()
      executeIfAuthed(goToLobby, goToOnboarding)
    }
    setIsBootstrapped(true)
  }, [isBootstrapped, isReady, isOnboardingSkipped, setup, executeIfAuthed])

  return {isBootstrapped}
}
