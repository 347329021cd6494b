/*
 * Checks the rules behind a contest's screens: which league tab stays active, what the picks bar
 * says, which problem the review reports, which fees can be chosen and how payouts are listed.
 * Texts are compared by translation key, so a new wording breaks nothing here. Most rules are
 * called directly with small inputs, and one hook is rendered to see the tab follow its league.
 */
import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import {renderHook} from '@testing-library/react-native'
import {legsOf, missingText} from './bottomBar/preview'
import {keptTab, leagueTabs} from './leagueTabs'
import {entryProblem, feePills, noPayoutText, payoutLines} from './review/rules'
import {useLeagueTabs} from './useLeagueTabs'

/**
 * The cast lets a section stand without title and icon, which play no part in the matching.
 */
const section = (league: string, periodClassifier = 'fullGame') =>
  ({league, periodClassifier, status: 'active'}) as LeagueSection

test.each([
  ['one comes before it', [section('nfl'), section('nba')], 1],
  ['only another period is left', [section('mlb'), section('nba', 'half')], 0],
  ['it stands there twice', [section('nba'), section('nba')], 0],
  ['nothing is left', [], 0],
])('the league stays on show when %s', (_, sections, index) => {
  // Index 0 means either a match in first place or no match, so the empty list gives 0 as well.
  expect(keptTab(leagueTabs(sections), section('nba'))).toBe(index)
})

test('a contest opens on the league that was asked for, and stays there', () => {
  const {result, rerender} = renderHook(
    (sections: LeagueSection[]) => useLeagueTabs(sections, section('nba')),
    {initialProps: [section('nfl'), section('nba')]},
  )
  // nba stands second, hence index 1. After the rerender two leagues come before it and the index
  // becomes 2: the tab follows the league, not the position.
  expect(result.current.activeTab).toBe(1)
  rerender([section('mlb'), section('nfl'), section('nba')])
  expect(result.current.activeTab).toBe(2)
})

const row = (correctAnswers: number, multiplier: number) => ({
  correctAnswers,
  eligibleAnswers: 3,
  multiplier,
  exceededMaxMultiplier: false,
})
/**
 * The row with multiplier 0 is there to be left out: the payout lines keep only those for 3 and 2
 * correct answers.
 */
const quote = {payouts: [row(0, 0), row(2, 1.2), row(3, 5)], maxMultiple: 5}
const bar = {
  prizeType: 'default',
  legs: 2,
  minLegs: 2,
  isLoading: false,
  hasFailed: false,
  quote,
} as const

test.each([
  ['an entry', {}, undefined],
  ['one under way', {quote: null, isLoading: true}, undefined],
  ['one pick short', {legs: 1}, 'default.makeMorePicksWithCount_one'],
  [
    'two picks short',
    {legs: 1, minLegs: 3, prizeType: 'flex'},
    'flex.makeMorePicksWithCount',
  ],
  ['too little to win', {quote: null}, 'default.invalidMultiplier'],
  ['a quote that failed', {quote: null, hasFailed: true}, 'unableToLoad'],
] as const)('the bar tells %s', (_, given, key) => {
  // Where no key is expected, && passes undefined on, so the row asks for no text at all.
  expect(missingText({...bar, ...given})?.i18nKey).toBe(
    key && `pickSelection.multiLineBottomBar.${key}`,
  )
})

test('the server’s count of picks wins once there is a quote', () => {
  expect([legsOf(null, 4), legsOf(quote, 4)]).toEqual([4, 3])
})

// One pick without a second team gives the error about the number of picks, so that check comes
// before the one about teams.
test.each([
  [2, true, 'default', 'nba', undefined],
  [2, false, 'default', 'nba', 'invalidTeams'],
  [2, false, 'default', 'pga', 'invalidGolfers'],
  [1, false, 'default', 'nba', 'standardLegs'],
  [1, true, 'flex', 'nba', 'coverageLegs'],
  [7, true, 'default', 'nba', 'standardMaxLegs'],
  [7, true, 'flex', 'nba', 'coverageMaxLegs'],
  // The review closes.
  [0, false, 'default', 'nba', undefined],
] as const)(
  '%d picks, two teams %s, %s, %s',
  (count, hasTeams, prizeType, league, text) => {
    const pick = {__typename: 'MultiLinePlayerSectionType'}
    const problem = entryProblem(
      {count, minLegs: 2, maxLegs: 6},
      {
        hasTeams,
        prizeType,
        selectionsData: {q: {...pick, playerImage: {league}}},
      },
    )
    expect(problem?.i18nKey).toBe(
      text && `pickSelection.multiLineReviewEntry.errors.${text}`,
    )
  },
)

// The string '10', 0.5 and null drop out and the rest is sorted, so 5000 and 1000 become 1000 and
// 5000. A maximum of 1500 leaves room for 1000 alone, and the list is then empty, as it is for a
// bare string.
test.each([
  [[1000, 2000, 5000], 2000, [1000, 2000]],
  [[1000, 2000, 5000], 1500, []],
  [[5000, '10', 1000, 0.5, null], 10_000, [1000, 5000]],
  ['1000', 10_000, []],
])('of the fees %j with at most %d, %j can be chosen', (fees, max, pills) => {
  expect(feePills(fees, max).map(Number)).toEqual(pills)
})

test('payouts run from all correct down, or the lack of them is explained', () => {
  expect(payoutLines(quote).map(line => line.correctAnswers)).toEqual([3, 2])
  const reasons = [2, 3, 7].map(count =>
    String(noPayoutText('flex', {count, minLegs: 3, maxLegs: 6}).i18nKey),
  )
  // Against limits of 3 and 6, 2 picks are too few and 7 too many, while 3 are allowed but have no
  // payout.
  expect(reasons.map(key => key.split('.').at(-1))).toEqual([
    'flexLegs',
    'flexPayout',
    'maxLegs',
  ])
})
