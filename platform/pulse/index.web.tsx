import {StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'
import {BEAT_MS, SWELL} from './beat'

/** Left to the browser: a script that moves it would run at every frame. */
export const Pulse = ({style, ...props}: ViewProps) => (
  <View {...props} style={[style, styles.pulse]} />
)

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [
      {from: {transform: 'scale(1)'}, to: {transform: `scale(${SWELL})`}},
    ],
    animationDuration: `${BEAT_MS}ms`,
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
})
