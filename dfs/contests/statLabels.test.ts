/*
 * Checks how a label becomes singular and how a label key is spelled.
 */
import {getStatLabel, getStatLabelKey} from './statLabels'

test.each([
  ['Points', 'Point'],
  ['Total Bases', 'Total Base'],
  ['Birdies', 'Birdie'],
  ['Aces', 'Ace'],
  ['Passes', 'Pass'],
  ['Touches', 'Touch'],
  ['Hits + Runs + RBIs', 'Hits + Runs + RBI'],
])('one of %s', (label, singular) => {
  expect(getStatLabel({value: 1, label})).toBe(`1 ${singular}`)
  // A value other than 1 keeps the plural, and inclusive: false leaves out the number: 1.5 with
  // "Points" gives "Points".
  expect(getStatLabel({value: 1.5, label, inclusive: false})).toBe(label)
})

test('a label key follows the spelling of the texts', () => {
  const key = {league: 'darts', type: 'full'}
  expect(getStatLabelKey({...key, statName: 'PLAYER_180S'})).toBe(
    'statNames.darts.PLAYER_180s.full',
  )
  // A name without a spelling of its own goes into the key unchanged.
  expect(getStatLabelKey({...key, statName: 'TOTAL_LEGS'})).toBe(
    'statNames.darts.TOTAL_LEGS.full',
  )
})
