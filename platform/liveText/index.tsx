import {TextInput} from 'react-native'
import Animated, {useAnimatedProps} from 'react-native-reanimated'
import type {LiveTextProps} from './types'

// Of the system's elements only an input takes a text from the animation's thread.
const AnimatedInput = Animated.createAnimatedComponent(TextInput)

/** A text that follows an animation's value without being drawn anew. */
export function LiveText({text, style}: LiveTextProps) {
  const animatedProps = useAnimatedProps(() => {
    const value = text.get()
    return {text: value, defaultValue: value}
  })
  return (
    <AnimatedInput
      editable={false}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      pointerEvents="none"
      accessibilityRole="text"
      animatedProps={animatedProps}
      style={[{padding: 0}, style]}
    />
  )
}
