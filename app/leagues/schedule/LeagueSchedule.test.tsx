/*
 * Renders the schedule against a local backend whose first matchups query fails, and checks that
 * the failure offers a retry instead of the text for an empty league. The store has to hold the
 * user, the league and the current league id before the render, because the component reads its
 * league from there.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {LeagueSchedule} from './LeagueSchedule'

jest.mock('@react-navigation/native', () => ({useNavigation: () => ({})}))

const server = servedBackend()

test('matchups that can’t be had aren’t none', async () => {
  texts.load('golf', en)
  await configureFor(server)
  await signIn(server)
  const _id = 'league-fairway'
  store.dispatch(setUser({user: {_id: 'player-1'}}))
  store.dispatch(addLeague({league: {_id, type: 'matchup'}}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: _id}))
  const operationName = 'GetMatchupsForGroupAndContest'
  // The fault is used up after one query: the first gets the 503, and the one that the retry
  // button sends is answered, so the players' names can appear.
  server.backend.faults.add({operationName, status: 503, times: 1})
  render(<LeagueSchedule />, {wrapper: GolfSide})
  expect(screen.queryByText('There are no matchups yet.')).toBeNull()
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}))
  expect(await screen.findAllByText('ChipShotCleo')).toBeTruthy()
})
