import {Colors} from '@app/theme/Colors'
import {Icon} from '@app/ui/Icon'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

type CheckboxProps = {
  onPress: () => void
  /** What a screen reader calls it. */
  label?: string
  isChecked?: boolean
  containerStyle?: StyleProp<ViewStyle>
  checkboxColor?: string
  checkboxSize?: number
  iconStyle?: StyleProp<ViewStyle>
}

export function Checkbox({
  onPress,
  label,
  isChecked = false,
  containerStyle,
  checkboxColor = Colors.white,
  checkboxSize = 18,
  iconStyle,
}: CheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      style={styles.reach}
      onPress={onPress}
    >
      <View style={[styles.box, containerStyle]}>
        {isChecked && (
          <Icon
            name="check"
            size={checkboxSize}
            color={checkboxColor}
            style={iconStyle}
          />
        )}
      </View>
    </Pressable>
  )
}

const REACH = 12

const styles = StyleSheet.create({
  // Room for a finger that takes none from the text beside the box.
  reach: {margin: -REACH, padding: REACH},
  box: {alignItems: 'center', justifyContent: 'center'},
})
