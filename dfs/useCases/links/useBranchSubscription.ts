import type {LinkHandler} from '@dfs/services/BranchService'
import {start} from '@platform/async/start'
import {useEffect, useRef} from 'react'
import {useBranchService} from '../useService'

/**
 * Offers each opened marketing link to the callbacks, in order, while the screen
 * is there. Only the callbacks of its first drawing count.
 */
export function useBranchSubscription(callbacks: LinkHandler[]): void {
  const branchService = useBranchService()
  const first = useRef(callbacks)
  useEffect(() => branchService.subscribe(first.current), [branchService])
}

/** Follows the marketing link that opened the app. No screen uses it. @public */
export function useHandleBranchLinkOnColdStart(): void {
  const branchService = useBranchService()
  useEffect(() => {
    start(branchService.handleInitialBranchURL())
  }, [branchService])
}
