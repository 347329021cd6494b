/*
 * Runs the real services, store and log-in use cases against a local backend over HTTP. Each test
 * starts from a reset server, a fresh session and a fresh quote, then bends the server through
 * `accounts.accessRevokedAt` and `faults` and checks what was booked, requested or written. The
 * last test just reads, to see that the queries and the server fit together.
 */
import {inspect} from 'node:util'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import '@platform/http/testing/realFetch'
import {networkingService} from '@dfs/networking'
import {persistor, setAnonToken, store} from '@dfs/store'
import {setHasPlayed} from '@dfs/store/slices/settings'
import {useFetchUser} from '@dfs/useCases/account/useFetchUser'
import {useLogIn} from '@dfs/useCases/account/useLogIn'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import {storage} from '@platform/storage'
import {act} from '@testing-library/react-native'
import {AuthenticationService} from './AuthenticationService'
import {ContestService} from './ContestService'
import {ClientBackendService} from './clientBackend/ClientBackendService'
import {UserService} from './UserService'

const contests = new ContestService()
const reads = new ClientBackendService()
const users = new UserService()

const server = servedBackend()
beforeAll(async () => {
  networkingService.setBaseURL({url: server.url})
})

// The order matters: the reset comes before the log-in, so that the new session belongs to the
// fresh world, and the quote is asked for last, once the session has begun.
beforeEach(async () => {
  server.reset()
  store.dispatch(setAnonToken({anonToken: anonymousTokens.production}))
  const answer = await new AuthenticationService().logIn({
    type: 'email',
    credentials: {email: 'player@pelto.test', password: 'Birdie123!'},
  })
  session.begin(answer)
  // `entry`, `groupId` and `quote` are declared further down, which works because hooks run after
  // the whole module has been evaluated.
  quote = await contests.getMultiLineMultipliers({...entry, groupId})
})

const userId = 'player-1'
const contestId = 'contest-pick-em'
const groupId = 'pelto-everyone'

const entry = {
  contestId,
  selections: Object.fromEntries(
    ['delaney', 'whitlock'].map(athlete => {
      // For 'delaney' the question is `contest-pick-em-nba-delaney-points` and the choice is the
      // same id with `-2-over` behind it.
      const id = `${contestId}-nba-${athlete}-points`
      return [id, {choiceId: `${id}-2-over`}]
    }),
  ),
  entryFee: 1000,
  prizeType: 'default',
  xpointToken: 'here',
} as const

let quote: Awaited<ReturnType<typeof contests.getMultiLineMultipliers>>
/**
 * The quote is spread last, so its fields win over those of `entry`.
 */
const enter = () =>
  contests.createContestEntry({...entry, groupIds: [groupId], ...quote})
const pause = () => new Promise(resolve => setTimeout(resolve, 5))
const balance = async () =>
  (await reads.getUserBalance({userId})).balance.currentBalance

test('an expired session is renewed once, and the entry is booked once', async () => {
  const before = await balance()
  // Makes the server refuse the access token just issued, so the three parallel requests below run
  // into the refusal together and have to share one refresh.
  server.backend.world.accounts.accessRevokedAt = Date.now()

  const [{user}, {createdEntry}] = await Promise.all([
    users.getUser(),
    enter(),
    reads.getLiveEntries({userId}),
  ])

  expect(user.profile?.username).toBe('BirdieHunter')
  expect(createdEntry._id).toBeTruthy()
  // A second booking would show here as 2000 less instead of 1000.
  expect(await balance()).toBe(before - 1000)
  const sessions = server.backend.requests.find({path: '/api/v1/sessions'})
  // The log-in and one refresh.
  expect(sessions).toHaveLength(2)
})

test('an entry that fails after it was booked is not sent again', async () => {
  const before = await balance()
  const {faults, world} = server.backend
  const sessions = '/api/v1/sessions'
  // Holds the refresh open for 150 ms, so that the entry can start while it is still running.
  faults.add({path: sessions, delay: 150, times: 1})
  // The server books the entry and then answers 500. As the fault strikes once, a repeated request
  // would succeed and take another 1000.
  faults.add({path: '/api/v5/*', afterWork: true, status: 500, times: 1})

  world.accounts.accessRevokedAt = Date.now()
  const user = users.getUser()
  // The revocation may be lifted only after `getUser` was refused and the refresh has begun;
  // otherwise there would be no refresh to overlap with.
  while (!networkingService.refreshingPromise) await pause()
  // The old token counts again, so the entry fails through the planned fault and not for its
  // token.
  world.accounts.accessRevokedAt = 0

  await expect(enter()).rejects.toMatchObject({errorCode: 'core.14'})
  // Lets the refresh finish before the balance is read, so that its end falls within the test.
  await user
  expect(await balance()).toBe(before - 1000)
})

