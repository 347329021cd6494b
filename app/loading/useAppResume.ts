/*
 * Compares each phase of the app with the one before it, and pauses or resumes live updates by the
 * outcome.
 */
import {catchUpSoon} from '@app/live/catchUp'
import {useGolfDispatch} from '@app/store'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {useEffect} from 'react'
import {pauseLiveUpdates, resumeLiveUpdates} from './liveUpdates'
import {phaseChange} from './phaseChange'

/** Rests in the background, and brings everything up to date on return. */
export function useAppResume(): void {
  const dispatch = useGolfDispatch()

  useEffect(() => {
    // Lives in the effect's closure, as only the listener needs it and a change calls for no
    // render.
    let phase = appState.current()
    return appState.onChange(next => {
      const change = phaseChange(phase, next)
      phase = next
      if (change === 'pause') pauseLiveUpdates()
      if (change === 'resume') {
        // Isn't awaited, so catching up goes ahead even if the live updates can't be resumed.
        start(dispatch(resumeLiveUpdates()))
        catchUpSoon()
      }
    })
  }, [dispatch])
}
