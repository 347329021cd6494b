/*
 * Defines the styles that the onboarding's pages have in common: a base set, smaller gaps for some
 * screen ratios, and changes for the ostrel product. Form, button, bottom and footer share the
 * width COLUMN, so they stay aligned when it changes. The error line and the rules row have fixed
 * heights, which keeps the fields below from moving when a message or an indicator comes and goes.
 * A changed value here reaches each page that uses the key.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/** As wide as the fields. */
const COLUMN = wp(83)

/**
 * Gives the vertical gaps that shrink on the ratios listed at the end of the sheet, with one
 * number for all of them. With 8, the form's top padding goes from 24 to 8, the bottom's paddings
 * from 24 and 20 to 8, and the link's top margin from 20 to 8, all before scaling. Widths, colours
 * and fonts are not repeated here, as only the gaps differ. A further gap that should shrink
 * belongs in this function, so that the three ratios stay consistent.
 */
const tighter = (gap: number) => ({
  form: {paddingTop: scaledWidth(gap)},
  bottom: {paddingTop: scaledWidth(gap), paddingBottom: scaledWidth(gap)},
  forgotPassword: {marginTop: scaledWidth(gap)},
})

/** Shared by the onboarding's screens and forms. */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      form: {width: COLUMN, paddingTop: scaledWidth(24)},
      field: {marginBottom: scaledWidth(16)},
      labelRow: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        justifyContent: 'space-between',
      },
      labelSide: {...Typography.LABEL, color: COLORS.PRIMARY_TEXT},
      errorLine: {
        flexDirection: 'row',
        alignItems: 'center',
        height: scaledWidth(32),
      },
      errorText: {
        ...Typography.CAPTION,
        marginLeft: scaledWidth(6),
        color: COLORS.ERROR_ON_DARK,
      },
      rules: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        height: scaledWidth(34),
        marginBottom: scaledWidth(6),
      },
      rule: {flexDirection: 'row', alignItems: 'center'},
      ruleIcon: {
        alignItems: 'center',
        width: scaledWidth(15),
        marginRight: scaledWidth(4),
      },
      ruleText: {
        ...Typography.CAPTION,
        letterSpacing: 0,
        color: COLORS.PRIMARY_TEXT,
      },
      button: {width: COLUMN, marginTop: scaledWidth(8)},
      forgotPassword: {
        ...Typography.TEXT_LINK,
        marginTop: scaledWidth(20),
        textAlign: 'center',
      },
      bottom: {
        width: COLUMN,
        paddingTop: scaledWidth(24),
        paddingBottom: scaledWidth(20),
      },
      bottomRow: {flexDirection: 'row', gap: scaledWidth(16)},
      bottomButton: {flex: 1},
      footer: {
        ...Typography.FOOTER,
        width: COLUMN,
        marginBottom: scaledWidth(16),
      },
      footerLink: {textDecorationLine: 'underline'},
      caption: {
        ...Typography.CAPTION,
        marginBottom: scaledWidth(12),
        textAlign: 'center',
      },
      link: {
        ...Typography.CAPTION,
        color: COLORS.PRIMARY_TEXT,
        textDecorationLine: 'underline',
      },
    },
    {
      ...Ratios.SIXTEEN_BY_NINE(tighter(12)),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(tighter(10)),
      ...Ratios.TWELVE_BY_EIGHT_AND_BELOW(tighter(8)),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      rules: {justifyContent: 'center'},
      labelSide: {color: COLORS.SECONDARY_TEXT},
      forgotPassword: {
        fontSize: scaledWidth(15),
        fontWeight: FONT_WEIGHTS.BOLD,
        color: COLORS.SECONDARY_TEXT,
      },
    },
  },
})
