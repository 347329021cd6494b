import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/** Of an opened entry: its head, and one card for each pick. */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    modal: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    body: {flex: 1},
    content: {
      flexGrow: 1,
      alignItems: 'center',
      paddingVertical: scaledWidth(16),
    },
    divider: {
      width: '100%',
      height: scaledWidth(1),
      backgroundColor: COLORS.BASE_BORDER,
    },
    footer: {
      ...Typography.CAPTION,
      marginTop: 'auto',
      paddingTop: scaledWidth(16),
      textAlign: 'center',
    },

    header: {
      alignItems: 'center',
      paddingHorizontal: scaledWidth(16),
      paddingBottom: scaledWidth(12),
    },
    headerTitle: Typography.TITLE,
    amounts: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: scaledWidth(48),
      marginTop: scaledWidth(8),
    },
    amount: {alignItems: 'center'},
    points: {alignItems: 'center', marginTop: scaledWidth(8)},
    amountLabel: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    amountText: {
      ...Typography.TITLE_FONT,
      color: COLORS.PRIMARY_TEXT,
      textAlign: 'center',
    },
    payout: {flexDirection: 'row', alignItems: 'center'},
    payoutText: {maxWidth: scaledWidth(120)},
    secondaryText: {color: COLORS.SECONDARY_TEXT},
    blank: {width: scaledWidth(18)},
    box: {
      width: scaledWidth(343),
      marginTop: scaledWidth(12),
      paddingVertical: scaledWidth(8),
      paddingHorizontal: scaledWidth(12),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    boxText: {...Typography.BODY, textAlign: 'center'},

    score: {
      width: scaledWidth(343),
      marginTop: scaledWidth(8),
      padding: scaledWidth(10),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    scoreLine: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
    },
    scoreText: {...Typography.BODY, textAlign: 'center'},
    accent: {color: COLORS.BRAND_PRIMARY},
    success: {color: COLORS.SUCCESS},
    caption: {...Typography.CAPTION, textAlign: 'center'},

    owner: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(8),
      paddingTop: scaledWidth(12),
    },
    ownerDivider: {width: wp(100), marginTop: scaledWidth(12)},
    ownerImage: {margin: 0, borderRadius: scaledWidth(16)},
    ownerName: Typography.BODY,

    squadSummary: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(8),
      width: scaledWidth(343),
      height: scaledWidth(30),
      marginTop: scaledWidth(4),
      marginBottom: scaledWidth(16),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    // Takes back the room that the badge has below it.
    squadBadge: {marginBottom: scaledWidth(-9)},
    squadBar: {width: scaledWidth(343), marginBottom: scaledWidth(4)},

    container: {
      width: scaledWidth(343),
      marginBottom: scaledWidth(12),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    row: {flexDirection: 'row', alignItems: 'center'},
    centerView: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(6),
    },
    title: {...Typography.BODY, fontWeight: FONT_WEIGHTS.BOLD},
    entryItem: {flexDirection: 'row', overflow: 'hidden'},
    image: {width: scaledWidth(100), aspectRatio: 10 / 9},
    infoContainer: {
      flex: 1,
      justifyContent: 'center',
      gap: scaledWidth(3),
      paddingVertical: scaledWidth(6),
      paddingHorizontal: scaledWidth(12),
    },
    infoText: {
      ...Typography.BODY_MEDIUM,
      flexShrink: 1,
      lineHeight: scaledWidth(18),
      textAlign: 'left',
    },
    spread: {flex: 1},
    atRight: {textAlign: 'right'},
    badge: {
      paddingVertical: scaledWidth(2),
      paddingHorizontal: scaledWidth(6),
      borderRadius: scaledWidth(2),
    },
    badgeText: {...Typography.LABEL, color: COLORS.WHITE},

    panelHeader: {
      alignItems: 'center',
      gap: scaledWidth(4),
      padding: scaledWidth(12),
    },
    elementContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: scaledWidth(12),
      paddingBottom: scaledWidth(12),
    },
    element: {
      width: scaledWidth(149),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    bottomInfoContainer: {
      alignItems: 'center',
      padding: scaledWidth(6),
    },
    centred: {textAlign: 'center'},

    standings: {width: scaledWidth(343)},
    game: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: scaledWidth(343),
      marginBottom: scaledWidth(12),
      padding: scaledWidth(8),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
      overflow: 'hidden',
    },
    gameTeam: {width: scaledWidth(94)},
    gameMiddle: {flex: 1, alignItems: 'center'},
    gameScore: {
      ...Typography.LARGE_TITLE,
      fontSize: scaledWidth(29),
      lineHeight: scaledWidth(34),
    },
    gameStrip: {
      alignItems: 'center',
      alignSelf: 'stretch',
      marginTop: scaledWidth(6),
      paddingTop: scaledWidth(6),
      borderTopWidth: 1,
      borderTopColor: COLORS.BASE_BORDER,
    },
    flag: {position: 'absolute', top: 0, right: 0},
    clock: {
      ...Typography.LABEL,
      position: 'absolute',
      top: scaledWidth(3),
      right: scaledWidth(4),
      color: COLORS.PRIMARY_TEXT,
    },
    canceled: {backgroundColor: COLORS.DARK_GREY_2},
  },
  appStyles: {
    [Products.ostrel]: {
      modal: {backgroundColor: COLORS.BASE_BACKGROUND},
      headerTitle: {color: COLORS.SECONDARY_TEXT},
      title: {color: COLORS.SECONDARY_TEXT},
      divider: {height: 2},
      container: {borderRadius: 8},
      game: {borderRadius: 8},
      image: {width: scaledWidth(84), aspectRatio: 42 / 37},
      badgeText: {color: COLORS.TERTIARY_TEXT},
      squadSummary: {backgroundColor: COLORS.BASE_SURFACE},
    },
  },
})
