/*
 * Holds the layout of what surrounds the rows: the list's header, the games strip, the empty
 * state, the admin buttons and a picker. Widths are mostly relative, while heights and gaps are
 * scaled.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * `empty` grows into the space that is left and centres its content, with the top padding pushing
 * it somewhat lower. `pickerField` lets the fields in a `pickerFields` row share its width evenly.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    row: {alignItems: 'center', width: '100%'},
    listHeader: {alignItems: 'center', width: '100%'},
    games: {
      width: '100%',
      height: scaledWidth(36),
      marginTop: scaledWidth(12),
    },
    advertisement: {alignSelf: 'center', marginTop: scaledWidth(12)},
    empty: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(16),
      paddingTop: scaledWidth(76),
      paddingHorizontal: scaledWidth(24),
    },
    emptyTitle: Typography.TITLE,
    emptyText: {...Typography.BODY, textAlign: 'center'},
    admin: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: scaledWidth(8),
      width: wp(100),
      paddingHorizontal: scaledWidth(16),
      marginTop: scaledWidth(12),
    },
    adminButton: {width: '31%', paddingHorizontal: scaledWidth(4)},
    picker: {
      gap: scaledWidth(16),
      padding: scaledWidth(24),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    pickerFields: {flexDirection: 'row', gap: scaledWidth(8)},
    pickerField: {flex: 1},
  },
})
