/*
 * Draws a small glare that flashes and turns, then stays dark for the rest of its cycle. A single
 * looping progress drives opacity, scale and rotation, so they can't fall out of step.
 */
import {Picture} from '@platform/picture'
import {Animated, StyleSheet, type ViewStyle} from 'react-native'
import {Images} from '../theme/images'
import {useLoop} from './useLoop'

const SIZE = 60
const CYCLE = 4000

/** A light that flashes up now and then. */
export function AnimatedGlare({
  delay,
  rotation = 0,
  position,
}: {
  /** In milliseconds. */
  delay?: number
  /** In degrees. */
  rotation?: number
  position: Pick<ViewStyle, 'top' | 'left' | 'right'>
}) {
  const progress = useLoop({duration: CYCLE, delay})
  // Rises until 0.12, fades until 0.3 and then rests. With an even progress over 4000 ms that is a
  // peak at 480 ms and darkness from 1200 ms on.
  const flash = (dark: number, bright: number) =>
    progress.interpolate({
      inputRange: [0, 0.12, 0.3, 1],
      outputRange: [dark, bright, dark, dark],
    })
  // Turns 60 degrees while visible; the turn back happens while opacity is 0 and isn't seen.
  const turn = progress.interpolate({
    inputRange: [0, 0.3, 1],
    outputRange: [`${rotation}deg`, `${rotation + 60}deg`, `${rotation}deg`],
  })
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.glare,
        position,
        {
          opacity: flash(0, 0.9),
          transform: [{rotate: turn}, {scale: flash(0.4, 1)}],
        },
      ]}
    >
      <Picture source={Images.glare} fit="contain" style={styles.picture} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  glare: {position: 'absolute', width: SIZE, height: SIZE},
  picture: {width: SIZE, height: SIZE},
})
