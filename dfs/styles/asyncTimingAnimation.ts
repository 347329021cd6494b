import {Animated} from 'react-native'

/** Resolves when the animation has run or was stopped. */
export function asyncTimingAnimation({
  ref,
  toValue,
  duration,
}: {
  ref: Animated.Value
  toValue: number
  /** In milliseconds. */
  duration: number
}): Promise<void> {
  return new Promise(resolve => {
    Animated.timing(ref, {toValue, duration, useNativeDriver: false}).start(
      () => resolve(),
    )
  })
}
