/*
 * Checks the way of standings to the screen: their scores are formatted as money, memberships are
 * joined to them, and the result is turned into table columns, with a column for each placement.
 */
import type {Standing} from '@services/shared/records'
import {LeaderboardUtil, StandingUtils} from './standings'

const header = (key: string) => [{label: key, key, type: 'text'}]
const headerLabels = {
  users: header('users'),
  totals: header('totals'),
  winLossTie: header('winLossTie'),
  scores: header('scores'),
}

// `sortableScore` must keep the raw cents beside the text, since "$123" no longer tells 12,345
// from 12,300.
test('scores become money once, however often they pass', () => {
  const standings: Standing[] = [12_345, -2550, 75, undefined].map(
    (totalScore, place) => ({memberId: `${place}`, totalScore}),
  )
  // Frozen at its top level, so replacing `leaderboard` on the received object itself would throw.
  const received = Object.freeze({leaderboard: {details: {standings}}})
  const once = LeaderboardUtil.formatLeaderboardQueryResult(received)
  // The result is the leaderboard without its wrapper, so it is wrapped again for the second pass.
  const twice = LeaderboardUtil.formatLeaderboardQueryResult({
    leaderboard: once,
  })
  expect(twice).toEqual(once)
  expect(
    twice?.details?.standings?.map(({totalScore, sortableScore}) => [
      totalScore,
      sortableScore,
    ]),
  ).toEqual([
    ['$123', 12_345],
    ['-$25', -2550],
    ['$0.75', 75],
    ['$0', undefined],
  ])
  expect(LeaderboardUtil.formatLeaderboardQueryResult({})).toBeUndefined()
})

// The memberships include an undefined one, which must be passed over, and none for "gone", whose
// row has to stay in the table without a name.
test('standings as a table', () => {
  const standings = StandingUtils.combineStandingsAndMemberships({
    standings: [
      {
        memberId: 'm1',
        userId: 'u1',
        place: 0,
        totalPoints: 12,
        totalScore: '$123',
        record: {wins: 3, losses: 2},
        placements: {0: 2, 2: 1},
      },
      {
        memberId: 'gone',
        record: {wins: 3, losses: 2, ties: 0},
        placements: {1: 4, 2: 5},
      },
    ],
    memberships: [
      undefined,
      {_id: 'm1', groupId: 'g', userId: 'u1', displayName: 'Birdies'},
    ],
  })
  const table = StandingUtils.transformStandingsForTableDisplay({
    standings,
    headerLabels,
  })
  expect(table.users.values.map(({username}) => username)).toEqual([
    'Birdies',
    undefined,
  ])
  // Missing ties are left out of the record, while 0 ties are written.
  expect(table.winLossTie.values).toEqual(['3 - 2', '3 - 2 - 0'])
  // Placement keys count from 0, so key 2 is headed "3rd". A column holds just the counts that
  // exist, in the order of the standings: both have a third place, 1 and 5, but only the first has
  // a "1st".
  expect(
    StandingUtils.getPlacementsFromStandings(table).map(column => [
      column.header[0]?.label,
      column.header[0]?.key,
      column.values,
    ]),
  ).toEqual([
    ['1st', 'placements.0', [2]],
    ['2nd', 'placements.1', [4]],
    ['3rd', 'placements.2', [1, 5]],
  ])
})
