// No screen uses it.

import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'
import {themedStyles as basicStyles} from './BasicButton'

/**
 * The caller holds isActive; a press only calls onPress. Later styles win, so a pressed inactive
 * button goes from opacity 0.75 to 0.5, and the caller's `style` can override both.
 */
export function ToggleButton({
  children,
  onPress,
  isActive = false,
  style,
}: {
  children?: ReactNode
  onPress?: () => void
  isActive?: boolean
  style?: StyleProp<ViewStyle>
}) {
  return (
    <Pressable
      accessibilityRole="button"
      {...whetherChosen(isActive)}
      onPress={onPress}
      style={({pressed}) => [
        themedStyles.button,
        isActive ? themedStyles.active : themedStyles.inactive,
        pressed && themedStyles.pressed,
        pressed && isActive && themedStyles.activePressed,
        style,
      ]}
    >
      {children}
    </Pressable>
  )
}

/**
 * An active button casts a shadow, which shrinks under the finger as if the button sank: offset 3
 * to 1, elevation 6 to 3. Android draws from `elevation`, iOS from the shadow values, so change
 * them together. `button` comes from BasicButton and follows any change there.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: basicStyles.button,
    active: {
      shadowColor: COLORS.SHADOW,
      shadowOffset: {width: 0, height: 3},
      shadowOpacity: 0.27,
      shadowRadius: 4.65,
      elevation: 6,
    },
    inactive: {opacity: 0.75},
    pressed: {opacity: 0.5},
    activePressed: {
      shadowOffset: {width: 0, height: 1},
      shadowOpacity: 0.22,
      shadowRadius: 2.22,
      elevation: 3,
    },
  },
})
