/*
 * Styles the community lists, their tabs, the spin tiles and the picture for when there are no
 * spins. Headers, tiles and the play button share a scaled width of 343 and are centred by
 * `content`, so their edges line up.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Width divided by height: on a screen 375 wide the tabs are 67 high.
 */
const TAB_BAR_RATIO = 5.597014925373134

/**
 * The ostrel entry names only what differs in a tile: a border of 1 and a radius of 8 instead of
 * 3. A change to the tile's width or margin belongs in the default styles.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    waiting: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    tabs: {flexDirection: 'row', width: wp(100), aspectRatio: TAB_BAR_RATIO},
    list: {flex: 1},
    content: {alignItems: 'center', paddingBottom: scaledWidth(24)},
    header: {
      ...Typography.TITLE,
      width: scaledWidth(343),
      paddingVertical: scaledWidth(16),
      textAlign: 'left',
    },

    tile: {
      width: scaledWidth(343),
      marginBottom: scaledWidth(10),
      borderRadius: 3,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: scaledWidth(12),
      paddingVertical: scaledWidth(10),
      paddingHorizontal: scaledWidth(16),
    },
    owner: {flex: 1},
    divider: {height: 1, backgroundColor: COLORS.BASE_BORDER},
    prize: {...Typography.TITLE_FONT, color: COLORS.PRIMARY_TEXT},
    age: {...Typography.CAPTION, letterSpacing: 0},

    play: {
      width: scaledWidth(343),
      marginTop: scaledWidth(6),
      marginBottom: scaledWidth(8),
    },
    noSpins: {alignItems: 'center', marginBottom: scaledWidth(16)},
    people: {width: wp(100), height: scaledWidth(400)},
    logo: {
      alignSelf: 'center',
      width: scaledWidth(200),
      height: scaledWidth(200),
      marginTop: 100,
    },
    soon: {...Typography.TITLE, marginTop: scaledWidth(16)},
  },
  appStyles: {
    [Products.ostrel]: {
      tile: {
        borderWidth: 1,
        borderRadius: 8,
        borderColor: COLORS.BASE_BORDER,
      },
    },
  },
})
