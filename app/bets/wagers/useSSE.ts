import {useConfig} from '@app/config/useConfig'
import {initSSESubscription} from '@app/live/initSSESubscription'
import type {ServerSideEvent} from '@services/shared/enums'
import {eventSubscriptionManager as stream} from '@services/sse/streams'
import {useEffect} from 'react'

/**
 * Hears one event of the contest updates while its caller is there. Each new callback
 * opens the stream anew, so keep it the same. Without one, nothing is heard.
 */
export function useSSE({
  callback,
  eventName,
  onOpened,
}: {
  callback: ((body: unknown) => void) | undefined
  eventName: ServerSideEvent
  /** What happened before, nobody heard. */
  onOpened: () => unknown
}): void {
  const config = useConfig()
  useEffect(() => {
    if (!config || !callback) return
    const stopHearing = stream.onOpened(onOpened)
    initSSESubscription(config, stream, {
      event: eventName,
      eventCallback: callback,
    })
    return () => {
      stopHearing()
      stream.unsubscribe({event: eventName, callback})
      // Nobody listens any more: a browser has few connections to one host.
      if (stream.getSubscribedEvents().length === 0) stream.pauseUpdates()
    }
  }, [config, callback, eventName, onOpened])
}
