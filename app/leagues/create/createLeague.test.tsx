/*
 * Runs the last steps of the flow against a served backend, with faults and delays put into its
 * answers. The tests cover tournaments that arrive late, invites that fail, and players who leave
 * while their league is being made. They share one server, one sign-in and one store, so each
 * created league has a name of its own by which it is found again.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {en} from '@app/strings'
import {sleep} from '@platform/async/timing'
import {texts} from '@platform/texts'
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {useGroupInvite} from '../home/useGroupInvite'
import {CreateLeagueContext} from './CreateLeagueContext'
import {CreateLeagueSchedule} from './CreateLeagueSchedule'
import {CreateLeagueTourneys} from './CreateLeagueTourneys'
import {useCreateAndShow} from './useCreateAndShow'

/**
 * The name must begin with mock: jest lifts the mock call above the imports and lets its factory
 * use only such outer variables.
 */
const mockNavigation = {reset: jest.fn()}
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
}))

const server = servedBackend()
beforeAll(async () => {
  await configureFor(server)
  await signIn(server)
})

/** Confirms the same league on a screen of its own. */
function confirm(name: string) {
  // Each call builds a new but equal flow, so the same name and size count as the same wish by
  // their values, not by identity.
  const flow = {
    leagueData: {name, size: 4},
    setLeagueData: () => {},
    knownIds: [],
  }
  const wrapper = ({children}: {children: ReactNode}) => (
    <GolfSide>
      <CreateLeagueContext value={flow}>{children}</CreateLeagueContext>
    </GolfSide>
  )
  const {result, unmount} = renderHook(useCreateAndShow, {wrapper})
  // Kept outside act, so that a test can leave the screen first and await the creation later.
  let ending: Promise<void> | undefined
  act(() => {
    ending = result.current.createAndShow()
  })
  return {goBack: unmount, end: () => act(async () => ending)}
}

test('tournaments that come late are counted then, and ticked as it was wanted', async () => {
  texts.load('golf', en)
  const flow = {
    leagueData: {scheduleType: 'tournament'} as const,
    setLeagueData: () => {},
    knownIds: [],
  }
  render(
    <GolfSide>
      <CreateLeagueContext value={flow}>
        <CreateLeagueSchedule />
        <CreateLeagueTourneys />
      </CreateLeagueContext>
    </GolfSide>,
  )
  // No tournaments yet, so the options show no count rather than a zero.
  expect(screen.queryByText(/^\d+ tournament/)).toBeNull()
  fireEvent.press(screen.getByText('Try again'))
  const [first] = await screen.findAllByRole('checkbox')
  expect(first).toBeChecked()
  // Two of the three options carry a count, the full and the featured one; the pattern refuses a
  // count that starts with 0.
  expect(screen.getAllByText(/^[1-9]\d* tournament/)).toHaveLength(2)
})

test('a league whose invite fails is there, and its home makes the invite', async () => {
  // Fails one request only, so the invite that the league's home asks for later gets through.
  server.backend.faults.add({
    path: '*/invites',
    method: 'POST',
    status: 403,
    times: 1,
  })
  const form = confirm('Pars')
  await form.end()
  form.goBack()
  // The league is in the store although its invite failed, because it is added before the invite
  // is requested.
  const {_id} =
    [...Object.values(store.getState().leagues)].find(
      ({groupName}) => groupName === 'Pars',
    ) ?? {}
  const home = renderHook(() => useGroupInvite({groupId: _id}), {
    wrapper: GolfSide,
  })
  await waitFor(() => expect(home.result.current.isLoading).toBe(false))
  expect(store.getState().leagues[_id ?? '']?.invite?.code).toBeTruthy()
})

test('an invite that fails after its league has been shown without it still comes', async () => {
  // The requests stay open until fail is called, so the home can first be shown without an invite.
  const fail = server.backend.faults.hold({path: '*/invites*', status: 503})
  const groupId = 'league-fairway'
  store.dispatch(addLeague({league: {_id: groupId, type: 'matchup'}}))
  const home = renderHook(() => useGroupInvite({groupId}), {wrapper: GolfSide})
  const invite = () => store.getState().leagues[groupId]?.invite
  const isLoading = () => home.result.current.isLoading
  // Loading has ended while the request is still open; only then is it made to fail.
  await waitFor(() => expect(isLoading()).toBe(false))
  fail()
  await waitFor(() => expect(invite()?.code).toBe('112358'))
})

test.each([
  ['is on its way', 'Eagles', 0],
  ['was made unseen', 'Birdies', 1000],
])(
  'who goes back and confirms a league that %s gets one',
  async (_, name, pause) => {
    // The answer takes 500 ms and the player leaves after 100. With no pause the second
    // confirmation meets the first request on its way; with 1000 ms the league has been made by
    // then.
    const delayed = {path: '*/groups', method: 'POST', delay: 500, times: 1}
    server.backend.faults.add(delayed)
    const first = confirm(name)
    await act(() => sleep(100))
    first.goBack()
    await act(() => sleep(pause))
    await confirm(name).end()
    await first.end()
    expect(mockNavigation.reset).toHaveBeenCalled()
    // Counted at the backend, where a second creation would show as a second league of that name.
    const leagues = [...server.backend.world.golf.groups.values()]
    expect(leagues.filter(league => league.name === name)).toHaveLength(1)
  },
)
