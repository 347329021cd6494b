/*
 * Tests what `lookUp` concludes from scripted looks, with pauses of zero to keep it quick.
 */
import {lookUp} from './lookUp'

const lost = () => Promise.reject(new Error('No connection'))
const absent = () => Promise.resolve(undefined)
const present = () => Promise.resolve('entry')

// Without a find the last look decides: lost then absent is "missing", absent then lost is
// "unknown".
test.each([
  ['there at once', [present], {found: 'entry'}],
  ['there only later', [absent, lost, present], {found: 'entry'}],
  ['not there', [lost, absent], 'missing'],
  ['not there before, then nobody answers', [absent, lost], 'unknown'],
])('a lost piece of work that is %s', async (_, looks, outcome) => {
  let turn = 0
  const look = () => looks[turn++]!()
  expect(await lookUp({look, pauses: looks.map(() => 0)})).toEqual(outcome)
})

test('what is found for a player who has gone is nobody’s', async () => {
  let isThere = true
  const look = async () => {
    // The player leaves during the look, so only the check after it can discard the entry.
    isThere = false
    return 'entry'
  }
  const isWanted = () => isThere
  expect(await lookUp({look, pauses: [0, 0], isWanted})).toBe('unknown')
})
