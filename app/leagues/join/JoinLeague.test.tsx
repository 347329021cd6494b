/*
 * Tests joining a league by its code on the rendered screen, with the calls to the server mocked.
 * The cases cover reading the clipboard, the keyboard after a refusal, and an answer that comes
 * once the player has left the screen. The popup is rendered beside the navigation, so it can show
 * whichever screen is in front.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {returnToGolf} from '@dfs/navigation/golfRoot'
import {session} from '@platform/session'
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
import * as device from 'expo-clipboard'
import {JoinLeague} from './JoinLeague'

// Jest lifts these mocks above the imports, so JoinLeague already gets them when it is loaded.
jest.mock('expo-clipboard')
jest.mock('@dfs/navigation/golfRoot', () => ({returnToGolf: jest.fn()}))

// The tests find boxes and buttons by their English words, so the strings must be loaded before
// anything is rendered.
beforeAll(() => {
  texts.load('golf', en)
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
})

/**
 * A refusal is an answer that resolves with an error in it, not a rejected promise.
 */
const refuseCodes = () =>
  jest
    .spyOn(managers.userManager, 'joinGroup')
    .mockResolvedValue({error: {statusCode: 404}} as never)

const openJoin = () =>
  render(
    <GolfSide>
      <NavigationContainer>
        <JoinLeague />
      </NavigationContainer>
      <PeltoPopup />
    </GolfSide>,
  )

test('what was copied is read on the press alone, and sent if it may be a code', async () => {
  jest.mocked(device.hasStringAsync).mockResolvedValue(true)
  const read = jest.mocked(device.getStringAsync)
  const join = refuseCodes()
  openJoin()
  const paste = await screen.findByText('Copy from clipboard')
  // The button is there because hasStringAsync said yes; that call doesn't hand over the text.
  expect(read).not.toHaveBeenCalled()

  // The first text has no six digits in a row, so it must not be sent. The second goes out whole,
  // words included, and is the single call that joinGroup may see.
  for (const copied of ['my secret', 'Join 123456']) {
    read.mockResolvedValueOnce(copied)
    await act(async () => fireEvent.press(paste))
  }
  await waitFor(() =>
    expect(join.mock.calls).toEqual([[{code: 'Join 123456'}]]),
  )
})

test('after a refusal no keyboard lies over the popup', async () => {
  // Looks the box up anew on each call, because the loading page takes the boxes away and later
  // ones are mounted afresh.
  const isEager = () => screen.getByLabelText('Digit 1').props.autoFocus
  refuseCodes()
  openJoin()
  expect(isEager()).toBe(true)
  // Six digits in one box count as a pasted code, which is sent without another press.
  fireEvent.changeText(screen.getByLabelText('Digit 1'), '123456')
  await screen.findByText('Something went wrong')
  await waitFor(() => expect(isEager()).toBe(false))
})

const Elsewhere = () => null

test('who has gone elsewhere stays there, and is led to the league on a press', async () => {
  const {Navigator, Screen} = createStackNavigator()
  const place = createNavigationContainerRef<ReactNavigation.RootParamList>()
  // Will hold the resolver of the pending joinGroup, so that the test decides when the answer
  // comes.
  let answer = (_: object) => {}
  jest.spyOn(managers.userManager, 'joinGroup').mockReturnValue(
    new Promise(resolve => {
      answer = resolve
    }) as never,
  )
  jest
    .spyOn(managers.groupManager, 'getGroup')
    .mockResolvedValue({group: {_id: 'g', groupName: 'Birdies'}} as never)
  render(
    <GolfSide>
      <NavigationContainer ref={place}>
        <Navigator>
          <Screen name="JoinLeague" component={JoinLeague} />
          <Screen name="Play" component={Elsewhere} />
          <Screen name="BottomTabNavigator" component={Elsewhere} />
          <Screen name="ProfileStack" component={Elsewhere} />
        </Navigator>
      </NavigationContainer>
      <PeltoPopup />
    </GolfSide>,
  )
  fireEvent.changeText(screen.getByLabelText('Digit 1'), '123456')
  // The order matters: the request must be under way before the player leaves, and the answer must
  // come after that.
  await waitFor(() => expect(managers.userManager.joinGroup).toHaveBeenCalled())
  act(() => place.navigate('Play'))
  answer({invite: {groupId: 'g'}})
  const enter = await screen.findByText('ENTER HOME')
  // The answer alone may open the popup but not move the player.
  expect(place.getCurrentRoute()?.name).toBe('Play')

  // The popup takes no press at first.
  await waitFor(() => {
    // waitFor runs this again until a press gets through.
    fireEvent.press(enter)
    expect(returnToGolf).toHaveBeenCalled()
  })
  expect(place.getCurrentRoute()?.name).toBe('ProfileStack')
})
