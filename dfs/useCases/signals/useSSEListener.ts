import {start} from '@platform/async/start'
import {jitter} from '@platform/async/timing'
import {
  type BusEvent,
  type BusEvents,
  sseEventEmitter,
} from '@platform/liveEvents/sseEventEmitter'
import {useEffect, useEffectEvent} from 'react'

/** So that not every phone asks the back-end at once for what has changed. */
const SPREAD_MS = 500

/** Hands a live event's body to the screen, as long as the screen is there. */
export function useSSEListener<Event extends BusEvent>(
  eventName: Event,
  handler: (body: BusEvents[Event][0]) => unknown,
): void {
  const handle = useEffectEvent(handler)

  useEffect(() => {
    let isThere = true
    const listener = (...[body]: BusEvents[Event]) =>
      start(async () => {
        await jitter(SPREAD_MS)
        if (isThere) await handle(body)
      })
    sseEventEmitter.addListener(eventName, listener)
    return () => {
      isThere = false
      sseEventEmitter.removeListener(eventName, listener)
    }
  }, [eventName])
}
