/*
 * Moves a drawer by the sum of two values: one slides it in and out, the other follows the finger.
 * The hook slides it in on mount; a dismissal, the way back or a long enough pull slides it out,
 * and only then is the overlay itself closed.
 */
import {wp} from '@dfs/styles/size'
import {start} from '@platform/async/start'
import {isBrowser} from '@platform/device/os'
import {useWayBack} from '@platform/navigation'
import {windowSize} from '@platform/screen'
import {useEffect, useState} from 'react'
import {Animated, PanResponder} from 'react-native'

/**
 * The whole height of the window, measured once when the module loads, puts the drawer entirely
 * below the screen.
 */
const HIDDEN = windowSize().height
const SLIDE_IN_MS = 500
const SLIDE_OUT_MS = 300
/** In layout units: a shorter pull may be a press that slipped. */
const CLAIM_AFTER = 20

const useNativeDriver = !isBrowser

/** Slides a drawer in from below, and out again when it is dismissed or pulled down. */
export function useDrawerOverlay({
  dismissOverlay,
}: {
  dismissOverlay: () => unknown
}) {
  // Made once, so a redraw doesn't restart the animation. The `dismissOverlay` of the first render
  // is therefore the one that stays in use.
  const [drawer] = useState(() => makeDrawer(dismissOverlay))
  useEffect(() => drawer.slideIn(), [drawer])
  const {dismiss, panResponder, animatedStyle} = drawer
  useWayBack(dismiss)
  return {dismiss, panResponder, animatedStyle}
}

function makeDrawer(dismissOverlay: () => unknown) {
  const slide = new Animated.Value(HIDDEN)
  const drag = new Animated.ValueXY()

  const slideTo = (toValue: number, duration: number) =>
    Animated.timing(slide, {toValue, duration, useNativeDriver})

  const close = async () => {
    try {
      await dismissOverlay()
    } catch {
      // Another way has closed it already.
    }
  }
  // The overlay goes after the animation; closing it first would take the drawer away before it
  // could slide.
  const dismiss = () => slideTo(HIDDEN, SLIDE_OUT_MS).start(() => start(close))

  const springBack = () =>
    Animated.spring(drag, {toValue: {x: 0, y: 0}, useNativeDriver}).start()

  const panResponder = PanResponder.create({
    // A touch isn't claimed at its start, so that buttons inside the drawer still get their
    // presses.
    onStartShouldSetPanResponder: () => false,
    onMoveShouldSetPanResponder: (_, {dy}) => dy > CLAIM_AFTER,
    onPanResponderMove: (_, {dx, dy}) => {
      // Upward moves are ignored, so the finger can't lift the drawer above its place.
      if (dy >= 0) drag.setValue({x: dx, y: dy})
    },
    onPanResponderRelease: (_, {dy}) => {
      if (dy > wp(20)) dismiss()
      // Runs after a dismissal too: the drag returns to 0 while the slide carries the drawer out.
      springBack()
    },
    onPanResponderTerminate: springBack,
  })

  return {
    slideIn: () => slideTo(0, SLIDE_IN_MS).start(),
    dismiss,
    panResponder,
    animatedStyle: {
      transform: [{translateY: Animated.add(slide, drag.y)}],
    },
  }
}
