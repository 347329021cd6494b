import isEqual from 'fast-deep-equal'

type Fields = Record<string, unknown>

const isFields = (value: unknown): value is Fields =>
  !!value && typeof value === 'object' && !Array.isArray(value)

/**
 * A stored record with newer data laid over it: records member by member, lists of
 * records position by position, so a longer stored list keeps its last elements. A
 * list of ids is one value: half an old schedule with half a new one is neither. What
 * the newer data lacks stays; a field that it has without a value replaces. A record
 * that says nothing new comes back as the very same, and nothing is drawn again.
 */
export function merged<Stored>(stored: Stored, newer: unknown): Stored {
  return newer === undefined ? stored : (merge(stored, newer) as Stored)
}

function merge(stored: unknown, newer: unknown): unknown {
  const bothLists = Array.isArray(stored) && Array.isArray(newer)
  if (bothLists && !stored.some(isFields)) {
    return isEqual(stored, newer) ? stored : newer
  }
  if (!bothLists && !(isFields(stored) && isFields(newer))) return newer

  const result = (bothLists ? [...stored] : {...(stored as Fields)}) as Fields
  let isChanged = false
  for (const [name, value] of Object.entries(newer)) {
    const before = result[name]
    const after = merge(before, value)
    if (after === before) continue
    result[name] = after
    isChanged = true
  }
  return isChanged ? result : stored
}
