/*
 * Holds the styles that the tracking page and its contest preview share.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The content aligns its children to the start, so they shrink to their own width; those that must
 * span the page say so with `width: '100%'`. The tabs get their height from the ratio: a row 375
 * wide is 67 high. The page also reads `illustration.width` as a plain number for the icon.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    tabs: {flexDirection: 'row', width: wp(100), aspectRatio: 375 / 67},
    page: {flex: 1},
    content: {
      alignItems: 'flex-start',
      paddingHorizontal: scaledWidth(16),
    },
    signedOut: {alignSelf: 'center', marginBottom: scaledWidth(24)},
    title: {
      ...Typography.TITLE,
      marginVertical: scaledWidth(16),
      textAlign: 'left',
    },
    count: {color: COLORS.SECONDARY_TEXT},
    text: {...Typography.BODY, marginBottom: scaledWidth(16)},
    soon: {alignItems: 'center', width: '100%'},
    illustration: {width: scaledWidth(250)},
    lastSection: {width: '100%'},
    contests: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
      marginBottom: scaledWidth(20),
    },
  },
})
