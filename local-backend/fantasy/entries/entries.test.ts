/** @jest-environment node */
import {startTestBackend} from '../../testing/client'

/**
 * All tests share this server; the reset before each one undoes the entries, locks and outcomes
 * that the test before it left in the world.
 */
const server = startTestBackend()
afterAll(() => server.close())
beforeEach(() => server.call('POST', '/control/reset'))

const PICK_EM = 'contest-pick-em'
const questionId = (contest: string, athlete: string, statistic = 'points') =>
  `${contest}-nba-${athlete}-${statistic}`

/** The line in the middle can be picked over and under. */
const over = (contest: string, ...athletes: string[]) =>
  Object.fromEntries(
    athletes.map(athlete => {
      // Index 2 has a chance of 0.52, between 0.4 and 0.6, so both sides are offered. The index is
      // part of the id before lines at or below zero are dropped, so the middle line keeps its 2.
      const id = questionId(contest, athlete)
      return [id, {choiceId: `${id}-2-over`}]
    }),
  )

/**
 * Signs the player in and returns helpers bound to that token, so a test can sign in somebody else
 * without affecting them.
 */
async function signedIn() {
  const {accessToken: token} = await server.signIn()
  const balance = async () => {
    const variables = {userId: 'player-1'}
    const {body} = await server.graphQL('UserBalance', variables, token)
    return body.data.balance as Record<string, number>
  }
  const groupIds = ['pelto-everyone']
  /** As what the picks are quoted, unless something else is given. */
  const enter = async (
    contest: string,
    more: {selections: object} & Record<string, unknown>,
  ) => {
    // Quotes first, as entering demands matching prizes. For selections that can't be quoted this
    // is undefined, and the entry is then refused for its selections, which are checked before the
    // prizes.
    const {prizesPerGroup} = await quote(contest, more.selections)
    // The given fields are spread last, so a test can replace the fee or the quote, even with
    // undefined.
    return server.call('POST', `/api/v5/contests/${contest}/entries`, {
      token,
      headers: {xpoint: 'here'},
      body: {groupIds, entryFee: '1000', prizesPerGroup, ...more},
    })
  }
  const quote = async (contest: string, selections: object) => {
    const url = `/api/v1/contests/${contest}/entries/prizes`
    const body = {groupIds, selections}
    return (await server.call('POST', url, {token, body})).body
  }
  const statusOf = async (contest: string, id: string) => {
    const url = `/api/v1/contests/${contest}/entries/${id}`
    return (await server.call('GET', url, {token})).body.entry.entryStatus
  }
  return {token, balance, enter, quote, statusOf}
}

/**
 * Two players of different teams: the smallest set of picks that this contest takes.
 */
const selections = over(PICK_EM, 'delaney', 'whitlock')

test('a paid entry is pending, then open, and costs its fee once', async () => {
  const {balance, enter, statusOf} = await signedIn()
  const before = await balance()
  const {body} = await enter(PICK_EM, {selections})
  const {_id} = body.createdEntry
  expect(await statusOf(PICK_EM, _id)).toBe('pending')
  // Moves the backend's time on, so that the booking which settles the entry runs.
  server.pass(500)
  expect(await statusOf(PICK_EM, _id)).toBe('open')
  // The bonus is spent first.
  expect(await balance()).toEqual({
    currentBalance: (before.currentBalance ?? 0) - 1000,
    bonusBalance: (before.bonusBalance ?? 0) - 1000,
    withdrawableBalance: before.withdrawableBalance,
  })
})

test('an entry pays whole cents, rounded down as the app does', async () => {
  const {enter} = await signedIn()
  // 103 times 3.2 is 329.6, so rounding to the nearest cent would give 330 and fail here.
  const {body} = await enter(PICK_EM, {selections, entryFee: '103'})
  // 3.2 times the fee.
  expect(body.createdEntry.header.payout).toMatchObject({
    additionalOptions: {payout: 329},
  })
})

