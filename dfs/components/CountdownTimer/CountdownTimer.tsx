import {Text} from '@platform/primitives'
import {useEffect, useEffectEvent, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {hasPassed, type Moment, timeLeft} from './timeLeft'

const TICK_MS = 1000

// Inside `memo` React never renews an effect event: it would count to the first end.
export function CountdownTimer({
  endDate,
  dayFormatHoursThreshold,
  onEnd,
  textStyle,
}: {
  endDate: Moment
  /** With more whole hours left, days are shown. */
  dayFormatHoursThreshold?: number
  onEnd?: () => void
  textStyle?: StyleProp<TextStyle>
}) {
  const read = () => timeLeft(endDate, Date.now(), dayFormatHoursThreshold)
  const [text, setText] = useState(read)

  /** Whether there is anything left to count. */
  const tick = useEffectEvent(() => {
    setText(read())
    if (!hasPassed(endDate, Date.now())) return true
    onEnd?.()
    return false
  })

  const end = +new Date(endDate)
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts anew for another end
  useEffect(() => {
    const timer = setInterval(() => {
      if (!tick()) clearInterval(timer)
    }, TICK_MS)
    return () => clearInterval(timer)
  }, [end])

  return <Text style={textStyle}>{text}</Text>
}
