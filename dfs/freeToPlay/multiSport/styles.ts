/*
 * Holds the look of the multi-sport contest pages: the frame with its stepper and bottom bar, a
 * question with its choices or number field, the summary and the cover shown while saving.
 * Measures go through scaledWidth, save for borders, which stay 1 wide at each scale. Colours come
 * from COLORS and text looks from Typography, and one edition replaces the screen background
 * alone.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {StyleSheet} from 'react-native'

/**
 * Order counts inside an entry, since what follows a spread wins over it. In pick, absoluteFill
 * puts all four sides at 0, then left and right become 60 and 10 before scaling, so top and bottom
 * still reach the edges. The placeholder shares Typography.EXACT_STAT and the full width with
 * exactInput, so that its words look like the number to come, and its absolute position keeps it
 * from taking room from the field. The saving colour is 0.7 opaque, which leaves the page visible
 * beneath.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    page: {flex: 1},
    editing: {
      ...Typography.BODY,
      fontWeight: FONT_WEIGHTS.BOLD,
      marginTop: scaledWidth(8),
      textAlign: 'center',
    },
    stepper: {height: scaledWidth(40), marginBottom: scaledWidth(8)},
    bar: {
      paddingVertical: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },

    question: {
      paddingHorizontal: scaledWidth(16),
      paddingBottom: scaledWidth(24),
    },
    questionHeader: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(343),
      height: scaledWidth(156),
      marginBottom: scaledWidth(8),
      paddingHorizontal: scaledWidth(12),
      overflow: 'hidden',
    },
    questionPicture: StyleSheet.absoluteFill,
    questionTitle: Typography.MULTI_SPORT_TITLE,
    questionSubTitle: Typography.MULTI_SPORT_SUBTITLE,
    choice: {marginTop: scaledWidth(8), marginHorizontal: scaledWidth(8)},

    exactStat: {alignItems: 'center', marginVertical: scaledWidth(40)},
    exactBox: {
      justifyContent: 'center',
      width: scaledWidth(263),
      height: scaledWidth(155),
      borderWidth: 1,
      borderColor: COLORS.ICON_BACKGROUND,
      borderRadius: scaledWidth(8),
      backgroundColor: COLORS.WHITE,
    },
    exactInput: {
      ...Typography.EXACT_STAT,
      width: '100%',
      height: '100%',
      color: COLORS.PRIMARY_TEXT,
    },
    placeholder: {
      ...Typography.EXACT_STAT,
      position: 'absolute',
      width: '100%',
      color: COLORS.PRIMARY_TEXT,
      // A press on the words is one on the field.
      pointerEvents: 'none',
    },
    message: {...Typography.SECONDARY, marginTop: scaledWidth(8)},

    summary: {
      alignItems: 'center',
      gap: scaledWidth(8),
      paddingVertical: scaledWidth(16),
    },
    summaryTitle: {
      ...Typography.MULTI_SPORT_TITLE,
      marginBottom: scaledWidth(8),
      color: COLORS.PRIMARY_TEXT,
    },
    // Beside the number on the card.
    pick: {
      ...StyleSheet.absoluteFill,
      left: scaledWidth(60),
      right: scaledWidth(10),
      justifyContent: 'center',
    },
    pickText: {
      ...Typography.SUB_TITLE,
      fontSize: scaledWidth(14),
      lineHeight: scaledWidth(18),
      color: COLORS.TERTIARY_TEXT,
      textAlign: 'left',
    },
    footer: {
      gap: scaledWidth(12),
      width: scaledWidth(343),
      marginTop: scaledWidth(8),
    },
    terms: {...Typography.SMALL_HELP, textAlign: 'center'},
    submit: {width: '100%'},
    saving: {
      backgroundColor: convertHexToRGBA(COLORS.BASE_CONTAINER_BACKGROUND, 0.7),
    },
  },
  appStyles: {
    [Products.ostrel]: {screen: {backgroundColor: COLORS.BASE_BACKGROUND}},
  },
})
