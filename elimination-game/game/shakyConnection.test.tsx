/*
 * Plays the whole game against a local backend while requests get lost, delayed or oddly answered.
 * A test enters through enterGame or openGame, moves the studio with direct, and plants faults
 * with fail or answerOddly before the step that sends the request. The outcome is read from the
 * screen, the backend's world or the store. Backend and store are shared by the tests, so both are
 * reset before each one.
 */
import '@platform/http/testing/realFetch'
import {type AppPhase, appState} from '@platform/appState'
import {sleep} from '@platform/async/timing'
import {session} from '@platform/session'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import {
  act,
  cleanup,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import type {Fault} from '../../local-backend/control/Faults'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {ProgressiveEliminationHome} from '../ProgressiveEliminationHome'
import {ProgressiveEliminationWrapper} from '../ProgressiveEliminationWrapper'
import {resetContests} from '../store/slices/contests'
import {entriesSlice} from '../store/slices/entries'
import {questionSlice} from '../store/slices/question'
import {store} from '../store/store'

jest.mock('@platform/video', () => ({LoopedVideo: () => null}))
jest.mock('@platform/sound', () => ({
  loadSound: () => ({play() {}, release() {}}),
  setSoundMode() {},
}))

/**
 * SafeAreaProvider draws its children once it has measurements, and nothing measures a screen
 * here, so they are given.
 */
const PHONE = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 47, right: 0, bottom: 34, left: 0},
}

const server = servedBackend()
beforeEach(() => {
  server.reset()
  store.dispatch(resetContests())
  store.dispatch(entriesSlice.actions.reset())
  store.dispatch(questionSlice.actions.reset())
})
// The app is unmounted first, so it is gone by the time its session ends.
afterEach(async () => {
  cleanup()
  await session.end()
})

/**
 * A body makes the request a POST. A refused request throws the server's own text, so a test stops
 * at the failed step and not at a later wait.
 */
async function call(path: string, body?: object) {
  const answer = await fetch(server.url + path, {
    method: body ? 'POST' : 'GET',
    headers: {
      Authorization: `Bearer ${anonymousTokens.production}`,
      'Content-Type': 'application/json',
    },
    body: body && JSON.stringify(body),
  })
  if (!answer.ok) throw new Error(await answer.text())
  return answer.json()
}

/**
 * The empty default body makes each step a POST. act lets React finish the updates that come in
 * during the call.
 */
const direct = (step: string, body: object = {}) =>
  act(() => call(`/control/elimination/${step}`, body))

/**
 * Unless told otherwise, a fault strikes once and drops the request. What a test passes overrides
 * both, but not the operation's name.
 */
const fail = (operationName: string, fault: Partial<Fault>) =>
  server.backend.faults.add({times: 1, drop: true, ...fault, operationName})

/**
 * Here an answer does arrive, in the right form but with data the game can't use.
 */
const answerOddly = (operationName: string, data: object) =>
  fail(operationName, {
    drop: false,
    body: JSON.stringify({data}),
    contentType: 'application/json',
  })

const title = (name: string) => screen.findByRole('header', {name})

/** Until the player takes part. Gives back what shows other pages of the game. */
async function enterGame() {
  const player = await call('/control/session', {email: 'player@pelto.test'})
  session.begin(player)
  const config = await call('/api/v3/configuration/quorin/pelto')
  // The page names are keys: going from "first" to "first" and "second" keeps the first page
  // mounted, and leaving a name out unmounts that page.
  const app = (...pages: string[]) => (
    <ProgressiveEliminationWrapper
      accessToken={player.accessToken}
      refreshToken={player.refreshToken}
      anonToken={anonymousTokens.production}
      config={config}
      theme="dark"
      translation={null}
    >
      <SafeAreaProvider initialMetrics={PHONE}>
        {pages.map(page => (
          <ProgressiveEliminationHome
            key={page}
            contestId="contest-mirell"
            userId={player.userId}
            profile={null}
            onClosePress={() => {}}
            onLogEvent={() => {}}
          />
        ))}
      </SafeAreaProvider>
    </ProgressiveEliminationWrapper>
  )
  const {rerender} = render(app('first'))
  const {world} = server.backend
  // The entry in the backend shows that the reservation has got through.
  await waitFor(() => expect(world.elimination.entries.size).toBe(1))
  return (...pages: string[]) => rerender(app(...pages))
}

/** Until the player also hears what the studio does. */
async function openGame() {
  const show = await enterGame()
  const {streams} = server.backend
  // From here on the game hears the studio's steps through its stream.
  await waitFor(() => expect(streams.listening()).toHaveLength(1))
  await direct('waiting-room', {rivals: 4, hostStartSeconds: 0})
  return show
}

/** Taps the other side too, before the screen is drawn again: the first one counts. */
async function choose(side: 'Heads' | 'Tails') {
  await title('CHOOSE YOUR SIDE')
  act(() => {
    for (const name of [side, side === 'Heads' ? 'Tails' : 'Heads']) {
      fireEvent.press(screen.getByRole('button', {name}))
    }
  })
  await title('GET READY...')
}

