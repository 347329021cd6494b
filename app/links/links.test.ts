import {linking} from '@app/root/linking'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {evaluateDeeplink, setupDeeplink} from './fantasyLinks'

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

test('links into the fantasy section go through its lobby', () => {
  jest.useFakeTimers()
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
  jest.useRealTimers()
})
