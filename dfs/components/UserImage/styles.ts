/*
 * Styles for `ProfilePhoto`: the square that holds the spinner, and the caption strip laid over
 * the picture.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The strip is positioned absolutely, so it covers the picture's lower edge without adding height.
 * Its width, `wp(20)`, equals the default size in `UserImageWithFallback`.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    uploading: {
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
    },
    change: {
      position: 'absolute',
      bottom: 0,
      alignSelf: 'center',
      width: wp(20),
      height: scaledWidth(18),
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomLeftRadius: 8,
      borderBottomRightRadius: 8,
      backgroundColor: COLORS.BRAND_SECONDARY,
    },
    changeText: {
      ...Typography.ALT_TEXT_LINK,
      fontWeight: FONT_WEIGHTS.REGULAR,
      color: COLORS.WHITE,
    },
  },
})
