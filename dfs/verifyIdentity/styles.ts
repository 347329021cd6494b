import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {StyleSheet} from 'react-native'

const COLUMN = wp(83)
const GAP = scaledWidth(12)
const SLASH = scaledWidth(20)
const DATE_PART = (COLUMN - 2 * SLASH) / 3

export const STATE_WIDTH = scaledWidth(92)
export const LIST_HEIGHT = scaledWidth(190)

/** Of the text fields, which the state picker stands beside. */
export const FIELD_HEIGHT = COLUMN / 7.4

const field = (width: number) => ({width, aspectRatio: width / FIELD_HEIGHT})

export const styles = StyleSheet.create({
  form: {width: COLUMN, paddingVertical: scaledWidth(20)},
  field: {marginBottom: scaledWidth(14)},
  row: {flexDirection: 'row', gap: GAP, marginBottom: scaledWidth(14)},
  /** Reaches over the fields above, which stay where they are and can be touched. */
  roomForList: {
    marginTop: -LIST_HEIGHT,
    paddingTop: LIST_HEIGHT,
    pointerEvents: 'box-none',
  },
  city: field(COLUMN - STATE_WIDTH - GAP),
  labels: {flexDirection: 'row', justifyContent: 'space-between'},
  date: {flexDirection: 'row', alignItems: 'center'},
  datePart: {...field(DATE_PART), textAlign: 'center'},
  slash: {...Typography.INPUT, width: SLASH, textAlign: 'center'},
  button: {width: COLUMN, marginTop: scaledWidth(10)},
})
