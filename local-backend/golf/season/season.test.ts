/** @jest-environment node */
import {startTestBackend} from '../../testing/client'
import {golfPlayer} from '../testing'

/**
 * The tests share one backend and its season; they only read from it, so their order does not
 * matter.
 */
const server = startTestBackend()
afterAll(() => server.close())

/**
 * An open wager has neither result nor score, but a maxFutureLoss equal to its stake. Once
 * decided, that loss is 0.
 */
type Scored = {wagerResult?: string; score?: number; maxFutureLoss: number}
type Wager = {wagerScore: Scored}

const sumOf = <Item>(items: Item[], value: (item: Item) => number) =>
  items.reduce((sum, item) => sum + value(item), 0)

test('one tournament is scored, one is on and one is next', async () => {
  const player = await golfPlayer(server)
  const {contests} = await player.get('/api/v4/contests?labels=golf')
  const statuses = contests.map(({status}: {status: string}) => status)
  // Index 4 to 7 are golf-5 to golf-8, around the current tournament at index 5.
  expect(statuses.slice(4, 8)).toEqual([
    'closed',
    'active',
    'upcoming',
    'shell',
  ])
})

test('balance and place of a player follow from the wagers', async () => {
  const player = await golfPlayer(server)
  const {_id, scoring, winnings} = await player.entry('golf-6')
  const path = `/api/v1/wagers/contests/golf-6/entries/${_id}`
  // The season gives this entry nine wagers: four for the results, two before the first round, a
  // live one and two for later. They fit on one page of 50, so the sums below are complete.
  const {wagers} = await player.get(`${path}/p/page/1/count/50`)
  const scores = wagers.map(({wagerScore}: Wager) => wagerScore) as Scored[]

  // Every way in which a bet can end, and one that is still open.
  expect(new Set(scores.map(({wagerResult}) => wagerResult))).toEqual(
    new Set(['won', 'lost', 'push', 'canceled', undefined]),
  )
  const won = sumOf(scores, ({score = 0}) => score)
  const atRisk = sumOf(scores, ({maxFutureLoss}) => maxFutureLoss)
  // A league entry starts with 250,000. With a score of -1,000 and 20,000 at risk the balance is
  // 229,000, since open stakes are taken off before they are decided.
  expect(scoring).toMatchObject({score: won, balance: 250_000 + won - atRisk})

  const board = '/api/v4/contests/golf-6/leaderboards/entryList/league-green/1'
  const paged = `${board}/p/page/1/count/25/trackingData/0/leaderboard.json`
  const {leaderboard} = await player.get(paged)
  // Places count from 0, so a place is also an index into the rows of the first page, which holds
  // 0 to 24.
  const place = winnings.winningsByGroup['league-green'].place
  expect(leaderboard.users[place]).toMatchObject({
    score: won,
    scoring: {balance: scoring.balance},
  })
})

test.each(['league-fairway', 'league-green', 'league-winter'])(
  'the standings of %s follow from its matchups',
  async id => {
    const player = await golfPlayer(server)
    const {matchups} = await player.get(`/api/v2/groups/${id}/matchups`)
    // Playoff matchups are left out, since the standings cover the regular season. Each remaining
    // matchup contributes the scoring of its members to one flat list.
    const results = matchups
      .filter(
        ({details}: {details: {isPlayoff: boolean}}) => !details.isPlayoff,
      )
      .flatMap(({scoring}: {scoring: object[]}) => scoring)
    const url = `/api/v2/groups/${id}/seasonLongLeaderboards/types/matchupStandings`
    const {leaderboard} = await player.get(url)

    for (const standing of leaderboard.details.standings) {
      const own = results.filter(
        ({memberId}: {memberId: string}) => memberId === standing.memberId,
      )
      const wins = own.filter(({result}: {result: string}) => result === 'won')
      expect(standing.record.wins).toBe(wins.length)
      // Points come from two sources, the matchup itself and the place: 2 and 3 in one matchup add
      // 5 to the total.
      const points = sumOf(
        own as {matchupPoints: number; placePoints: number}[],
        ({matchupPoints, placePoints}) => matchupPoints + placePoints,
      )
      expect(standing.totalPoints).toBe(points)
      expect(standing.totalScore).toBe(
        sumOf(own as {score: number}[], ({score}) => score),
      )
    }
  },
)

test('more than a page of players is on the leaderboard', async () => {
  const player = await golfPlayer(server)
  const page = (number: number) =>
    `/api/v4/contests/golf-6/leaderboards/entryList/league-green/1/p/page/${number}/count/25/trackingData/0/leaderboard.json`
  const counts = [1, 2].map(async number => {
    const {leaderboard} = await player.get(page(number))
    return leaderboard.users.length
  })
  // The league has 27 players, so the second page holds the two that do not fit on the first.
  // Promise.all keeps the order of the pages, whichever answer comes first.
  expect(await Promise.all(counts)).toEqual([25, 2])
})