test('no token is written in the clear, logged or told to a vendor', async () => {
  const levels = ['debug', 'info', 'log', 'warn', 'error'] as const
  const heard = [
    jest.spyOn(storage, 'setItem'),
    ...levels.map(level => jest.spyOn(console, level).mockReturnValue()),
  ]
  const held = new Set<string>()
  // Notes tokens at each change of the store, so that those replaced by a refresh are searched for
  // as well.
  const stopNoting = store.subscribe(() => {
    const {accessToken, refreshToken, anonToken} =
      store.getState().authentication
    for (const token of [accessToken, refreshToken, anonToken]) {
      if (token) held.add(token)
    }
  })
  const {result} = renderUseCase(() => ({...useLogIn(), ...useFetchUser()}))
  await act(() =>
    result.current.logIn({
      method: 'emailPassword',
      email: 'player@pelto.test',
      password: 'Birdie123!',
    }),
  )
  server.backend.world.accounts.accessRevokedAt = Date.now()
  await act(() => result.current.fetchUser())
  // Forces a failed request, so that an error report goes to a vendor and can be searched for
  // tokens too.
  server.backend.faults.add({path: '/api/v1/users/*', status: 500, times: 1})
  await act(() => result.current.fetchUser())
  // Changes a setting so that the flush has something to write; its name is looked for below as
  // proof that the spies saw the stored state.
  store.dispatch(setHasPlayed())
  await persistor.flush()
  stopNoting()

  // One anonymous token and two pairs of access and refresh token, from the log-in and the
  // renewal: 1 + 2 + 2. With an empty set the loop at the end would pass without checking
  // anything.
  expect(held.size).toBe(5)
  expect(desk.calls).toContainEqual(
    expect.objectContaining({operation: 'recordError'}),
  )
  // By default `inspect` cuts off deep objects, long lists and long strings, which could hide a
  // token from the search.
  const told = inspect([desk.calls, heard.map(spy => spy.mock.calls)], {
    depth: null,
    maxArrayLength: null,
    maxStringLength: null,
  })
  expect(told).toContain('hasPlayedPersisted')
  for (const token of held) expect(told).not.toContain(token)
  jest.restoreAllMocks()
})

const contestStatuses = ['active', 'upcoming'] as const

test('the server answers what the screens ask for', async () => {
  // The spread makes a plain array from the read-only one.
  const asked = {contestStatuses: [...contestStatuses], userId}
  const [
    lobby,
    sections,
    squad,
    scores,
    prompts,
    deposit,
    history,
    limits,
    board,
  ] = await Promise.all([
    reads.getLobbyData(asked),
    reads.getSectionedLobbyData(asked),
    reads.getSquadContest({
      contestId: 'contest-corvana',
      questionStatuses: ['available'],
    }),
    reads.getGameScoreContest({id: 'contest-score-six'}),
    reads.getMultiSportContest({id: 'contest-sunday-five'}),
    reads.getDepositDataForUser({userId}),
    reads.getTransactionHistory({userId, page: 1, count: 10}),
    reads.getResponsibleGamingLimits({userId}),
    reads.getContestLeaderboard({contestId, type: 'scoreGroups', pass: 1}),
  ])
  // One check for each of the nine answers, in the order of the requests. Where a part may be
  // missing, optional chaining turns its absence into a failed expectation instead of a thrown
  // error.
  expect(lobby.contests).not.toHaveLength(0)
  expect(sections.lobbySections).not.toHaveLength(0)
  expect(squad.squadContest?._id).toBe('contest-corvana')
  expect(scores.pickEmContest?.questions[0]?.game.homeTeam.name).toBeTruthy()
  expect(prompts.pickEmContest?.questions[0]?.title).toBeTruthy()
  expect(deposit.depositConfig?.depositLimit?.min).toBeGreaterThan(0)
  expect(history.transactionHistory._metaData.page).toBe(1)
  expect(limits.userContestRestrictions).toBeDefined()
  expect(board.leaderboard?.contestId).toBe(contestId)
})
