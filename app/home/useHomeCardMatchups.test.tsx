/*
 * Checks with the real store and a served backend that useHomeCardMatchups reads a newly added
 * league once. Week runs the hook inside a navigator, because its focus effect needs a screen
 * around it. The test then adds two leagues and counts the requests that name the second.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store, useRedux} from '@app/store'
import {selectLeagueIds} from '@app/store/selectors'
import {addLeague} from '@app/store/slices/leagues'
import {setUser} from '@app/store/slices/user'
import {createStackNavigator} from '@platform/stack'
import {NavigationContainer} from '@react-navigation/native'
import {act, render, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {useHomeCardMatchups} from './useHomeCardMatchups'

const server = servedBackend()

/**
 * The ids come from the store, so a league that is added changes what the mounted hook asks for.
 */
function Week() {
  const leagueId = useRedux(selectLeagueIds)
  useHomeCardMatchups({contestId: 'golf-6', leagueId})
  return null
}

test('a league that comes while the player looks is read once', async () => {
  await configureFor(server)
  await signIn(server)
  store.dispatch(setUser({user: {_id: 'player-1'}}))
  const {Navigator, Screen} = createStackNavigator()
  render(
    <GolfSide>
      <NavigationContainer>
        <Navigator>
          <Screen name="Play" component={Week} />
        </Navigator>
      </NavigationContainer>
    </GolfSide>,
  )
  const add = (_id: string) =>
    act(() => void store.dispatch(addLeague({league: {_id, type: 'matchup'}})))
  // A request counts only if its body names league-green, so a read for league-fairway alone is
  // left out.
  const reads = () =>
    server.backend.requests
      .find({path: '*/graphql'})
      .filter(({body}) => JSON.stringify(body).includes('league-green'))
  add('league-fairway')
  add('league-green')
  await waitFor(() => expect(reads()[0]?.status).toBe(200))
  // A repeated read could follow the first answer, so it gets 300 ms to show up before the count.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)))
  expect(reads()).toHaveLength(1)
})
