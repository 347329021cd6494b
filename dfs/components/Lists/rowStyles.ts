import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import type {ViewStyle} from 'react-native'

/** What both kinds of rows look like. */
export const rowStyles = {
  button: {
    justifyContent: 'center',
    borderBottomWidth: scaledWidth(1),
    borderBottomColor: COLORS.LIST_BORDER,
    backgroundColor: COLORS.BASE_SURFACE,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
} satisfies Record<string, ViewStyle>
