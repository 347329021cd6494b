// No screen uses it.

import type {RefObject} from 'react'
import type {View} from 'react-native'
import {captureRef} from 'react-native-view-shot'

/** A picture of what a view shows, as a data address; a browser makes none. */
export async function captureView(
  view: RefObject<View | null>,
): Promise<string | undefined> {
  return captureRef(view, {format: 'png', result: 'data-uri'})
}
