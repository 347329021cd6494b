/*
 * Turns the browser's or the phone's scroll event into the three vertical measures that callers
 * get.
 */
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import type {ScrollPlace} from './types'

/** Often enough for what moves with the list. */
export const SCROLL_STEP_MS = 8

/**
 * With an offset of 300, 700 visible and 2000 in all, 1000 are left below.
 */
export const reportScroll =
  (onScroll: (place: ScrollPlace) => void) =>
  ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>): void =>
    onScroll({
      offset: nativeEvent.contentOffset.y,
      contentHeight: nativeEvent.contentSize.height,
      visibleHeight: nativeEvent.layoutMeasurement.height,
    })
