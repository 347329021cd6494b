import type {ContestCallbacks} from '@platform/liveEvents/events'

/**
 * One stream carries the events of several contests; those of some have callbacks
 * of their own.
 */
export function callbacksFor(
  contestIds: readonly string[],
  theirs: ContestCallbacks,
  others: ContestCallbacks,
): ContestCallbacks {
  const names = Object.keys({
    ...theirs,
    ...others,
  }) as (keyof ContestCallbacks)[]
  const callbacks: ContestCallbacks = {}
  for (const name of names) {
    callbacks[name] = event => {
      const isTheirs = contestIds.includes(event?.contestId ?? '')
      return (isTheirs ? theirs : others)[name]?.(event)
    }
  }
  return callbacks
}
