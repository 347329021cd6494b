/*
 * Styles for two modals: the deposit invitation and the photo identification share the button bar,
 * and the rest belongs to one or the other.
 */
import {SMALL_MODAL_WIDTH} from '@dfs/modals/smallModalStyles'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The aspect ratio is width over height, so an image 313 wide is about 385 high, before scaling.
 * With flexGrow, photoId fills a tall screen and spreads its content, yet can outgrow a short one
 * and scroll.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    image: {width: scaledWidth(313), aspectRatio: 0.813},
    invitation: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    invitationText: {
      ...Typography.TITLE,
      marginBottom: scaledWidth(24),
      fontSize: scaledWidth(36),
      lineHeight: scaledWidth(44),
    },
    buttons: {
      alignItems: 'center',
      width: wp(100),
      paddingVertical: scaledWidth(16),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    lastButton: {width: SMALL_MODAL_WIDTH},
    photoId: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-evenly',
    },
    ways: {
      alignItems: 'center',
      gap: scaledWidth(16),
      width: wp(100),
      paddingVertical: scaledWidth(24),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    way: {width: SMALL_MODAL_WIDTH},
  },
})
