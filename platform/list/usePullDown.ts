import type {ScrollViewElement} from '@platform/primitives'
import {
  type RefObject,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'

const FAR_ENOUGH = 70

/** Browsers have no control for it. True while letting go would refresh. */
export function usePullDown(
  scroller: RefObject<ScrollViewElement | null>,
  onRefresh?: () => void,
): boolean {
  const [isPulled, setIsPulled] = useState(false)
  const newest = useRef(onRefresh)
  useLayoutEffect(() => {
    newest.current = onRefresh
  })
  const canRefresh = !!onRefresh
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode()
    if (!node || !canRefresh) return
    let start: number | undefined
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
        pull(node.scrollTop <= 0 && touches[0]!.clientY - start > FAR_ENOUGH)
      },
      touchend: () => {
        if (isFar) newest.current?.()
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
  }, [scroller, canRefresh])
  return isPulled
}
