/*
 * Holds the look of an entry's tile, from its head and owner down to the row of results and the
 * squad. Lengths go through `scaledWidth`, while borders stay 1 wide. Some numbers depend on each
 * other or on sizes set in the components, so they have to change together.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * One constant keeps the mark on a pick square. The mark is positioned absolutely and so takes no
 * size from the picture beneath it.
 */
const PICK = scaledWidth(22)

/**
 * The `results` row pads only its top. The space below comes from the bottom margin of 9 that
 * `standing`, `pick` and `indicator` each carry, so picks that wrap keep the same distance between
 * their lines as to the lower edge. The avatar's radius of 12 is half of the 24 that
 * `UsernameTitle` asks for, which rounds the picture to a circle.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    tile: {
      width: scaledWidth(343),
      marginBottom: scaledWidth(10),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    head: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
      paddingVertical: scaledWidth(12),
    },
    titles: {flex: 1},
    title: Typography.BODY,
    subtitle: Typography.CAPTION,

    amounts: {flexDirection: 'row', gap: scaledWidth(16)},
    amount: {alignItems: 'center'},
    amountLabel: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    amountText: Typography.BODY,
    payout: {flexDirection: 'row', alignItems: 'center', gap: scaledWidth(4)},

    owner: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: scaledWidth(6),
    },
    avatar: {
      margin: 0,
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(12),
    },
    ownerName: {...Typography.BODY, flex: 1, marginLeft: scaledWidth(12)},
    ownName: {color: COLORS.BRAND_PRIMARY},

    results: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingTop: scaledWidth(9),
      paddingHorizontal: scaledWidth(16),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
    },
    standing: {flexDirection: 'row', marginBottom: scaledWidth(9)},
    standingText: {...Typography.BODY_MEDIUM, textAlign: 'left'},
    spacer: {marginHorizontal: scaledWidth(10)},

    picks: {flex: 1, flexDirection: 'row', flexWrap: 'wrap'},
    pick: {
      marginRight: scaledWidth(4),
      marginBottom: scaledWidth(9),
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(2),
      overflow: 'hidden',
    },
    markedPicture: {opacity: 0.4},
    mark: {
      position: 'absolute',
      width: PICK,
      height: PICK,
      alignItems: 'center',
      justifyContent: 'center',
    },

    indicator: {
      alignSelf: 'flex-start',
      marginBottom: scaledWidth(9),
      paddingHorizontal: scaledWidth(8),
      paddingVertical: scaledWidth(2),
    },
    indicatorText: {...Typography.LABEL, color: COLORS.TERTIARY_TEXT},

    squad: {
      paddingLeft: scaledWidth(12),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
    },
  },
  appStyles: {
    [Products.ostrel]: {
      tile: {
        borderRadius: scaledWidth(8),
        borderWidth: 1,
        borderColor: COLORS.BASE_BORDER,
      },
      title: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
