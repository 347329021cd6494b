import {useReviewEntry} from '@dfs/contests/multiLine/review/useReviewEntry'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {useGetMultiLineContest} from '@dfs/useCases/contests/useGetMultiLineContest'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {useMakePickEmSelection} from '@dfs/useCases/contests/useMakePickEmSelection'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {useWheelsReview} from '@dfs/wheels/review/useWheelsReview'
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
  const rowOf = (athlete: string) => ({
    ...contest,
    questionId: questionOf(athlete),
    sportdataKeys: [athlete],
    selectionData: {teamId: teamOf(athlete)},
  })
  await server.signIn()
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
  return {pick, canPlace: () => result.current.review.canPlace}
}

test.each(contests)(
  'an entry to %s can be placed only for what its picks pay now',
  async (...contest) => {
    const {pick, canPlace} = await review(contest)
    await waitFor(() => expect(canPlace()).toBe(true))
    pick('whitlock', 'under')
    expect(canPlace()).toBe(false)
    await waitFor(() => expect(canPlace()).toBe(true))
  },
)

test.each(contests)(
  'players of one team make no entry to %s',
  async (...contest) => {
    const {canPlace} = await review(contest, () => 'hawks')
    expect(canPlace()).toBe(false)
  },
)
