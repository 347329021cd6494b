import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {untilAtRest} from '@platform/async/useOneAtATime'
import {useIsInSight} from '@platform/navigation'
import {useEffect} from 'react'
import {dismissAll} from './modals'

/** In milliseconds. */
const LONGEST_PAYMENT = 10 * 60_000

/**
 * For a page that nothing leads past: what lies over it closes, whenever it was opened. A
 * payment at its provider's page still comes to its end.
 */
export function useLastPage(): void {
  const isInSight = useIsInSight()
  useEffect(() => {
    if (isInSight) return
    let isCovered = true
    start(async () => {
      await inTime(untilAtRest(), LONGEST_PAYMENT, undefined)
      if (isCovered) await dismissAll()
    })
    return () => {
      isCovered = false
    }
  }, [isInSight])
}
