import {SSEListener} from '@app/live/SSEListener'
import {
  configureFor,
  GolfSide,
  signIn,
  signOut,
} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {type AppPhase, appState} from '@platform/appState'
import {type Connection, network} from '@platform/network'
import {act, configure, render, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {LaunchLoads} from './LaunchLoads'
import {useAppResume} from './useAppResume'

configure({asyncUtilTimeout: 8000})

const heard = {
  phase: new Set<(phase: AppPhase) => void>(),
  connection: new Set<(connection: Connection) => void>(),
}
const hear =
  <Value,>(listeners: Set<(value: Value) => void>) =>
  (listener: (value: Value) => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }

const server = servedBackend()
beforeEach(() => {
  jest.spyOn(appState, 'onChange').mockImplementation(hear(heard.phase))
  jest.spyOn(network, 'onChange').mockImplementation(hear(heard.connection))
  server.reset()
})
afterEach(signOut)

const turnTo = (phase: AppPhase) =>
  act(() => {
    for (const listener of [...heard.phase]) listener(phase)
  })

function connect(isConnected: boolean): void {
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected})
  act(() => {
    for (const listener of [...heard.connection]) listener({isConnected})
  })
}

const pause = (ms: number) =>
  act(() => new Promise(resolve => setTimeout(resolve, ms)))

/** Each request as one text, by what it asks for. */
const asked = () =>
  server.backend.requests
    .find({path: '/api/*'})
    .map(({url, body}) => `${url} ${JSON.stringify(body)}`)
    .sort()

function Root() {
  useAppResume()
  return (
    <>
      <LaunchLoads />
      <SSEListener />
    </>
  )
}

async function play() {
  await configureFor(server)
  await signIn(server)
  render(<Root />, {wrapper: GolfSide})
  const {streams} = server.backend
  await waitFor(() => expect(streams.listening()).toHaveLength(2))
  await pause(1500)
  server.backend.requests.clear()
}

const league = () => store.getState().leagues['league-green']

/** Nobody hears of it. */
function beginLeague(): void {
  server.backend.world.golf.groups.get('league-green')!.status = 'active'
}

beforeEach(async () => {
  server.backend.world.golf.groups.get('league-green')!.status = 'registration'
  await play()
  expect(league()?.status).toBe('registration')
})

test('what began meanwhile is there on return, and each thing is asked for once', async () => {
  turnTo('background')
  beginLeague()
  turnTo('active')
  await waitFor(() => expect(league()?.status).toBe('active'))
  await pause(3500)
  expect(asked()).toEqual([...new Set(asked())])
})

test('who returns before the connection does finds it as soon as that is back', async () => {
  turnTo('background')
  beginLeague()
  server.backend.faults.add({path: '/*', times: 0, drop: true})
  connect(false)
  turnTo('active')
  await pause(4000)
  expect(league()?.status).toBe('registration')

  server.backend.faults.clear()
  server.backend.requests.clear()
  connect(true)
  await waitFor(() => expect(league()?.status).toBe('active'))
  await pause(1000)
  expect(asked()).toEqual([...new Set(asked())])
})

test('live events that can’t be followed keep nothing back', async () => {
  turnTo('background')
  beginLeague()
  server.backend.faults.add({path: '/streams/*', times: 0, status: 503})
  turnTo('active')
  await waitFor(() => expect(league()?.status).toBe('active'))
})
