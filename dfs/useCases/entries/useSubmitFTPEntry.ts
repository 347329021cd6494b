/*
 * Creates and edits entries in free contests, and settles what happened when a request fails
 * without a clear refusal. In that case lookFor searches the player's entries for one that shows
 * the request got through, and the original failure is thrown only if none does. A new entry is
 * then read by fetchEntry, while an edit is written into the store here. Both paths stop if the
 * player has changed in the meantime.
 */
import {ContestTypes} from '@dfs/enums/contests'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import type {Selections} from '@dfs/services/ContestService'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry, FreeSelection} from '@dfs/store/records'
import {setEntry} from '@dfs/store/slices/entries'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {wasRefused} from '@platform/http/refusals'
import isEqual from 'fast-deep-equal'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {
  useClientBackendService,
  useConfigService,
  useContestService,
  useGoogleAnalyticsService,
} from '../useService'
import {useFetchEntries} from './useFetchEntries'

const ALREADY_ENTERED = 'contest.15'

/**
 * Compares by question id, so the order of the rows doesn't matter: rows for q1 and q2 equal
 * selections given as q2, q1. One answer more or less makes them differ.
 */
const holds = (entry: FantasyEntry, selections: Selections) =>
  isEqual(
    Object.fromEntries(
      (entry.gameScoreSelections ?? entry.multiSportSelections ?? []).map(
        ({questionId, selection}) => [questionId, selection],
      ),
    ),
    selections,
  )

/**
 * The entry is the caller's copy and may be older than the store's.
 */
type Edit = {entry: FantasyEntry; selections: Selections}

/**
 * Selections must be complete: a row whose question isn't in them loses its answer. Without rows
 * the result is undefined.
 */
const withAnswers = (
  rows: FreeSelection[] | undefined,
  selections: Selections,
) => rows?.map(row => ({...row, selection: selections[row.questionId ?? '']}))

/** Enters a free contest, and changes the answers until it starts. */
export function useSubmitFTPEntry() {
  const contestService = useContestService()
  const clientBackendService = useClientBackendService()
  const configService = useConfigService()
  const analytics = useGoogleAnalyticsService()
  const {fetchEntry} = useFetchEntries()

  /** For what was sent without an answer: the player's entry, once it is as wanted. */
  const lookFor = useCallback(
    (contestId: string, isMeant: (entry: FantasyEntry) => boolean) => {
      // Read once, so that every look asks about the same player.
      const userId = getUserId() ?? ''
      const look = async () => {
        const {entries} = await clientBackendService.getFTPEntryHistoryRest({
          userId,
        })
        return entries.find(
          entry => entry.contestId === contestId && isMeant(entry),
        )
      }
      // The leading 0 puts a first look before the configured pauses.
      const pauses = [0, ...pollingPauses(configService, 'entries')]
      return lookUp({look, pauses, isWanted: rememberPlayer()})
    },
    [clientBackendService, configService],
  )

  /** The id of the new entry, also when the answer to its creation got lost. */
  const create = useCallback(
    async (contestId: string, selections: Selections): Promise<string> => {
      const isSamePlayer = rememberPlayer()
      const groupIds = [configService.getValue<string>('defaults.groupId', '')]
      try {
        const {createdEntry} = await contestService.createPickEmContestEntry({
          contestId,
          groupIds,
          selections,
        })
        return createdEntry._id
      } catch (failure) {
        // A browser sends again by itself what a broken connection left unanswered.
        const isTaken =
          failure instanceof NetworkingError &&
          failure.errorCode === ALREADY_ENTERED
        // A refusal is final, except ALREADY_ENTERED, which may be the answer to a repeat of this
        // very request. Failures that aren't refusals leave open whether the entry exists, so they
        // go on to the lookup.
        if (wasRefused(failure) && !isTaken) throw failure
        // lookFor asks for whoever is signed in by then, which after a change would find another
        // player's entry.
        if (!isSamePlayer()) throw failure
        // Everybody has one entry in a free contest; another window may have made it.
        const placed = await lookFor(contestId, () => true)
        // A string means that no entry was found to go by; a find is an object.
        if (typeof placed === 'string') throw failure
        // The entry may have been made with other answers, and then these selections were not
        // entered.
        if (!holds(placed.found, selections)) throw failure
        return placed.found._id
      }
    },
    [contestService, configService, lookFor],
  )

  const [submitEntry, isSubmitting] = useAsyncCallback(
    async ({
      contestId,
      selections,
    }: {
      contestId: string
      selections: Selections
    }) => {
      // Throws unless the entry exists, so nothing below runs for a failed one.
      const entryId = await create(contestId, selections)
      await fetchEntry({contestId, entryId})
      const contestType = ContestTypes.pickEm
      const legs = Object.keys(selections).length
      // Not awaited, so the player doesn't wait for the analytics.
      start(() => analytics.logEntry({contestType, legs, entryFee: undefined}))
      return {error: null}
    },
    [create, fetchEntry, analytics],
  )

  const [edit, isEditing] = useAsyncCallback(
    async (
      {entry, selections}: Edit,
      list: 'gameScoreSelections' | 'multiSportSelections',
    ) => {
      const isSamePlayer = rememberPlayer()
      const {contestId = '', _id: entryId} = entry
      try {
        await contestService.editPickEmContestEntry({
          contestId,
          entryId,
          selections,
        })
      } catch (failure) {
        if (wasRefused(failure) || !isSamePlayer()) throw failure
        // Here the answers belong to the search itself, unlike in create: the entry existed before
        // the edit, so finding it proves nothing until it holds the new selections.
        const saved = await lookFor(contestId, own => holds(own, selections))
        if (typeof saved === 'string') throw failure
      }
      // The contest may have started meanwhile.
      const newest = store.getState().entries[entryId] ?? entry
      // Built on the store's entry, so a status that arrived during the request isn't overwritten
      // by the caller's older copy. Only the answers in the named list change.
      const changed = {...newest, [list]: withAnswers(newest[list], selections)}
      store.dispatch(setEntry({entry: changed}))
      return {error: null}
    },
    [contestService, lookFor],
  )
  const editGameScoreEntry = useCallback(
    (change: Edit) => edit(change, 'gameScoreSelections'),
    [edit],
  )
  const editMultiSportEntry = useCallback(
    (change: Edit) => edit(change, 'multiSportSelections'),
    [edit],
  )

  return {
    isLoading: isSubmitting || isEditing,
    submitEntry,
    editGameScoreEntry,
    editMultiSportEntry,
  }
}
