/*
 * Keeps how much of a header shows as one shared number from 0 to 1 and derives the header's
 * styles from it. Scroll events reach `follow` on the UI thread, either directly from an animated
 * list or through `followScroll`, and headerPosition works out the next number. `toggleHeader`
 * animates the same number from the script's side.
 */
import {useCallback, useMemo, useState} from 'react'
import {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN, scheduleOnUI} from 'react-native-worklets'
import {
  headerPosition,
  type ScrollPlace,
  type ScrollTrack,
} from './headerPosition'

/**
 * Added to the header's height below the list: a header of 90 gives a padding of 122.
 */
const FOOTER_SPACE = 32

/** A header that goes away while a list is scrolled down and comes back on the way up. */
export function useHeaderHandler({
  defaultHeaderHeight,
}: {
  defaultHeaderHeight: number
}) {
  // The height is kept twice: as state for the paddings, which need a redraw, and as a shared
  // value for the worklets. `setHeaderHeight` must write both or the list and the header drift
  // apart. The default counts only for the first render.
  const [headerHeight, keepHeaderHeight] = useState(defaultHeaderHeight)
  const height = useSharedValue(defaultHeaderHeight)
  /** 1 when the header is fully shown, 0 when it has gone. */
  const position = useSharedValue(1)
  const track = useSharedValue<ScrollTrack>({
    anchorOffset: 0,
    anchorPosition: 1,
  })

  const setHeaderHeight = useCallback(
    (next: number) => {
      height.set(next)
      keepHeaderHeight(next)
    },
    [height],
  )

  const toggleHeader = useCallback(
    ({
      visibility,
      callback,
      duration = 100,
    }: {
      visibility: boolean
      /** Once the header is fully shown. */
      callback?: () => void
      duration?: number
    }) => {
      // Hiding never calls the callback, which belongs to showing alone.
      if (!visibility) {
        position.set(withTiming(0, {duration}))
      } else if (position.get() === 1) {
        // There is nothing to animate, so the caller is answered at once and not after `duration`.
        callback?.()
      } else {
        position.set(
          withTiming(1, {duration}, () => {
            'worklet'
            // The end of the animation is reported on the UI thread, while the callback is an
            // ordinary function that has to run on the script's.
            if (callback) scheduleOnRN(callback)
          }),
        )
      }
    },
    [position],
  )

  const follow = useCallback(
    (place: ScrollPlace) => {
      'worklet'
      // headerPosition changes the track it is given, so it gets a copy, which is then set as the
      // new value. `track` and `position` have to move on together, since the anchor refers to
      // both.
      const next = {...track.get()}
      position.set(headerPosition(next, position.get(), place, height.get()))
      track.set(next)
    },
    [track, position, height],
  )
  const onScroll = useAnimatedScrollHandler(
    ({contentOffset, contentSize, layoutMeasurement}) =>
      follow({
        offset: contentOffset.y,
        contentHeight: contentSize.height,
        visibleHeight: layoutMeasurement.height,
      }),
  )
  /** For a list that isn't an animated element itself. */
  const followScroll = useCallback(
    (place: ScrollPlace) => scheduleOnUI(follow, place),
    [follow],
  )
  // At the end of the list the header is brought back, whatever the scrolling had left of it.
  const onEndReached = useCallback(
    () => toggleHeader({visibility: true}),
    [toggleHeader],
  )

  // With a height of 76, a position of 0.5 moves the header up by 38 and a position of 0 by its
  // full 76.
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{translateY: (position.get() - 1) * height.get()}],
  }))
  // For an element that should shrink instead of moving: 0.5 of 76 leaves a height of 38.
  const heightTransform = useAnimatedStyle(() => ({
    height: position.get() * height.get(),
  }))

  return {
    setHeaderHeight,
    toggleHeader,
    headerStyle,
    headerHeight,
    heightTransform,
    scrollContainerStyle: useMemo(
      () => ({paddingTop: headerHeight}),
      [headerHeight],
    ),
    scrollFooterStyle: useMemo(
      () => ({paddingBottom: headerHeight + FOOTER_SPACE}),
      [headerHeight],
    ),
    followScroll,
    scrollProps: {onScroll, scrollEventThrottle: 8, onEndReached},
  }
}
