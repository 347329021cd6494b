import type {ScrollViewElement} from '@platform/primitives'
import {type RefObject, useEffect, useLayoutEffect, useRef} from 'react'
import type {View} from 'react-native'

/** Tells, in a browser, when a view comes within a screen of the list's window, and leaves it. */
export function useSight(
  view: RefObject<View | null>,
  scroller: RefObject<ScrollViewElement | null>,
  onChange: (entry: IntersectionObserverEntry) => void,
  /** A new one asks where the view is now. */
  round = 0,
): void {
  const newest = useRef(onChange)
  useLayoutEffect(() => {
    newest.current = onChange
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const observer = new IntersectionObserver(
      entries => {
        const entry = entries.at(-1)!
        // A covered screen isn't laid out, so its views have no size to go by.
        if (entry.rootBounds?.width) newest.current(entry)
      },
      {root: scroller.current?.getScrollableNode(), rootMargin: '100%'},
    )
    observer.observe(view.current as unknown as Element)
    return () => observer.disconnect()
  }, [view, scroller, round])
}
