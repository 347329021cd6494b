// No screen uses it.

import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {LabelledButton, type LabelledButtonProps} from './LabelledButton'

/** Its label has no look but the caller's. */
export function SecondaryButtonDark(props: LabelledButtonProps) {
  // `look.label` is undefined here, which LabelledButton allows: a style list skips it.
  return <LabelledButton look={themedStyles} {...props} />
}

/**
 * The same padding and border as SecondaryButton, so the height matches; the corners are 3 for
 * every product.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      paddingVertical: scaledWidth(11.5),
      borderWidth: scaledWidth(2),
      borderRadius: scaledWidth(3),
      borderColor: COLORS.PRIMARY_CTA,
    },
  },
})
