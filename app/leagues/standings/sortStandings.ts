import type {LeagueStanding} from '@app/domain/standings'
import get from 'lodash/get'
import sortBy from 'lodash/sortBy'

export type SortDirection = 'asc' | 'desc' | undefined
export type Sort = {key: string; type: string; direction: 'asc' | 'desc'}

/** What one more tap on a header makes of its state. */
export const nextDirection = (direction: SortDirection): SortDirection =>
  direction === undefined ? 'asc' : direction === 'asc' ? 'desc' : undefined

/** Most wins first; of the same number, the fewest ties. */
const byRecord = (rows: readonly LeagueStanding[]) =>
  sortBy(sortBy(rows, 'record.ties').reverse(), 'record.wins').reverse()

function byKey(rows: readonly LeagueStanding[], key: string, type: string) {
  const ascending = sortBy(rows, row => {
    const value: unknown = get(row, key)
    return typeof value === 'string' ? value.toLowerCase() : value
  })
  return type === 'number' ? ascending.reverse() : ascending
}

/** The first tap puts the highest number on top, and texts from A to Z. */
export function sortStandings(
  rows: readonly LeagueStanding[],
  {key, type, direction}: Sort,
): LeagueStanding[] {
  const sorted = key === 'record' ? byRecord(rows) : byKey(rows, key, type)
  return direction === 'desc' ? sorted.reverse() : sorted
}
