import type {CustomAppEvent} from '@app/constants/events'
import {eventLogger} from '@platform/eventLogger'
import {useEffect, useRef} from 'react'

/** Logs that a screen is shown: once, when it first is. */
export function useAnalytics(
  name: CustomAppEvent,
  payload?: Record<string, unknown>,
): void {
  const first = useRef({name, payload})
  useEffect(
    () => eventLogger.event(first.current.name, first.current.payload),
    [],
  )
}
