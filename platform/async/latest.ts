import {useEffect, useState} from 'react'

type Ask<Answer> = (signal: AbortSignal) => Promise<Answer>

/**
 * Only the newest question's answer counts: an overtaken one is aborted and resolves
 * to undefined, whether it was answered or failed.
 */
export function makeLatest() {
  let newest: AbortController | undefined

  async function latest<Answer>(ask: Ask<Answer>): Promise<Answer | undefined> {
    newest?.abort()
    const own = new AbortController()
    newest = own
    try {
      const answer = await ask(own.signal)
      return own.signal.aborted ? undefined : answer
    } catch (failure) {
      if (own.signal.aborted) return undefined
      throw failure
    }
  }

  return Object.assign(latest, {
    /** Nobody waits for the answer any more. */
    drop: () => newest?.abort(),
  })
}

/** The same for a screen: once it has gone, no answer counts. */
export function useLatest() {
  const [latest] = useState(makeLatest)
  useEffect(() => latest.drop, [latest])
  return latest
}
