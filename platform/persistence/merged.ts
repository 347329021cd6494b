export const isRecord = (value: unknown): value is Record<string, unknown> =>
  !!value && typeof value === 'object' && !Array.isArray(value)

/** What is kept, with all that has changed from `before` to `now`, however deep it lies. */
export function merged(kept: unknown, before: unknown, now: unknown): unknown {
  if (now === before) return kept
  // Each window may have begun the same record.
  const known = before ?? {}
  if (!isRecord(kept) || !isRecord(known) || !isRecord(now)) return now
  const names = Object.keys({...kept, ...now})
  return Object.fromEntries(
    names
      .map(name => [name, merged(kept[name], known[name], now[name])])
      .filter(([, value]) => value !== undefined),
  )
}
