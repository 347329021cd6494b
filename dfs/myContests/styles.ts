/*
 * Holds the styles shared by the entry lists, their tabs and the history's selector. TILE_HEIGHT
 * also goes to the lists as their estimated row size, so it should follow any change to the tile
 * or the space below it.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/** Of an entry's tile with the space below it. */
export const TILE_HEIGHT = scaledWidth(102 + 10)

/**
 * The options hang from the selector's lower edge and lie over the pager that follows. They need
 * the selector's zIndex for that, as a later sibling would otherwise cover them. The chosen
 * option's color is the border color with 80 appended, a hex alpha of 128 out of 255 or about
 * half, which works only for a color written as #RRGGBB. The tab row's height follows from its
 * width: 375 wide gives 67, or 52 for ostrel.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    tabs: {flexDirection: 'row', width: wp(100), aspectRatio: 375 / 67},
    list: {
      paddingHorizontal: scaledWidth(16),
      paddingTop: scaledWidth(16),
      paddingBottom: scaledWidth(16),
    },
    waiting: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    emptyWaiting: {height: scaledWidth(300)},
    pageEnd: {width: '100%', height: scaledWidth(60)},

    noAuth: {
      alignItems: 'center',
      gap: scaledWidth(16),
      paddingTop: scaledWidth(48),
      paddingHorizontal: scaledWidth(16),
    },
    noAuthText: Typography.TITLE,

    selector: {
      zIndex: 1,
      paddingTop: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
    },
    caption: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: scaledWidth(8),
    },
    fieldText: Typography.BODY,
    options: {
      position: 'absolute',
      top: '100%',
      left: scaledWidth(16),
      right: scaledWidth(16),
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    option: {padding: scaledWidth(12)},
    chosen: {backgroundColor: `${COLORS.BASE_BORDER}80`},
    line: {height: scaledWidth(1.5), backgroundColor: COLORS.BASE_BORDER},
  },
  appStyles: {[Products.ostrel]: {tabs: {aspectRatio: 375 / 52}}},
})
