import {isBrowser} from '@platform/device/os'
import {useEffect, useRef} from 'react'
import {AccessibilityInfo, type View} from 'react-native'
import {wordsIn} from './wordsIn'

/** Phones say it whenever there are new words. */
export function useSaying(read: () => string): void {
  const said = useRef('')
  useEffect(() => {
    if (isBrowser) return
    const words = read()
    if (words && words !== said.current) {
      // After what a phone says of the button that was pressed.
      const options = {queue: true}
      AccessibilityInfo.announceForAccessibilityWithOptions(words, options)
    }
    said.current = words
  })
}

/**
 * For a view that appears by itself, or whose words change. A browser's screen reader knows it
 * by its role; on phones "alert" is a description only, so there it has to be said.
 */
export function useReadOut() {
  const view = useRef<View>(null)
  useSaying(() => (view.current?.childNodes ? wordsIn(view.current) : ''))
  return view
}