test('a rejected entry gives the fee back', async () => {
  const {balance, enter, statusOf} = await signedIn()
  const before = await balance()
  // Set directly in the world before time passes, because the outcome is read when the entry is
  // settled.
  server.backend.world.fantasy.outcomes.entries = 'rejected'
  const {body} = await enter(PICK_EM, {selections})
  server.pass(500)
  expect(await statusOf(PICK_EM, body.createdEntry._id)).toBe('rejected')
  // Compares all the balances, so the bonus must come back as bonus and not as money to withdraw.
  expect(await balance()).toEqual(before)
})

test.each([
  ['one pick', {selections: over(PICK_EM, 'delaney')}, 'contest.122'],
  ['one team', {selections: over(PICK_EM, 'delaney', 'okafor')}, 'contest.124'],
  ['half a cent', {selections, entryFee: '1000.5'}, 'core.6'],
  ['a small fee', {selections, entryFee: '99'}, 'contest.112'],
  ['more than allowed', {selections, entryFee: '10001'}, 'contest.113'],
  ['an unknown choice', {selections: {a: {choiceId: 'b'}}}, 'contest.13'],
])('%s is refused and costs nothing', async (_, more, code) => {
  // Each row breaks one rule and expects the code of that rule, which also fixes the order of the
  // checks: a single pick fails for its number, not for lacking a second team.
  const {balance, enter} = await signedIn()
  const before = await balance()
  expect((await enter(PICK_EM, more)).body.code).toBe(code)
  expect(await balance()).toEqual(before)
})

test('an entry at odds that it wasn’t quoted is refused and costs nothing', async () => {
  const {balance, enter, quote} = await signedIn()
  const before = await balance()
  // From before a pick was added, say.
  const other = over(PICK_EM, 'delaney', 'whitlock', 'holt')
  const {prizesPerGroup} = await quote(PICK_EM, other)
  // Two wrong quotes: one made for three picks while two are entered, and none at all.
  for (const quoted of [prizesPerGroup, undefined]) {
    const {body} = await enter(PICK_EM, {selections, prizesPerGroup: quoted})
    expect(body.code).toBe('contest.195')
  }
  expect(await balance()).toEqual(before)
})

test('identical entries share one maximum fee', async () => {
  const {enter} = await signedIn()
  const wheel = {
    selections: over('contest-rondel', 'delaney', 'whitlock'),
    prizeType: 'wheels',
    entryFee: '6000',
  }
  // No time passes between the two, so the first entry is still pending and must count already.
  // Each fee fits by itself; the 12,000 together don't.
  expect((await enter('contest-rondel', wheel)).status).toBe(200)
  expect((await enter('contest-rondel', wheel)).body.code).toBe('contest.165')
})

test('nobody can pick who plays already', async () => {
  const {enter} = await signedIn()
  const {questions} = server.backend.world.fantasy.contests.get(PICK_EM)!
  // checkPicks looks at the status alone, so this passes only if a lock time in the past has
  // become a status before the picks are checked.
  questions.get(questionId(PICK_EM, 'delaney'))!.lockTime = new Date(0)
  expect((await enter(PICK_EM, {selections})).body.code).toBe('contest.18')
})

test('a question that an administrator suspends can no longer be picked', async () => {
  const {enter} = await signedIn()
  // The administrator has a token of their own, while enter goes on using the player's.
  const admin = await server.signIn('admin@pelto.test')
  const id = questionId(PICK_EM, 'delaney')
  await server.call(
    'PATCH',
    `/api/v3/contests/${PICK_EM}/questions/${id}/status`,
    {token: admin.accessToken, body: {newStatus: 'suspended'}},
  )
  const {body} = await enter(PICK_EM, {selections})
  // A suspended question has its own code, unlike one whose lock time has passed.
  expect(body.code).toBe('contest.134')
})

