/*
 * Moves the focus whenever the key of the last page differs from the one kept from the run before.
 */
import {useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {focusInside} from './focus'

/** A page that is opened takes the focus, and gives it back when it goes. */
export function useFocusOnTop(pages: readonly {key: string}[]) {
  const pile = useRef<View>(null)
  const left = useRef(new Map<string, Element | null>())
  const seen = useRef(pages.at(-1)?.key)
  useEffect(() => {
    const top = pages.at(-1)?.key
    const before = seen.current
    if (!top || top === before) return
    seen.current = top
    const element = pile.current as unknown as HTMLElement | null
    // Relies on the pile drawing one child for each page, in the list's order.
    const page = element?.children[pages.length - 1]
    // A page that has left the list won't get the focus back, so nothing is kept for it.
    if (before && pages.some(({key}) => key === before)) {
      left.current.set(before, document.activeElement)
    }
    const focused = left.current.get(top)
    left.current.delete(top)
    if (focused instanceof HTMLElement) focused.focus()
    else if (page instanceof HTMLElement) focusInside(page)
  }, [pages])
  return pile
}
