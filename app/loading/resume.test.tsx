/*
 * Plays the app going to the background and coming back, against a served backend whose world the
 * tests change meanwhile. Phase and connection listeners are caught by spies, so a test can fire
 * them by hand. Before each test the app is launched, signed in and left to settle, and the record
 * of requests is emptied; what is recorded afterwards comes from the return. The tests then look
 * at the store for the outcome, and two of them also at the requests for repeats.
 */
import {RoyaleSwiper} from '@app/home/royale/RoyaleSwiper'
import {TrifectaSwiper} from '@app/home/trifecta/TrifectaSwiper'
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
import {NavigationContainer} from '@react-navigation/native'
import {act, render, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {LaunchLoads} from './LaunchLoads'
import {useAppResume} from './useAppResume'
import {useQuestionsByLabel} from './useQuestionsByLabel'

/**
 * Shared by all tests. Listeners leave these sets through the function that hear returns, when
 * their component unsubscribes.
 */
const heard = {
  phase: new Set<(phase: AppPhase) => void>(),
  connection: new Set<(connection: Connection) => void>(),
}
/**
 * Stands in for onChange, so it has to return the unsubscriber: useAppResume gives that to its
 * effect as the cleanup.
 */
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
    // Goes through a copy, since a set would also visit listeners that are added during the loop.
    for (const listener of [...heard.phase]) listener(phase)
  })

function connect(isConnected: boolean): void {
  // Set before the listeners hear of it, so that one which asks the network at once gets the same
  // answer.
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

const LABEL = 'singleRoundProps'

function Root() {
  useAppResume()
  useQuestionsByLabel({contestId: 'golf-6', label: LABEL})
  return (
    <>
      <LaunchLoads />
      <SSEListener />
      <TrifectaSwiper />
      <RoyaleSwiper />
    </>
  )
}

async function play() {
  await configureFor(server)
  await signIn(server)
  render(
    <NavigationContainer>
      <Root />
    </NavigationContainer>,
    {wrapper: GolfSide},
  )
  const {streams} = server.backend
  // Both live streams have to be open first; otherwise the launch itself could still pick up what
  // a test changes.
  await waitFor(() => expect(streams.listening()).toHaveLength(2))
  // Gives late requests of the launch time to go out before the record is emptied, or they would
  // count as repeats.
  await pause(1500)
  server.backend.requests.clear()
}

const league = () => store.getState().leagues['league-green']

/** Nobody hears of it. */
function beginLeague(): void {
  server.backend.world.golf.groups.get('league-green')!.status = 'active'
}

/** Neither of this. */
function openQuestion(): void {
  const {questions} = server.backend.world.golf.contests.get('golf-6')!
  // The copy keeps the label under a new id, so the question is one that useQuestionsByLabel in
  // Root asks for.
  const open = [...questions.values()].findLast(({label}) => label === LABEL)!
  questions.set('late', {...open, id: 'late'})
}

// Runs after the beforeEach above, which has set the spies and reset the server. The status has to
// be set before play, because the launch reads it.
beforeEach(async () => {
  server.backend.world.golf.groups.get('league-green')!.status = 'registration'
  await play()
  expect(league()?.status).toBe('registration')
})

test('what began meanwhile is there on return, and each thing is asked for once', async () => {
  turnTo('background')
  beginLeague()
  openQuestion()
  turnTo('active')
  await waitFor(() => {
    expect(league()?.status).toBe('active')
    expect(store.getState().questions).toHaveProperty('late')
  })
  // A second request for the same thing may come late, so the count waits for it.
  await pause(3500)
  // The set drops repeats: two equal requests would leave one text against two, and the comparison
  // fails.
  expect(asked()).toEqual([...new Set(asked())])
})

test('who returns before the connection does finds it as soon as that is back', async () => {
  turnTo('background')
  beginLeague()
  // Stays in force until the faults are cleared below, so the return itself can't bring anything.
  server.backend.faults.add({path: '/*', times: 0, drop: true})
  connect(false)
  turnTo('active')
  await pause(4000)
  // Shows that the later change of status is owed to the connection and not to the return.
  expect(league()?.status).toBe('registration')

  server.backend.faults.clear()
  // Attempts that failed while offline may repeat; only those after the connection is back are
  // compared.
  server.backend.requests.clear()
  connect(true)
  await waitFor(() => expect(league()?.status).toBe('active'))
  await pause(1000)
  expect(asked()).toEqual([...new Set(asked())])
})

test('a royale that ended meanwhile has ended, though the server is out of breath', async () => {
  const royale = () => store.getState().leagues['royale-6-1']
  expect(royale()?.status).toBe('registration')
  turnTo('background')
  await fetch(`${server.url}/control/golf/close-contest`, {method: 'POST'})
  // Only the groups are refused, six times over, while the contests can be read. The closed royale
  // therefore has to come from an attempt after those refusals.
  server.backend.faults.add({path: '/api/v2/groups', times: 6, status: 503})
  turnTo('active')
  await waitFor(() => {
    expect(store.getState().ui.currentContestId).not.toBe('golf-6')
    expect(royale()?.status).toBe('closed')
  })
})

test('live events that can’t be followed keep nothing back', async () => {
  turnTo('background')
  beginLeague()
  // Only the streams fail. The league's new status has to arrive by an ordinary read that doesn't
  // wait for them.
  server.backend.faults.add({path: '/streams/*', times: 0, status: 503})
  turnTo('active')
  await waitFor(() => expect(league()?.status).toBe('active'))
})
