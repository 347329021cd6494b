import {start} from '@platform/async/start'
import {useEffect, useRef, useState} from 'react'

/**
 * Asks once for each id that the store lacks; one that the server doesn't know either
 * stays missing.
 */
export function useMissing(
  missing: readonly string[],
  ask: (ids: string[]) => Promise<unknown>,
): {isLoading: boolean} {
  const asked = useRef(new Set<string>())
  const [answered, setAnswered] = useState<ReadonlySet<string>>(new Set())
  const key = missing.join()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says it all
  useEffect(() => {
    const ids = missing.filter(id => !asked.current.has(id))
    if (ids.length === 0) return
    for (const id of ids) asked.current.add(id)
    start(async () => {
      try {
        await ask(ids)
      } finally {
        setAnswered(before => new Set([...before, ...ids]))
      }
    })
  }, [key])

  return {isLoading: missing.some(id => !answered.has(id))}
}
