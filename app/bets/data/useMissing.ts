import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import {useEffect, useRef, useState} from 'react'

/**
 * Asks for each id that the store lacks until an answer comes; one that the server
 * doesn't know either stays missing.
 */
export function useMissing(
  missing: readonly string[],
  ask: (ids: string[]) => Promise<unknown>,
): {isLoading: boolean; hasFailed: boolean} {
  const asked = useRef(new Set<string>())
  const [answered, setAnswered] = useState<ReadonlySet<string>>(new Set())
  const [hasFailed, setHasFailed] = useState(false)
  const [stay] = useState(() => new AbortController())
  useEffect(() => () => stay.abort(), [stay])
  const key = missing.join()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says it all
  useEffect(() => {
    const ids = missing.filter(id => !asked.current.has(id))
    if (ids.length === 0) return
    for (const id of ids) asked.current.add(id)
    start(async () => {
      const attempt = () =>
        ask(ids).catch((error: unknown) => {
          setHasFailed(true)
          throw error
        })
      await untilAnswered(attempt, stay.signal)
      setAnswered(before => new Set([...before, ...ids]))
    })
  }, [key])

  const isLoading = missing.some(id => !answered.has(id))
  /** A list need not wait any longer for what is still asked for. */
  return {isLoading, hasFailed: isLoading && hasFailed}
}
