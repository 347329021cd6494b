import {linking} from '@app/root/linking'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {links} from '@platform/links'
import {evaluateDeeplink, setupDeeplink} from './fantasyLinks'
import {
  followVisitorLinks,
  takeLaunchLink,
  takeWaitingLink,
} from './visitorLinks'

jest.mock('@dfs/navigation/fantasySection', () => ({
  goToLobby: jest.fn(),
  navigationTimeout: 1000,
}))
jest.mock('@dfs/navigation/openers', () => ({goToDeposits: jest.fn()}))

type State = {routes: {name: string; state?: State}[]}

const stateOf = (path: string) =>
  linking.getStateFromPath?.(path, linking.config as never) as State

const stacks = (state: State | undefined): string[][] =>
  state
    ? [
        state.routes.map(({name}) => name),
        ...stacks(state.routes.at(-1)?.state),
      ]
    : []

test.each([
  ['play', [['BottomTabNavigator'], ['Play']]],
  [
    'createLeague',
    [['BottomTabNavigator'], ['LobbyHome'], ['Home', 'CreateLeague']],
  ],
  [
    'joinLeague',
    [['BottomTabNavigator'], ['LobbyHome'], ['Home', 'JoinLeague']],
  ],
  [
    'pastResults',
    [
      ['BottomTabNavigator', 'ProfileStack'],
      ['Profile', 'pastResults'],
    ],
  ],
])(
  'the link "%s" opens its screen with the way back beneath',
  (path, screens) => {
    expect(stacks(stateOf(path))).toEqual(screens)
  },
)

test('a link’s query names no screen inside the one that it opens', () => {
  expect(stateOf('createLeague?screen=CreateLeagueComplete')).toEqual(
    stateOf('createLeague'),
  )
})

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

test('links into the fantasy section go through its lobby', () => {
  const onReferFriend = jest.fn()
  setupDeeplink(onReferFriend)

  expect(evaluateDeeplink('vaskpelto://dfsDeposit?from=ad')).toBe(true)
  expect(goToLobby).toHaveBeenCalledTimes(1)
  expect(goToDeposits).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1000)
  expect(goToDeposits).toHaveBeenCalledWith({
    componentId: '@NavigationRoots/Lobby',
  })

  expect(evaluateDeeplink('vaskpelto:///dfsReferFriend')).toBe(true)
  jest.advanceTimersByTime(1000)
  expect(onReferFriend).toHaveBeenCalledTimes(1)

  for (const url of ['vaskpelto://play', 'https://x.test/dfsLobby', null]) {
    expect(evaluateDeeplink(url)).toBe(false)
  }
  expect(goToLobby).toHaveBeenCalledTimes(2)
})

test('the link that opened the app leads there once, though its screens are made anew', async () => {
  setupDeeplink(jest.fn())
  jest.spyOn(links, 'getInitialURL').mockResolvedValue('vaskpelto://dfsLobby')
  for (const _ of [1, 2]) {
    followVisitorLinks()()
    await jest.advanceTimersByTimeAsync(0)
  }
  expect(goToLobby).toHaveBeenCalledTimes(1)
  expect(await takeLaunchLink()).toBeNull()
})

test.each([
  ['dfsLobby', 1, undefined],
  ['dfsDeposit', 1, 'vaskpelto://dfsDeposit'],
  ['joinLeague', 0, 'vaskpelto://joinLeague'],
])(
  'of "%s" a visitor sees the lobby %d times, and %s waits',
  (path, times, waits) => {
    setupDeeplink(jest.fn())
    const onEveryURL = jest.spyOn(links, 'onEveryURL')
    followVisitorLinks()
    onEveryURL.mock.lastCall?.[0]({url: `vaskpelto://${path}`})
    jest.advanceTimersByTime(1000)
    expect(goToLobby).toHaveBeenCalledTimes(times)
    expect(goToDeposits).not.toHaveBeenCalled()
    expect(takeWaitingLink()).toBe(waits)
    expect(takeWaitingLink()).toBeUndefined()
  },
)
