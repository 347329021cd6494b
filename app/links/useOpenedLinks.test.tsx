/*
 * Runs the link store and the hook that follows links together, with navigation mocked, and checks
 * where each link leads. Links come in through the callback that openedLink.listen hands to
 * links.onEveryURL. Whether a session is open at that moment decides if a golf link is followed at
 * once or waits for onboardingComplete. The store and the session live on between tests, so a test
 * leaves behind the session it began.
 */
import {goToLobby} from '@dfs/navigation/fantasySection'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {goToDeposits} from '@dfs/navigation/openers'
import {deviceEvents} from '@platform/deviceEvents'
import {links} from '@platform/links'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {act, render, renderHook, waitFor} from '@testing-library/react-native'
import {useEffect} from 'react'
import {setupDeeplink} from './fantasyLinks'
import {openedLink} from './openedLink'
import {useOpenedLinks} from './useOpenedLinks'

/**
 * Jest lifts the mock factories above the imports and lets them use only outer variables whose
 * names begin with "mock". This one is read when the hook runs, by which time it is set.
 */
const mockDispatch = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({dispatch: mockDispatch}),
}))

jest.mock('@dfs/navigation/fantasySection', () => ({
  goToLobby: jest.fn(),
  navigationTimeout: 1000,
}))
jest.mock('@dfs/navigation/openers', () => ({goToDeposits: jest.fn()}))
jest.mock('@dfs/navigation/registry', () => ({loadScreens: async () => {}}))
jest.mock('@dfs/navigation/golfRoot', () => ({returnToGolf: jest.fn()}))

let open = (_: {url: string}) => {}

beforeAll(() => {
  // The spy must stand before listen subscribes, or there is no recorded callback to take over as
  // open.
  const onEveryURL = jest.spyOn(links, 'onEveryURL')
  openedLink.listen()
  // Until this is called, an arriving link stops at golfIsOpen and showVisitor is never asked
  // about it.
  openedLink.showVisitors()
  setupDeeplink(jest.fn())
  open = onEveryURL.mock.lastCall?.[0] ?? open
})
beforeEach(() => jest.clearAllMocks())

const ann = {userId: 'ann', accessToken: 'a', refreshToken: 'r'}

async function openAsVisitor(url: string): Promise<void> {
  // Without a session the link is stored with isForNavigator false. The player comes in only after
  // act has let it settle.
  await session.end()
  await act(async () => open({url}))
  session.begin(ann)
}

const openGame = async () => {
  const game = renderHook(useOpenedLinks)
  // Lets the hook's awaited steps, such as processDeeplink, finish before the test looks.
  await act(async () => {})
  return game
}
const askAll = () => act(() => deviceEvents.emit('onboardingComplete'))

test('a player’s link is followed once, without what resets a password', async () => {
  const address = 'https://pelto.test/reset?emailAddress=a@b.test&code='
  session.begin(ann)
  await act(async () => open({url: `${address}123456`}))
  expect(openedLink.now()?.url).toBe(address)
  // The first mount follows the link and clears it, so the second finds none and kochava is asked
  // once.
  for (const _ of [1, 2]) (await openGame()).unmount()
  const calls = desk.calls.filter(({vendor}) => vendor === 'kochava')
  expect(calls.map(({details}) => details)).toEqual([{link: address}])
})

test('who came as a visitor goes on to a golf screen after the questions', async () => {
  await openAsVisitor('vaskpelto://joinLeague')
  await openGame()
  expect(mockDispatch).not.toHaveBeenCalled()
  askAll()
  // mayLeaveHome is already true and the link is gone, so a second event dispatches nothing.
  askAll()
  expect(mockDispatch).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(mockDispatch.mock.lastCall)).toContain('JoinLeague')
})

function AnsweredHome() {
  // A child's effects run before its parent's, so this event is heard only because the hook
  // subscribes in a layout effect.
  useEffect(() => deviceEvents.emit('onboardingComplete'), [])
  return null
}

function AnsweredGame() {
  useOpenedLinks()
  return <AnsweredHome />
}

test('so does who has answered all of them before', async () => {
  await openAsVisitor('vaskpelto://joinLeague')
  render(<AnsweredGame />)
  await act(async () => {})
  expect(mockDispatch).toHaveBeenCalledTimes(1)
})

test('who came as a visitor goes on within the fantasy section at once', async () => {
  await openAsVisitor('vaskpelto://dfsDeposit')
  // This first call comes from showVisitor, before the hook is mounted. The link is kept, and the
  // hook makes the second call.
  expect(goToLobby).toHaveBeenCalledTimes(1)
  await openGame()
  expect(goToLobby).toHaveBeenCalledTimes(2)
  await waitFor(() => expect(openedLink.now()).toBeUndefined(), {
    timeout: 3000,
  })
  expect(goToDeposits).toHaveBeenCalledTimes(1)
})

// Each row holds the path, the calls of returnToGolf and the calls of goToLobby. The last path
// causes neither, yet its link is dropped too. The rows rely on the session left by the tests
// above.
test.each([
  ['play', 1, 0],
  ['dfsLobby', 0, 1],
  ['elimination-game/contest', 0, 0],
])(
  'the link "%s" closes the fantasy section %d times and opens it %d times',
  async (path, closed, opened) => {
    await openGame()
    await act(async () => open({url: `vaskpelto://${path}`}))
    expect(returnToGolf).toHaveBeenCalledTimes(closed)
    expect(goToLobby).toHaveBeenCalledTimes(opened)
    expect(openedLink.now()).toBeUndefined()
  },
)
