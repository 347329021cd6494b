import {useNow} from '@platform/clock/useNow'
import {Text} from '@platform/primitives'
import {useEffect, useEffectEvent} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {hasPassed, type Moment, timeLeft} from './timeLeft'

// Inside `memo` React never renews an effect event: it would tell the first caller of the end.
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
  const now = useNow()
  const hasEnded = hasPassed(endDate, now)
  const tellEnd = useEffectEvent(() => onEnd?.())

  useEffect(() => {
    if (hasEnded) tellEnd()
  }, [hasEnded])

  return (
    <Text style={textStyle}>
      {timeLeft(endDate, now, dayFormatHoursThreshold)}
    </Text>
  )
}
