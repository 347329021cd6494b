/*
 * Checks the arithmetic of odds and stakes without drawing anything. Amounts are whole cents, and
 * the cases gather around the edges: fractions, missing odds, limits and balances below the usual
 * least.
 */
import {getOddsInfo} from './oddsInfo'
import {
  firstStake,
  lessStake,
  lowBalance,
  moreStake,
  stakeAt,
  stakeRange,
} from './stakes'

// 57/50 times 100 comes to just under 114 in floating point, so cutting it off gives +113, and the
// win is 11399 for the same reason.
test.each([
  [{num: 5, denom: 2}, '+250', 10_000, 25_000],
  [{num: 1, denom: 1}, '+100', 10_000, 10_000],
  [{num: 4, denom: 5}, '-125', 10_000, 8000],
  [{num: 2, denom: 3}, '-150', 10_000, 6666],
  [{num: 3, denom: 10}, '-333', 10_000, 3000],
  [{num: 23, denom: 20}, '+114', 10_000, 11_500],
  [{num: 57, denom: 50}, '+113', 10_000, 11_399],
  [{num: 0, denom: 5}, '0', 10_000, 0],
  [{num: 5}, '0', 10_000, 0],
  [{}, 'N/A', 0, 0],
  [undefined, 'N/A', 0, 0],
])('odds of %j read %s', (odds, oddsText, defaultWager, defaultWin) => {
  expect(getOddsInfo({odds})).toMatchObject({
    oddsText,
    defaultWager,
    defaultWin,
  })
})

test.each([
  [undefined, true],
  [0, true],
  [99, true],
  [100, false],
])('a balance of %s cents is too low: %s', (balance, isLow) => {
  expect(lowBalance(balance)).toBe(isLow)
})

/** From the first stake to the last, by the plus button. */
function stakesFor(balance: number, limit?: number): number[] {
  const range = stakeRange(balance, limit)
  const stakes = [firstStake(balance, range.min)]
  // The push runs after the body, so each new stake is added, the last included. The loop ends
  // because moreStake stops exactly at the most.
  for (let stake = stakes[0] ?? 0; stake !== range.max; stakes.push(stake)) {
    stake = moreStake(stake, range)
  }
  return stakes
}

test.each([
  [5000, undefined, [1000, 2000, 3000, 4000, 5000]],
  [10_001, undefined, [10_000, 10_001]],
  [25_000, undefined, [10_000, 20_000, 25_000]],
  // Less than the usual least: all or nothing.
  [450, undefined, [450]],
  [450, 2000, [450, 1450, 2000]],
  [100_000, 20_000, [10_000, 20_000]],
  // Whether more than the balance is taken is up to the server.
  [20_000, 30_000, [10_000, 20_000, 30_000]],
  [20_000, 500, [500]],
])('of %s cents with a limit of %s one can stake %j', (balance, limit, all) => {
  expect(stakesFor(balance, limit)).toEqual(all)
})

test('less is never below the least', () => {
  const range = stakeRange(25_000, undefined)
  expect(lessStake(25_000, range)).toBe(15_000)
  // A full step down would give 5000, so the least holds.
  expect(lessStake(15_000, range)).toBe(10_000)
})

// At 0.95 the wanted stake is 24250: the most is 750 away and the nearest step, 20000, is 4250
// away, so the most wins.
test.each([
  [-0.2, 10_000],
  [0.3, 10_000],
  [0.7, 20_000],
  [0.8, 20_000],
  [0.95, 25_000],
  [1, 25_000],
  [1.4, 25_000],
])('at %s of the track the stake is %s', (share, stake) => {
  expect(stakeAt(share, stakeRange(25_000, undefined))).toBe(stake)
})
