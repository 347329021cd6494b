type Fields = Record<string, unknown>

const isPlain = (value: unknown): value is Fields => {
  if (!value || typeof value !== 'object') return false
  const kind = Object.getPrototypeOf(value)
  return kind === Object.prototype || kind === Array.prototype || kind === null
}

/**
 * Whether a screen would show the same for both: lists and records count as
 * equal when each of their members is the very same.
 */
export function sameValue(a: unknown, b: unknown): boolean {
  return haveSameMembers(a, b, Object.is)
}

/** The same for a selector's arguments, which may hold lists made for this call. */
export function sameArguments(a: unknown, b: unknown): boolean {
  return haveSameMembers(a, b, sameValue)
}

function haveSameMembers(
  a: unknown,
  b: unknown,
  isSame: (a: unknown, b: unknown) => boolean,
): boolean {
  if (Object.is(a, b)) return true
  if (a instanceof Date && b instanceof Date) return +a === +b
  if (!isPlain(a) || !isPlain(b)) return false
  if (Array.isArray(a) !== Array.isArray(b)) return false
  const names = Object.keys(a)
  return (
    names.length === Object.keys(b).length &&
    names.every(name => name in b && isSame(a[name], b[name]))
  )
}
