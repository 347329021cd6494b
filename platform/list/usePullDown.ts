/*
 * Follows a touch on the scroller from a start at its top until it ends, and refreshes if the
 * finger is far enough down when it lifts.
 */
import {useEffect, useEffectEvent, useState} from 'react'

const FAR_ENOUGH = 70

/** Browsers have no control for it. True while letting go would refresh. */
export function usePullDown(
  findScroller: () => HTMLElement | null | undefined,
  onRefresh?: () => void,
): boolean {
  const [isPulled, setIsPulled] = useState(false)
  const find = useEffectEvent(findScroller)
  const refresh = useEffectEvent(() => onRefresh?.())
  // The listeners are put on anew when this changes, not for each new function a caller writes in
  // place.
  const canRefresh = !!onRefresh
  useEffect(() => {
    const node = find()
    if (!node || !canRefresh) return
    let start: number | undefined
    // The listeners outlive a draw and would see an old isPulled.
    let isFar = false
    const pull = (isFarNow: boolean) => {
      isFar = isFarNow
      setIsPulled(isFarNow)
    }
    const listeners = {
      touchstart: ({touches}: TouchEvent) => {
        start = node.scrollTop <= 0 ? touches[0]?.clientY : undefined
      },
      touchmove: ({touches}: TouchEvent) => {
        if (start === undefined) return
        // From 100, a finger at 171 is far enough and one at 170 isn't; moving back up undoes it.
        pull(node.scrollTop <= 0 && touches[0]!.clientY - start > FAR_ENOUGH)
      },
      touchend: () => {
        if (isFar) refresh()
        pull(false)
      },
      touchcancel: () => pull(false),
    }
    const all = Object.entries(listeners) as [string, EventListener][]
    for (const [name, listener] of all) {
      node.addEventListener(name, listener, {passive: true})
    }
    return () => {
      for (const [name, listener] of all) {
        node.removeEventListener(name, listener)
      }
    }
  }, [canRefresh])
  return isPulled
}
