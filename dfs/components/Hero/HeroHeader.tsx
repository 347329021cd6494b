import {wp} from '@dfs/styles/size'
import {isBrowser} from '@platform/device/os'
import {onKeyboardToggle} from '@platform/keyboard/onKeyboardToggle'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'
import {ratios, styles} from './styles'

/** The top of a form. It folds away while the keyboard is open. */
export function HeroHeader({
  children,
  offset = 0,
  disableKeyboardAnimation = false,
  duration = 250,
  dynamicAspectRatio = true,
  aspectRatio,
}: {
  children?: ReactNode
  /** What stays to be seen beside the keyboard. */
  offset?: number
  disableKeyboardAnimation?: boolean
  /** In milliseconds. */
  duration?: number
  /** Flatter on squat screens. */
  dynamicAspectRatio?: boolean
  /** Width to height, instead of the usual ones. */
  aspectRatio?: number
}) {
  const [fold] = useState(() => new Animated.Value(0))
  const isFolded = useRef(false)
  const usual = dynamicAspectRatio ? ratios.dynamic : ratios.fixed
  const height = wp(100) / (aspectRatio || Number(usual.aspectRatio))

  useEffect(() => {
    // A browser scrolls to its fields itself, and a mouse takes a field's focus before
    // its press is over: the button that it is on must stay there.
    if (disableKeyboardAnimation || isBrowser) return
    const move = (toValue: number) =>
      Animated.timing(fold, {toValue, duration, useNativeDriver: false}).start(
        ({finished}) => {
          if (finished) isFolded.current = toValue === 1
        },
      )
    return onKeyboardToggle(isUp => {
      if (!isUp) isFolded.current = false
      if (!isFolded.current) move(isUp ? 1 : 0)
    })
  }, [disableKeyboardAnimation, duration, fold])

  const along = (from: number, to: number) =>
    fold.interpolate({inputRange: [0, 1], outputRange: [from, to]})

  return (
    <Animated.View style={[styles.fold, {height: along(height, offset)}]}>
      <Animated.View
        style={[
          dynamicAspectRatio ? styles.dynamicHeader : styles.header,
          {height, transform: [{translateY: along(0, offset - height)}]},
        ]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  )
}
