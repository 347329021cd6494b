/*
 * A round button for one option among several, filled when chosen. It keeps no state, so choosing
 * one and releasing the others is the owner's work.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'

/** One choice of a group; its owner says whether it is the chosen one. */
export function RadioButton({
  label,
  isChecked = false,
  onSelect,
  disabled = false,
}: {
  /** Read out: what it chooses is written elsewhere. */
  label?: string
  isChecked?: boolean
  /**
   * Also called when the button is already the chosen one.
   */
  onSelect?: () => void
  disabled?: boolean
}) {
  // A disabled choice looks and reads as not chosen, even if the owner says it is: isChecked true
  // with disabled true gives false. One value feeds both the colour and aria-checked, so the two
  // can't disagree.
  const isShownChecked = isChecked && !disabled
  return (
    <PressableOpacity
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isShownChecked}
      hitSlop={wp(1)}
      disabled={disabled}
      onPress={onSelect}
    >
      <View
        style={[themedStyles.circle, isShownChecked && themedStyles.checked]}
      />
    </PressableOpacity>
  )
}

/**
 * The radius of 12 is half of the 24 wide box, which makes it a circle.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    circle: {
      width: scaledWidth(24),
      height: scaledWidth(24),
      borderWidth: 1,
      borderRadius: scaledWidth(12),
      borderColor: COLORS.BASE_BORDER,
    },
    checked: {backgroundColor: COLORS.PRIMARY_CTA},
  },
})
