import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {resetAllStateAction, setTokens, setUserId, store} from '@dfs/store'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useLoadAppData} from './useLoadAppData'

const {clientBackendService, configService, userService} = services
const asked: string[] = []

function answers(name: string, answer: unknown) {
  return async () => {
    asked.push(name)
    if (answer instanceof Error) throw answer
    return answer as never
  }
}

const failure = new NetworkingError({errorCode: 'core.5'})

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

beforeEach(() => {
  asked.length = 0
  store.dispatch(resetAllStateAction())
})
afterEach(() => jest.restoreAllMocks())

const isLoading = () => store.getState().ui.isLoadingGlobal

test('a signed-out player gets the lobby, whose heroes may be missing', async () => {
  backend({contests: [{_id: 'c'}], depositHistory: {hasDeposited: true}})
  const {result} = renderUseCase(useLoadAppData)
  await waitFor(() => expect(isLoading()).toBe(false))
  expect(asked).toEqual(['lobby'])
  expect(store.getState().lobby).toMatchObject({
    contests: [{_id: 'c'}],
    heroes: [],
  })

  backend({contests: []})
  await act(() => result.current.loadAppData())
  expect(store.getState().settings.hasDeposited).toBe(true)
})

test('a full load goes on after failures, one step after the other', async () => {
  store.dispatch(setTokens({accessToken: 'a', refreshToken: 'r'}))
  store.dispatch(setUserId({userId: 'u'}))
  backend(failure)
  const {result} = renderUseCase(useLoadAppData)
  await waitFor(() => expect(isLoading()).toBe(false))
  expect(asked).toEqual(['lobby', 'user', 'balance', 'entries'])

  asked.length = 0
  await act(() => result.current.loadAppData())
  expect(asked).toEqual([
    'configuration',
    'lobby',
    'user',
    'balance',
    'entries',
  ])
  expect(store.getState()).toMatchObject({
    user: {profile: {username: 'birdie'}, wallet: {currentBalance: 900}},
    entries: {e: {status: 'open'}},
    ui: {isLoadingGlobal: false},
  })
})
