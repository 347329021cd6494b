import {appState} from '@platform/appState'
import {useEffect, useEffectEvent, useRef} from 'react'

/** Tells a screen when the player leaves the app and when they are back. */
export function useAppState({
  onReturnToForeground,
  onBackground,
}: {
  onReturnToForeground?: () => unknown
  onBackground?: () => unknown
}): void {
  const last = useRef(appState.current())

  const follow = useEffectEvent((phase: typeof last.current) => {
    const wasAway = last.current === 'inactive' || last.current === 'background'
    last.current = phase
    if (wasAway && phase === 'active') onReturnToForeground?.()
    if (phase === 'background') onBackground?.()
  })
  useEffect(() => appState.onChange(phase => follow(phase)), [])
}
