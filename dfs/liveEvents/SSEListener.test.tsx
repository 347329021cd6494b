/*
 * Checks SSEListener with the app's store and bus against a StreamServer. Tokens go in through the
 * store and addresses through the config service; the open streams and the bus show what came of
 * them. The first test replaces the address lookup, while the second loads a config after
 * mounting.
 */
import {services} from '@dfs/services'
import {setAnonToken, setTokens, store} from '@dfs/store'
import {Library} from '@dfs/useCases/renderUseCase'
import {appState} from '@platform/appState'
import {StreamServer, settle} from '@platform/eventStreams/testing/StreamServer'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {network} from '@platform/network'
import {act, render} from '@testing-library/react-native'
import {SSEListener} from './SSEListener'

const urls: Record<string, string> = {
  api: 'https://api.test',
  contestSSEUrl: 'https://contest.test',
  clientBackendSSEUrl: 'https://backend.test',
}

test('the streams of a visitor feed the bus, and signing in keeps them', async () => {
  const server = new StreamServer()
  server.start()
  // Kinds that the table lacks get undefined.
  jest
    .spyOn(services.configService, 'getUrl')
    .mockImplementation(kind => urls[kind])
  const onUpdate = jest.fn()
  sseEventEmitter.addListener('cbeContestUpdated', onUpdate)

  store.dispatch(setAnonToken({anonToken: 'anonymous'}))
  const {unmount} = render(<SSEListener />, {wrapper: Library})
  await settle()
  expect(server.open).toMatchObject([
    {url: 'https://contest.test', authorization: 'Bearer anonymous'},
    {
      url: 'https://backend.test?interests=contestUpdates',
      authorization: 'Bearer anonymous',
    },
  ])
  await server.sendEvent('cbeContestUpdated', {contestId: 'c'}, 'backend')
  expect(onUpdate.mock.calls).toEqual([[{contestId: 'c'}]])

  // Taken after the streams have opened, so that the comparison below counts just what signing in
  // causes.
  const before = server.requests.length
  act(() => {
    store.dispatch(setTokens({accessToken: 'mine', refreshToken: 'again'}))
  })
  await settle()
  expect(server.requests).toHaveLength(before)

  unmount()
  expect(server.open).toEqual([])
  server.stop()
})

test('addresses that arrive late are used at the next connect', async () => {
  // Takes back the first test's getUrl, so that the addresses come from the config loaded below.
  jest.restoreAllMocks()
  store.dispatch(setAnonToken({anonToken: 'anonymous'}))
  // Must come before render. The spy lets the real subscription through and records the
  // component's listener, which is called by hand further down.
  const onChange = jest.spyOn(appState, 'onChange')
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: true})
  const {unmount} = render(<SSEListener />, {wrapper: Library})

  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(JSON.stringify({defaults: {urls}})))
  const address = {tenantId: 'quorin', productId: 'pelto'}
  await act(() =>
    services.configService.getRemoteConfig(urls.api!, 'anonymous', address),
  )
  const server = new StreamServer()
  server.start()
  // Loading the config alone isn't relied on to connect; coming to the foreground is what makes
  // the streams open with the new addresses.
  onChange.mock.calls[0]![0]('active')
  await settle()
  expect(server.open).toHaveLength(2)
  unmount()
  server.stop()
})
