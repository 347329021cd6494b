/*
 * Checks how newer data is laid over a stored record: first the resulting contents, case by case,
 * then which objects keep their identity.
 */
import {merged} from './merged'

const stored = {
  _id: 'c',
  status: 'active',
  games: [{_id: 'a', name: 'A'}, {_id: 'b'}],
  questionIds: ['q', 'r', 's'],
  extendedFields: {round: 1, info: 'x'},
}

test.each([
  ['nothing changes nothing', undefined, stored],
  [
    'a field without a value replaces',
    {status: undefined},
    {...stored, status: undefined},
  ],
  [
    'what a list no longer holds is gone, and the rest keeps its own',
    {games: [{_id: 'b', name: 'B'}]},
    {...stored, games: [{_id: 'b', name: 'B'}]},
  ],
  [
    'records of a list meet by their id',
    {games: [{_id: 'b'}, {_id: 'a', odds: 2}]},
    {...stored, games: [{_id: 'b'}, {_id: 'a', name: 'A', odds: 2}]},
  ],
  [
    'a list of ids is replaced',
    {questionIds: ['r', 's']},
    {...stored, questionIds: ['r', 's']},
  ],
  [
    'records merge member by member',
    {extendedFields: {round: 2}},
    {...stored, extendedFields: {round: 2, info: 'x'}},
  ],
  ['other kinds replace each other', {games: {}}, {...stored, games: {}}],
])('%s', (_, newer, result) => {
  // toEqual ignores keys whose value is undefined, so the status case proves that 'active' is
  // gone, not that the key remains.
  expect(merged(stored, newer)).toEqual(result)
})

test('what didn’t change is the very same', () => {
  // The clone shares no object with the stored record, so getting that very record back shows that
  // contents are compared.
  expect(merged(stored, structuredClone(stored))).toBe(stored)
  const changed = merged(stored, {extendedFields: {round: 2}})
  expect(changed.games).toBe(stored.games)
  expect(changed.questionIds).toBe(stored.questionIds)
  // The merge writes to a copy; the stored round must stay 1.
  expect(stored.extendedFields.round).toBe(1)
})
