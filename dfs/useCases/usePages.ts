import {handleNetworkError} from '@dfs/errors/failures'
import {wasRefused} from '@dfs/errors/wasRefused'
import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import uniqBy from 'lodash/uniqBy'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

type Page<Item> = {
  items: Item[]
  hasMoreResults: boolean
  totalPages?: number
}

/**
 * A list that grows page by page, never with a gap: a page that couldn't be read is
 * asked for again before the next one.
 */
export function usePages<Item extends {_id: string}>({
  owner,
  page,
  refresh,
  read,
  atFirst,
  startsAnewAfterFailure = false,
}: {
  /** Tells one list from another, by its player above all; none is never read. */
  owner?: string
  /** Up to which the list is wanted, from 1. */
  page?: number
  /** Any change of it reads the list again. */
  refresh?: unknown
  read: (page: number) => Promise<Page<Item>>
  atFirst: Page<Item>
  startsAnewAfterFailure?: boolean
}) {
  const [held, hold] = useState({...atFirst, owner})
  const [isLoading, setIsLoading] = useState(false)
  const [error, setError] = useState<Error | null>(null)
  const loaded = useRef({owner, refresh, pages: 0})

  const load = useEffectEvent(async (wanted: number, signal: AbortSignal) => {
    setIsLoading(true)
    try {
      while (loaded.current.pages < wanted) {
        const next = loaded.current.pages + 1
        const answer = await read(next)
        if (signal.aborted) return
        loaded.current.pages = next
        hold(before => {
          // What has moved on to the next page meanwhile would come twice.
          const earlier = next === 1 ? [] : before.items
          const items = uniqBy([...earlier, ...answer.items], '_id')
          return {...answer, items, owner}
        })
      }
      setError(null)
    } catch (failure) {
      if (signal.aborted) return
      const told = handleNetworkError(failure)
      // One alert is enough for all attempts.
      setError(known => known ?? told.error)
      if (startsAnewAfterFailure) {
        loaded.current.pages = 0
        hold({items: [], hasMoreResults: false, owner})
      }
      if (!wasRefused(failure)) throw failure
    } finally {
      if (!signal.aborted) setIsLoading(false)
    }
  })

  useEffect(() => {
    if (!owner || !page) return
    const {current} = loaded
    const isSameList = current.owner === owner && current.refresh === refresh
    if (!isSameList || page <= current.pages) {
      loaded.current = {owner, refresh, pages: 0}
    }
    const asking = new AbortController()
    const {signal} = asking
    start(untilAnswered(() => load(page, signal), signal))
    return () => {
      asking.abort()
      setIsLoading(false)
    }
  }, [owner, page, refresh])

  const shown = held.owner === owner ? held : atFirst
  return {isLoading, error, ...shown}
}
