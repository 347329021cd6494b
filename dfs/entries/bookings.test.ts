/*
 * Checks how entries found on the server are matched with what was sent: first one entry against
 * one record, then the sharing out of several entries among several records. The helpers build a
 * record and an entry that fit each other, and each case changes only what it is about.
 */
import type {FantasyEntry} from '@dfs/store/records'
import {bookingsOf, isThatEntry} from './bookings'
import type {EntryUnderWay, SentEntry} from './sentEntries'

/**
 * The fixed moment from which the ages of all entries below are counted.
 */
const sentAt = Date.parse('2026-03-12T15:00:00Z')
const record = (id: string, sent: Partial<SentEntry> = {}): EntryUnderWay => ({
  id,
  userId: 'ann',
  kind: 'entry',
  sentAt,
  sent: {
    contestId: 'pick-em',
    contestType: 'multiLine',
    contestRenderType: 'multiLine',
    selections: {delaney: 'over', whitlock: 'under'},
    entryFee: 1000,
    prizeType: 'default',
    others: ['old'],
    ...sent,
  },
})

/**
 * Fits the record though its questions come in another order, and was made one second after
 * sending.
 */
const found: FantasyEntry = {
  _id: 'new',
  contestId: 'pick-em',
  type: 'multiLine',
  createdAt: '2026-03-12T15:00:01Z',
  entryFee: 1000,
  entryPrizeType: 'default',
  rawSelections: {whitlock: 'under', delaney: 'over'},
  selections: [{question: {_id: 'whitlock'}}, {question: {_id: 'delaney'}}],
}
/**
 * Parts that are undefined count as fitting, so with these gone the questions alone have to tell
 * the picks apart.
 */
const untold = {entryFee: undefined, rawSelections: undefined}

// For the times, the clock tolerance of 10 seconds decides: an entry from 2 seconds before sending
// still fits, one from 60 seconds before doesn't.
test.each<[string, Partial<FantasyEntry>, boolean]>([
  ['the same in all', {}, true],
  ['a record that tells less', untold, true],
  ['one that was there before', {_id: 'old'}, false],
  ['another contest', {contestId: 'wheel'}, false],
  ['another type of contest', {type: 'squad'}, false],
  [
    'one question less',
    {...untold, selections: found.selections!.slice(1)},
    false,
  ],
  [
    'the opposite choices',
    {rawSelections: {whitlock: 'over', delaney: 'under'}},
    false,
  ],
  ['another fee', {entryFee: 500}, false],
  ['a spin with the same picks', {entryPrizeType: 'wheels'}, false],
  ['one that was made shortly before', {createdAt: sentAt - 2000}, true],
  ['one that was made earlier', {createdAt: sentAt - 60_000}, false],
  ['one that was made the next day', {createdAt: sentAt + 86_400_000}, false],
])('%s', (_, change, isIt) => {
  expect(isThatEntry({...found, ...change}, record('a'))).toBe(isIt)
})

/**
 * Each is a millisecond younger than the one before, so sorting by time keeps the order of the
 * ids.
 */
const entries = (...ids: string[]) =>
  ids.map((_id, index) => ({...found, _id, createdAt: sentAt + index}))

// The columns are the records sent, the ids found, and the ids expected for each record in turn.
// Ids already booked come first and aren't shared out again: with y known and x and y found, the
// result is y, x.
test.each<[string, EntryUnderWay[], string[], string[][]]>([
  ['nothing', [record('a')], [], [[]]],
  ['one for the first', [record('a'), record('b')], ['x'], [['x'], []]],
  ['one each', [record('a'), record('b')], ['x', 'y'], [['x'], ['y']]],
  ['one twice', [record('a')], ['x', 'y'], [['x', 'y']]],
  [
    'one that is known twice',
    [record('a', {booked: ['y']})],
    ['x', 'y'],
    [['y', 'x']],
  ],
  [
    'a known one, and the first that was lost',
    [record('a'), record('b', {booked: ['y']})],
    ['x'],
    [['x'], ['y']],
  ],
])('of what was sent the server has booked %s', (_, records, ids, booked) => {
  expect(records.map(one => bookingsOf(one, records, entries(...ids)))).toEqual(
    booked,
  )
})
