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
  const start = (page - 1) * count
  return {
    items: all.slice(start, start + count),
    hasMoreResults: all.length > start + count,
    totalPages: Math.max(1, Math.ceil(all.length / count)),
  }
}

/** Paging also travels in headers; the app reads it from there. */
export function sendPaging(
  reply: FastifyReply,
  wanted: {page: number; count: number},
  {hasMoreResults}: {hasMoreResults: boolean},
): void {
  reply.header('pagination-hasmoreresults', String(hasMoreResults))
  reply.header('pagination-page', String(wanted.page))
  reply.header('pagination-count', String(wanted.count))
}
