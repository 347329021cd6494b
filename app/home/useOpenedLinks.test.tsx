/*
 * Checks which links useOpenedLinks follows when the home screen mounts, and when it may leave
 * that screen. Links reach it in two ways: as the one that launched the app, or through
 * followVisitorLinks before home is there. The recorder, goToLobby and mockDispatch show where
 * each link ended up.
 */
import {setupDeeplink} from '@app/links/fantasyLinks'
import {followVisitorLinks} from '@app/links/visitorLinks'
import {goToLobby} from '@dfs/navigation/fantasySection'
import {links} from '@platform/links'
import {desk} from '@platform/recorder'
import {act, renderHook} from '@testing-library/react-native'
import {useOpenedLinks} from './useOpenedLinks'

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockDispatch = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Only this hook is replaced; getActionFromState stays real, so the dispatched action is built
  // from the link itself.
  useNavigation: () => ({dispatch: mockDispatch}),
}))

jest.mock('@dfs/navigation/fantasySection', () => ({goToLobby: jest.fn()}))

beforeEach(() => {
  jest.clearAllMocks()
  setupDeeplink(jest.fn())
})

/**
 * Registers the visitors' listener, then calls it by hand as if the url had just arrived.
 */
function openAsVisitor(url: string): void {
  const onEveryURL = jest.spyOn(links, 'onEveryURL')
  followVisitorLinks()
  onEveryURL.mock.lastCall?.[0]({url})
}

const openHome = async (mayLeaveHome: boolean) => {
  const home = renderHook(useOpenedLinks, {initialProps: mayLeaveHome})
  // Lets the promises that the hook starts on mounting settle before the test looks.
  await act(async () => {})
  return home
}

test('the link that opened the app is followed for one player, without what resets a password', async () => {
  const address = 'https://pelto.test/reset?emailAddress=a@b.test&code='
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(`${address}123456`)
  // The second mount finds the launch link already taken, so one call is recorded for two visits,
  // without the digits after "code=".
  for (const _ of [1, 2]) (await openHome(true)).unmount()
  expect(desk.calls).toEqual([
    {
      vendor: 'kochava',
      operation: 'processDeeplink',
      details: {link: address},
    },
  ])
})

test('who came as a visitor goes on to a golf screen after the questions', async () => {
  openAsVisitor('vaskpelto://joinLeague')
  const {rerender} = await openHome(false)
  expect(mockDispatch).not.toHaveBeenCalled()
  rerender(true)
  // The first true opened the screen and cleared the link, so the second true finds nothing to
  // open.
  rerender(false)
  rerender(true)
  expect(mockDispatch).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(mockDispatch.mock.lastCall)).toContain('JoinLeague')
})

test('who came as a visitor goes on within the fantasy section at once', async () => {
  openAsVisitor('vaskpelto://dfsReferFriend')
  expect(goToLobby).toHaveBeenCalledTimes(1)
  // One call came on arrival and one comes from the first mount; the second mount finds no waiting
  // link, which makes two in all.
  for (const _ of [1, 2]) (await openHome(false)).unmount()
  expect(goToLobby).toHaveBeenCalledTimes(2)
})
