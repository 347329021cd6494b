import {useNow} from '@platform/clock/useNow'
import {Text} from '@platform/primitives'
import {useEffect, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {clockText} from './clockText'

type Props = {
  endDate: string
  /** Called once, also when the end has passed before the text is shown. */
  onEnd?: () => void
  textStyle?: StyleProp<TextStyle>
}

/** Counts down to the moment that it was first given. */
export function CountdownText({endDate, onEnd, textStyle}: Props) {
  const [first] = useState({endDate, onEnd})
  const total = Date.parse(first.endDate) - useNow()
  const hasEnded = total < 0

  useEffect(() => {
    if (hasEnded) first.onEnd?.()
  }, [first, hasEnded])

  return <Text style={textStyle}>{clockText(total)}</Text>
}
