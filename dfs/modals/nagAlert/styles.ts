/*
 * Holds the banner's looks: one frame, a background for each type, and the row with its time bar.
 * `NagAlert` takes the background by using the type itself as the key, so those keys must stay
 * equal to the type values.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The time bar is full width and gets scaled from 0 to 1, so its origin on the left makes it grow
 * from that side and not from the middle. The backgrounds have to remain six-digit hex colours,
 * because the contrast test parses them.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    banner: {position: 'absolute', top: 0, left: 0, width: wp(100)},
    system: {backgroundColor: COLORS.SYSTEM},
    info: {backgroundColor: COLORS.INFO},
    success: {backgroundColor: COLORS.SUCCESS},
    warning: {backgroundColor: COLORS.WARNING},
    error: {backgroundColor: COLORS.ERROR_ON_DARK},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: scaledWidth(16),
    },
    shortLifeRow: {paddingBottom: scaledWidth(12)},
    icon: {marginHorizontal: scaledWidth(18)},
    message: {flex: 1, justifyContent: 'center', alignItems: 'flex-start'},
    messageWithoutIcon: {marginLeft: scaledWidth(16)},
    text: Typography.BODY,
    link: {textDecorationLine: 'underline'},
    timeBar: {
      width: '100%',
      height: scaledWidth(6),
      transformOrigin: 'left',
      backgroundColor: 'rgba(255,255,255, 0.75)',
    },
  },
})
