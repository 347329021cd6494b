/*
 * Lays out the how-to-play modal as a full-height column: a pattern behind, a centred white card,
 * and a foot at the bottom.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The auto margin on `foot` takes up the free height, which keeps the bar down even when no card
 * is shown. `pattern` ends 90 scaled units above the bottom.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1},
    pattern: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      bottom: scaledWidth(90),
    },
    content: {
      alignItems: 'center',
      gap: scaledWidth(16),
      paddingVertical: scaledWidth(16),
    },
    card: {
      alignItems: 'center',
      gap: scaledWidth(16),
      width: wp(94),
      padding: scaledWidth(20),
      borderRadius: scaledWidth(24),
      backgroundColor: COLORS.WHITE,
      boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
    },
    prompt: {...Typography.HOW_TO_PLAY_PROMPT, color: COLORS.PRIMARY_TEXT},
    win: {color: COLORS.BRAND_PRIMARY},
    prize: {
      ...Typography.BLOCK_TITLE,
      color: COLORS.PRIMARY_TEXT,
      textAlign: 'center',
    },
    foot: {marginTop: 'auto'},
  },
})
