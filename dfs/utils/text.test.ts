/*
 * Checks the helpers that turn numbers and stat names into display texts and text keys.
 */
import {
  formatMyContestsBadge,
  getStatLabel,
  getStatLabelKey,
  ordinalSuffixOf,
} from './text'

// 11 and 111 to 113 matter most: going by the last digit alone would give 111st.
test.each([
  [1, '1st'],
  [2, '2nd'],
  [3, '3rd'],
  [4, '4th'],
  [11, '11th'],
  [22, '22nd'],
  [101, '101st'],
  [111, '111th'],
  [112, '112th'],
  [113, '113th'],
  [undefined, 'n/a'],
])('%s as an ordinal', (number, text) => {
  expect(ordinalSuffixOf(number)).toBe(text)
})

// "Passes" loses two letters but "Aces" only one. With `inclusive: false`, 1.5 gives the bare
// plural label.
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
  expect(getStatLabel({value: 1.5, label, inclusive: false})).toBe(label)
})

test('a label key follows the spelling of the texts', () => {
  const key = {league: 'darts', type: 'full'}
  expect(getStatLabelKey({...key, statName: 'PLAYER_180S'})).toBe(
    'statNames.darts.PLAYER_180s.full',
  )
  expect(getStatLabelKey({...key, statName: 'TOTAL_LEGS'})).toBe(
    'statNames.darts.TOTAL_LEGS.full',
  )
})

// 99 is the last count shown as it is; from 100 on the badge is capped.
test.each([
  [0, ''],
  [undefined, ''],
  [99, '99'],
  [100, '99+'],
])('a badge for %s live entries', (liveEntryCount, badge) => {
  expect(formatMyContestsBadge({liveEntryCount})).toBe(badge)
})
