/*
 * Plays the start of a season through the real store, the start card and the popup, against a
 * served backend. pressStart prepares a full league and presses its card, startSeason goes on to
 * confirm in the popup, and the tests look at the league's status and at what is on the screen.
 * The server is reset before each test, because its world is changed directly.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {fetchGroupsForGroupIds} from '@app/store/thunks/leagues'
import {en} from '@app/strings'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {texts} from '@platform/texts'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {StartLeagueCard} from './StartLeagueCard'

// The hook only needs an object here: no test presses the button that leads to the schedule.
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({})}))
// Everything else in the module stays real; only pauses made with sleep end at once.
jest.mock('@platform/async/timing', () => ({
  ...jest.requireActual('@platform/async/timing'),
  sleep: async () => {},
}))

const server = servedBackend()
const _id = 'league-backnine'
const START = '/api/*/status'

/**
 * Counts the start requests that reached the server, which tells a mere press on the card from a
 * confirmed start.
 */
const sent = () => server.backend.requests.find({path: START}).length

/** The manager of a full league presses on its card. */
async function pressStart(): Promise<void> {
  texts.load('golf', en)
  await configureFor(server)
  await signIn(server)
  // Changed on the server before the league is fetched, so that the store receives it with
  // player-1 as manager and with just as many members as it needs.
  const league = server.backend.world.golf.groups.get(_id)!
  league.managerId = 'player-1'
  league.registration.minUsers = league.members.length
  await store.dispatch(fetchGroupsForGroupIds({groupIds: [_id]}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: _id}))
  render(
    <GolfSide>
      <StartLeagueCard />
      <PeltoPopup />
    </GolfSide>,
  )
  fireEvent.press(screen.getByText('START LEAGUE'))
}

/** And means it. */
async function startSeason(): Promise<void> {
  await pressStart()
  await screen.findByText(/Once you begin the league/)
  // The press on the card may only bring up the question; nothing is sent before the answer.
  expect(sent()).toBe(0)
  // The card and the popup's button bear the same text. The popup is rendered after the card, so
  // its button is the second match.
  const [, begin] = screen.getAllByText('START LEAGUE')
  // The popup takes no press at first.
  await waitFor(() => {
    // Pressed again on each try until a request is there. The count has to be exactly one, so a
    // start that was sent twice would not pass.
    fireEvent.press(begin!)
    expect(sent()).toBe(1)
  })
}

const status = () => store.getState().leagues[_id]?.status

beforeEach(() => server.reset())

// In the second case the server does its work and only then answers 502. The league is active when
// it is looked up, so the manager must not see an error.
test.each([
  ['', undefined],
  [', also when the answer gets lost', {status: 502, afterWork: true}],
])('a season begins once its manager means it%s', async (_, fault) => {
  if (fault) server.backend.faults.add({path: START, times: 1, ...fault})
  await startSeason()
  await waitFor(() => expect(status()).toBe('active'))
  expect(screen.queryByText(/issue connecting/)).toBeNull()
})

// The same 502, but without the work being done: the look-up finds the league still gathering, so
// the error is shown and the status stays.
test('a manager hears that the season hasn’t begun', async () => {
  server.backend.faults.add({path: START, times: 1, status: 502})
  await startSeason()
  expect(await screen.findByText(/issue connecting/)).toBeTruthy()
  expect(status()).toBe('registration')
})

test('a season begins with no tournament that is over', async () => {
  const {contests, groups} = server.backend.world.golf
  // Closing the first tournament of the season is enough: the check finds it unplayable, and the
  // popup offers to edit the schedule instead of asking whether to begin.
  const [id = ''] = groups.get(_id)!.schedule.regularSeasonSchedule
  contests.get(id)!.status = 'closed'
  await pressStart()
  expect(
    await screen.findByText(/edit to your Tournament Schedule/),
  ).toBeTruthy()
})
