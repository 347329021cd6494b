/*
 * Holds the styles that MatchupUser and MatchupLabels share, so that separate columns form common
 * rows.
 */
import {type as text} from '@app/theme/look'
import {StyleSheet} from 'react-native'

/**
 * The height of the name's row and of each figure and caption; a different value in one of them
 * would shift the rows below it.
 */
const LINE = 24

/** Three columns side by side, whose lines stand on one level. */
export const column = StyleSheet.create({
  side: {alignItems: 'center', flex: 1, gap: 4},
  middle: {alignItems: 'center', gap: 4, paddingHorizontal: 4},
  name: {
    alignItems: 'center',
    flexDirection: 'row',
    height: LINE,
    maxWidth: '100%',
  },
  displayName: {flexShrink: 1},
  rank: {flexShrink: 0},
  label: {...text.label, fontSize: 16},
  figure: {...text.label, fontSize: 16, lineHeight: LINE},
  caption: {...text.note, lineHeight: LINE},
})
