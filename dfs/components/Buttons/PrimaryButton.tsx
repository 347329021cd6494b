/*
 * Gives LabelledButton the filled brand look, with a smaller corner radius for one product: 8 in
 * place of 20.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {LabelledButton, type LabelledButtonProps} from './LabelledButton'

/**
 * Adds activeOpacity to the shared props; SecondaryButton does not, so its callers cannot set it.
 */
export function PrimaryButton(
  props: LabelledButtonProps & {activeOpacity?: number},
) {
  return <LabelledButton look={themedStyles} {...props} />
}

/**
 * `button` and `label` are the names LabelledButton reads from `look`.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      paddingVertical: scaledWidth(13.5),
      borderRadius: scaledWidth(20),
      backgroundColor: COLORS.BRAND_PRIMARY,
    },
    label: {...Typography.BUTTON, color: COLORS.WHITE},
  },
  appStyles: {
    [Products.ostrel]: {button: {borderRadius: scaledWidth(8)}},
  },
})
