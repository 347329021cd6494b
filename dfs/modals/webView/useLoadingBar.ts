/*
 * Drives a loading bar with two animated values, width and opacity, and tells when the bar can be
 * taken away.
 */
import {asyncTimingAnimation} from '@dfs/styles/asyncTimingAnimation'
import {start} from '@platform/async/start'
import {windowSize} from '@platform/screen'
import {useEffect, useState} from 'react'
import {Animated} from 'react-native'

/**
 * Measured once, when the module loads: a later change of the window's size doesn't reach the bar.
 */
const {width: FULL} = windowSize()

/** Creeps towards the end until the page has loaded, then runs through and fades. */
export function useLoadingBar() {
  const [hasLoaded, setHasLoaded] = useState(false)
  // Made once by the initializer, so the same values last through all renders.
  const [{width, opacity}] = useState(() => ({
    width: new Animated.Value(0),
    opacity: new Animated.Value(1),
  }))
  useEffect(() => {
    start(
      asyncTimingAnimation({ref: width, toValue: 0.95 * FULL, duration: 2000}),
    )
  }, [width])

  const finish = async () => {
    // The steps wait for each other: 300 ms to the full width, 200 ms to fade, and only then
    // hasLoaded, which makes GenericWebView remove the bar.
    await asyncTimingAnimation({ref: width, toValue: FULL, duration: 300})
    await asyncTimingAnimation({ref: opacity, toValue: 0, duration: 200})
    setHasLoaded(true)
  }
  return {hasLoaded, style: {width, opacity}, finish: () => start(finish)}
}
