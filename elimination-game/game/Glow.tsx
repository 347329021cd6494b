/*
 * Draws a round golden halo that fades towards its rim, and swings its opacity between half and
 * full. It takes no touches, so it can lie over something that does.
 */
import {useId} from 'react'
import {Animated, StyleSheet} from 'react-native'
import Svg, {Circle, Defs, RadialGradient, Stop} from 'react-native-svg'
import {useLoop} from '../motion/useLoop'

/** A soft light that breathes. It fills the place that it is put into. */
export function Glow() {
  const id = useId()
  const progress = useLoop({duration: 2400})
  // Starting and ending at 0.5 hides the seam between two passes of the loop. A quarter of the way
  // through, the opacity is 0.75.
  const opacity = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0.5, 1, 0.5],
  })
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, {opacity}]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 100 100">
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0.75} stopColor="#FFF3C4" stopOpacity={0.9} />
            <Stop offset={0.88} stopColor="#FFD864" stopOpacity={0.45} />
            <Stop offset={1} stopColor="#FFD864" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={50} cy={50} r={50} fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  )
}
