/*
 * Keeps its children mounted after isShown turns false, until the slide down has run. The state
 * isThere remembers that they are still to be drawn.
 */
import {scaledWidth} from '@dfs/styles/size'
import {type ReactNode, useEffect, useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'

const SLIDE_MS = 250

const below = {transform: [{translateY: scaledWidth(120)}]}
const inPlace = {transform: [{translateY: 0}]}
const slideIn = {from: below, to: inPlace}
const slideOut = {from: inPlace, to: below}

/** Comes up from below the screen, and goes back there before it is taken away. */
export function SlideUp({
  isShown,
  style,
  children,
}: {
  isShown: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}) {
  const [isThere, setIsThere] = useState(isShown)
  // Set while drawing, so the children come without an empty draw first; the check on isThere
  // keeps this from looping.
  if (isShown && !isThere) setIsThere(true)
  useEffect(() => {
    if (isShown) return
    // Showing it again within the 250 ms clears this timer, which would otherwise remove visible
    // children.
    const timer = setTimeout(setIsThere, SLIDE_MS, false)
    return () => clearTimeout(timer)
  }, [isShown])

  if (!isThere) return null
  return (
    <Animated.View
      style={[
        style,
        !isShown && {pointerEvents: 'none'},
        {
          animationName: isShown ? slideIn : slideOut,
          animationDuration: SLIDE_MS,
          animationFillMode: 'forwards',
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}
