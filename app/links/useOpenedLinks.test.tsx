import {goToLobby} from '@dfs/navigation/fantasySection'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {deviceEvents} from '@platform/deviceEvents'
import {links} from '@platform/links'
import {desk} from '@platform/recorder'
import {act, render, renderHook} from '@testing-library/react-native'
import {useEffect} from 'react'
import {setupDeeplink} from './fantasyLinks'
import {useOpenedLinks} from './useOpenedLinks'
import {followVisitorLinks} from './visitorLinks'

const mockDispatch = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({dispatch: mockDispatch}),
}))

jest.mock('@dfs/navigation/fantasySection', () => ({goToLobby: jest.fn()}))
jest.mock('@dfs/navigation/golfRoot', () => ({returnToGolf: jest.fn()}))

beforeEach(() => {
  jest.clearAllMocks()
  setupDeeplink(jest.fn())
})

function openAsVisitor(url: string): void {
  const onEveryURL = jest.spyOn(links, 'onEveryURL')
  followVisitorLinks()
  onEveryURL.mock.lastCall?.[0]({url})
}

const openGame = async () => {
  const game = renderHook(useOpenedLinks)
  await act(async () => {})
  return game
}
const askAll = () => act(() => deviceEvents.emit('onboardingComplete'))

test('the link that opened the app is followed for one player, without what resets a password', async () => {
  const address = 'https://pelto.test/reset?emailAddress=a@b.test&code='
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(`${address}123456`)
  for (const _ of [1, 2]) (await openGame()).unmount()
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
  await openGame()
  expect(mockDispatch).not.toHaveBeenCalled()
  askAll()
  askAll()
  expect(mockDispatch).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(mockDispatch.mock.lastCall)).toContain('JoinLeague')
})

function AnsweredHome() {
  useEffect(() => deviceEvents.emit('onboardingComplete'), [])
  return null
}

function AnsweredGame() {
  useOpenedLinks()
  return <AnsweredHome />
}

test('so does who has answered all of them before', async () => {
  openAsVisitor('vaskpelto://joinLeague')
  render(<AnsweredGame />)
  await act(async () => {})
  expect(mockDispatch).toHaveBeenCalledTimes(1)
})

test('who came as a visitor goes on within the fantasy section at once', async () => {
  openAsVisitor('vaskpelto://dfsReferFriend')
  expect(goToLobby).toHaveBeenCalledTimes(1)
  for (const _ of [1, 2]) (await openGame()).unmount()
  expect(goToLobby).toHaveBeenCalledTimes(2)
})

test.each([
  ['play', 1, 0],
  ['dfsLobby', 0, 1],
  ['elimination-game/contest', 0, 0],
])(
  'the link "%s" closes the fantasy section %d times and opens it %d times',
  async (path, closed, opened) => {
    const onURL = jest.spyOn(links, 'onURL')
    await openGame()
    await act(async () =>
      onURL.mock.lastCall?.[0]({url: `vaskpelto://${path}`}),
    )
    expect(returnToGolf).toHaveBeenCalledTimes(closed)
    expect(goToLobby).toHaveBeenCalledTimes(opened)
  },
)
