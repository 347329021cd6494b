/*
 * Lays out the question tools and the product choice inside them. Two buttons of wp(45) stand in a
 * row of wp(100), and space-evenly shares out what is left. In productName the spread comes first,
 * so that the font size and line height after it win.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

export const {styles} = combineStyles({
  defaultStyles: {
    tools: {alignItems: 'center', width: wp(100), paddingTop: scaledWidth(8)},
    buttons: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      width: '100%',
    },
    button: {width: wp(45)},
    products: {
      flexDirection: 'row',
      alignItems: 'center',
      width: wp(97.5),
      marginTop: scaledWidth(8),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    choices: {gap: scaledWidth(12), paddingHorizontal: scaledWidth(8)},
    product: {alignItems: 'center', justifyContent: 'center'},
    productName: {
      ...Typography.BODY,
      fontSize: scaledWidth(12),
      lineHeight: scaledWidth(14),
      textAlign: 'center',
    },
    save: {paddingHorizontal: scaledWidth(8)},
  },
})
