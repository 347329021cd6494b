import isEqual from 'fast-deep-equal'

type Fields = Record<string, unknown>

const isFields = (value: unknown): value is Fields =>
  !!value && typeof value === 'object' && !Array.isArray(value)

const idOf = (value: unknown): unknown => isFields(value) && value._id

/**
 * A stored record with newer data laid over it: records member by member, and a list as the
 * newer data has it, its records laid over those of the same id. What the newer data lacks
 * stays; a field that it has without a value replaces. What says nothing new comes back as
 * the very same, and nothing is drawn again.
 */
export function merged<Stored>(stored: Stored, newer: unknown): Stored {
  return newer === undefined ? stored : (merge(stored, newer) as Stored)
}

function merge(stored: unknown, newer: unknown): unknown {
  if (Array.isArray(stored) && Array.isArray(newer)) {
    const list = newer.map(item => {
      const id = idOf(item)
      return id
        ? merge(
            stored.find(held => idOf(held) === id),
            item,
          )
        : item
    })
    return isEqual(stored, list) ? stored : list
  }
  if (!isFields(stored) || !isFields(newer)) return newer

  const result = {...stored}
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
