import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useEffect, useRef, useState} from 'react'

type Answer = {error?: unknown}

type PagedLoad<Page extends Answer, Rows> = {
  /** Whose rows these are. Another one starts over; without one, nothing is asked for. */
  subject: string | undefined
  /** A newer one of the same subject starts over as well. */
  version?: string | number
  /** With a newer version, all pages so far are asked for again and merged into the rows. */
  renewsPages?: boolean
  none: Rows
  /** Pages count from 1. */
  load: (page: number) => Promise<Page>
  merge: (rows: Rows, page: Page) => Rows
  mayLoadMore: (rows: Rows, last: Page) => boolean
}

type Held<Page, Rows> = {
  subject?: string
  version?: string | number
  rows: Rows
  last?: Page
  /** How many pages the rows are made of. */
  pages: number
  isBusy: boolean
  asked: number
  hasFailed: boolean
}

async function unrefused<Page extends Answer>(
  asking: Promise<Page>,
): Promise<Page> {
  const page = await asking
  if (page.error) throw new Error('The server has refused a page')
  return page
}

/**
 * A list that comes page by page. Rows stay until the first page of what replaces them is
 * there, and a page that didn't come is asked for again by the next `loadMore`.
 */
export function usePagedLoad<Page extends Answer, Rows>({
  subject,
  version,
  renewsPages = false,
  none,
  load,
  merge,
  mayLoadMore,
}: PagedLoad<Page, Rows>) {
  const latest = useLatest()
  const [held, setHeld] = useState<Held<Page, Rows>>({
    rows: none,
    pages: 0,
    isBusy: false,
    asked: 1,
    hasFailed: false,
  })
  const {last, isBusy, asked, hasFailed} = held
  const isOwn = subject !== undefined && held.subject === subject
  const isReloading = isOwn && isBusy && asked === 1
  const isPaging = isOwn && isBusy && asked > 1
  const hasMore = isOwn && !!last && mayLoadMore(held.rows, last)

  async function ask(from: number, to = from): Promise<void> {
    setHeld(now => ({...now, isBusy: true, asked: from}))
    try {
      const pages = await latest(async () => {
        const loaded: Page[] = []
        for (let page = from; page <= to; page++) {
          loaded.push(await unrefused(load(page)))
        }
        return loaded
      })
      if (!pages) return
      setHeld(now => {
        const isAdded = now.subject === subject && (from > 1 || renewsPages)
        return {
          ...now,
          subject,
          version,
          rows: pages.reduce(merge, isAdded ? now.rows : none),
          last: pages.at(-1),
          pages: to,
          isBusy: false,
          hasFailed: false,
        }
      })
    } catch {
      setHeld(now => ({
        ...now,
        ...(now.subject !== subject && {rows: none, last: undefined, pages: 0}),
        subject,
        isBusy: false,
        hasFailed: true,
      }))
    }
  }

  const reload = () => start(ask(1))
  /** Asks again for what didn't come. */
  const retry = () => start(ask(asked))

  // A list tells only once that its end is reached, maybe while the rows are being renewed.
  const isMoreWanted = useRef(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions say the same at each draw
  useEffect(() => {
    isMoreWanted.current = isPaging
    if (subject === undefined) latest.drop()
    else start(ask(1, renewsPages && isOwn ? Math.max(1, held.pages) : 1))
  }, [subject, version])

  function loadMore(): void {
    if (isReloading) isMoreWanted.current = true
    else if (hasMore && !isBusy) start(ask(hasFailed ? asked : held.pages + 1))
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each end of a load
  useEffect(() => {
    if (isBusy || !isMoreWanted.current) return
    isMoreWanted.current = false
    if (!hasFailed) loadMore()
  }, [isBusy])

  return {
    rows: subject === undefined ? none : held.rows,
    /** Changes with the rows of another subject. */
    heldSubject: held.subject,
    /** The version that the rows are of. */
    heldVersion: isOwn ? held.version : undefined,
    /** Nothing of the subject is there yet. */
    isLoading: subject !== undefined && !isOwn,
    isReloading,
    isPaging,
    hasFailed: isOwn && hasFailed,
    hasMore,
    loadMore,
    reload,
    retry,
  }
}

type PagedAnswer = {_metadata?: {hasMoreResults?: boolean}}

/** The server needn't say whether more follows; a list shorter than a page has ended. */
export const mayHaveMore = (
  {_metadata}: PagedAnswer,
  {shown, count}: {shown: number; count: number},
): boolean => _metadata?.hasMoreResults !== false && shown >= count
