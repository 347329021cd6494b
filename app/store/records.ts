import {original} from '@reduxjs/toolkit'
import isEqual from 'fast-deep-equal'
import keyBy from 'lodash/keyBy'
import {merged} from './merged'

type WithId = {_id: string}
type ById<Item> = Record<string, Item>

// Read past the draft: comparing through it would copy the whole record.
export const storedIn = <Item>(state: ById<Item>) =>
  original(state as object) as ById<Item>

/**
 * Stores each record that has an id under it, in place of an earlier one. One that
 * says the same stays the very same, so that a reload redraws only what has changed.
 */
export function putAll<Item extends WithId>(
  state: ById<Item>,
  records: readonly (Item | undefined)[] | undefined,
): void {
  const stored = storedIn(state)
  for (const [id, record] of Object.entries(keyBy(records, '_id'))) {
    if (record?._id && !isEqual(stored[id], record)) state[id] = record
  }
}

/** Lays newer data over a stored record; false when none is stored. */
export function mergeInto<Item extends object>(
  state: ById<Item>,
  id: string | undefined,
  newer: unknown,
): boolean {
  const stored = storedIn(state)[id ?? '']
  if (!id || !stored) return false
  state[id] = merged(stored, newer)
  return true
}
