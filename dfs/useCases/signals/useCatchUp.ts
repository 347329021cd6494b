import {start} from '@platform/async/start'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {useEffect, useEffectEvent} from 'react'
import {useAppState} from './useAppState'

/**
 * Tells that anything may have changed unheard: the player is back, or live events are heard
 * again after a break. What is read by `platform/reads` is then read again without it.
 */
export function useCatchUp(catchUp: () => unknown): void {
  useAppState({onReturnToForeground: () => start(catchUp)})

  // On return live events are heard again within moments. Told at once, both are read for once.
  const tell = useEffectEvent(() => start(catchUp))
  useEffect(() => {
    const listener = () => tell()
    sseEventEmitter.addListener('reopened', listener)
    return () => void sseEventEmitter.removeListener('reopened', listener)
  }, [])
}
