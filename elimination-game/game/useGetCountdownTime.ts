/*
 * Derives the time left from the stored lock time at each tick instead of subtracting a second, so
 * late ticks don't add up.
 */
import {useEffect, useState} from 'react'
import {getTimerValue} from '../formats/formatters'
import {gameSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'

const TICK = 1000

/** Milliseconds until the game's lock time, counted anew each second. */
export function useGetCountdownTime() {
  const {lockTime} = useStoreSelector(gameSelector)
  const [timer, setTimer] = useState(() => getTimerValue(lockTime))
  const [shouldShowClock, setShouldShowClock] = useState(false)

  useEffect(() => {
    // Without a lock time nothing ticks, and the last value stays.
    if (!lockTime) return
    // A new lock time shows at once, not a tick later.
    setTimer(getTimerValue(lockTime))
    const ticking = setInterval(() => {
      setTimer(getTimerValue(lockTime))
      setShouldShowClock(true)
    }, TICK)
    return () => clearInterval(ticking)
  }, [lockTime])

  return {timer, shouldShowClock}
}
