/*
 * Styles for the search bar and for the message shown when a search finds nothing. The bar is 343
 * wide with margins of 16, and 343 + 2 × 16 gives the 375 of the empty message.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The bar has its border at rest too, transparent by default, so that focus changes a colour and
 * moves nothing. The component lists focused after bar, which lets its colour win over ostrel's
 * visible resting border as well.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    container: {width: wp(100), alignItems: 'flex-start'},
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      width: scaledWidth(343),
      height: scaledWidth(42),
      marginTop: scaledWidth(16),
      marginHorizontal: scaledWidth(16),
      paddingHorizontal: scaledWidth(15),
      borderWidth: scaledWidth(1.5),
      borderRadius: scaledWidth(10),
      borderColor: 'transparent',
      backgroundColor: COLORS.BASE_SURFACE,
    },
    focused: {borderColor: COLORS.PRIMARY_CTA},
    input: {
      ...Typography.BODY,
      flex: 1,
      height: '100%',
      paddingVertical: 0,
      paddingLeft: scaledWidth(16),
      lineHeight: scaledWidth(19.2),
      fontWeight: FONT_WEIGHTS.REGULAR,
      // The bar shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    empty: {
      width: scaledWidth(375),
      alignItems: 'center',
      marginTop: scaledWidth(36),
    },
    emptyText: {
      ...Typography.TITLE,
      lineHeight: scaledWidth(32),
      marginBottom: scaledWidth(16),
    },
  },
  appStyles: {
    [Products.ostrel]: {
      bar: {borderRadius: scaledWidth(8), borderColor: COLORS.BASE_BORDER},
    },
  },
})
