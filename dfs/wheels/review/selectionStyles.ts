/*
 * Styles the bar of a single pick, its promo version and the dashed placeholder. Sizes go through
 * scaledWidth, and appStyles holds just what differs for one product.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DROP_SHADOW} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/** As the players' bars are drawn. */
const CORNER = scaledWidth(20)

/**
 * Spreads come first so that the keys after them win, such as shadowColor over DROP_SHADOW. The
 * bar clips its content to the rounded corners, while promo sets no overflow, since clipping would
 * cut off its shadow on iOS. Both radii are overridden together, so the shadow keeps the shape of
 * the bar.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    bar: {borderRadius: CORNER, overflow: 'hidden'},
    promo: {
      ...DROP_SHADOW,
      shadowColor: COLORS.REWARD_PRIMARY,
      borderRadius: CORNER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    texts: {flex: 1, justifyContent: 'center', maxWidth: scaledWidth(182)},
    player: {...Typography.TITLE_FONT, fontSize: scaledWidth(18)},
    question: {
      ...Typography.SUB_TITLE_FONT,
      fontSize: scaledWidth(14),
      lineHeight: scaledWidth(17),
      opacity: 0.7,
    },
    cancel: {
      position: 'absolute',
      top: scaledWidth(30.5),
      right: scaledWidth(18),
    },
    placeholder: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: 3,
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    placeholderText: {...Typography.BODY, color: COLORS.SECONDARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      bar: {borderRadius: scaledWidth(8)},
      promo: {borderRadius: scaledWidth(8)},
      placeholder: {
        borderRadius: scaledWidth(8),
        backgroundColor: 'rgba(0,0,0,0.3)',
      },
    },
  },
})
