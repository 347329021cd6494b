import {COLORS} from '@dfs/styles/colors'
import {history} from './artwork/historyTab'
import {glyph} from './drawing'

/** The clock of the contest history's tab, drawn for its smaller size. */
export const History = glyph(history, {
  box: [20, 20],
  fallback: COLORS.ICON_STROKE,
  neverEmpty: true,
})
