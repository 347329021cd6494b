import {AppState, type AppStateStatus} from 'react-native'

export type AppPhase = AppStateStatus

export const appState = {
  current: (): AppPhase => AppState.currentState ?? 'active',
  onChange(listener: (phase: AppPhase) => void): () => void {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription.remove()
  },
}
