/*
 * Loops the view's scale from 1 to 1.1 and back on the native driver, from mounting until
 * unmounting.
 */
import {useEffect, useState} from 'react'
import {Animated, type ViewProps} from 'react-native'
import {BEAT_MS, SWELL} from './beat'

/** Swells and shrinks, to be noticed. */
export function Pulse({style, ...props}: ViewProps) {
  const [scale] = useState(() => new Animated.Value(1))

  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: BEAT_MS,
        useNativeDriver: true,
      })
    const pulse = Animated.loop(Animated.sequence([to(SWELL), to(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [scale])

  // The transform comes last, so it replaces one that the given style may hold.
  return <Animated.View {...props} style={[style, {transform: [{scale}]}]} />
}
