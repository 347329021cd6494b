/*
 * Plays a renewal through against a served backend, from the press on ACTIVATE to the saved
 * schedule. The player leaves the screen and switches leagues before the success popup is
 * answered. The schedule must still go to the renewed league, while the player's new choice of
 * league stays.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {fairway, loadSeason, winter} from '@app/store/testing/loadSeason'
import {en} from '@app/strings'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {createStackNavigator} from '@platform/stack'
import {texts} from '@platform/texts'
import {
  createNavigationContainerRef,
  NavigationContainer,
} from '@react-navigation/native'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {LeagueSetting} from './LeagueSetting'

jest.mock('@dfs/navigation/golfRoot', () => ({returnToGolf: () => {}}))

const server = servedBackend()
const Elsewhere = () => null
/**
 * Switches the current league in the store, as if the player had picked another one.
 */
const choose = (currentLeagueId: string) =>
  act(() => void store.dispatch(setCurrentLeagueId({currentLeagueId})))

test('who has left for another league meanwhile picks the schedule of the renewed one, to which an invite leads', async () => {
  texts.load('golf', en)
  await configureFor(server)
  await signIn(server)
  await loadSeason(server)
  choose(winter)
  const {Navigator, Screen} = createStackNavigator()
  const place = createNavigationContainerRef<ReactNavigation.RootParamList>()
  render(
    <GolfSide>
      <NavigationContainer ref={place}>
        <Navigator>
          <Screen name="Play" component={Elsewhere} />
          <Screen name="LeagueSettingStack" component={LeagueSetting} />
        </Navigator>
      </NavigationContainer>
      <PeltoPopup />
    </GolfSide>,
  )
  act(() =>
    place.navigate('LeagueSettingStack', {screen: 'LeagueSettingRepeat'}),
  )
  fireEvent.press(await screen.findByText('ACTIVATE'))
  // Closes the repeat screen, so the popup's button must later reach the schedule through the
  // stack instead of replacing a focused screen.
  act(() => place.goBack())
  choose(fairway)

  const ok = await screen.findByText('OK')
  // The popup takes no press at first.
  await waitFor(() => {
    // Pressed again at each attempt until COMPLETE shows that the tournament picker is open.
    fireEvent.press(ok)
    expect(screen.getByText('COMPLETE')).toBeTruthy()
  })
  for (const name of [/Harbor Links/, /Pine Barrens/]) {
    // Asking for an unchecked box also proves that neither tournament was chosen beforehand.
    fireEvent.press(screen.getByRole('checkbox', {name, checked: false}))
  }
  fireEvent.press(screen.getByText('COMPLETE'))
  const {groups} = server.backend.world.golf
  const renewed = [...groups.values()].find(({previousGroupIds}) =>
    previousGroupIds.includes(winter),
  )
  await waitFor(() =>
    expect(renewed?.schedule.regularSeasonSchedule).toEqual([
      'golf-6',
      'golf-7',
    ]),
  )
  // Saving the renewed league's schedule mustn't make that league the current one.
  expect(selectCurrentLeagueId(store.getState())).toBe(fairway)
  const invites = [...server.backend.world.accounts.invites.values()]
  // The newest invite has to belong to the renewed league, not to the finished one.
  expect(invites.at(-1)?.groupId).toBe(renewed?.id)
})
