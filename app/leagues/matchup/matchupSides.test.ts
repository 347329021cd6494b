/*
 * Checks which source each figure comes from and whose wagers are viewed first. The sample values
 * differ by source, so a wrong choice shows up in the result.
 */
import type {LeagueScheduleRow, ScheduleSide} from '@app/domain/scheduleRows'
import {firstViewed, matchupSides} from './matchupSides'
import type {MatchupParams} from './params'

const side = (userId: string): ScheduleSide => ({
  userId,
  displayName: userId,
  rank: 3,
  score: 0,
  isMe: false,
})
/**
 * Ann is on top and thus the left one, Bob is the right one.
 */
const row: LeagueScheduleRow = {
  id: 'm',
  contestId: 'c',
  isPlayoff: false,
  startDate: '',
  status: 'scheduled',
  top: side('ann'),
  bottom: side('bob'),
}
/**
 * Unlike any score in the entries, so that the card's own scores can be told apart.
 */
const params: MatchupParams = {
  matchupId: 'm',
  contestId: 'c',
  contestStatus: 'active',
  topScore: 111,
  bottomScore: 222,
}
/**
 * Ann has an entry in tournament c. Bob's only one belongs to b, so he must count as having none.
 */
const known = {
  row,
  params,
  entries: [
    {
      _id: 'e',
      userId: 'ann',
      contestId: 'c',
      scoring: {score: 500, balance: 700, maxFutureGain: 30, maxFutureLoss: 20},
      winnings: {winningsByGroup: {g: {place: 0}}},
    },
    // Last week's.
    {
      _id: 'old',
      userId: 'bob',
      contestId: 'b',
      scoring: {score: 9, balance: 9},
    },
  ],
  league: {_id: 'g', type: 'matchup'} as const,
  currentContest: {
    _id: 'c',
    status: 'active',
    contestData: {defaultBalance: 1000},
  } as const,
}

test('a running matchup shows the entries of its own tournament', () => {
  // Ann's place 0 becomes rank 1, and her amounts come from her entry. Bob keeps rank 3 and score
  // 0 from the row, and his balance is the default of 1000, not the 9 of his old entry.
  expect(matchupSides(known)).toMatchObject([
    {rank: 1, score: 500, balance: 700, toWin: 30, toLose: 20},
    {rank: 3, score: 0, balance: 1000, toWin: 0, toLose: 0},
  ])
})

test('a finished one keeps the scores of its card', () => {
  const closed = {...params, contestStatus: 'closed'} as const
  // The 500 in Ann's entry must not replace the 111 of the card.
  expect(matchupSides({...known, params: closed})).toMatchObject([
    {score: 111},
    {score: 222},
  ])
})

test('without its row both sides are empty', () => {
  // No entry belongs to an empty userId, so both sides get the default balance.
  expect(matchupSides({...known, row: undefined})).toMatchObject([
    {userId: '', rank: '-', balance: 1000},
    {userId: '', rank: '-', balance: 1000},
  ])
})

// Each row has the viewer, the bottom side and the expected id. Cleo plays in neither place and
// gets Bob, or Ann when there is nobody at the bottom.
test.each([
  ['ann', side('bob'), 'ann'],
  ['bob', side('bob'), 'bob'],
  ['cleo', side('bob'), 'bob'],
  ['cleo', {...side(''), userId: undefined}, 'ann'],
])('%s looks at the wagers of %j first', (myId, bottom, viewed) => {
  const sides = matchupSides({...known, row: {...row, bottom}})
  expect(firstViewed(sides, myId)).toBe(viewed)
})
