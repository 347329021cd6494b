/*
 * Gives LabelledButton an outlined look with no fill; one product has tighter corners and a
 * brand-coloured frame.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {LabelledButton, type LabelledButtonProps} from './LabelledButton'

export function SecondaryButton(props: LabelledButtonProps) {
  return <LabelledButton look={themedStyles} {...props} />
}

/**
 * Padding 11.5 and border 2 make 13.5, the padding of the borderless PrimaryButton, so both are
 * equally high with the same label.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      paddingVertical: scaledWidth(11.5),
      borderWidth: scaledWidth(2),
      borderRadius: scaledWidth(20),
      borderColor: COLORS.BASE_BORDER,
    },
    label: Typography.BUTTON,
  },
  appStyles: {
    [Products.ostrel]: {
      button: {
        borderRadius: scaledWidth(8),
        borderColor: COLORS.BRAND_PRIMARY,
      },
    },
  },
})
