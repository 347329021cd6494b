/*
 * Builds the styles of the header bars when the module loads, from defaults and from overrides
 * keyed by product. An override names just the properties that differ from the default.
 */
import {FONTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * `wheelsBar` is laid over `bar` and has to come after it in a style array, or its background
 * would lose. `end` works the same way over `side`: it keeps the flex and changes the alignment.
 * `icon` is read for its colour, which goes to the icons as a prop.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: scaledWidth(50),
      paddingHorizontal: scaledWidth(11),
      backgroundColor: COLORS.PRIMARY_TEXT,
      zIndex: 1,
    },
    player: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(10),
    },
    username: {
      ...Typography.BODY,
      width: scaledWidth(120),
      color: COLORS.TERTIARY_TEXT,
    },
    balance: {
      fontFamily: FONTS.ROBOTO_CONDENSED_REGULAR,
      fontSize: scaledWidth(18),
      lineHeight: scaledWidth(21.09),
      letterSpacing: scaledWidth(0.65),
      textAlign: 'right',
      color: COLORS.TERTIARY_TEXT,
    },
    deposit: {
      marginLeft: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
      paddingVertical: scaledWidth(7),
      borderRadius: scaledWidth(30),
      backgroundColor: COLORS.TERTIARY_TEXT,
    },
    depositText: {color: COLORS.PRIMARY_TEXT},
    wheelsBar: {backgroundColor: COLORS.WHITE},
    side: {flex: 1, alignItems: 'flex-start'},
    end: {alignItems: 'flex-end'},
    logo: {width: 127, height: scaledWidth(40)},
    icon: {color: COLORS.PRIMARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      bar: {height: scaledWidth(43), paddingBottom: scaledWidth(3)},
      icon: {color: COLORS.TERTIARY_TEXT},
    },
  },
})
