/*
 * Keeps two flags, for a closing that has begun and one that is complete; the caller reports both
 * steps and the reset.
 */
import {useMemo, useState} from 'react'

const SHOWN = {isAnimatingOut: false, isAnimatingOutComplete: false}

/** How far a popup's closing has come. */
export function useAnimateOut() {
  const [state, setState] = useState(SHOWN)
  const operations = useMemo(() => {
    // Merges into the current state, so the operations need no dependencies and stay the same
    // between draws.
    const update = (change: Partial<typeof SHOWN>) =>
      setState(current => ({...current, ...change}))
    return {
      startAnimatingOut: () => update({isAnimatingOut: true}),
      endAnimatingOut: () => update({isAnimatingOutComplete: true}),
      resetAnimationOut: () => update(SHOWN),
    }
  }, [])
  return {...state, ...operations}
}