// The edges of the ranges: 1 and 5500 enclose the first, 5501 begins the second, and 10,000 is the
// last draw of all.
test.each([1, 5500, 5501, 10_000])(
  'the draw %i stops on a segment',
  async draw => {
    const {enter} = await signedIn()
    server.backend.world.fantasy.outcomes.nextDraw = draw
    const {body} = await enter('contest-rondel', {
      selections: over('contest-rondel', 'delaney', 'whitlock'),
      prizeType: 'wheels',
    })
    const [group] = Object.values(body.createdEntry.prizeData) as [
      {prizes: {wheels: {rngNumber: number; boost: number}}},
    ]
    const {rngNumber, boost} = group.prizes.wheels
    const url = '/api/v1/contests/multiLine/contest-rondel?renderType=wheels'
    const {data} = (await server.call('GET', url)).body
    const {layout} = data.multiLineContest.wheelsData
    // Several segments share one range, so more than one may fit; draw 5500 fits the four that
    // boost by 0.5.
    const fitting = layout.filter(
      (segment: {start: number; end: number; boost: number}) =>
        segment.start <= rngNumber &&
        rngNumber <= segment.end &&
        segment.boost === boost,
    )
    expect(rngNumber).toBe(draw)
    expect(fitting.length).toBeGreaterThan(0)
  },
)

test('a squad pays by the thresholds that were quoted', async () => {
  const {token, enter} = await signedIn()
  const contest = 'contest-corvana'
  const picked = Object.fromEntries(
    ['delaney', 'whitlock', 'holt'].map(athlete => {
      const id = questionId(contest, athlete)
      return [id, {choiceId: `${id}-pick`}]
    }),
  )
  const asked = {groupIds: ['pelto-everyone'], selections: picked}
  const quote = await server.call(
    'POST',
    `/api/v1/contests/${contest}/entries/thresholds`,
    {token, body: asked},
  )
  const {thresholdsPerGroup} = quote.body
  // A copy, because the untouched quote is needed again for the entry that must be taken.
  const changed = structuredClone(thresholdsPerGroup)
  // A shift of one in a single start is enough, as the starts are what is compared.
  changed['pelto-everyone'][0].start -= 1
  const entry = {selections: picked, entryFee: '500'}
  const refused = await enter(contest, {...entry, thresholdsPerGroup: changed})
  expect(refused.body.code).toBe('contest.184')
  const taken = await enter(contest, {...entry, thresholdsPerGroup})
  expect(taken.status).toBe(200)
})

test('a rejected entry leaves the weekly limit alone', async () => {
  const {enter} = await signedIn()
  const {entries, wallets, outcomes} = server.backend.world.fantasy
  // Removes the entries the world begins with, so that this test's own are the only ones counted
  // against the limit.
  entries.clear()
  wallets.get('player-1')!.limits.weeklyEntries = 1
  outcomes.entries = 'rejected'
  expect((await enter(PICK_EM, {selections})).status).toBe(200)
  // Needed before the second entry: a pending one counts towards the week, so without this the
  // limit of 1 would refuse it.
  server.pass(500)
  expect((await enter(PICK_EM, {selections})).status).toBe(200)
})

test('a free contest pays its winner, and takes nobody once a game has begun', async () => {
  const {token, balance} = await signedIn()
  const contest =
    server.backend.world.fantasy.contests.get('contest-score-six')!
  // Answers every question, as a free contest demands: 2 to 1 for the home team on even turns and
  // 3 to 1 on odd ones.
  const answers = [...contest.questions.values()].map((question, turn) => {
    const {home, away} = question.kind === 'gameScore' ? question.game : {}
    return [
      question.id,
      {[home?.id ?? '']: 2 + (turn % 2), [away?.id ?? '']: 1},
    ]
  })
  // A free contest takes neither a fee nor a quote, so this bypasses the enter helper and sends
  // the selections alone.
  const enter = () =>
    server.call('POST', `/api/v5/contests/${contest._id}/entries`, {
      token,
      body: {selections: Object.fromEntries(answers)},
    })
  const [first] = contest.questions.values()
  const begins = first!.lockTime
  // One game that has begun is enough to close the contest, although the others are still open.
  first!.lockTime = new Date(0)
  expect((await enter()).body.code).toBe('contest.18')
  // The status must be put back with the lock time, since checkAnswers goes by the status.
  Object.assign(first!, {lockTime: begins, status: 'available'})

  expect((await enter()).status).toBe(200)
  // Taken after entering, so that the rise below comes from the end of the contest; the test
  // doesn't fix the amount.
  const before = (await balance()).currentBalance ?? 0
  await server.call('POST', '/control/scenario', {
    body: {name: 'freeContestsEnd'},
  })
  expect((await balance()).currentBalance).toBeGreaterThan(before)
})
