/*
 * Shows a faint striped picture that drifts sideways behind the game. The loop drives the
 * horizontal shift, while the countdown sets the vertical offset, so the two movements are
 * independent and sit on separate views.
 */
import {Picture} from '@platform/picture'
import {useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {useLoop} from '../motion/useLoop'
import {Colors} from '../theme/colors'
import {Images} from '../theme/images'
import {hp} from '../theme/sizes'
import {useGetCountdownTime} from './useGetCountdownTime'

const CYCLE = 5000
const SHIFT = 200
const HEIGHT = 400
const RATIO = 432 / 149

/** The stripes sink while the last minute runs out. */
const LAST_STRETCH = 60_000

/** What moves behind the round card. */
export function BackgroundTimer() {
  const {timer} = useGetCountdownTime()
  // The window's height serves until the first layout reports the real one.
  const [outputHeight, setOutputHeight] = useState(() => hp(100))
  const progress = useLoop({duration: CYCLE})
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -SHIFT],
  })
  // The picture is 400 high, so a frame of 300 leaves an overhang of 100. With a minute or more
  // left `top` is -100, at 30 seconds -50 and at the end 0. A frame of 400 or more leaves nothing
  // to sink.
  const overhang = Math.max(0, HEIGHT - outputHeight)
  const top = -overhang * Math.min(1, timer / LAST_STRETCH)

  return (
    <View
      pointerEvents="none"
      style={styles.frame}
      onLayout={({nativeEvent}) => setOutputHeight(nativeEvent.layout.height)}
    >
      <View style={{top, height: outputHeight}}>
        <Animated.View style={{transform: [{translateX}]}}>
          <Picture source={Images.timerLines} style={styles.lines} />
        </Animated.View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: Colors.BACKGROUND_TIMER_BORDER,
    overflow: 'hidden',
  },
  lines: {height: HEIGHT, width: HEIGHT * RATIO, opacity: 0.2},
})
