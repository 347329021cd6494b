import isEqual from 'fast-deep-equal'

type Interests = readonly string[] | null | undefined

/** What a stream is asked for: each name once, with commas between. */
export function formatInterests(interests: Interests): string {
  return Array.isArray(interests) ? [...new Set(interests)].join(',') : ''
}

/** The same names in another order count as a change. */
export function areArrayContentsEqual(a: unknown, b: unknown): boolean {
  return Array.isArray(a) ? isEqual(a, b) : a === b
}
