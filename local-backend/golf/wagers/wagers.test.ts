/** @jest-environment node */
import {startTestBackend} from '../../testing/client'
import {golfPlayer, listenTo} from '../testing'

const server = startTestBackend()
afterAll(() => server.close())
// The tests share one server, so bets and passed hours would reach the next test without this.
beforeEach(() => server.call('POST', '/control/reset'))

const HOUR = 60 * 60 * 1000

/** A matchup of the second round, which takes bets. */
async function openChoice(player: Awaited<ReturnType<typeof golfPlayer>>) {
  const {contests} = await player.ask('GetQuestions', {
    ids: ['golf-6'],
    questionLabels: ['singleRoundMatchups'],
    questionStatuses: ['available'],
  })
  // The first choice of the first question will do. If no question is open, this line throws,
  // before any bet is sent.
  const [{_id: questionId, choices}] = contests[0].questions
  const [{_id: choiceId, choiceData}] = choices
  // The odds are those just read, so the bet passes the comparison in `wagerFor`. The stake is in
  // cents.
  return {questionId, choiceId, odds: choiceData.odds, amountRisked: 20_000}
}

test('a bet changes balance, leaderboard and recent bets', async () => {
  const player = await golfPlayer(server)
  const before = await player.entry('golf-6')
  const selection = await openChoice(player)
  const url = `/api/v1/contests/golf-6/entries/${before._id}/wagers`
  const {updatedEntry} = await player.call('POST', url, {
    selections: [selection],
    eventInfo: {},
  })
  // The stake moves from one amount to the other: the balance falls by 20_000 and the possible
  // loss grows by as much.
  const {balance, maxFutureLoss} = before.scoring
  expect(updatedEntry.scoring).toMatchObject({
    balance: balance - 20_000,
    maxFutureLoss: maxFutureLoss + 20_000,
  })
  expect(updatedEntry.scoring.questionScores).toHaveProperty(
    selection.questionId,
  )

  const board =
    '/api/v4/contests/golf-6/leaderboards/entryList/league-fairway/1/p/page/1/count/10/trackingData/0/leaderboard.json'
  const {leaderboard} = await player.get(board)
  // Only the first ten rows are asked for. A player further down would leave `row` undefined, and
  // the test would fail there.
  const row = leaderboard.users.find(
    ({userId}: {userId: string}) => userId === player.userId,
  )
  expect(row.scoring.balance).toBe(balance - 20_000)

  // It is newer than the last pass: only the player's own list has it.
  const group = '/api/v1/wagers/contests/golf-6/groups/league-fairway'
  // The bet was placed after pass 1, so `1 >= 1` puts it in this list, while `1 < 1` keeps it out
  // of the groupings below.
  const recent = await player.get(
    `${group}/users/${player.userId}/createdSincePass/1`,
  )
  // This list runs from old to new, so the bet just placed is its last.
  expect(recent.wagers.at(-1)).toMatchObject(selection)
  const grouped = await player.get(
    `${group}/passes/1/p/page/1/count/50/userIds/groupings.json`,
  )
  // The question must be missing altogether, so this also relies on nobody in the group having bet
  // on it before the pass.
  expect(grouped.wagerGroupings).not.toContainEqual(
    expect.objectContaining({questionId: selection.questionId}),
  )
})

// Each row has a name, the fields that spoil a good selection, and the expected code. The first
// row fails on the total in `placeWagers`; the others fail in `wagerFor`, before any sum is made.
test.each([
  ['more than there is', {amountRisked: 10_000_000}, 'contest.43'],
  ['nothing', {amountRisked: 0}, 'contest.34'],
  ['half a cent', {amountRisked: 100.5}, 'contest.34'],
  ['at better odds', {odds: {num: 100, denom: 1}}, 'contest.14'],
  ['on nobody', {choiceId: 'nobody'}, 'contest.14'],
  ['on a scored question', {questionId: 'golf-6-q6'}, 'contest.18'],
])('a bet of %s is refused and costs nothing', async (_, wrong, code) => {
  const player = await golfPlayer(server)
  const {_id, scoring} = await player.entry('golf-6')
  const good = await openChoice(player)
  const url = `/api/v1/contests/golf-6/entries/${_id}/wagers`
  // The good selection comes first on purpose: if wagers were added one by one, it would stay
  // behind when the second is refused, and the balance would differ.
  const answer = await player.call('POST', url, {
    selections: [good, {...good, ...wrong}],
  })
  expect(answer.code).toBe(code)
  expect((await player.entry('golf-6')).scoring).toEqual(scoring)
})

test('nobody bets for somebody else, or after the round has started', async () => {
  const player = await golfPlayer(server)
  const other = await golfPlayer(server, 'ace1@pelto.test')
  const {_id} = await player.entry('golf-6')
  const selections = [await openChoice(player)]
  const url = `/api/v1/contests/golf-6/entries/${_id}/wagers`
  // The token is another player's while the path names the first player's entry; the selections
  // themselves are good.
  expect(await other.call('POST', url, {selections})).toMatchObject({
    status: 403,
  })
  server.pass(17 * HOUR)
  // A new sign-in, so that the answer doesn't depend on whether the first token outlives the 17
  // hours.
  const late = await golfPlayer(server)
  // The code is that of a closed question, not `contest.30`: the contest itself still takes bets.
  expect(await late.call('POST', url, {selections})).toMatchObject({
    code: 'contest.18',
  })
})

test('the first bet enters the player in all leagues, once', async () => {
  // Listening has to start before the bet, or its event would be missed.
  const events = listenTo(server)
  const player = await golfPlayer(server, 'ace28@pelto.test')
  const selections = [await openChoice(player)]
  const enter = (...groupIds: string[]) =>
    player.call('POST', '/api/v5/contests/golf-6/entries', {
      selections,
      groupIds,
    })
  // This refusal must leave no entry behind, or the accepted call below would get `contest.25`
  // instead.
  expect(await enter('league-fairway')).toMatchObject({code: 'contest.29'})

  await player.join('246810')
  // The balance expected below is what 250_000 leaves after the stake of 20_000.
  const {createdEntry} = await enter('league-backnine')
  expect(createdEntry).toMatchObject({
    type: 'wagering',
    scoring: {balance: 230_000},
  })
  expect(events.last('entriesCountUpdated')).toMatchObject({
    contestId: 'golf-6',
    // Four members play already.
    entriesCountByGroup: {'league-backnine': 5},
  })
  // The very call that succeeded above is refused the second time, since the entry now exists.
  expect(await enter('league-backnine')).toMatchObject({code: 'contest.25'})
})
