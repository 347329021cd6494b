import {PeltoText} from '@app/ui/PeltoText'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {startLabel} from './startLabel'

export function TimeRemaining({
  startDate,
  style,
}: {
  startDate: string | undefined
  style?: StyleProp<TextStyle>
}) {
  const i18n = useI18n()
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    if (!startDate) return
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [startDate])

  return (
    <PeltoText style={style} overrideText={startLabel(i18n, startDate, now)} />
  )
}
