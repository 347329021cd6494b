import {useAppState} from './useAppState'
import {useSSEListener} from './useSSEListener'

/** Reads again what may have changed unheard: while the app was away or its live events were cut off. */
export function useCatchUp(reload: () => unknown): void {
  useAppState({onReturnToForeground: reload})
  useSSEListener('reopened', reload)
}