// The rows differ in what the server learns. With the default fault the first try is lost and a
// later one arrives. With afterWork the pick is recorded though its answers get lost. In the last
// row no try gets through, so the locked round has no pick.
test.each([
  ['a pick that gets lost is sent again', {}, 'GOOD LUCK!'],
  [
    'a pick whose answers get lost counts',
    {afterWork: true, times: 0},
    'GOOD LUCK!',
  ],
  ['a pick that never arrives is none', {times: 0}, 'FAILED TO MAKE'],
])('%s', async (_, fault, verdict) => {
  await openGame()
  await direct('flip')
  fail('submitAnswer', fault)
  await choose('Heads')
  // Leaves time to send the pick again before the round locks.
  await act(() => sleep(1500))
  await direct('lock')
  await title(verdict)
  // A tap after the lock must not change the verdict.
  fireEvent.press(screen.getByRole('button', {name: 'Heads'}))
  expect(screen.getByRole('header', {name: verdict})).toBeTruthy()
})

test('a pick that gets lost is sent though the player goes back to the lobby', async () => {
  const show = await openGame()
  await direct('flip')
  fail('submitAnswer', {times: 2})
  await choose('Heads')
  // Without pages the game is unmounted while its wrapper stays, so sending again can't depend on
  // the page.
  show()
  const {entries} = server.backend.world.elimination
  await waitFor(() =>
    expect([...entries.get('player-1')!.picks]).toEqual([[1, 'heads']]),
  )
})

test('a page that leaves lets the game’s next page be', async () => {
  const show = await openGame()
  // The two pages overlap for half a second. When the first one leaves, its clean-up must not end
  // the connection that the second one uses; the flip below shows that it still hears the studio.
  show('first', 'second')
  await act(() => sleep(500))
  show('second')
  await direct('flip')
  await title('CHOOSE YOUR SIDE')
  // Gives a notice about reconnecting time to appear, as its absence would prove nothing right
  // away.
  await act(() => sleep(2500))
  expect(screen.queryByText('...YOU ARE RECONNECTING')).toBeNull()
})

test('a game that opens in a hidden window is live once somebody looks at it', async () => {
  // Collects the app's listeners, so the test itself can announce that the window has become
  // active.
  const phases = new Set<(phase: AppPhase) => void>()
  jest.spyOn(appState, 'current').mockReturnValue('background')
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    phases.add(listener)
    return () => phases.delete(listener)
  })
  await enterGame()
  act(() => {
    for (const tell of phases) tell('active')
  })
  jest.restoreAllMocks()
  await act(() => sleep(2500))
  expect(screen.queryByText('...YOU ARE RECONNECTING')).toBeNull()
})

test('a flip that came before the player could hear of it is shown', async () => {
  const path = '/streams/contest'
  // Holds back the opening of the stream, so that the flip happens while nobody is listening.
  server.backend.faults.add({path, delay: 1500, times: 1})
  await enterGame()
  await direct('waiting-room', {rivals: 4, hostStartSeconds: 0})
  await direct('flip')
  // Makes sure of that order: had the stream been open already, the flip could have come through
  // it.
  expect(server.backend.streams.listening()).toHaveLength(0)
  await title('CHOOSE YOUR SIDE')
})

test('neither lost answers nor odd ones keep a winner from the win', async () => {
  fail('reserveContestEntry', {})
  answerOddly('reserveContestEntry', {reserveContestEntry: null})
  await openGame()
  fail('getContest', {})
  await direct('flip')
  await choose('Heads')
  const {entries} = server.backend.world.elimination
  // The round may be resolved only once the backend has the pick, or the player would count as one
  // without a choice.
  await waitFor(() => expect(entries.get('player-1')?.picks.size).toBe(1))
  // Three bad answers wait for the leaderboard: a lost one, one that is null, and one with a count
  // but no users.
  fail('getLeaderboard', {})
  answerOddly('getLeaderboard', {leaderboard: null})
  const nameless = {count: 2, winnings: 100, users: null}
  answerOddly('getLeaderboard', {leaderboard: nameless})
  await direct('resolve', {result: 'heads'})
  await title('HEADS WINS!')
  // The request for the contest is hit again just before the end, so the win has to show in spite
  // of it.
  fail('getContest', {})
  await direct('end')
  await title('YOU WIN!')
  await waitFor(() => expect(store.getState().leaderboard.losers.count).toBe(2))

  fireEvent.press(screen.getByRole('button', {name: 'HOW TO PLAY'}))
  await title('HOW TO PLAY')
  // Several buttons may carry this name, and the last one is taken.
  fireEvent.press(screen.getAllByRole('button', {name: 'Ok, close'}).at(-1)!)
  await waitFor(() =>
    expect(screen.queryByRole('header', {name: 'HOW TO PLAY'})).toBeNull(),
  )
  // Closing the help must leave the win on the screen.
  await title('YOU WIN!')
})
