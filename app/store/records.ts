import {original} from '@reduxjs/toolkit'
import {merged} from './merged'

type WithId = {_id: string}
type ById<Item> = Record<string, Item>

/** Stores each record that has an id under it, in place of an earlier one. */
export function putAll<Item extends WithId>(
  state: ById<Item>,
  records: readonly (Item | null | undefined)[] | null | undefined,
): void {
  for (const record of records ?? []) {
    if (record?._id) state[record._id] = record
  }
}

/** Lays newer data over a stored record; false when none is stored. */
export function mergeInto<Item extends object>(
  state: ById<Item>,
  id: string | undefined,
  newer: unknown,
): boolean {
  // Read past the draft: comparing through it would copy the whole record.
  const before = original(state as object) as ById<Item>
  const stored = before[id ?? '']
  if (!id || !stored) return false
  state[id] = merged(stored, newer)
  return true
}
