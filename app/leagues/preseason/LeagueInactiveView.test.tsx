/*
 * Checks that a failed read in a gathering league offers another try instead of a wrong card. Both
 * tests put a league into the real store, make it the current one, let a single request fail with
 * 503 and press the retry button. What appears afterwards has to come from the second request.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {myMemberships} from '@app/loading/myLeagues'
import {store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {readNow} from '@platform/reads'
import {texts} from '@platform/texts'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {LeagueCodeCard} from './LeagueCodeCard'
import {LeagueInactiveView} from './LeagueInactiveView'

// The start card asks for the navigation as soon as it is drawn, and there is no navigator here.
// An empty object will do, as nothing in these tests navigates.
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({})}))

const server = servedBackend()

test('a full league whose members can’t be read isn’t short of players', async () => {
  // The texts are looked up in English below, so they have to be loaded before rendering.
  texts.load('golf', en)
  await configureFor(server)
  await signIn(server)
  // The player is the manager, so with six members read the first card is the one that starts the
  // league. An empty list would make it six players short.
  const league = {
    _id: 'league-fairway',
    status: 'registration',
    manager: 'player-1',
    registrationSettings: {minUsers: 6, maxUsers: 6},
  } as const
  store.dispatch(setUser({user: {_id: 'player-1'}}))
  store.dispatch(addLeague({league}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: league._id}))
  // Done before the fault is added, so that the one failure is left for the view.
  await readNow(myMemberships('player-1'))
  const operationName = 'GetLeagueMembershipsForStandings'
  server.backend.faults.add({operationName, status: 503, times: 1})
  render(<LeagueInactiveView />, {wrapper: GolfSide})
  const retry = await screen.findByRole('button', {name: 'Try again'})
  // The failed read must leave the members unknown; taken for an empty list, they would bring up
  // this card.
  expect(screen.queryByText('INVITE FRIENDS')).toBeNull()
  fireEvent.press(retry)
  expect(await screen.findByText('START LEAGUE')).toBeTruthy()
})

test('a league code that can’t be read is asked for again', async () => {
  await configureFor(server)
  await signIn(server)
  const registrationSettings = {joinable: true, maxUsers: 6}
  const league = {_id: 'league-fairway', status: 'registration'} as const
  // Joinable, below its size and without a code: that takes the card past its first check and
  // makes it wait for the invite read.
  store.dispatch(addLeague({league: {...league, registrationSettings}}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: league._id}))
  const path = '*/invites*'
  server.backend.faults.add({path, status: 503, times: 1})
  render(<LeagueCodeCard />, {wrapper: GolfSide})
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}))
  expect(await screen.findByText(/LEAGUE CODE/i)).toBeTruthy()
})
