import {AppState, type AppStateStatus} from 'react-native'

export type AppPhase = AppStateStatus

export const appState = {
  current: (): AppPhase => AppState.currentState ?? 'active',
  onChange(listener: (phase: AppPhase) => void): () => void {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription.remove()
  },

  /** Tells when the player is back from elsewhere, not from a look at the notifications. */
  onReturn(listener: () => void): () => void {
    let isAway = appState.current() === 'background'
    return appState.onChange(phase => {
      const isBack = isAway && phase === 'active'
      isAway = phase === 'background' || (isAway && !isBack)
      if (isBack) listener()
    })
  },
}
