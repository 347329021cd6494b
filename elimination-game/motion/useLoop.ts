/*
 * Drives one animated value linearly from 0 to 1 in a loop that starts after a delay and ends when
 * the owner unmounts.
 */
import {isBrowser} from '@platform/device/os'
import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'

/** Runs from 0 to 1 again and again while its owner is shown. */
export function useLoop({
  duration,
  delay = 0,
}: {
  duration: number
  delay?: number
}): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: !isBrowser,
      }),
    )
    const timer = setTimeout(() => loop.start(), delay)
    // Clearing the timer covers an unmount during the delay, when stopping alone would leave a
    // start still pending.
    return () => {
      clearTimeout(timer)
      loop.stop()
    }
  }, [progress, duration, delay])
  return progress
}
