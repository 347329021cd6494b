import {useTrailing} from '@platform/async/useTrailing'
import {useAppState} from './useAppState'
import {useSSEListener} from './useSSEListener'

/** On return the live events are followed again within moments, which calls for the same. */
const TOGETHER_MS = 1000

/** Reads again what may have changed unheard: while the app was away or its live events were cut off. */
export function useCatchUp(reload: () => unknown): void {
  const reloadOnce = useTrailing(TOGETHER_MS, reload)
  useAppState({onReturnToForeground: reloadOnce})
  useSSEListener('reopened', reloadOnce)
}
