/*
 * A checkbox that draws the answer it is given and reports presses, without keeping the answer
 * itself. Its one piece of state is an animated scale, which springs down while a finger is on it
 * and back on release if the owner asks for that. The touch area reaches beyond the drawn box.
 */
import {SuccessIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {isBrowser} from '@platform/device/os'
import {TouchReach} from '@platform/touchReach/TouchReach'
import {useState} from 'react'
import {Animated, Pressable, View} from 'react-native'

/** A finger's reach from edge to edge. */
const TOUCH_SIZE = scaledWidth(40)

/** A yes or a no; its owner holds the answer. */
export function Checkbox({
  isChecked = false,
  onChange,
  size,
  animate = false,
  accessibilityLabel,
}: {
  isChecked?: boolean
  /**
   * Carries no new answer: the owner turns its own value over and passes it back as isChecked.
   */
  onChange?: () => void
  /** In layout units. */
  size: number
  /** Whether it bounces when pressed. */
  animate?: boolean
  accessibilityLabel?: string
}) {
  // Made once by the initializer and kept across renders; a new value each time would cut a
  // running bounce short.
  const [scale] = useState(() => new Animated.Value(1))
  // Shrinks as the box grows, so size should not exceed TOUCH_SIZE, or the reach turns negative.
  const reach = TOUCH_SIZE - size
  // Called with 0.9 on press and 1 on release. Without animate it returns at once and the scale
  // stays at 1. Browsers have no native animation driver, hence the switch.
  const bounceTo = (toValue: number) => {
    if (!animate) return
    Animated.spring(scale, {
      toValue,
      bounciness: 20,
      useNativeDriver: !isBrowser,
    }).start()
  }
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      android_disableSound
      hitSlop={reach}
      style={themedStyles.container}
      onPress={onChange}
      onPressIn={() => bounceTo(0.9)}
      onPressOut={() => bounceTo(1)}
    >
      <TouchReach by={reach} />
      <Animated.View style={{transform: [{scale}]}}>
        <View style={[themedStyles.box, {width: size, height: size}]}>
          {isChecked && (
            <SuccessIcon
              width={scaledWidth((18 / size) * 18)}
              color={COLORS.PRIMARY_TEXT}
            />
          )}
        </View>
      </Animated.View>
    </Pressable>
  )
}

/**
 * The container's width is fixed at 24 whatever size the box has.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: {width: scaledWidth(24), marginRight: scaledWidth(8)},
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: scaledWidth(1),
      borderRadius: scaledWidth(3),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
  },
})
