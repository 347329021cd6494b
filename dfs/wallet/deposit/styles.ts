/*
 * Holds the looks of the deposit screen, sized mostly in scaled units so that the proportions hold
 * on other screen sizes. One set serves by default, and an entry per product names what differs
 * there.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {hp, scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Pills wrap by their flexBasis: four of 68 with three gaps of 12 need 308 scaled units, four of
 * 92 would need 404. widePill sets only the basis, so growth and padding have to come from pill.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    loading: {backgroundColor: COLORS.BASE_BACKGROUND},
    promotion: {width: wp(100), height: scaledWidth(92)},
    extraPromotion: {
      width: scaledWidth(347),
      height: scaledWidth(188),
      alignSelf: 'center',
    },
    amount: {
      paddingTop: scaledWidth(24),
      paddingHorizontal: scaledWidth(16),
    },
    problem: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(8),
      marginTop: scaledWidth(8),
    },
    problemText: {
      ...Typography.BODY,
      fontSize: wp(3),
      color: COLORS.ERROR_ON_DARK,
    },
    pills: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: scaledWidth(12),
      marginVertical: scaledWidth(24),
    },
    // Four share a row; the texts of more wouldn't fit.
    pill: {flexGrow: 1, flexBasis: scaledWidth(68), paddingHorizontal: 0},
    widePill: {flexBasis: scaledWidth(92)},
    savedCards: {marginBottom: scaledWidth(24)},
    indented: {marginLeft: scaledWidth(16)},
    retry: {width: scaledWidth(311), alignSelf: 'center'},
    featured: {paddingVertical: scaledWidth(22)},
  },
  appStyles: {
    [Products.ostrel]: {amount: {paddingTop: hp(3)}},
  },
})
