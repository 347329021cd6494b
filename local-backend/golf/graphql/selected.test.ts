/** @jest-environment node */
import {selected} from './selected'

/**
 * The hidden detail comes back in the row for a whole record, since a field selected without
 * braces is handed over uncut.
 */
const answer = {
  groups: [{_id: 'g1', name: 'One', details: {prize: 5, hidden: true}}],
}

// The row with `manager` expects null and not a missing key, because the group has no such field.
test.each([
  ['fields', '{ groups { _id } }', {groups: [{_id: 'g1'}]}],
  ['another name', '{ all: groups { id: _id } }', {all: [{id: 'g1'}]}],
  [
    'arguments with lists and records',
    '($ids: [String]) { groups(input: {ids: $ids, in: ["a", "b"]}) { name } }',
    {groups: [{name: 'One'}]},
  ],
  [
    'a whole record',
    '{ groups { details } }',
    {groups: [{details: answer.groups[0]?.details}]},
  ],
  [
    'what is missing',
    '{ groups { manager { _id } } }',
    {groups: [{manager: null}]},
  ],
  ['everything', '', answer],
])('a document gets %s', (_, selection, expected) => {
  expect(selected(`query Any${selection}`, answer)).toEqual(expected)
})
