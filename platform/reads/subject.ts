import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {useSession} from '@platform/session/useSession'
import {hashKey, type QueryKey} from '@tanstack/react-query'
import {useEffect, useMemo, useRef} from 'react'
import {keyFor, queryOf, showFailure} from './asking'
import {readsClient} from './client'
import {readAgain, readAnew, readGathered} from './following'

/** Reads once more what is still looked at. */
async function reread(queryKey: QueryKey): Promise<void> {
  const error = queryOf(queryKey)?.state.error
  const reading = readsClient.refetchQueries(
    {queryKey, exact: true, type: 'active'},
    {cancelRefetch: false},
  )
  if (error) showFailure(queryKey, error)
  await reading
}

/** The same for all whose keys begin so. */
export async function readAllAgain(key: QueryKey): Promise<void> {
  const shown = readsClient.getQueryCache().findAll({
    queryKey: keyFor(session.now()?.userId, key),
    type: 'active',
  })
  await Promise.all(
    shown.map(({queryKey}) => readAgain(queryKey, () => reread(queryKey))),
  )
}

/**
 * What a component reads: it belongs to the player, and any change of `refresh` reads it
 * again. The functions are the same as long as the subject is.
 */
export function useSubject(key: QueryKey | undefined, refresh: unknown) {
  const id = hashKey(keyFor(useSession()?.userId, key))
  const subject = useMemo(() => {
    const queryKey = JSON.parse(id) as QueryKey
    const read = () => reread(queryKey)
    return {
      queryKey,
      anew: () => readAnew(queryKey, read),
      again: () => readAgain(queryKey, read),
      soon: () => readGathered(queryKey, read),
    }
  }, [id])

  const shown = useRef({subject, refresh})
  useEffect(() => {
    const before = shown.current
    shown.current = {subject, refresh}
    const isChanged = before.subject === subject && before.refresh !== refresh
    if (isChanged) start(subject.anew())
  }, [subject, refresh])

  return subject
}
