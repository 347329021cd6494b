import {useAttribution} from '@app/analytics/useAttribution'
import {useSignOut} from '@app/session/useSignOut'
import {useGolfDispatch} from '@app/store'
import {setIsSignedIn} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {managers} from '@services/registry/managers'
import {useEffect, useEffectEvent, useState} from 'react'
import {connectManagers, isBuildTooOld} from './finishStart'
import {isQueryDataComplete} from './isQueryDataComplete'
import {useAccessToken} from './useAccessToken'
import {useFirstLaunchEffect} from './useFirstLaunchEffect'
import {useGetRemoteConfig} from './useGetRemoteConfig'
import {useInternationalization} from './useInternationalization'

/** Then the player may try again. What comes later still counts. */
const LONGEST_WAIT = 15_000

/**
 * Settles once the stores are reset: that would wipe out the invite that led to the
 * first launch, and the first screen hears of it as soon as it is there.
 */
const afterReset = (signOut: ReturnType<typeof useSignOut>['signOut']) =>
  new Promise<void>(resolve => start(() => signOut(resolve).finally(resolve)))

/** Starts the golf side. Its steps run side by side; the last one waits for all. */
export function useBootstrap() {
  const dispatch = useGolfDispatch()
  const networkingManager = managers.get('networkingManager')
  const {signOut} = useSignOut()
  const [isBootstrapped, setIsBootstrapped] = useState(false)
  const [needsUpdate, setNeedsUpdate] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [isLate, setIsLate] = useState(false)
  const [attempt, setAttempt] = useState(0)

  useEffect(
    () => networkingManager.onSessionLost(() => start(signOut)),
    [networkingManager, signOut],
  )

  const accessToken = useAccessToken(attempt)
  const remoteConfig = useGetRemoteConfig(attempt)
  const launch = useFirstLaunchEffect({
    onFirstLaunch: () => afterReset(signOut),
    attempt,
  })
  useInternationalization({
    isConfigured: !remoteConfig.isLoading && !remoteConfig.error,
  })
  useAttribution()

  const isSignedIn = accessToken.token !== null
  useEffect(() => {
    if (isSignedIn) dispatch(setIsSignedIn({isSignedIn}))
  }, [dispatch, isSignedIn])

  const finish = useEffectEvent(async () => {
    if (isBootstrapped) return
    try {
      const config = managers.get('configManager').getCurrentConfig()
      if (remoteConfig.error || !config) throw remoteConfig.error
      const build = launch.result?.appBuildNumber
      if (isBuildTooOld(build, config, os)) setNeedsUpdate(true)
      await connectManagers(config)
      setIsBootstrapped(true)
    } catch {
      setHasFailed(true)
    }
  })

  const isComplete = [accessToken, remoteConfig, launch].every(
    isQueryDataComplete,
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: what else may open the app
  useEffect(() => {
    if (isComplete) start(finish())
  }, [isComplete, attempt, remoteConfig.error])

  useEffect(() => {
    if (isBootstrapped || isLate) return
    const timer = setTimeout(() => {
      setIsLate(true)
      setHasFailed(true)
    }, LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [isBootstrapped, isLate])

  return {
    isBootstrapped,
    isSignedIn,
    needsUpdate,
    /** The app can't open without what the start has failed to get. */
    hasFailed: hasFailed && !isBootstrapped,
    isRetrying: !isComplete && !isLate,
    retry(): void {
      setIsLate(false)
      setAttempt(last => last + 1)
    },
  }
}
