/*
 * Styles of the transaction history, with a few colours of their own for one product. The header
 * and shaded styles are laid over the row style in an array, so they name only what differs from
 * it.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The movement column takes the width that the amount leaves, which keeps amounts at the right
 * edge. The note is positioned absolutely, so it lies over the list's area without taking room
 * from it.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    list: {flex: 1},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: scaledWidth(12),
      paddingVertical: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
      borderBottomWidth: 1,
      borderBottomColor: COLORS.BASE_SURFACE,
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    shaded: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    header: {
      borderBottomColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    headerText: {...Typography.BODY, color: COLORS.SECONDARY_TEXT},
    movement: {flex: 1},
    description: Typography.BODY,
    note: {
      ...Typography.BODY,
      position: 'absolute',
      top: scaledWidth(90),
      right: scaledWidth(32),
      left: scaledWidth(32),
      textAlign: 'center',
    },
    date: {...Typography.HELP, marginTop: scaledWidth(4)},
  },
  appStyles: {
    [Products.ostrel]: {
      screen: {backgroundColor: COLORS.BASE_SURFACE},
      shaded: {backgroundColor: COLORS.BASE_SURFACE},
      row: {borderBottomColor: COLORS.BASE_BORDER},
    },
  },
})
