import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import type {FantasyEntry} from '@dfs/store/records'
import {shareOf} from '@platform/ledger/claims'
import isEqual from 'fast-deep-equal'
import sortBy from 'lodash/sortBy'
import {pickedQuestions} from './pickedQuestions'
import type {EntryUnderWay} from './sentEntries'

/** In milliseconds: so far apart the server's clocks may lie. */
const CLOCK_TOLERANCE = 10_000

/** The server leaves out a part now and then. */
const fits = (booked: unknown, sent: unknown) =>
  booked === undefined || isEqual(booked, sent)

/** Whether the server may have made it of what was sent. */
export function isThatEntry(
  entry: FantasyEntry,
  {sentAt, sent}: EntryUnderWay,
): boolean {
  const age = +new Date(entry.createdAt ?? sentAt) - sentAt
  const questions = Object.keys(sent.selections).sort()
  return (
    !sent.others.includes(entry._id) &&
    age > -CLOCK_TOLERANCE &&
    age < LONGEST_BOOKING + CLOCK_TOLERANCE &&
    entry.contestId === sent.contestId &&
    fits(entry.type, sent.contestType) &&
    fits(entry.entryPrizeType, sent.prizeType) &&
    fits(entry.entryFee, sent.entryFee) &&
    isEqual(pickedQuestions(entry).sort(), questions) &&
    fits(entry.rawSelections, sent.selections)
  )
}

/** The entries that the server has made of what was sent. */
export function bookingsOf(
  record: EntryUnderWay,
  records: readonly EntryUnderWay[],
  entries: readonly FantasyEntry[],
): readonly string[] {
  const {booked = []} = record.sent
  const free = entries.filter(({_id}) => !booked.includes(_id))
  const inOrder = sortBy(free, 'createdAt')
  const own = shareOf(record, records, inOrder, isThatEntry)
  return [...booked, ...own.map(({_id}) => _id)]
}
