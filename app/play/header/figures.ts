import {type as text} from '@app/theme/look'
import {StyleSheet} from 'react-native'

/** The lines of the two sides and their labels stand level. */
export const figures = StyleSheet.create({
  label: {...text.label, fontSize: 15, lineHeight: 20},
  amount: {...text.label, fontSize: 15, height: 20, lineHeight: 20},
  caption: {...text.note, height: 20, lineHeight: 20},
})
