/*
 * Slides its content in and out with CSS-style animations. Because leaving takes time, isThere
 * keeps the content mounted after isShown has turned false, until a timer as long as the animation
 * removes it.
 */
import {scaledWidth} from '@dfs/styles/size'
import {type ReactNode, useEffect, useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'

const SLIDE_MS = 250

const outside = {
  below: {transform: [{translateY: scaledWidth(120)}]},
  above: {transform: [{translateY: scaledWidth(-120)}]},
}
const inPlace = {transform: [{translateY: 0}]}

/** Comes from outside the screen, and goes back there before it is taken away. */
export function SlideUp({
  isShown,
  from = 'below',
  duration = SLIDE_MS,
  style,
  children,
}: {
  isShown: boolean
  from?: keyof typeof outside
  /** In milliseconds. */
  duration?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}) {
  const [isThere, setIsThere] = useState(isShown)
  // Set during render, so React renders again before it commits and no frame goes by without the
  // content. The check on isThere stops this from looping.
  if (isShown && !isThere) setIsThere(true)
  useEffect(() => {
    if (isShown) return
    // The third argument is what setIsThere receives.
    const timer = setTimeout(setIsThere, duration, false)
    // Shown again before the time is up, the content must not be removed by the old timer.
    return () => clearTimeout(timer)
  }, [isShown, duration])

  if (!isThere) return null
  // While leaving, the content takes no touches. The forwards fill holds it outside if the timer
  // fires a little after the animation's end.
  return (
    <Animated.View
      style={[
        style,
        !isShown && {pointerEvents: 'none'},
        {
          animationName: isShown
            ? {from: outside[from], to: inPlace}
            : {from: inPlace, to: outside[from]},
          animationDuration: duration,
          animationFillMode: 'forwards',
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}
