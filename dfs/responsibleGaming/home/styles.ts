/*
 * Styles shared by the responsible gaming screen and its partner block. The base styles are meant
 * to be listed first and their active or collapsed variants after them, since later entries win in
 * a React Native style array.
 */
import {FONT_WEIGHTS, FONTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Kept outside the sheet so that the paragraph and its header can both build on it; the const
 * assertion keeps textAlign a literal type.
 */
const paragraph = {
  ...Typography.BODY,
  marginBottom: scaledWidth(16),
  fontSize: scaledWidth(14),
  lineHeight: scaledWidth(20),
  textAlign: 'center',
} as const

/**
 * The collapsed heights belong together: 110 for the text plus 30 for the expand bar make the
 * partner's 140. Change one and the others must follow.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    tabs: {flexDirection: 'row'},
    tab: {
      width: wp(50),
      alignItems: 'center',
      justifyContent: 'center',
      height: scaledWidth(52),
      borderBottomWidth: wp(0.25),
      borderBottomColor: COLORS.BASE_BORDER,
    },
    activeTab: {
      borderBottomWidth: wp(1),
      borderBottomColor: COLORS.BRAND_PRIMARY,
    },
    tabText: {
      ...Typography.TITLE,
      fontFamily: FONTS.ROBOTO_CONDENSED_REGULAR,
      color: COLORS.SECONDARY_TEXT,
    },
    activeTabText: Typography.TITLE,

    partner: {backgroundColor: COLORS.BASE_SURFACE},
    collapsedPartner: {height: scaledWidth(140)},
    partnerText: {
      overflow: 'hidden',
      paddingTop: scaledWidth(16),
      paddingHorizontal: scaledWidth(24),
    },
    collapsedText: {height: scaledWidth(110)},
    paragraph,
    paragraphHeader: {...paragraph, fontWeight: FONT_WEIGHTS.EXTRA_BOLD},
    link: {textDecorationLine: 'underline'},
    expand: {
      alignItems: 'center',
      justifyContent: 'center',
      height: scaledWidth(30),
      backgroundColor: COLORS.BLACK,
    },
  },
})
