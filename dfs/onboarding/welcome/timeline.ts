import {isBrowser} from '@platform/device/os'
import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'

/** Runs from 0 to 1, again and again. */
export function useTimeline(duration: number): Animated.Value {
  const [time] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: !isBrowser,
      }),
    )
    loop.start()
    return () => loop.stop()
  }, [time, duration])
  return time
}

/** What has which value when; it stays there before the first moment and after the last. */
export function along(
  time: Animated.Value,
  ...moments: readonly (readonly [at: number, value: number])[]
) {
  return time.interpolate({
    inputRange: moments.map(([at]) => at),
    outputRange: moments.map(([, value]) => value),
    extrapolate: 'clamp',
  })
}

/** Springs up at a moment and is gone at another. */
export const popUp = (time: Animated.Value, from: number, until: number) =>
  along(
    time,
    [from, 0],
    [from + 0.03, 1.2],
    [from + 0.05, 1],
    [until, 1],
    [until + 0.02, 0],
  )
