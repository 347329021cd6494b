// No screen uses it.

import {useEffect, useState} from 'react'
import {formatCountdownTimer, getTimerValue} from '../formats/formatters'

const timeLeft = (target: string) =>
  formatCountdownTimer(Math.floor(getTimerValue(target) / 1000))

/** The time left until then, as a text that each second renews. */
export function useCountdown(target: string): string {
  const [text, setText] = useState('')
  useEffect(() => {
    const ticking = setInterval(() => setText(timeLeft(target)), 1000)
    return () => clearInterval(ticking)
  }, [target])
  return text || timeLeft(target)
}
