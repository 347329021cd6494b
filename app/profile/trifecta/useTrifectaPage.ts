/*
 * Gathers what the page's address needs from the configuration, the session, the store and the
 * device, and builds it once each value is there. Until then uri is empty and a timer runs, which
 * sets hasFailed at its end. A retry raises attempt, and that both changes the key for the tokens
 * and starts the wait afresh.
 */
import {useGetURL} from '@app/config/useGetURL'
import {useGetTokens} from '@app/session/useGetTokens'
import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {useDeviceInfo} from '../useDeviceInfo'
import {CardUtils, getNextPath} from './CardUtils'

/**
 * Without a contestId no address can be built, so the wait ends in hasFailed.
 */
export type TrifectaParams = {
  card?: {contestId?: string; primaryButtonActionVariant?: string}
}

const LONGEST_WAIT_MS = 10_000

/** The page's address; empty until all that it needs is known. */
export function useTrifectaPage({card}: TrifectaParams = {}) {
  const {url: webViewUrl} = useGetURL('ondrelWebViewUrl')
  const [attempt, setAttempt] = useState(0)
  // The key changes with focus and with each retry, for instance from "true 0" to "true 1".
  const {accessToken, refreshToken} = useGetTokens(
    `${useIsFocused()} ${attempt}`,
  )
  const userId = useRedux(selectUserId)
  const device = useDeviceInfo()

  const values = {
    webViewUrl,
    path: getNextPath(card?.primaryButtonActionVariant),
    contestId: card?.contestId,
    accessToken,
    refreshToken,
    userId,
    appVersion: device?.appVersion,
    build: device?.appBuildNumber,
    deviceId: device?.deviceUniqueId,
  }
  const uri = CardUtils.areParamsAllTruthy(values)
    ? CardUtils.makeWebViewUrl(values)
    : ''

  const [hasFailed, setHasFailed] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has its time
  useEffect(() => {
    setHasFailed(false)
    // An address that comes in time runs the effect again: the cleanup stops the old timer, and no
    // new one starts.
    if (uri) return
    // The last argument is what setHasFailed is called with when the time is up.
    const timer = setTimeout(setHasFailed, LONGEST_WAIT_MS, true)
    return () => clearTimeout(timer)
  }, [uri, attempt])

  return {uri, hasFailed, retry: () => setAttempt(attempt + 1)}
}
