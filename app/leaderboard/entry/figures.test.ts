/*
 * Checks the amounts of linesOf for three entries, and that once finished each of them keeps its
 * score line and nothing else.
 */
import {linesOf} from './RoyaleCoffers'

test.each([
  [
    {score: 1250, balance: -500, maxFutureGain: 4000, maxFutureLoss: 2500},
    '+$12',
    '$40 / -$25',
    '$5',
  ],
  [{score: -550, maxFutureGain: 4000}, '-$5', '$40 / $0', '$0'],
  [{}, '$0', '$0 / $0', '$0'],
])('an entry with %j', (entry, ...amounts) => {
  expect(linesOf(entry, false).map(({amount}) => amount)).toEqual(amounts)
  expect(linesOf(entry, true)).toEqual([
    {label: 'words.score', amount: amounts[0]},
  ])
})
