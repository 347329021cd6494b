/**
 * A quote goes back to the server exactly as it came. And here null is an answer of its own:
 * no attempt is left, no bet is taken.
 */
const AS_SENT = ['prizesPerGroup', 'attemptsRemaining', 'bettingState']

/** What lies directly in a list has no name of its own. */
const IN_LIST = '[]'

/** Places in these count: other fields name them, and a table's row is a list in a list. */
const NUMBERED = ['c', 'elements', IN_LIST]

/**
 * What the server couldn't make comes as null. A record keeps such a field, without a value:
 * so it takes its default, and replaces what is stored. A list goes on without the item. The
 * answer's own records are changed: nobody else has them yet.
 */
export const withoutNulls = <T>(answer: T): T =>
  (typeof answer === 'object' ? cleaned(answer, '') : answer) as T

/** Leaves texts and numbers alone: they are most of a long answer, and writing them takes longest. */
function cleaned(value: object | null, name: string): unknown {
  if (AS_SENT.includes(name)) return value
  if (value === null) return undefined
  if (Array.isArray(value)) {
    for (let place = 0; place < value.length; place++) {
      const item: unknown = value[place]
      if (typeof item === 'object') value[place] = cleaned(item, IN_LIST)
    }
    const isWhole = NUMBERED.includes(name) || !value.includes(undefined)
    return isWhole ? value : value.filter(item => item !== undefined)
  }
  const fields = value as Record<string, unknown>
  for (const field in fields) {
    const item = fields[field]
    if (typeof item !== 'object') continue
    const next = cleaned(item, field)
    if (next !== item) fields[field] = next
  }
  return value
}
