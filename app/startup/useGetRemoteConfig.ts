import {start} from '@platform/async/start'
import type {ConfigManager} from '@services/config/ConfigManager'
import {useManager} from '@services/registry/ManagersProvider'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {useCallback, useEffect, useState} from 'react'
import {readSteering, usualLink} from './launchLink'
import {useDeepLink} from './useDeepLink'

function requestConfig(
  configManager: ConfigManager,
  link: string,
): Promise<CurrentConfig> {
  const {environment: env, configId} = readSteering(link) ?? {}
  return configManager.getRemoteConfig({env, configId})
}

let early: Promise<CurrentConfig> | undefined

/** For the moment when the app's code is there, but none of its screens. */
export function requestConfigEarly(configManager: ConfigManager): void {
  early = requestConfig(configManager, usualLink)
  start(early)
}

/** The early request, unless a link asks for something else or it was used. */
function takeEarlyRequest(link: string): Promise<CurrentConfig> | undefined {
  const request = link === usualLink ? early : undefined
  early = undefined
  return request
}

/**
 * Fetches the configuration: the usual one at once, and another when the launch
 * link turns out to ask for that. Only the last answer counts.
 */
export function useGetRemoteConfig() {
  const configManager = useManager({manager: 'configManager'})
  const loggingManager = useManager({manager: 'loggingManager'})
  const {deepLink, isLoading: isLinkLoading} = useDeepLink()
  const [attempt, setAttempt] = useState(0)
  const wanted = `${attempt} ${deepLink}`
  const [answer, setAnswer] = useState<{to: string; error?: unknown}>()

  useEffect(() => {
    let isCurrent = true
    async function fetchConfig(): Promise<void> {
      let error: unknown
      try {
        const config = await (takeEarlyRequest(deepLink) ??
          requestConfig(configManager, deepLink))
        if (isCurrent) configManager.applyConfig({config})
      } catch (failure) {
        error = failure
        const context = {method: 'useGetRemoteConfig'}
        loggingManager.logError({error, context})
      }
      if (isCurrent) setAnswer({to: wanted, error})
    }
    start(fetchConfig)
    return () => {
      isCurrent = false
    }
  }, [configManager, loggingManager, deepLink, wanted])

  const isLoading = isLinkLoading || answer?.to !== wanted
  return {
    isLoading,
    isIdle: false,
    error: isLoading ? undefined : answer?.error,
    retry: useCallback(() => setAttempt(last => last + 1), []),
  }
}
