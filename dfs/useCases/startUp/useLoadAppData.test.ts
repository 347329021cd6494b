/*
 * Renders the hook that loads the lobby, the player, the balance and the entries, with the
 * back-end methods replaced by answers that note their names in asked. The tests check which parts
 * are asked for and when, that a lost or hanging part leaves the others alone, and that a late
 * answer doesn't overwrite newer state. Session and store are shared, so each test begins signed
 * out with a reset store and signs in before rendering if it needs the player's parts from the
 * start.
 */
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {resetAllStateAction, store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {setVerificationStatus} from '@dfs/store/slices/user'
import {sleep} from '@platform/async/timing'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {session} from '@platform/session'
import {supportChat} from '@platform/supportChat'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useLoadAppData} from './useLoadAppData'

const {clientBackendService, configService, userService} = services
const asked: string[] = []

/**
 * Notes the name when the request is made, so failed requests count too. An Error is thrown as a
 * rejection. A promise is adopted by the async function, so one that never settles makes a request
 * that hangs.
 */
function answers(name: string, answer: unknown) {
  return async () => {
    asked.push(name)
    if (answer instanceof Error) throw answer
    return answer as never
  }
}

const failure = new NetworkingError({errorCode: 'core.5'})

/**
 * Can be called again within a test to change the answers: spying on a method that is already
 * spied on only swaps its implementation. The configuration is always null here, and the other
 * parts have to load in spite of that.
 */
function backend(lobby: unknown): void {
  jest
    .spyOn(configService, 'getRemoteConfig')
    .mockImplementation(answers('configuration', null))
  jest
    .spyOn(clientBackendService, 'getLobbyData')
    .mockImplementation(answers('lobby', lobby))
  jest
    .spyOn(userService, 'getUser')
    .mockImplementation(
      answers('user', {user: {_id: 'u', profile: {username: 'birdie'}}}),
    )
  jest
    .spyOn(clientBackendService, 'getUserBalance')
    .mockImplementation(answers('balance', {balance: {currentBalance: 900}}))
  jest
    .spyOn(clientBackendService, 'getLiveEntries')
    .mockImplementation(
      answers('entries', {entries: [{_id: 'e', status: 'open'}]}),
    )
}

const signIn = () =>
  session.begin({userId: 'u', accessToken: 'a', refreshToken: 'r'})

beforeEach(async () => {
  asked.length = 0
  await session.end()
  store.dispatch(resetAllStateAction())
})
afterEach(() => jest.restoreAllMocks())

const isLoading = () => store.getState().ui.isLoadingGlobal

test('a signed-out player gets the lobby, whose heroes may be missing', async () => {
  backend({contests: [{_id: 'c'}], depositHistory: {hasDeposited: true}})
  const {result} = renderUseCase(useLoadAppData)
  await waitFor(() => expect(isLoading()).toBe(false))
  // While signed out, the player's parts have no key, so they aren't asked for at all.
  expect(asked).toEqual(['lobby'])
  expect(store.getState().lobby).toMatchObject({
    contests: [{_id: 'c'}],
    heroes: [],
  })

  // This answer says nothing of deposits, and that must not turn hasDeposited back to false.
  backend({contests: []})
  await act(() => result.current.loadAppData())
  expect(store.getState().settings.hasDeposited).toBe(true)
})

test('what got lost comes later, and holds nothing else back', async () => {
  signIn()
  backend(failure)
  const {result} = renderUseCase(useLoadAppData)
  await waitFor(() => expect(isLoading()).toBe(false))
  // The first load asks for the parts in the order in which the hook lists them. The configuration
  // is missing, as only loadAppData asks for it.
  expect(asked).toEqual(['lobby', 'user', 'balance', 'entries'])
  expect(store.getState()).toMatchObject({
    user: {profile: {username: 'birdie'}, wallet: {currentBalance: 900}},
    entries: {e: {status: 'open'}},
  })

  backend({contests: [{_id: 'c'}]})
  asked.length = 0
  await act(() => result.current.loadAppData())
  // Sorted, since only the set of requests matters here. All parts are read again, not just the
  // lobby that failed.
  expect(asked.sort()).toEqual(
    ['configuration', 'lobby', 'user', 'balance', 'entries'].sort(),
  )
  expect(store.getState().lobby.contests).toEqual([{_id: 'c'}])
})

test('a contest that ends leaves the lobby, and its prize is in the balance', async () => {
  signIn()
  backend({contests: []})
  renderUseCase(useLoadAppData)
  await waitFor(() => expect(isLoading()).toBe(false))
  asked.length = 0
  // Touches two parts only: the user and the entries must not be asked for again.
  sseEventEmitter.emit('contestStatusUpdated', {contestId: 'c'})
  await waitFor(() => expect(asked.sort()).toEqual(['balance', 'lobby']))
})

test('a lobby that hangs holds back neither the player nor their money and entries', async () => {
  signIn()
  // This lobby never settles, so the loading flag can't be waited for; the test watches the store
  // instead.
  backend(new Promise(() => {}))
  renderUseCase(useLoadAppData)
  await waitFor(() =>
    expect(store.getState()).toMatchObject({
      user: {profile: {username: 'birdie'}, wallet: {currentBalance: 900}},
      entries: {e: {status: 'open'}},
    }),
  )
})

test('an answer undoes nothing that the player has done since it was asked for', async () => {
  signIn()
  const holdBack = async <Answer>(answer: Answer) => {
    await sleep(100)
    return answer as never
  }
  // The lobby's 100 ms start here, as its promise is made at once, while those of getUser start
  // with the request.
  backend(holdBack({contests: [], depositHistory: {hasDeposited: false}}))
  const events = {identityVerification: {verified: false}}
  jest
    .spyOn(userService, 'getUser')
    .mockImplementation(() => holdBack({user: {_id: 'u', events}}))
  // Nobody waits for it.
  jest.spyOn(supportChat, 'updateUser').mockReturnValue(new Promise(() => {}))
  renderUseCase(useLoadAppData)
  // Both changes fall between request and answer. The answers still say false for each, and the
  // player's newer true has to win.
  act(() => {
    store.dispatch(setHasDeposited({hasDeposited: true}))
    store.dispatch(setVerificationStatus({verificationStatus: true}))
  })
  // The user id shows that the late answer has been applied; before that, the check below would
  // prove nothing.
  await waitFor(() => expect(store.getState().user.userId).toBe('u'))
  expect(store.getState()).toMatchObject({
    settings: {hasDeposited: true},
    user: {events: {identityVerification: {verified: true}}},
  })
})

test('who signs in while the lobby for visitors is on its way gets their own', async () => {
  // Answers visitors after 100 ms and a player at once, so the visitors' lobby arrives last and
  // could replace the player's own.
  const lobbyOf = async ({userId}: {userId?: string}) => {
    await sleep(userId ? 0 : 100)
    return {contests: [{_id: `for ${userId || 'visitors'}`}]} as never
  }
  backend(undefined)
  jest.spyOn(clientBackendService, 'getLobbyData').mockImplementation(lobbyOf)
  renderUseCase(useLoadAppData)
  // The void keeps the promise from act, which therefore stays synchronous.
  act(() => void signIn())
  // Long enough to outlast the visitors' answer at 100 ms.
  await act(() => sleep(200))
  expect(store.getState().lobby.contests).toEqual([{_id: 'for u'}])
})
