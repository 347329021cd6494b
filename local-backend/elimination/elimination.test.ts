/** @jest-environment node */
import {startTestBackend} from '../testing/client'

const server = startTestBackend()
afterAll(server.close)

const contestId = 'contest-mirell'

/**
 * Signs a player in and gives back a function that sends one GraphQL operation with that player's
 * token.
 */
async function signIn() {
  const {accessToken: token, userId} = await server.signIn()
  // These ids go with each operation. A test's own variables are spread after them, so passing
  // userId replaces just that one. The entry id is put together as entryId in records.ts does it,
  // and has to stay in step with it.
  const known = {
    contestId,
    userId,
    groupId: 'pelto-everyone',
    entryId: `${contestId}-entry-${userId}`,
  }
  return async (operationName: string, variables: object = {}) => {
    const answer = await server.call('POST', '/elimination/graphql', {
      token,
      body: {
        query: `query ${operationName}`,
        operationName,
        variables: {...known, ...variables},
      },
    })
    // A refused operation has no data, so its errors come back instead and a test can match on
    // their messages.
    return answer.body.data ?? answer.body.errors
  }
}

test('a game from the reservation to its winners', async () => {
  const ask = await signIn()
  const direct = async (step: string, body?: object) =>
    (await server.call('POST', `/control/elimination/${step}`, {body})).status
  const pick = (round: number, side: string) =>
    ask('submitAnswer', {
      questionId: `${contestId}-flip-${round}`,
      choiceId: `${contestId}-flip-${round}-${side}`,
    })

  const reserved = await ask('reserveContestEntry')
  expect(await ask('reserveContestEntry')).toEqual(reserved)
  await direct('waiting-room', {rivals: 4})
  await direct('flip')
  // openRound refuses a new round while the last one is not resolved.
  expect(await direct('flip')).toBe(400)

  // The first pick stands, and none counts once the round is locked.
  await pick(1, 'heads')
  const {submitAnswer} = await pick(1, 'tails')
  expect(submitAnswer.newAnswers).toMatchObject([
    {selection: {choiceId: `${contestId}-flip-1-heads`}, scoring: null},
  ])
  // Of the four rivals, rival-0 and rival-2 took heads and the other two tails. Heads therefore
  // leaves those two and the player, with one point each.
  await direct('resolve', {result: 'heads'})
  await direct('flip')
  await direct('lock')
  expect(await pick(2, 'heads')).toMatchObject([
    {message: 'This round is locked'},
  ])
  // Of the two rivals left, rival-0 now has heads and rival-2 tails, and the player's pick was
  // refused. Tails leaves rival-2 alone with 2 points, while rival-0 and the player go out with 1.
  await direct('resolve', {result: 'tails'})

  expect((await ask('getEntry')).getContestEntry.entryStillAlive).toBe(false)
  const {contest} = await ask('getContest')
  expect(contest).toMatchObject({
    status: 'active',
    entriesCount: 5,
    currentTopScore: 2,
    previousTopScore: 1,
    lastCompletedPass: '2',
  })
  const group = async (score: string) =>
    (await ask('getLeaderboard', {score, count: '25'})).leaderboard
  expect(await group('2')).toMatchObject({count: 1, winnings: 250_000})
  expect((await group('1')).count).toBe(2)
})

test('each whole game is a contest of its own, in which whoever waits for it takes part', async () => {
  const ask = await signIn()
  await server.call('POST', '/control/reset')
  await ask('reserveContestEntry')
  const play = async () =>
    (await server.call('POST', '/control/elimination/play')).body.link
  expect(await play()).toMatch(/\/contest-mirell$/)
  expect((await ask('getEntry')).getContestEntry.entryStillAlive).toBe(true)

  expect(await play()).toMatch(/\/contest-mirell-2$/)
  // The id sent by default still names the first game, which is now found among the earlier ones.
  expect((await ask('getContest')).contest.status).toBe('closed')
  const next = await ask('getContest', {contestId: 'contest-mirell-2'})
  expect(next.contest.status).toBe('upcoming')
})

test('a step by hand ends the playing by itself', async () => {
  await server.call('POST', '/control/reset')
  // The pause of 0.2 seconds is shorter than the wait of 500 milliseconds below, so a playing that
  // still ran would have moved on by then.
  const soon = {hostStartSeconds: 0, answerSeconds: 0, pauseSeconds: 0.2}
  await server.call('POST', '/control/elimination/play', {body: soon})
  await server.call('POST', '/control/elimination/flip')
  await new Promise(resolve => setTimeout(resolve, 500))
  // For arrays toMatchObject compares the length too, so this asks for exactly one round, still
  // open.
  expect(server.backend.world.elimination.rounds).toMatchObject([
    {status: 'available'},
  ])
})

test('who is left with the best score is paid, once', async () => {
  const ask = await signIn()
  await server.call('POST', '/control/reset')
  await ask('reserveContestEntry')
  const wallet = server.backend.world.fantasy.wallets.get('player-1')!
  // The number is taken out before the steps, because the same wallet object is read again after
  // them.
  const {cash} = wallet
  // The second end must not pay again: two payments would make the difference 500_000.
  for (const step of ['end', 'end', 'close']) {
    await server.call('POST', `/control/elimination/${step}`)
  }
  expect(wallet.cash - cash).toBe(250_000)
})

test.each([
  ['getContest', 'groupId', 'Group else not found'],
  ['getEntry', 'groupId', 'Group else not found'],
  ['getEntry', 'userId', 'That is another player'],
  ['getAnswers', 'entryId', 'Entry else of this player not found'],
  ['submitAnswer', 'entryId', 'Entry else of this player not found'],
  ['reserveContestEntry', 'groupId', 'Group else not found'],
  ['getLeaderboard', 'groupId', 'Group else not found'],
])('%s refuses another %s', async (operationName, name, message) => {
  const ask = await signIn()
  // With an entry in place, a wrong entryId is refused because it does not match, not because the
  // player has no entry.
  await ask('reserveContestEntry')
  // These fill the fields that the schemas require, so the refusal comes from the one replaced id.
  // submitAnswer checks the entry before the question and the choice, so 'q' and 'c' are not
  // looked up.
  const others = {questionId: 'q', choiceId: 'c', score: '0', count: '1'}
  const refusal = await ask(operationName, {...others, [name]: 'else'})
  expect(refusal).toMatchObject([{message}])
})
