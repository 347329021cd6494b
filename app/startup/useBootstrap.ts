import {useAttribution} from '@app/analytics/useAttribution'
import {useSignOut} from '@app/session/useSignOut'
import {useGolfDispatch} from '@app/store'
import {setIsSignedIn} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {useManager} from '@services/registry/ManagersProvider'
import {managers} from '@services/registry/managers'
import {useEffect, useRef, useState} from 'react'
import {connectManagers, isBuildTooOld} from './finishStart'
import {isQueryDataComplete} from './isQueryDataComplete'
import {useAccessToken} from './useAccessToken'
import {useFirstLaunchEffect} from './useFirstLaunchEffect'
import {useGetRemoteConfig} from './useGetRemoteConfig'
import {useInternationalization} from './useInternationalization'

/** Starts the golf side. Its steps run side by side; the last one waits for all. */
export function useBootstrap() {
  const dispatch = useGolfDispatch()
  const tokenManager = useManager({manager: 'tokenManager'})
  const networkingManager = useManager({manager: 'networkingManager'})
  const {signOut} = useSignOut()
  const [isTokenStoreReady, setIsTokenStoreReady] = useState(false)
  const [isBootstrapped, setIsBootstrapped] = useState(false)
  const [needsUpdate, setNeedsUpdate] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    start(tokenManager.init().finally(() => setIsTokenStoreReady(true)))
  }, [tokenManager])
  useEffect(
    () => networkingManager.onSessionLost(() => start(signOut)),
    [networkingManager, signOut],
  )

  const accessToken = useAccessToken(isTokenStoreReady)
  const remoteConfig = useGetRemoteConfig()
  const launch = useFirstLaunchEffect({onFirstLaunch: signOut, enabled: true})
  const translations = useInternationalization({enabled: true})
  useAttribution()

  const isSignedIn = accessToken.token !== null
  useEffect(() => {
    if (isSignedIn) dispatch(setIsSignedIn({isSignedIn}))
  }, [dispatch, isSignedIn])

  async function finish(): Promise<void> {
    try {
      const config = managers.get('configManager').getCurrentConfig()
      if (remoteConfig.error || !config) throw remoteConfig.error
      const build = launch.firstLaunch?.appBuildNumber
      if (isBuildTooOld(build, config, os)) setNeedsUpdate(true)
      await connectManagers(config)
      setIsBootstrapped(true)
    } catch {
      setHasFailed(true)
    }
  }
  const finishing = useRef(finish)
  useEffect(() => {
    finishing.current = finish
  })

  const isComplete = [accessToken, remoteConfig, launch, translations].every(
    isQueryDataComplete,
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: a late answer mends a failure
  useEffect(() => {
    if (isComplete) start(finishing.current())
  }, [isComplete, remoteConfig.error])

  return {
    isBootstrapped,
    isSignedIn,
    /** Whether `isSignedIn` holds yet. */
    isTokenRead: accessToken.isSuccess,
    needsUpdate,
    /** The app can't open without what the start has failed to get. */
    hasFailed: hasFailed && !isBootstrapped,
    isRetrying: !isComplete,
    retry: remoteConfig.retry,
  }
}
