/*
 * Styles of the modal header, with other colours laid over the defaults for one product. The
 * product's entries change colours alone, so the layout stays as the defaults set it.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Shared by the cross, the right button and the empty box that replaces it: equal widths at both
 * ends keep the flexible middle centred. Half of it as the radius makes the box round.
 */
const BUTTON = scaledWidth(42)

/**
 * The icon entry isn't applied as a style: the header reads its colour for the cross when no
 * fontColor is given.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: {
      alignItems: 'center',
      width: '100%',
      padding: scaledWidth(8),
    },
    handle: {
      width: scaledWidth(80),
      height: scaledWidth(6),
      marginBottom: scaledWidth(8),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    lightHandle: {backgroundColor: COLORS.BASE_BORDER},
    row: {flexDirection: 'row', alignItems: 'center', width: '100%'},
    middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: BUTTON,
      height: BUTTON,
      borderRadius: BUTTON / 2,
      zIndex: 1,
    },
    icon: {color: COLORS.PRIMARY_TEXT},
    title: Typography.TITLE,
    titleBelow: {marginTop: scaledWidth(6)},
    logoSubtitle: {...Typography.LABEL, color: COLORS.PRIMARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      handle: {backgroundColor: COLORS.SECONDARY_TEXT},
      lightHandle: {backgroundColor: COLORS.TERTIARY_TEXT},
      icon: {color: COLORS.SECONDARY_TEXT},
      title: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
