import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Inputs} from '@dfs/styles/presets'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/** Shared by the fields of the forms. */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: {justifyContent: 'center'},
    phoneContainer: {justifyContent: 'center', marginBottom: wp(6.4)},
    field: {
      ...Typography.INPUT,
      fontWeight: FONT_WEIGHTS.REGULAR,
      width: wp(83),
      aspectRatio: 7.4,
      paddingHorizontal: scaledWidth(12),
      // The line stands in the middle; Android would cut its letters at a padding.
      paddingVertical: 0,
      borderWidth: scaledWidth(2),
      borderRadius: 5,
      borderColor: COLORS.BASE_CONTAINER_BACKGROUND,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    error: Inputs.ERROR,
    highlight: {borderWidth: scaledWidth(2), borderColor: COLORS.WARNING},
  },
  appStyles: {
    [Products.ostrel]: {
      field: {
        borderColor: COLORS.BASE_BORDER,
        borderRadius: scaledWidth(8),
        borderWidth: scaledWidth(2),
        fontSize: scaledWidth(14),
      },
    },
  },
})
