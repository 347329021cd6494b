/*
 * Lays out a page with a padded list of question blocks, the cards inside them and a row of
 * buttons at equal widths. Lengths go through scaledWidth, so the numbers are design units rather
 * than final sizes.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Where a Typography preset is spread, it stands first because a later key wins: `text` keeps BODY
 * but sets its own size of 14 and line height of 18, both scaled. Moving the spread down would let
 * the preset override them.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    list: {
      paddingVertical: scaledWidth(16),
      paddingHorizontal: scaledWidth(16),
    },
    waiting: {height: scaledWidth(300)},
    empty: {
      ...Typography.BODY,
      marginTop: scaledWidth(120),
      textAlign: 'center',
    },

    question: {
      gap: scaledWidth(12),
      padding: scaledWidth(12),
      borderRadius: scaledWidth(12),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    buttons: {flexDirection: 'row', gap: scaledWidth(12)},
    button: {flex: 1},

    card: {
      flexDirection: 'row',
      gap: scaledWidth(12),
      borderTopLeftRadius: scaledWidth(15),
      backgroundColor: COLORS.WHITE,
    },
    texts: {flex: 1, justifyContent: 'center', paddingVertical: scaledWidth(4)},
    name: {...Typography.TITLE_FONT, color: COLORS.PRIMARY_TEXT},
    text: {
      ...Typography.BODY,
      fontSize: scaledWidth(14),
      lineHeight: scaledWidth(18),
    },
    centred: {textAlign: 'center'},

    choices: {gap: scaledWidth(12)},
    rivals: {flexDirection: 'row', justifyContent: 'space-between'},
    rival: {
      width: scaledWidth(149),
      paddingBottom: scaledWidth(6),
      borderTopLeftRadius: scaledWidth(15),
      backgroundColor: COLORS.WHITE,
    },
  },
})
