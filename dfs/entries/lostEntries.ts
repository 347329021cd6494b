import {EntryStatus} from '@dfs/enums/entries'
import type {ClientBackendService} from '@dfs/services/clientBackend/ClientBackendService'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {lookUp} from '@platform/async/lookUp'
import {within} from '@platform/async/within'
import isEqual from 'fast-deep-equal'
import map from 'lodash/map'
import type {NewEntry} from './createEntry'
import {liveEntryStatuses} from './entryLists'
import {pickedQuestions} from './pickedQuestions'

/** In milliseconds: the entry that is about to be placed doesn't wait for longer. */
const KNOWN_LIMIT = 2000
/** In milliseconds: so far the clocks of a phone and the server may lie apart. */
const CLOCK_TOLERANCE = 10_000

/** A paid entry without an answer: the server may have booked it, or may still do so. */
export type LostEntry = {
  sent: NewEntry
  sentAt: number
  /** What was there before: all of it, or only what this app had seen. */
  known: {ids: ReadonlySet<string>; areAll: boolean}
  isSamePlayer: () => boolean
}

let lost: readonly LostEntry[] = []

type Picks = Pick<NewEntry, 'contestId' | 'selections'>

const hasPicks =
  ({contestId, selections}: Picks) =>
  (entry: LostEntry) =>
    entry.isSamePlayer() &&
    entry.sent.contestId === contestId &&
    isEqual(entry.sent.selections, selections)

/** One with the same picks must be looked for before another one is placed. */
export const lostEntryWith = (picks: Picks) => lost.find(hasPicks(picks))

export function forgetLostEntry(picks: Picks): void {
  const isForgotten = hasPicks(picks)
  lost = lost.filter(entry => !isForgotten(entry))
}

const readEntries = async (backend: ClientBackendService) => {
  const statuses = [EntryStatus.pending, ...liveEntryStatuses]
  const userId = getUserId() ?? ''
  return (await backend.getLiveEntries({userId, statuses})).entries
}

/** To be read right before an entry is placed. */
export async function knownEntries(
  backend: ClientBackendService,
): Promise<LostEntry['known']> {
  const read = await within(KNOWN_LIMIT, readEntries(backend)).catch(() => null)
  const stored = Object.keys(store.getState().entries)
  return {ids: new Set([...stored, ...map(read, '_id')]), areAll: !!read}
}

/** Not every record tells all. */
const fits = (told: unknown, sent: unknown) =>
  told === undefined || isEqual(told, sent)

export function isThatEntry(
  entry: FantasyEntry,
  {sent, sentAt, known}: Omit<LostEntry, 'isSamePlayer'>,
): boolean {
  const isNew =
    !known.ids.has(entry._id) &&
    (known.areAll || +new Date(entry.createdAt ?? 0) > sentAt - CLOCK_TOLERANCE)
  const questions = Object.keys(sent.selections).sort()
  return (
    isNew &&
    entry.contestId === sent.contestId &&
    isEqual(pickedQuestions(entry).sort(), questions) &&
    fits(entry.rawSelections, sent.selections) &&
    fits(entry.entryFee, Number(sent.entryFee)) &&
    fits(entry.entryPrizeType, sent.prizeType)
  )
}

/** Resolves to nothing while the server doesn't show it; it stays among the lost ones then. */
export async function lookForEntry(
  backend: ClientBackendService,
  entry: LostEntry,
  /** In milliseconds, before each look. */
  pauses: readonly number[],
): Promise<FantasyEntry | undefined> {
  forgetLostEntry(entry.sent)
  lost = [...lost, entry]
  const looked = await lookUp({
    look: async () =>
      (await readEntries(backend)).find(other => isThatEntry(other, entry)),
    pauses,
    isWanted: () => entry.isSamePlayer() && lost.includes(entry),
  })
  if (typeof looked === 'string') return
  forgetLostEntry(entry.sent)
  return looked.found
}
