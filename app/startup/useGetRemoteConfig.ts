import {start} from '@platform/async/start'
import {useManager} from '@services/registry/ManagersProvider'
import {useCallback, useEffect, useState} from 'react'
import {readSteering} from './launchLink'
import {useDeepLink} from './useDeepLink'

/** Then the player may try again. An answer that comes later still counts. */
const LONGEST_WAIT = 15_000

/**
 * Fetches the configuration: the usual one at once, and again when it is known
 * what the launch link asks for. Only the last answer counts.
 */
export function useGetRemoteConfig() {
  const configManager = useManager({manager: 'configManager'})
  const loggingManager = useManager({manager: 'loggingManager'})
  const {deepLink, isLoading: isLinkLoading} = useDeepLink()
  const [attempt, setAttempt] = useState(0)
  const wanted = [deepLink, isLinkLoading, attempt].join()
  const [answer, setAnswer] = useState<{to: string; error?: unknown}>()

  useEffect(() => {
    let isCurrent = true
    function fail(error: unknown): void {
      if (!isCurrent) return
      loggingManager.logError({error, context: {method: 'useGetRemoteConfig'}})
      setAnswer({to: wanted, error})
    }
    async function fetchConfig(): Promise<void> {
      const {environment: env, configId} = readSteering(deepLink) ?? {}
      const config = await configManager.getRemoteConfig({env, configId})
      if (!isCurrent) return
      configManager.applyConfig({config})
      setAnswer({to: wanted})
    }
    const timer = setTimeout(fail, LONGEST_WAIT, new Error('No answer yet'))
    start(
      fetchConfig()
        .catch(fail)
        .finally(() => clearTimeout(timer)),
    )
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
