type Branch = Record<string, unknown> | unknown[]

function isBranch(value: unknown): value is Branch {
  if (Array.isArray(value)) return true
  if (typeof value !== 'object' || value === null) return false
  const prototype = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === null
}

function copyOf(value: unknown): unknown {
  if (!isBranch(value)) return value
  if (Array.isArray(value)) return value.map(copyOf)
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, copyOf(inner)]),
  )
}

/**
 * A new record with the override laid over the default; lists merge by position.
 * A plain default is never replaced by a record, and an override that is there but
 * undefined unsets its default.
 */
export function mergeDeep(defaults: unknown, overrides: unknown): unknown {
  const merged = copyOf(defaults)
  if (!isBranch(merged) || !isBranch(overrides)) return merged
  const target = merged as Record<string, unknown>
  for (const [key, value] of Object.entries(overrides)) {
    target[key] =
      isBranch(value) && Object.hasOwn(target, key)
        ? mergeDeep(target[key], value)
        : value
  }
  return merged
}
