/*
 * Holds the styles for withdrawing: the funds line, the amount, the footers, and a table with a
 * header and rows in two alternating backgrounds. The defaults describe the complete look, and the
 * entry under appStyles names only what differs for one product. Lengths in the defaults go
 * through scaledWidth.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Shared by source and rowText, so the texts of a table row look alike. The first adds flex: 1 and
 * takes the width its neighbour leaves.
 */
const cell = {...Typography.BODY, color: COLORS.PRIMARY_TEXT}

/**
 * Where a Typography preset is spread, it comes first, so the colour or weight written after it
 * wins. Names under appStyles have to match those in defaultStyles.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    page: {flexGrow: 1},
    funds: {
      ...Typography.BODY,
      marginVertical: scaledWidth(24),
      fontWeight: FONT_WEIGHTS.MEDIUM,
      color: COLORS.SECONDARY_TEXT,
      textAlign: 'center',
    },
    fundsAmount: {...Typography.BODY, color: COLORS.PRIMARY_TEXT},
    amount: {
      marginBottom: scaledWidth(32),
      paddingHorizontal: scaledWidth(32),
    },
    footer: Typography.FOOTER,
    notice: {
      ...Typography.FOOTER,
      marginHorizontal: scaledWidth(32),
      marginBottom: scaledWidth(16),
    },

    payPal: {alignItems: 'center'},
    email: {marginBottom: scaledWidth(24)},

    confirmation: {alignItems: 'center', paddingTop: scaledWidth(32)},
    table: {width: scaledWidth(311), marginBottom: scaledWidth(32)},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: scaledWidth(12),
      paddingVertical: scaledWidth(10),
      paddingHorizontal: scaledWidth(12),
    },
    headerRow: {backgroundColor: COLORS.BASE_BORDER},
    headerText: {...Typography.LABEL, color: COLORS.PRIMARY_TEXT},
    evenRow: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    oddRow: {backgroundColor: COLORS.BASE_SURFACE},
    source: {...cell, flex: 1},
    rowText: cell,
  },
  appStyles: {
    [Products.ostrel]: {
      table: {
        borderWidth: 1,
        borderRadius: 3,
        borderColor: COLORS.BASE_BORDER,
      },
      headerText: {color: COLORS.SECONDARY_TEXT},
      evenRow: {backgroundColor: COLORS.BASE_SURFACE},
      oddRow: {backgroundColor: COLORS.BASE_BACKGROUND},
    },
  },
})
