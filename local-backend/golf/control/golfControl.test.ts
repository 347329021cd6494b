/** @jest-environment node */
import {startTestBackend} from '../../testing/client'
import {golfPlayer, listenTo} from '../testing'

/**
 * One server serves all tests in turn. The reset before each test brings the world back to its
 * seed, so the rounds and pass numbers expected below do not depend on the order of the tests.
 */
const server = startTestBackend()
afterAll(() => server.close())
beforeEach(() => server.call('POST', '/control/reset'))

/**
 * Returns the body for refusals too, so a test can match the error code without catching anything.
 */
const step = async (name: string, body?: object) =>
  (await server.call('POST', `/control/golf/${name}`, {body})).body

const contest = async (id = 'golf-6') => {
  const player = await golfPlayer(server)
  return (await player.get(`/api/v2/contests/${id}`)).contest
}

test('a live question is opened, answered by a player and scored', async () => {
  const events = listenTo(server)
  const {questionId} = await step('live-question', {seconds: 30})
  expect(events.last('questionUpdated')).toEqual({
    contestId: 'golf-6',
    questionId,
  })
  // Nobody started the round: opening a live question does that when the contest is not yet
  // playing.
  expect((await contest()).extendedFields.bettingState).toBe('liveBetting')

  const player = await golfPlayer(server)
  // The entry is read before the bet, so its score is the base for the comparison at the end.
  const {_id, scoring} = await player.entry('golf-6')
  const selection = {
    questionId,
    choiceId: `${questionId}-c1`,
    amountRisked: 10_000,
  }
  const bet = () =>
    player.call('POST', `/api/v1/contests/golf-6/entries/${_id}/wagers`, {
      selections: [selection],
    })
  await bet()
  // One second past the 30 that the question stays open. The same bet that went through before is
  // now refused.
  server.pass(31_000)
  expect(await bet()).toMatchObject({code: 'contest.18'})

  await step('answer-question', {questionId, answer: 0})
  expect(events.last('leaderboardCreatedEvent')).toEqual({
    contestId: 'golf-6',
    pass: 2,
    scoreboardUpdated: true,
    changedQuestionIds: [questionId],
  })
  const after = await player.entry('golf-6')
  // A stake of 10,000 at 3/2 wins 15,000. The refused second bet must not count, or the gain would
  // differ.
  expect(after.scoring.score).toBe(scoring.score + 15_000)
})

test('the end of a round settles its bets and opens the next one', async () => {
  const player = await golfPlayer(server)
  // Collects the distinct statuses of one round's questions, so a set with a single entry proves
  // that they all share it. Questions on the whole tournament have no roundIndex and drop out.
  const labelled = async (roundIndex: number) => {
    const {questions} = await player.get('/api/v2/contests/golf-6/questions')
    const ofRound = questions.filter(
      (question: {extendedFields: {roundIndex?: number}}) =>
        question.extendedFields.roundIndex === roundIndex,
    )
    return new Set(ofRound.map(({status}: {status: string}) => status))
  }
  expect(await labelled(2)).toEqual(new Set(['available']))
  await step('finish-round')
  expect(await labelled(2)).toEqual(new Set(['resolved']))
  expect(await labelled(3)).toEqual(new Set(['available']))
  // Betting on the tournament winner locks with round 2, while the new questions of round 3 keep
  // the single round list active.
  expect(await contest()).toMatchObject({
    lastCompletedPass: 2,
    extendedFields: {
      bettingState: 'preLiveBetting',
      roundIndex: 3,
      sectionInfo: {
        fullTournamentWinner: {status: 'inactive'},
        singleRoundWinner: {status: 'active'},
      },
    },
  })
})

test('a contest closes with its royales, and the next one is on', async () => {
  const events = listenTo(server)
  expect(await step('close-contest')).toEqual({
    contestId: 'golf-6',
    nextContestId: 'golf-8',
  })
  // The order counts: both royales report their new status before the contest is announced as
  // processed.
  expect(events.names('group')).toEqual([
    'groupStatusUpdated',
    'groupStatusUpdated',
    'processedContestClosed',
  ])
  expect(events.last('contestStatusUpdated')).toEqual({
    contestId: 'golf-8',
    newStatus: 'upcoming',
  })
  const player = await golfPlayer(server)
  const {scoring} = await player.entry('golf-6')
  // With every bet settled, nothing is left to gain or lose.
  expect(scoring).toMatchObject({maxFutureGain: 0, maxFutureLoss: 0})
  expect((await contest()).status).toBe('closed')
  // No contest is active after the close, so the step falls back to the first upcoming one. That
  // is golf-7, although golf-8 has just been opened as well.
  expect(await step('start-round')).toEqual({contestId: 'golf-7'})
  expect((await contest('golf-7')).status).toBe('active')
})

test('a season that is played to its end has a champion', async () => {
  // Each call names no contest and closes the one that is on, so seven calls lead from golf-6
  // through golf-12.
  for (let week = 6; week <= 12; week++) await step('close-contest')
  const player = await golfPlayer(server)
  const {group} = await player.get('/api/v2/groups/league-green')
  expect(group.status).toBe('seasonCompleted')
  const {matchups} = await player.get(
    '/api/v2/groups/league-green/matchups/contests/golf-12',
  )
  expect(matchups).toHaveLength(1)
  const {HomeGroupCardControl} = await player.ask('getLeagueCards')
  // Who wins is left open; the name only has to contain a word character.
  expect(HomeGroupCardControl.groupCards[1].cardBody).toMatchObject({
    bodyTypeVariant: 'winner',
    winner: {displayName: expect.stringMatching(/\w/)},
  })
})

test('a league without playoffs ends with its regular season', async () => {
  const {world} = server.backend
  const league = world.golf.groups.get('league-green')!
  // The schedule is changed in the world itself before the close, which makes golf-6 the last
  // contest of the season.
  league.schedule = {regularSeasonSchedule: ['golf-6'], playoffSchedule: null}
  await step('close-contest')
  const player = await golfPlayer(server)
  const {group} = await player.get('/api/v2/groups/league-green')
  expect(group.status).toBe('seasonCompleted')
  const {matchups} = await player.get('/api/v2/groups/league-green/matchups')
  expect(matchups).toHaveLength(14)
})

test('somebody else joins a league', async () => {
  const events = listenTo(server)
  const joining = {groupId: 'league-backnine', email: 'ace20@pelto.test'}
  await step('join', joining)
  // Checked before the second attempt, which is refused because the account is already a member.
  expect(events.names('group')).toEqual(['membershipCreated'])
  expect(await step('join', joining)).toMatchObject({code: 'usr.58'})
})

// The columns are the state, the round asked for and the round reached. The seed stands at round
// 2, as the third row shows when no round is named. After the last round the index stays at 4.
test.each([
  ['preLiveBetting', 4, 4],
  ['liveBetting', 3, 3],
  ['liveBetting', undefined, 2],
  ['postBetting', undefined, 4],
])('the tournament plays on to %s of round %s', async (state, round, at) => {
  expect(await step('betting', {state, round})).toMatchObject({round: at})
  expect((await contest()).extendedFields).toMatchObject({
    bettingState: state,
    roundIndex: at,
  })
})
