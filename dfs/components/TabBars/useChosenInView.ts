import {wp} from '@dfs/styles/size'
import type {ScrollViewElement} from '@platform/primitives'
import {useRef} from 'react'
import type {LayoutChangeEvent} from 'react-native'

/** For a row that scrolls sideways: shows the chosen item, wherever in the row it is. */
export function useChosenInView(chosen: number) {
  const scroll = useRef<ScrollViewElement>(null)
  const laidOut = useRef(new Set<number>())

  /** Only once: later the player has scrolled as they like. */
  const bringIntoView =
    (index: number) =>
    ({nativeEvent}: LayoutChangeEvent) => {
      const {x, width} = nativeEvent.layout
      if (laidOut.current.has(index)) return
      laidOut.current.add(index)
      if (index === chosen && x + width > wp(100)) {
        scroll.current?.scrollTo({x, animated: true})
      }
    }
  return {scroll, bringIntoView}
}
