/*
 * Checks how a record from the server is recognised as the entry that was sent without an answer.
 * Each row of the table lays a change over a matching record and says whether it still counts as a
 * match. The last test takes away the certainty about older ids, so that the creation time has to
 * decide.
 */
import type {FantasyEntry} from '@dfs/store/records'
import Decimal from 'decimal.js'
import {isThatEntry} from './lostEntries'

const sent = {
  contestId: 'pick-em',
  contestType: 'multiLine',
  selections: {delaney: 'over', whitlock: 'under'},
  entryFee: new Decimal(1000),
  prizeType: 'default',
  xpointToken: '',
} as const
const sentAt = Date.parse('2026-03-12T15:00:00Z')

/**
 * Differs from what was sent in form only: the picks stand in another order and the fee is a plain
 * number.
 */
const found: FantasyEntry = {
  _id: 'new',
  contestId: 'pick-em',
  createdAt: '2026-03-12T15:00:01Z',
  entryFee: 1000,
  entryPrizeType: 'default',
  rawSelections: {whitlock: 'under', delaney: 'over'},
  selections: [{question: {_id: 'whitlock'}}, {question: {_id: 'delaney'}}],
}
const ids = new Set(['old'])
const untold = {entryFee: undefined, rawSelections: undefined}

test.each<[string, Partial<FantasyEntry>, boolean]>([
  ['the same in all', {}, true],
  ['a record that tells less', untold, true],
  ['one that was there before', {_id: 'old'}, false],
  ['another contest', {contestId: 'wheel'}, false],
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
  ['another prize type', {entryPrizeType: 'flex'}, false],
])('%s', (_, change, isIt) => {
  const lost = {sent, sentAt, known: {ids, areAll: true}}
  expect(isThatEntry({...found, ...change}, lost)).toBe(isIt)
})

test('where nobody could read what was there before, the time decides', () => {
  const lost = {sent, sentAt, known: {ids, areAll: false}}
  const at = (createdAt: string) => isThatEntry({...found, createdAt}, lost)
  // With ten seconds of tolerance the limit is 14:59:50, so 14:59:58 passes and 14:59:00 doesn't.
  expect(at('2026-03-12T14:59:58Z')).toBe(true)
  expect(at('2026-03-12T14:59:00Z')).toBe(false)
})
