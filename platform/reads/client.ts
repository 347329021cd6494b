import {notifyManager, QueryClient} from '@tanstack/react-query'

/** All that golf, fantasy and the live game read; it forgets what nobody looks at any more. */
export const readsClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: 0,
      // Whoever reads wants the newest, also after the device's clock was set back.
      staleTime: Number.NEGATIVE_INFINITY,
      // `asking.ts` does this: these would sleep on when the player or the connection returns.
      retry: false,
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
  },
})

// Shown as soon as it is known, not a timer later.
notifyManager.setScheduler(queueMicrotask)
