/*
 * Styles the parts of the app's screen around the card page; form and loading take the same
 * background colour as the page's body, so that no edge shows between them.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Typography is spread first in each text style, so that the margins, colour and alignment after
 * it win.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    heading: {
      ...Typography.BODY,
      marginVertical: scaledWidth(20),
      color: COLORS.SECONDARY_TEXT,
      textAlign: 'center',
    },
    accepted: {
      ...Typography.CAPTION,
      marginTop: scaledWidth(12),
      marginHorizontal: scaledWidth(32),
      textAlign: 'center',
    },
    form: {
      marginTop: scaledWidth(32),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    loading: {backgroundColor: COLORS.BASE_BACKGROUND},
    failure: {...Typography.BODY, margin: wp(5), textAlign: 'center'},
    deposit: {
      width: scaledWidth(311),
      alignSelf: 'center',
      marginVertical: scaledWidth(24),
    },
  },
})
