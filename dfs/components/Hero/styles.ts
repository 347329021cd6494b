/*
 * Holds the look of the headers and hero blocks, with variants for the screen's shape and for one
 * product. `HeroHeader` also reads `ratios` as numbers and divides the screen's width by them: at
 * 2 a header is half as high as it is wide, at 4 only a quarter. Squat screens therefore get lower
 * headers, and smaller words to fit them.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import type {ViewStyle} from 'react-native'

/**
 * `satisfies` checks the object but keeps 'center' as a literal type, so it can be spread into
 * other styles.
 */
const filling = {flex: 1, alignItems: 'center'} satisfies ViewStyle
const centred = {...filling, justifyContent: 'center'} satisfies ViewStyle

/**
 * The large title is given in units of `scaledWidth`, the other two in units of `wp`. For example,
 * `words(20, 5, 3.8)` gives a large title of 20 on lines of 24, a title of `wp(5)` and a subtitle
 * of `wp(3.8)`.
 */
const words = (large: number, title: number, subtitle: number) => ({
  largeTitle: {
    fontSize: scaledWidth(large),
    lineHeight: scaledWidth(large + 4),
  },
  title: {fontSize: wp(title)},
  subtitle: {fontSize: wp(subtitle)},
})
/**
 * Each of these two sets serves two ranges of screens. The words don't shrink steadily from range
 * to range: between 15:9 and 12:8 the larger set returns, and there the block of words gets a
 * ratio of its own.
 */
const flatter = words(20, 5, 3.8)
const flattest = words(16, 4.5, 3.5)

/** Width to height. */
export const ratios = MediaQueryStyleSheet.create(
  {dynamic: {aspectRatio: 2}, fixed: {aspectRatio: 2}},
  {
    ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE({dynamic: {aspectRatio: 3}}),
    ...Ratios.SIXTEEN_BY_NINE({dynamic: {aspectRatio: 3}}),
    ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({dynamic: {aspectRatio: 3}}),
    ...Ratios.TWELVE_BY_EIGHT_AND_BELOW({dynamic: {aspectRatio: 4}}),
  },
)

/**
 * About 1.85 to 1: a width of 375 gives a height of 203, the number that the default `picture`
 * scales.
 */
const framed = {flex: 1, aspectRatio: 375 / 203}

/**
 * The text colours belong to the background behind them. Where the product replaces the black of
 * `dynamicHeader`, it replaces the colours of all three texts too, so change them together.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      fold: {width: wp(100), overflow: 'hidden'},
      header: {width: wp(100), backgroundColor: COLORS.BLACK},
      dynamicHeader: {width: wp(100), backgroundColor: COLORS.BLACK},
      logo: {
        ...filling,
        backgroundColor: COLORS.SIGNUP_LOGIN_HERO_BACKGROUND,
      },
      mascot: {width: '100%', height: '100%', aspectRatio: 2},
      centred,
      words: {...centred, paddingHorizontal: scaledWidth(40)},
      // The header is black.
      largeTitle: {...Typography.LARGE_TITLE, color: COLORS.TERTIARY_TEXT},
      title: {...Typography.TITLE, color: COLORS.TERTIARY_TEXT},
      subtitle: {
        ...Typography.SUB_TITLE,
        width: wp(83),
        marginTop: wp(6.4),
        color: COLORS.TERTIARY_TEXT,
      },
      picture: {width: wp(100), height: scaledWidth(203)},
      filling: {width: '100%', height: '100%'},
      button: {position: 'absolute', alignSelf: 'center'},
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE(flatter),
      ...Ratios.SIXTEEN_BY_NINE(flattest),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
        ...flatter,
        logo: {aspectRatio: 3, paddingTop: wp(5)},
        words: {aspectRatio: 3},
      }),
      ...Ratios.TWELVE_BY_EIGHT_AND_BELOW(flattest),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      dynamicHeader: {backgroundColor: COLORS.BASE_BACKGROUND},
      largeTitle: {color: COLORS.SECONDARY_TEXT},
      title: {color: COLORS.SECONDARY_TEXT},
      subtitle: {
        fontWeight: FONT_WEIGHTS.MEDIUM,
        color: COLORS.PRIMARY_TEXT,
      },
      picture: framed,
    },
  },
})
