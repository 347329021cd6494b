import type {LinkHandler} from '@services/branch/BranchService'
import {managers} from '@services/registry/managers'
import {useCallback, useRef} from 'react'

/**
 * Gives a function, the same for as long as the screen lives, that has these
 * callbacks told of each link that opens the app. What it returns ends that.
 */
export function useBranchSubscription(
  callbacks: readonly LinkHandler[],
): () => () => void {
  const branchManager = managers.get('branchManager')
  const held = useRef(callbacks)
  held.current = callbacks

  return useCallback(
    () => branchManager.subscribe([...held.current]),
    [branchManager],
  )
}
