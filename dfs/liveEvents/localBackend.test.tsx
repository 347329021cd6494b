/*
 * Runs SSEListener against a served local backend in real time, so the steps wait for a state
 * instead of moving a clock. One mounted component goes through a slow start, silence, dropped
 * connections and the background, and each step builds on the one before. The counts of reconnects
 * and reopenings are running totals that are never cleared.
 */
import {servedBackend} from '../../local-backend/testing/servedBackend'
import '@platform/http/testing/realFetch'
import {services} from '@dfs/services'
import {setAnonToken, store} from '@dfs/store'
import {Library} from '@dfs/useCases/renderUseCase'
import {appState} from '@platform/appState'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {network} from '@platform/network'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import {render, waitFor} from '@testing-library/react-native'
import {SSEListener} from './SSEListener'

const server = servedBackend()

test('the streams outlive silence and broken connections, and rest in the background', async () => {
  const {streams} = server.backend
  const anonToken = anonymousTokens.production
  store.dispatch(setAnonToken({anonToken}))
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: true})
  // Before render, so that the component has its addresses when it first connects.
  await services.configService.getRemoteConfig(server.url, anonToken, {
    tenantId: 'quorin',
    productId: 'pelto',
  })
  let changePhase = (_phase: 'active' | 'background') => {}
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    return () => {}
  })
  const onReconnect = jest.fn()
  const onUpdate = jest.fn()
  const onReopened = jest.fn()
  const onHeartbeat = jest.fn()
  sseEventEmitter.addListener('reconnect', onReconnect)
  sseEventEmitter.addListener('contestUpdated', onUpdate)
  sseEventEmitter.addListener('reopened', onReopened)
  sseEventEmitter.addListener('heartbeat', onHeartbeat)
  // Counts the streams on the server's side, so it also proves that closed ones have really ended
  // there.
  const open = (count: number) =>
    waitFor(() => expect(streams.listening()).toHaveLength(count))
  const reconnects = (count: number) =>
    waitFor(() => expect(onReconnect).toHaveBeenCalledTimes(count))
  const reopens = (count: number) =>
    waitFor(() => expect(onReopened).toHaveBeenCalledTimes(count))

  streams.setHeartbeat({everyMs: 50})
  // What the section has read meanwhile may be out of date.
  server.backend.faults.add({path: '/streams/contest', delay: 1500, times: 1})
  const {unmount} = render(<SSEListener />, {wrapper: Library})
  // The delay of 1500 ms exceeds the component's limit of 1000, so the first opening already emits
  // "reopened".
  await reopens(1)
  const body = {contestId: 'c1'}
  streams.publish({kind: 'contest', event: 'contestUpdated', data: body})
  await waitFor(() => expect(onUpdate).toHaveBeenCalledWith(body))

  // Silence is measured by the heartbeat that the server has announced before.
  onHeartbeat.mockClear()
  await waitFor(() => expect(onHeartbeat).toHaveBeenCalled())
  streams.setHeartbeat({isBeating: false})
  await reconnects(2)
  expect(onReconnect.mock.calls.map(([kind]) => kind)).toEqual([
    'contest',
    'clientBackend',
  ])
  await reopens(2)

  streams.dropAll()
  // Two from the silence and two from the drop make four, one for each stream both times. Yet
  // "reopened" rises by just one, from 2 to 3, because it is emitted for the streams together.
  await reconnects(4)
  await reopens(3)

  changePhase('background')
  await open(0)
  changePhase('active')
  await open(2)
  unmount()
  await open(0)
})
