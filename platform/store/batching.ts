import type {StoreEnhancer} from '@reduxjs/toolkit'

/**
 * Runs several dispatches that the screens see as one change. The state itself
 * changes dispatch by dispatch.
 */
export type Batch = (dispatches: () => void) => void

export function createBatching(): {enhancer: StoreEnhancer; batch: Batch} {
  const subscriptions = new Set<{listener: () => void}>()
  let depth = 0
  let isChangePending = false

  function notify(): void {
    isChangePending = depth > 0
    if (isChangePending) return
    for (const {listener} of [...subscriptions]) listener()
  }

  const enhancer: StoreEnhancer = createStore => (reducer, preloadedState) => {
    const store = createStore(reducer, preloadedState)
    store.subscribe(notify)
    return {
      ...store,
      subscribe(listener) {
        const subscription = {listener}
        subscriptions.add(subscription)
        return () => subscriptions.delete(subscription)
      },
    }
  }

  return {
    enhancer,
    batch(dispatches) {
      depth++
      try {
        dispatches()
      } finally {
        depth--
        if (isChangePending) notify()
      }
    },
  }
}
