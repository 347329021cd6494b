import {start} from '@platform/async/start'
import {keepPreviousData, useInfiniteQuery} from '@tanstack/react-query'
import {useEffect, useEffectEvent, useState} from 'react'
import {asking} from './asking'
import {readsClient} from './client'
import type {SubjectKey} from './subject'
import {useSubject} from './useSubject'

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
  keepsOthers = false,
}: {
  /** Names the list. Without one, nothing is read. */
  key: SubjectKey | undefined
  /** Pages count from 1. */
  ask: (page: number, signal: AbortSignal) => Promise<Page>
  hasMore: (last: Page, pages: readonly Page[]) => boolean
  /** Any change of it reads again. */
  refresh?: unknown
  /** Another list's rows stay until the first page of this one is there. */
  keepsOthers?: boolean
}) {
  const {queryKey, readNow, readSoon} = useSubject(key, refresh)
  const list = useInfiniteQuery(
    {
      queryKey,
      enabled: !!key,
      initialPageParam: 1,
      queryFn: ({pageParam, signal}) =>
        asking(queryKey, signal, {ask: () => ask(pageParam, signal)}),
      getNextPageParam: (last, pages, page) =>
        hasMore(last, pages) ? page + 1 : undefined,
      placeholderData: keepsOthers && key ? keepPreviousData : undefined,
    },
    readsClient,
  )
  const {data, error, isLoading, isFetching, isFetchingNextPage} = list
  const pages = data?.pages ?? (NONE as Page[])

  // While the list is read again, its end may move: the next page comes after that.
  const [wanted, want] = useState<{of: unknown; count: number}>()
  const isDue =
    wanted?.of === queryKey &&
    wanted.count > pages.length &&
    list.hasNextPage &&
    !(isFetching || error)
  const readNextPage = useEffectEvent(() =>
    start(list.fetchNextPage({cancelRefetch: false})),
  )
  useEffect(() => {
    if (isDue) readNextPage()
  }, [isDue])

  return {
    pages,
    /** The rows are another list's. */
    isOther: list.isPlaceholderData,
    /** Its first page is on its way. */
    isLoading: isLoading || list.isPlaceholderData,
    /** Any page is on its way; not while the next try is waited for. */
    isReading: isFetching,
    isPaging: isFetchingNextPage,
    /** Stands until an answer comes, or `readNow` asks for one. */
    hasFailed: !!error,
    error,
    hasMore: list.hasNextPage,
    readNow,
    readSoon,
    /** Does nothing at the end, nor at that of another list. */
    readMore() {
      if (list.isPlaceholderData) return
      const next = {of: queryKey, count: pages.length + 1}
      // Some lists ask at every drawing: what is wanted already draws nothing again.
      want(now =>
        now?.of === next.of && now.count === next.count ? now : next,
      )
    },
  }
}
