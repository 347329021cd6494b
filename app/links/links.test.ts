/*
 * Checks where links lead: those into the golf screens by the navigation state they produce, those
 * into the fantasy section by the calls they cause. The fantasy side is mocked and time is faked,
 * so the wait for the lobby passes at once. What must wait for a signed-in player is checked
 * through the link that is kept meanwhile.
 */
import {linking} from '@app/root/linking'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {evaluateDeeplink, setupDeeplink} from './fantasyLinks'
import {openedLink} from './openedLink'

jest.mock('@dfs/navigation/fantasySection', () => ({
  goToLobby: jest.fn(),
  navigationTimeout: 1000,
}))
jest.mock('@dfs/navigation/openers', () => ({goToDeposits: jest.fn()}))
const mockLoadScreens = jest.fn(async () => {})
// Wrapped in a function, so the mock is looked up at the call; Jest lifts this above the line that
// defines it.
jest.mock('@dfs/navigation/registry', () => ({
  loadScreens: () => mockLoadScreens(),
}))

type State = {routes: {name: string; state?: State}[]}

const stateOf = (path: string) =>
  linking.getStateFromPath?.(path, linking.config as never) as State

/**
 * Names the routes of each level from the outside in, going down through the last one, which is
 * the screen on top. What stands before it in a level is the way back.
 */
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
  // Compares the whole states, params included, not just the names of the screens.
  expect(stateOf('createLeague?screen=CreateLeagueComplete')).toEqual(
    stateOf('createLeague'),
  )
})

// The kept link belongs to the module, so each test begins again as a visitor.
beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
  openedLink.showVisitors()
})
afterEach(() => jest.useRealTimers())

test('links into the fantasy section go through its lobby', async () => {
  // The query is cut off before the route is looked up, and so are extra slashes, as in the
  // referral link below.
  expect(evaluateDeeplink('vaskpelto://dfsDeposit?from=ad')).toBeTruthy()
  expect(goToLobby).toHaveBeenCalledTimes(1)
  expect(goToDeposits).not.toHaveBeenCalled()
  // Matches the mocked navigationTimeout: deposits open only after it.
  await jest.advanceTimersByTimeAsync(1000)
  expect(goToDeposits).toHaveBeenCalledWith({
    componentId: '@NavigationRoots/Lobby',
  })

  // The promise of how to refer settles once for the whole module. Before this test sets it up, no
  // link into the lobby is over, and the test of the late code below relies on its being settled.
  const onReferFriend = jest.fn()
  const referral = evaluateDeeplink('vaskpelto:///dfsReferFriend')
  await jest.advanceTimersByTimeAsync(1000)
  // The fantasy side starts late on a slow line.
  setupDeeplink(onReferFriend)
  await referral
  expect(onReferFriend).toHaveBeenCalledTimes(1)

  // A golf link, another scheme and no link at all: none has a fantasy route.
  for (const url of ['vaskpelto://play', 'https://x.test/dfsLobby', null]) {
    expect(evaluateDeeplink(url)).toBeUndefined()
  }
  expect(goToLobby).toHaveBeenCalledTimes(2)
})

// The lobby is all that its own link asks for, so nothing waits. A deposit shows the lobby and is
// kept for later; a golf link is kept without it.
test.each([
  ['dfsLobby', 1, undefined],
  ['dfsDeposit', 1, 'vaskpelto://dfsDeposit'],
  ['joinLeague', 0, 'vaskpelto://joinLeague'],
])(
  'of "%s" a visitor sees the lobby %d times, and %s waits',
  async (path, times, waits) => {
    jest.spyOn(links, 'getInitialURL').mockResolvedValue(`vaskpelto://${path}`)
    openedLink.listen()
    await jest.advanceTimersByTimeAsync(1000)
    expect(goToLobby).toHaveBeenCalledTimes(times)
    expect(goToDeposits).not.toHaveBeenCalled()
    expect(openedLink.now()?.url).toBe(waits)
  },
)

test('a link is over once its place can be seen, however late the code comes', async () => {
  // The first load of the screens fails, so the link isn't over after the lobby's 1000 ms, though
  // deposits have been called for. The next attempt succeeds within another 1000.
  mockLoadScreens.mockRejectedValueOnce(new Error('No answer within 15000 ms'))
  const end = jest.fn()
  start(evaluateDeeplink('vaskpelto://dfsDeposit')!.finally(end))
  await jest.advanceTimersByTimeAsync(1000)
  expect(end).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1000)
  expect(end).toHaveBeenCalledTimes(1)
})

// Once a link has led somewhere it must not come back, even when leaving is reported twice.
test('where a player’s link has led, nobody after them is sent', () => {
  openedLink.waitFor('vaskpelto://joinLeague')
  openedLink.hasLed(openedLink.now()!)
  openedLink.playerLeaves(false)
  // The server ends the next one's session.
  openedLink.playerLeaves(true)
  expect(openedLink.now()).toBeUndefined()
})
