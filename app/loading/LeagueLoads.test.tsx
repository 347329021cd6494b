/*
 * Runs the league reads against a local back-end and counts requests by the league id they
 * mention. Leagues are put straight into the store, which is what makes `LeagueLoads` draw a
 * reader for each.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {act, render, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {LeagueLoads} from './LeagueLoads'

const server = servedBackend()

const add = (_id: string) =>
  act(() => void store.dispatch(addLeague({league: {_id, type: 'matchup'}})))

test('a new league is read without the others', async () => {
  await configureFor(server)
  await signIn(server)
  const {requests} = server.backend
  // Searches the whole request as text, so the id is found wherever it stands.
  const asked = (about: string) =>
    requests
      .find({path: '/api/*'})
      .filter(request => JSON.stringify(request).includes(about))
  render(<LeagueLoads />, {wrapper: GolfSide})
  add('league-fairway')
  // Three for one league: matchups, members and standings.
  await waitFor(() => expect(asked('league-fairway')).toHaveLength(3))
  // Forgets the first league's requests, so that the last check sees only what the second one
  // caused.
  requests.clear()
  add('league-green')
  await waitFor(() => expect(asked('league-green')).toHaveLength(3))
  expect(asked('league-fairway')).toEqual([])
})
