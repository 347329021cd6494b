import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@dfs/components/PressableOpacity/PressableOpacity'
import {HostText} from '@dfs/components/TextWrapper/HostText'
import {Products} from '@dfs/enums/products'
import type {I18NType} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

export function PrimaryButton({
  text,
  style,
  ...props
}: Omit<PressableOpacityProps, 'children'> & {text: string | I18NType}) {
  return (
    <PressableOpacity style={[styles.button, style]} {...props}>
      <HostText text={text} style={styles.label} />
    </PressableOpacity>
  )
}

const {styles} = combineStyles({
  defaultStyles: {
    button: {
      alignItems: 'center',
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
