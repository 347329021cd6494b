import {useLayoutEffect, useState} from 'react'
import {clock} from '.'

const SECOND = 1000

const renewed = (last: number): number => {
  const now = clock.now()
  return Math.abs(now - last) < SECOND / 2 ? last : now
}

/** The server's time, for what counts seconds. It stands still while the screen is covered. */
export function useNow(): number {
  const [now, setNow] = useState(clock.now)

  // Of all effects only this kind ends while a screen rests, and begins again after.
  useLayoutEffect(() => {
    const tick = () => setNow(renewed)
    tick()
    const ticking = setInterval(tick, SECOND)
    return () => clearInterval(ticking)
  }, [])
  return now
}
