/*
 * Sets the look of the standings block and its rows. The avatar places are absolute offsets that
 * fit the avatars box, 92 by 88, and the pictures of 52 that the row asks for, so these numbers
 * have to change together.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Top and left go through the same scaling, so the group keeps its shape. With three avatars the
 * upper two start at 0 and 42 and, being 52 wide, overlap by 10; the third starts at 36 and ends
 * at 88, the foot of the box. One or two start at 18 and end at 70, which leaves 18 below as well.
 */
const at = (top: number, left: number) => ({
  top: scaledWidth(top),
  left: scaledWidth(left),
})

/** Where each avatar lies, by how many there are. */
export const avatarPlaces = [
  [],
  [at(18, 22)],
  [at(18, 0), at(18, 42)],
  [at(0, 0), at(0, 42), at(36, 22)],
]

/**
 * The loading box needs a height of its own because the spinner in it is positioned absolutely and
 * gives it none.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    loading: {height: scaledWidth(88)},
    heading: {
      alignItems: 'center',
      marginHorizontal: scaledWidth(16),
      marginVertical: scaledWidth(8),
      paddingVertical: scaledWidth(12),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    title: Typography.BLOCK_TITLE,
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: scaledWidth(8),
      marginHorizontal: scaledWidth(16),
      padding: scaledWidth(16),
      borderWidth: 1,
      borderRadius: scaledWidth(8),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    avatars: {width: scaledWidth(92), height: scaledWidth(88)},
    avatar: {
      position: 'absolute',
      borderWidth: 1,
      borderRadius: scaledWidth(25),
      borderColor: COLORS.BASE_BORDER,
      overflow: 'hidden',
    },
    words: {
      flexShrink: 1,
      width: scaledWidth(144),
      marginHorizontal: scaledWidth(8),
    },
    groupTitle: Typography.BODY,
    winnings: {...Typography.BODY, color: COLORS.SUCCESS},
    score: {
      flexGrow: 1,
      alignSelf: 'stretch',
      justifyContent: 'flex-end',
    },
    scoreText: {
      ...Typography.TITLE,
      fontWeight: FONT_WEIGHTS.BOLD,
      fontSize: scaledWidth(28),
      lineHeight: scaledWidth(36),
    },
    scoreUnit: Typography.BODY_MEDIUM,
  },
  appStyles: {
    [Products.ostrel]: {
      heading: {borderRadius: scaledWidth(4)},
      title: {color: COLORS.BRAND_PRIMARY},
    },
  },
})
