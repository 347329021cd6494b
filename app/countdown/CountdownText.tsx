import {Text} from '@platform/primitives'
import {useEffect, useRef, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {clockText} from './clockText'
import {getTimeRemaining} from './getTimeRemaining'

type Props = {
  endDate: string
  /** Called once, also when the end has passed before the text is shown. */
  onEnd?: () => void
  textStyle?: StyleProp<TextStyle>
}

/** Counts down to the moment that it was first given. */
export function CountdownText({endDate, onEnd, textStyle}: Props) {
  const [first] = useState({endDate, onEnd})
  const [text, setText] = useState(() =>
    clockText(getTimeRemaining(endDate).total),
  )
  const hasEnded = useRef(false)

  useEffect(() => {
    function tick() {
      const {total} = getTimeRemaining(first.endDate)
      setText(clockText(total))
      if (!(total < 0)) return
      clearInterval(timer)
      if (hasEnded.current) return
      hasEnded.current = true
      first.onEnd?.()
    }
    const timer = setInterval(tick, 1000)
    tick()
    return () => clearInterval(timer)
  }, [first])

  return <Text style={textStyle}>{text}</Text>
}
