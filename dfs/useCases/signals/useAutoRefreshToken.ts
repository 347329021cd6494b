// No screen uses it.

import {useStoreSelector} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {useCallback, useEffect, useRef} from 'react'
import {useNetworkingService} from '../useService'
import {refreshDelay} from './refreshDelay'
import {useAppState} from './useAppState'

/** What the networking takes for a request that was refused for its token. */
const REFUSED = {response: {status: 401}}

/** Renews the access token shortly before it expires, while the app is in use. */
export function useAutoRefreshToken(): void {
  const networkingService = useNetworkingService()
  const accessToken = useStoreSelector(selectAccessToken) ?? ''
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const stop = useCallback(() => clearTimeout(timer.current), [])

  const refresh = useCallback(() => {
    if (networkingService.refreshingPromise) return
    // When it fails, the next request tries again and tells the player.
    networkingService.blockingRefresh(REFUSED).catch(() => {})
  }, [networkingService])

  const schedule = useCallback(() => {
    stop()
    const delay = refreshDelay(accessToken)
    if (delay === 0) refresh()
    else if (delay) timer.current = setTimeout(refresh, delay)
  }, [accessToken, refresh, stop])

  useEffect(() => {
    schedule()
    return stop
  }, [schedule, stop])
  useAppState({onReturnToForeground: schedule, onBackground: stop})
}
