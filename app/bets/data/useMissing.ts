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
  const [failed, setFailed] = useState<ReadonlySet<string>>(new Set())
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
          if (!signal.aborted) setFailed(before => new Set([...before, ...ids]))
          throw error
        })
      await untilAnswered(attempt, signal)
      if (!signal.aborted) setAnswered(before => new Set([...before, ...ids]))
    })
  }, [key, asked])

  const awaited = missing.filter(id => !answered.has(id))
  // A list need not wait any longer for what is still asked for.
  const hasFailed = awaited.some(id => failed.has(id))
  const isLoading = awaited.length > 0 && !hasFailed
  return {
    isLoading,
    isReading: isLoading,
    hasFailed,
    /** Asks at once instead of after the next pause. */
    readNow() {
      setFailed(new Set())
      setAsked(beginAsking())
    },
  }
}
