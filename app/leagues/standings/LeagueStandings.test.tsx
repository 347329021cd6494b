/*
 * Checks when an open standings table may change under the player's eyes. Points that are merely
 * read again must wait for the player's return, while a new team name shows at once. Fresh points
 * after a break must keep the chosen sorting. The leaderboard is mocked, and its answers change
 * between reads.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {standings} from '@app/loading/leagueDetails'
import {store} from '@app/store'
import {
  setLeagueDisplayName,
  setLeagueMemberships,
} from '@app/store/slices/leagueMemberships'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {readMissed, readNow} from '@platform/reads'
import {texts} from '@platform/texts'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {LeagueStandings} from './LeagueStandings'

test('an open table stands still until the player returns, also from the settings', async () => {
  texts.load('golf', en)
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
  const mine = {_id: 'm', groupId: 'g', userId: 'u', displayName: 'Eagles'}
  store.dispatch(setUser({user: {_id: 'u'}}))
  store.dispatch(setLeagueMemberships({leagueMemberships: [mine]}))
  // The mock reads this at each call, so raising it below changes the next answer.
  let totalPoints = 10
  jest
    .spyOn(managers.groupManager, 'getSeasonLongLeaderboard')
    .mockImplementation(async () => ({
      leaderboard: {
        details: {standings: [{memberId: 'm', place: 0, totalPoints}]},
      },
    }))
  render(<LeagueStandings />, {wrapper: GolfSide})
  expect(await screen.findByText('10')).toBeTruthy()

  totalPoints = 20
  await act(() => readNow(standings('g')))
  // The read has brought 20, yet the open table must go on showing 10.
  expect(screen.getByText('10')).toBeTruthy()
  // Stands for the player's return, after which the new points may appear.
  await act(() => readMissed('golf'))
  await waitFor(() => expect(screen.getByText('20')).toBeTruthy())

  act(() => {
    store.dispatch(setLeagueDisplayName({id: 'm', field: 'Albatrosses'}))
  })
  expect(await screen.findByText('Albatrosses')).toBeTruthy()
})

test('a break in the connection leaves the table as the player has sorted it', async () => {
  texts.load('golf', en)
  // A league id of its own keeps this test apart from what the first one loaded for 'g'.
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'sorted'}))
  let standings = [100, 300].map(totalPoints => ({memberId: '', totalPoints}))
  jest
    .spyOn(managers.groupManager, 'getSeasonLongLeaderboard')
    .mockImplementation(async () => ({leaderboard: {details: {standings}}}))
  render(<LeagueStandings />, {wrapper: GolfSide})
  // Each total ends in 00, so this lists the totals in the order of the rows.
  const totals = () =>
    screen.getAllByText(/00$/).map(({props}) => props.children)
  fireEvent.press(await screen.findByText('Total'))
  // The first tap on Total puts the highest on top: 100, 300 becomes 300, 100.
  expect(totals()).toEqual([300, 100])

  // Again in rising order, so a table that had lost its sorting would show 200 before 400.
  standings = [200, 400].map(totalPoints => ({memberId: '', totalPoints}))
  await act(() => readMissed('golf'))
  await waitFor(() => expect(totals()).toEqual([400, 200]))
})
