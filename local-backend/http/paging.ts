/*
 * Cuts a list into pages that count from 1, and can repeat the paging in the headers of the
 * answer.
 */
import type {FastifyReply} from 'fastify'

export type Page<Item> = {
  items: Item[]
  hasMoreResults: boolean
  totalPages: number
}

export function pageFrom<Item>(
  all: readonly Item[],
  {page, count}: {page: number; count: number},
): Page<Item> {
  // Page 3 of 25 items by 10 starts at index 20: five items, nothing more, three pages. A page
  // past the end is empty, and an empty list still has one page.
  const start = (page - 1) * count
  return {
    items: all.slice(start, start + count),
    hasMoreResults: all.length > start + count,
    totalPages: Math.max(1, Math.ceil(all.length / count)),
  }
}

/** The same, with the paging in the answer's headers: the app reads it from there. */
export function pageWithHeaders<Item>(
  reply: FastifyReply,
  all: readonly Item[],
  wanted: {page: number; count: number},
): Page<Item> {
  const page = pageFrom(all, wanted)
  reply.header('pagination-hasmoreresults', String(page.hasMoreResults))
  reply.header('pagination-page', String(wanted.page))
  reply.header('pagination-count', String(wanted.count))
  return page
}
