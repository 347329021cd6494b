/*
 * Finds entries by id, by status and owner, or by contest. selectEntries and selectContestEntry
 * make a new selector with its own cache on every call, so a caller must hold on to the selector
 * for the caching to work.
 */
import type {EntryStatus} from '@dfs/enums/entries'
import {createSelector} from '@reduxjs/toolkit'
import type {FantasyEntry} from '../records'
import {selectUserId} from './authentication'
import {NO_FIELDS, type StoreState} from './state'

const entriesIn = (state: StoreState): Record<string, FantasyEntry> =>
  state.entries ?? NO_FIELDS

export const selectEntry =
  ({entryId}: {entryId: string}) =>
  (state: StoreState) =>
    state.entries?.[entryId]

/**
 * As milliseconds, so that two can be subtracted. An entry without a date counts as 1970 and sorts
 * behind the dated ones.
 */
const createdAt = (entry: FantasyEntry) => +new Date(entry.createdAt ?? 0)

/** The newest first. Looked up again only when an entry has changed. */
export const selectEntries = ({
  statuses,
  userId,
}: {
  /**
   * Fixed when the selector is made: the cache watches the entries alone, so other statuses need a
   * new selector.
   */
  statuses: EntryStatus[]
  userId: string
}) =>
  createSelector([entriesIn], entries =>
    Object.values(entries)
      .filter(
        entry =>
          !!entry.status &&
          statuses.includes(entry.status) &&
          entry.userId === userId,
      )
      .sort((a, b) => createdAt(b) - createdAt(a)),
  )

/** The signed-in player's own: others' entries are kept here too. */
export const selectContestEntry = ({contestId}: {contestId: string}) =>
  createSelector(
    [entriesIn, selectUserId],
    (entries, userId) =>
      Object.values(entries).find(
        entry => entry.contestId === contestId && entry.userId === userId,
      ) ?? null,
  )
