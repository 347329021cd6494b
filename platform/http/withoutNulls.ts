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
export const withoutNulls = <T>(answer: T): T => cleaned(answer, '') as T

function cleaned(value: unknown, name: string): unknown {
  if (typeof value !== 'object' || AS_SENT.includes(name)) return value
  if (value === null) return undefined
  if (Array.isArray(value)) {
    const items = value.map(item => cleaned(item, IN_LIST))
    return NUMBERED.includes(name)
      ? items
      : items.filter(item => item !== undefined)
  }
  const fields = value as Record<string, unknown>
  for (const field of Object.keys(fields)) {
    fields[field] = cleaned(fields[field], field)
  }
  return value
}
