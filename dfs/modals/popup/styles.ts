/*
 * Styles the popup from the backdrop down to the single button cell. The base set comes first,
 * then smaller heights for two groups of screen ratios, and at the end what differs for
 * `Products.ostrel`. Several entries are meant to be stacked: `title`, `content` and `body` follow
 * `text` in the component's style arrays and override it, so a change to `text` reaches all three
 * unless they set the same property.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * The card may not outgrow the padded backdrop, and `texts` can shrink but not grow: a short
 * message keeps the card small, and a long one scrolls. Its limit falls from 500 to 400 or 350 on
 * the listed ratios. `cellInRow` starts from a basis of 0, so two buttons are equally wide however
 * long their labels are. In the base set the odd table rows have the card's own colour; for
 * `ostrel` the even ones do, so both row colours must be changed together.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      backdrop: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingVertical: wp(4.3),
        backgroundColor: COLORS.OVERLAY_OPACITY,
      },
      card: {
        width: wp(91.5),
        // Texts give way, so that the buttons stay in view.
        maxHeight: '100%',
        padding: wp(4.3),
        borderRadius: 6,
        backgroundColor: COLORS.BASE_SURFACE,
      },
      texts: {
        flexGrow: 0,
        flexShrink: 1,
        maxHeight: scaledWidth(500),
        marginVertical: wp(2.1),
      },
      text: {...Typography.SUB_TITLE, color: COLORS.PRIMARY_TEXT},
      title: {
        ...Typography.TITLE,
        lineHeight: scaledWidth(28),
        letterSpacing: scaledWidth(0.65),
        marginBottom: wp(3),
      },
      content: {fontSize: scaledWidth(16), marginBottom: wp(3)},
      body: {textAlign: 'left'},
      bold: {fontWeight: FONT_WEIGHTS.BOLD},
      table: {width: '100%', marginBottom: wp(3)},
      tableRow: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: scaledWidth(16),
        paddingVertical: scaledWidth(8),
        backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
      },
      oddTableRow: {backgroundColor: COLORS.BASE_SURFACE},
      cell: {...Typography.BODY, flexShrink: 1},
      rightCell: {textAlign: 'right'},
      buttonRow: {
        flexDirection: 'row',
        justifyContent: 'center',
        paddingTop: wp(2),
      },
      buttonColumn: {width: '100%'},
      cellInRow: {flexGrow: 1, flexBasis: 0},
      firstOfSeveral: {marginRight: scaledWidth(4.5)},
      second: {marginLeft: scaledWidth(4.5)},
      cellInColumn: {marginTop: scaledWidth(10)},
    },
    {
      ...Ratios.SIXTEEN_BY_NINE({texts: {maxHeight: scaledWidth(400)}}),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
        texts: {maxHeight: scaledWidth(350)},
      }),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      backdrop: {backgroundColor: 'rgba(0,0,0, .75)'},
      card: {
        borderWidth: scaledWidth(2),
        borderColor: COLORS.BASE_BORDER,
        borderRadius: scaledWidth(8),
      },
      text: {color: COLORS.SECONDARY_TEXT},
      tableRow: {backgroundColor: COLORS.BASE_SURFACE},
      oddTableRow: {backgroundColor: COLORS.BASE_BACKGROUND},
    },
  },
})
