import {start} from '@platform/async/start'
import {useSession} from '@platform/session/useSession'
import {hashKey} from '@tanstack/react-query'
import {useEffect, useMemo, useRef} from 'react'
import {isPausing} from './asking'
import {reread} from './reread'
import {keyFor, type PlayersKey, type SubjectKey} from './subject'
import {atOnce, gathered} from './turns'

/**
 * What a component reads: it belongs to the player, and any change of `refresh` reads it
 * again. The functions are the same as long as the subject is, and do nothing without one.
 */
export function useSubject(key: SubjectKey | undefined, refresh: unknown) {
  const id = hashKey(keyFor(useSession()?.userId, key))
  const isNamed = !!key
  const subject = useMemo(() => {
    const queryKey = JSON.parse(id) as PlayersKey
    const readIn = (inTurn: typeof atOnce) => async () => {
      if (isNamed) await inTurn(queryKey, () => reread(queryKey))
    }
    return {queryKey, readNow: readIn(atOnce), readSoon: readIn(gathered)}
  }, [id, isNamed])

  const shown = useRef<{subject?: typeof subject; refresh?: unknown}>({})
  useEffect(() => {
    const before = shown.current
    shown.current = {subject, refresh}
    const isNew = before.subject !== subject
    // Whoever opens a screen doesn't wait for the next try of an earlier one.
    const isDue = isNew
      ? isPausing(subject.queryKey)
      : before.refresh !== refresh
    if (isDue) start(subject.readNow())
  }, [subject, refresh])

  return subject
}
