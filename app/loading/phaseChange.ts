import type {AppPhase} from '@platform/appState'

/** What a change between the app's phases asks for, if anything. */
export function phaseChange(
  from: AppPhase,
  to: AppPhase,
): 'pause' | 'resume' | undefined {
  const wasInSight = from === 'active' || from === 'inactive'
  if (wasInSight && to === 'background') return 'pause'
  if (from === 'background' && to === 'active') return 'resume'
}
