import {start} from '@platform/async/start'
import {type QueryKey, useInfiniteQuery} from '@tanstack/react-query'
import {asking, endPause, queryOf} from './asking'
import {readsClient} from './client'
import {readMore} from './following'
import {useSubject} from './subject'

const NONE: unknown[] = []

/**
 * A list that grows page by page, never with a gap. To read it again reads all its pages
 * again; those that are there stay until then.
 */
export function usePages<Page>({
  key,
  ask,
  hasMore,
  refresh,
}: {
  /** Names the list in plain values. Without one, nothing is read. */
  key: QueryKey | undefined
  /** Pages count from 1. */
  ask: (page: number, signal: AbortSignal) => Promise<Page>
  hasMore: (last: Page, pages: readonly Page[]) => boolean
  /** Any change of it reads again. */
  refresh?: unknown
}) {
  const {queryKey, again, soon} = useSubject(key, refresh)
  const list = useInfiniteQuery(
    {
      queryKey,
      enabled: !!key,
      initialPageParam: 1,
      queryFn: ({pageParam, signal}) =>
        asking(queryKey, signal, {ask: () => ask(pageParam, signal)}),
      getNextPageParam: (last, pages, page) =>
        hasMore(last, pages) ? page + 1 : undefined,
    },
    readsClient,
  )
  const {data, error, isLoading, isFetching, isFetchingNextPage} = list

  /** While the list is read again, its end may move: the next page comes after that. */
  function more(): void {
    endPause(queryKey)
    const {fetchStatus, fetchMeta} = queryOf(queryKey)?.state ?? {}
    if (fetchStatus !== 'idle' && fetchMeta?.fetchMore) return
    const next = () => list.fetchNextPage({cancelRefetch: false})
    start(readMore(queryKey, next))
  }

  return {
    pages: data?.pages ?? (NONE as Page[]),
    isLoading,
    /** Any page is on its way; not while the next try is waited for. */
    isReading: isFetching,
    isPaging: isFetchingNextPage,
    /** Stands until an answer comes. */
    hasFailed: !!error,
    error,
    hasMore: list.hasNextPage,
    /** The next page; does nothing at the end. */
    more,
    again,
    soon,
  }
}
