import {useReload} from '@app/loading/cardActions'
import {homeScreen} from '@app/loading/cardReloads'
import {useCallback, useEffect, useRef} from 'react'

const CHECK_MS = 30_000

/**
 * Whether a silence of the contest stream calls for a reload: longer than any
 * reconnect takes, but not so long that nothing will come any more.
 */
export const isWorrying = (silenceMs: number): boolean =>
  silenceMs > 120_000 && silenceMs < 360_000

/** Reloads the home screen during a long silence. Returns what to call at each heartbeat. */
export function useSilenceWatchdog(isPaused: boolean): () => void {
  const lastHeartbeat = useRef(0)
  const fetchHomeScreen = useReload(homeScreen)

  useEffect(() => {
    if (isPaused) return
    const timer = setInterval(() => {
      if (isWorrying(Date.now() - lastHeartbeat.current)) fetchHomeScreen()
    }, CHECK_MS)
    return () => clearInterval(timer)
  }, [isPaused, fetchHomeScreen])

  return useCallback(() => {
    lastHeartbeat.current = Date.now()
  }, [])
}
