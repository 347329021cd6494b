import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import {useEffect, useState} from 'react'

const beginAsking = () => ({ids: new Set<string>(), end: new AbortController()})

/**
 * Asks for each id that the store lacks until an answer comes; one that the server
 * doesn't know either stays missing.
 */
export function useMissing(
  missing: readonly string[],
  ask: (ids: string[]) => Promise<unknown>,
) {
  const [asked, setAsked] = useState(beginAsking)
  const [answered, setAnswered] = useState<ReadonlySet<string>>(new Set())
  const [hasFailed, setHasFailed] = useState(false)
  useEffect(() => () => asked.end.abort(), [asked])
  const key = missing.join()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says it all
  useEffect(() => {
    const {signal} = asked.end
    const ids = missing.filter(id => !answered.has(id) && !asked.ids.has(id))
    if (ids.length === 0) return
    for (const id of ids) asked.ids.add(id)
    start(async () => {
      const attempt = () =>
        ask(ids).catch((error: unknown) => {
          if (!signal.aborted) setHasFailed(true)
          throw error
        })
      await untilAnswered(attempt, signal)
      if (signal.aborted) return
      setHasFailed(false)
      setAnswered(before => new Set([...before, ...ids]))
    })
  }, [key, asked])

  const isLoading = missing.some(id => !answered.has(id))
  return {
    isLoading,
    /** A list need not wait any longer for what is still asked for. */
    hasFailed: isLoading && hasFailed,
    /** Asks at once instead of after the next pause. */
    retry() {
      setHasFailed(false)
      setAsked(beginAsking())
    },
  }
}
