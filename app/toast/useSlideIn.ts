/*
 * Moves a banner through three places: away, sliding in, and in. A wish that ends during the slide
 * takes effect only once the slide has finished.
 */
import {isBrowser} from '@platform/device/os'
import {windowSize} from '@platform/screen'
import {useEffect, useState} from 'react'
import {Animated} from 'react-native'

const SLIDE_MS = 750
const useNativeDriver = !isBrowser

type Place = 'away' | 'slidingIn' | 'in'

/** Brings a banner in from the left. It goes at once, but never halfway. */
export function useSlideIn(isWanted: boolean) {
  const [place, setPlace] = useState<Place>('away')
  const [offset] = useState(() => new Animated.Value(0))

  if (isWanted && place === 'away') setPlace('slidingIn')
  if (!isWanted && place === 'in') setPlace('away')

  useEffect(() => {
    if (place !== 'slidingIn') return
    // Starts one window's width to the left, so a 400 wide window slides from -400 to 0.
    offset.setValue(-windowSize().width)
    const slide = Animated.timing(offset, {
      toValue: 0,
      duration: SLIDE_MS,
      useNativeDriver,
    })
    // A slide that is stopped by the cleanup reports finished as false and changes no state.
    slide.start(({finished}) => finished && setPlace('in'))
    return () => slide.stop()
  }, [place, offset])

  return {isAway: place === 'away', offset}
}
