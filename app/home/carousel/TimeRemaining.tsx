/*
 * Feeds a start date and the time from useNow to startLabel and shows the text that comes back,
 * worked out anew on each render.
 */
import {PeltoText} from '@app/ui/PeltoText'
import {useNow} from '@platform/clock/useNow'
import {useI18n} from '@services/i18n/useI18n'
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
  const label = startLabel(i18n, startDate, useNow())
  return <PeltoText style={style} overrideText={label} />
}
