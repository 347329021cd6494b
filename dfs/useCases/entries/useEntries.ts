/*
 * Gives components the store's entries, as a sorted list or singly by id.
 */
import type {EntryStatus} from '@dfs/enums/entries'
import {useSelected, useStoreSelector} from '@dfs/store'
import {selectEntries, selectEntry, selectUserId} from '@dfs/store/selectors'
import sortBy from 'lodash/sortBy'
import {useMemo} from 'react'

/** The signed-in player’s entries by status, the newest first within each. */
export function useEntries(statuses: EntryStatus[]) {
  const userId = useStoreSelector(selectUserId)
  const entries = useSelected(selectEntries, {statuses, userId})
  // The sort is stable, so the selector's order survives within a status; 'active' precedes 'open'
  // alphabetically.
  return useMemo(() => ({entries: sortBy(entries, 'status')}), [entries])
}

export const useEntry = (entryId: string) => useSelected(selectEntry, {entryId})
