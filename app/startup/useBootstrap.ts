import {useAttribution} from '@app/analytics/useAttribution'
import {useGolfDispatch} from '@app/store'
import {setIsSignedIn} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {session} from '@platform/session'
import {useSession} from '@platform/session/useSession'
import {managers} from '@services/registry/managers'
import {useEffect, useEffectEvent, useState} from 'react'
import {connectManagers, isBuildTooOld} from './finishStart'
import {isQueryDataComplete} from './isQueryDataComplete'
import {useFirstLaunchEffect} from './useFirstLaunchEffect'
import {useGetRemoteConfig} from './useGetRemoteConfig'
import {useInternationalization} from './useInternationalization'
import {useStep} from './useStep'

/** Then the player may try again. What comes later still counts. */
const LONGEST_WAIT = 15_000

/** Starts the golf side. Its steps run side by side; the last one waits for all. */
export function useBootstrap() {
  const dispatch = useGolfDispatch()
  const [isBootstrapped, setIsBootstrapped] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [isLate, setIsLate] = useState(false)
  const [attempt, setAttempt] = useState(0)

  const player = useStep(session.open, attempt)
  const remoteConfig = useGetRemoteConfig(attempt)
  const launch = useFirstLaunchEffect({
    // A phone may have kept a session from before the app was installed anew.
    onFirstLaunch: session.end,
    attempt,
  })
  useInternationalization({
    isConfigured: !remoteConfig.isLoading && !remoteConfig.error,
  })
  useAttribution()

  const isSignedIn = !!useSession()
  useEffect(() => {
    if (isSignedIn) dispatch(setIsSignedIn({isSignedIn}))
  }, [dispatch, isSignedIn])

  const config = managers.get('configManager').getCurrentConfig()
  const finish = useEffectEvent(async () => {
    if (isBootstrapped) return
    try {
      if (remoteConfig.error || !config) throw remoteConfig.error
      await connectManagers(config)
      setIsBootstrapped(true)
    } catch {
      setHasFailed(true)
    }
  })

  const isComplete = [player, remoteConfig, launch].every(isQueryDataComplete)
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
    needsUpdate:
      !!config && isBuildTooOld(launch.result?.appBuildNumber, config, os),
    /** The app can't open without what the start has failed to get. */
    hasFailed: hasFailed && !isBootstrapped,
    isRetrying: !isComplete && !isLate,
    renew: remoteConfig.renew,
    retry(): void {
      setIsLate(false)
      setAttempt(last => last + 1)
    },
  }
}
