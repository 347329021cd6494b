import type {CustomAppEvent} from '@app/constants/events'
import {eventLogger} from '@platform/eventLogger'
import {useEffect, useRef} from 'react'

/** Logs that a board is seen: once, when its first rows are there. */
export function useFirstRows(event: CustomAppEvent, hasRows: boolean): void {
  const isLogged = useRef(false)
  useEffect(() => {
    if (!hasRows || isLogged.current) return
    isLogged.current = true
    eventLogger.event(event)
  }, [event, hasRows])
}
