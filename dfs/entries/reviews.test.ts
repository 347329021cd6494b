/*
 * Runs the review hooks of a pick'em contest and of the wheel against a local backend. The helper
 * signs in, loads the board, makes two picks and waits until the multipliers and the fee limit are
 * there. The tests then change a pick, the teams or the fee, or let the backend refuse, and check
 * whether an entry can be placed, what it pays and which error is told.
 */
import {useReviewEntry} from '@dfs/contests/multiLine/review/useReviewEntry'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useGetMultiLineContest} from '@dfs/useCases/contests/useGetMultiLineContest'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {useMakePickEmSelection} from '@dfs/useCases/contests/useMakePickEmSelection'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {useWheelsReview} from '@dfs/wheels/review/useWheelsReview'
import {permissions} from '@platform/permissions'
import {act, waitFor} from '@testing-library/react-native'
import Decimal from 'decimal.js'

const server = withLocalBackend()

type Contest = readonly [
  name: string,
  id: string,
  ContestRenderTypes,
  typeof useReviewEntry | typeof useWheelsReview,
]
const contests: Contest[] = [
  ['pick’em', 'contest-pick-em', 'multiLine', useReviewEntry],
  ['the wheel', 'contest-rondel', 'wheels', useWheelsReview],
]

/** Two picks, and their review over them with a fee of $5. */
async function review(
  [, contestId, contestRenderType, useReview]: Contest,
  teamOf = (athlete: string) => athlete,
) {
  const contest = {contestId, contestRenderType}
  const questionOf = (athlete: string) => `${contestId}-nba-${athlete}-points`
  // By default the athlete's name doubles as the team id, so the two picks belong to two teams.
  // The test about one team passes a constant instead.
  const rowOf = (athlete: string) => ({
    ...contest,
    questionId: questionOf(athlete),
    sportdataKeys: [athlete],
    selectionData: {teamId: teamOf(athlete)},
  })
  await server.signIn()
  // One render holds the board, the picks and the review, so a pick made through one hook shows in
  // the others.
  const {result} = renderUseCase(() => ({
    board: useGetMultiLineContest(contest),
    quote: useGetMultiLineMultipliers(contest),
    delaney: useMakePickEmSelection(rowOf('delaney')),
    whitlock: useMakePickEmSelection(rowOf('whitlock')),
    review: useReview({...contest, componentId: 'review'}),
  }))
  await act(() => result.current.board.fetchContest())
  const pick = (athlete: 'delaney' | 'whitlock', side = 'over') =>
    act(() =>
      result.current[athlete].selectChoice({
        choiceId: `${questionOf(athlete)}-2-${side}`,
        multiplier: 1.8,
      }),
    )
  pick('delaney')
  pick('whitlock')
  const {current} = result
  await waitFor(() => expect(result.current.quote.rawMultipliers).toBeTruthy())
  act(() => current.review.fee.choose(new Decimal(500)))
  await waitFor(() => {
    const {fee} = result.current.review
    expect([fee.mayBePaid, fee.maxEntryFee > 0]).toEqual([true, true])
  })
  return {
    pick,
    // Functions, not values: each render replaces result.current, and a value taken now would go
    // stale.
    review: () => result.current.review,
    canPlace: () => result.current.review.canPlace,
  }
}

test.each(contests)(
  'an entry to %s can be placed only for what its picks pay now',
  async (...contest) => {
    const {pick, canPlace} = await review(contest)
    await waitFor(() => expect(canPlace()).toBe(true))
    pick('whitlock', 'under')
    // Checked without waiting, because the entry must be barred from the moment the pick changes
    // until the new multipliers arrive.
    expect(canPlace()).toBe(false)
    await waitFor(() => expect(canPlace()).toBe(true))
  },
)

test.each(contests)(
  'players of one team make no entry to %s',
  async (...contest) => {
    const {canPlace} = await review(contest, () => 'hawks')
    // The helper has already waited for the multipliers and a payable fee, so their absence can't
    // be what bars the entry.
    expect(canPlace()).toBe(false)
  },
)

test('beside a fee stands what an entry of that fee pays', async () => {
  const {review: shown} = await review(contests[0]!)
  // Amounts are in cents: 500 × 3.2 = 1600, or $16 for a fee of $5.
  expect(shown()).toMatchObject({
    quote: {maxMultiple: 3.2},
    payout: new Decimal(1600),
  })
  // More can't be staked.
  act(() => shown().fee.choose(new Decimal(50_000)))
  // 32,000 / 3.2 = 10,000, so the stake of 50,000 was cut to 10,000 before the payout was worked
  // out. Uncut it would pay 160,000.
  expect(shown()).toMatchObject({payout: new Decimal(32_000)})
})

test.each(contests)(
  'an entry to %s that is refused for picks that are all there tells the reason',
  async (...contest) => {
    jest.spyOn(permissions, 'check').mockResolvedValue('granted')
    const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    const {review: shown, canPlace} = await review(contest)
    await waitFor(() => expect(canPlace()).toBe(true))
    const path = '*/v5/contests/*/entries'
    // Refuses a single request, so the code that is told below can be traced to this one answer.
    server.backend.faults.add({path, status: 400, code: 'contest.18', times: 1})
    act(() => shown().placeEntry())
    await waitFor(() => expect(tell).toHaveBeenCalled())
    // Compares the whole list of calls, so a second alert would fail the test as well.
    expect(tell.mock.calls).toEqual([
      [expect.objectContaining({errorCode: 'contest.18'})],
    ])
    jest.restoreAllMocks()
  },
)
