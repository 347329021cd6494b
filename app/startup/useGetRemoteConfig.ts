import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import type {ConfigManager} from '@services/config/ConfigManager'
import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {useEffect, useEffectEvent, useReducer, useRef, useState} from 'react'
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

type Answer = {link: string; attempt: number; error?: unknown}

/**
 * Fetches the configuration: the usual one at once, and another when the launch link
 * turns out to ask for that. After a failure it goes on asking; any good answer for
 * the link in force counts, however late. It asks again whenever the player returns.
 */
export function useGetRemoteConfig(attempt: number) {
  const configManager = managers.get('configManager')
  const loggingManager = managers.get('loggingManager')
  const {deepLink, isLoading: isLinkLoading} = useDeepLink(attempt)
  const [answer, setAnswer] = useState<Answer>()
  const linkInForce = useRef(deepLink)
  const isAnswered = answer?.link === deepLink && !answer.error

  const ask = useEffectEvent(async () => {
    try {
      const config = await (takeEarlyRequest(deepLink) ??
        requestConfig(configManager, deepLink))
      if (linkInForce.current !== deepLink) return
      configManager.applyConfig({config})
      setAnswer({link: deepLink, attempt})
    } catch (error) {
      const context = {method: 'useGetRemoteConfig'}
      loggingManager.logError({error, context})
      setAnswer(last => {
        const isNews = last?.link !== deepLink || !!last.error
        return isNews ? {link: deepLink, attempt, error} : last
      })
      throw error
    }
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
  useEffect(() => {
    linkInForce.current = deepLink
    if (!isAnswered) return keepAsking(() => ask())
  }, [deepLink, attempt, isAnswered])

  const [returns, renew] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    if (isAnswered) return appState.onReturn(renew)
  }, [isAnswered])
  useEffect(() => {
    if (returns > 0) return keepAsking(() => ask())
  }, [returns])

  const hasFailed = answer?.link === deepLink && answer.attempt === attempt
  const isLoading = isLinkLoading || !(isAnswered || hasFailed)
  return {
    isLoading,
    isIdle: false,
    error: isLoading ? undefined : answer?.error,
    /** Reads it once more, behind the open app. */
    renew,
  }
}
