/*
 * Holds the styles of the help modals and of their payout table. Texts start from a shared
 * typography style and then set their own width, weight or colour, so the spread has to come first
 * in each entry.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The wheel takes its width as a number prop and not from a style, so it is exported by itself.
 * Its frame, `styles.wheel`, has a height of its own that doesn't follow from this.
 */
export const WHEEL_WIDTH = scaledWidth(360)

/**
 * The entries under `appStyles` apply to the named product only: on Ostrel the even table rows
 * take the colour of the screen's ground. A table row has 343 - 2 × 16 = 311 units left for its
 * cells.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    howToPlay: {backgroundColor: COLORS.BASE_SURFACE},
    page: {
      alignItems: 'center',
      gap: scaledWidth(16),
      paddingVertical: scaledWidth(16),
    },
    title: {...Typography.TITLE, width: scaledWidth(327)},
    subtitle: {
      ...Typography.BLOCK_TITLE,
      width: scaledWidth(327),
      fontWeight: FONT_WEIGHTS.BOLD,
      textAlign: 'center',
    },
    text: {...Typography.BODY, width: scaledWidth(327), textAlign: 'center'},
    caption: {
      ...Typography.SMALL_HELP,
      width: scaledWidth(327),
      textAlign: 'center',
    },
    picture: {width: scaledWidth(352), height: scaledWidth(230)},
    wheel: {
      justifyContent: 'center',
      width: wp(100),
      height: scaledWidth(320),
    },

    table: {width: scaledWidth(343)},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: scaledWidth(38),
      paddingHorizontal: scaledWidth(16),
    },
    tableHeader: {backgroundColor: COLORS.BASE_BORDER},
    heading: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    oddRow: {backgroundColor: COLORS.BASE_SURFACE},
    evenRow: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    cell: {flex: 1},
    lastCell: {flex: 1.7},
    cellText: {
      ...Typography.BODY,
      fontSize: scaledWidth(15),
      color: COLORS.PRIMARY_TEXT,
    },
    atRight: {textAlign: 'right'},
  },
  appStyles: {
    [Products.ostrel]: {evenRow: {backgroundColor: COLORS.BASE_BACKGROUND}},
  },
})
