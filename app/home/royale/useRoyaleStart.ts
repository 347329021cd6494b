import type {HomeRoyaleCard} from '@app/domain/homeCards'
import {reloadRoyaleCards} from '@app/loading/cardReloads'
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {LONGEST_TIMER_MS} from '@platform/async/timing'
import {clock} from '@platform/clock'
import {useEffect, useRef} from 'react'
import {changesAtStart} from './royaleButton'

/**
 * Asks for the cards anew when this one's game starts: once for each start, since the
 * server may go on offering reservations.
 */
export function useRoyaleStart({
  displayDate,
  royaleCenterButtonActionVariant: action,
}: HomeRoyaleCard): void {
  const dispatch = useGolfDispatch()
  const askedFor = useRef<string>(undefined)
  const mayChange = changesAtStart(action)

  useEffect(() => {
    if (!displayDate || !mayChange || askedFor.current === displayDate) return
    // Past the moment itself, as the server may still count it as before.
    const wait = Date.parse(displayDate) - clock.now() + 1
    if (!(wait < LONGEST_TIMER_MS)) return
    const timer = setTimeout(() => {
      askedFor.current = displayDate
      start(dispatch(reloadRoyaleCards()))
    }, wait)
    return () => clearTimeout(timer)
  }, [dispatch, displayDate, mayChange])
}
