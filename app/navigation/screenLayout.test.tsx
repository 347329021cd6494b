/*
 * Opens a two-screen stack whose top screen throws while the store holds a contest without a
 * title, and checks three ways out: going back, trying again, and the device coming online. The
 * tests share one store, so both begin by storing the untitled contest. The failing screen reads
 * the store without subscribing, so a new title shows only when it is rendered again.
 */
import {store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {network} from '@platform/network'
import {Text} from '@platform/primitives'
import {useRead} from '@platform/reads/useRead'
import {createStackNavigator} from '@platform/stack'
import {NavigationContainer} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
} from '@testing-library/react-native'
import {screenLayout} from './screenLayout'

const {Navigator, Screen} = createStackNavigator<{
  home: undefined
  league: undefined
}>()

const keep = (title?: string) =>
  act(() => {
    store.dispatch(
      setContests({contests: [{_id: 'open', status: 'active', title}]}),
    )
  })

function League() {
  const title = store.getState().contests.open?.title
  // The `!` is gone at run time: an undefined title throws here, while 'Fairway Club' gives
  // 'FAIRWAY CLUB'.
  return <Text>{title!.toUpperCase()}</Text>
}

/**
 * With `index: 1` the league lies on top of home, so there is a screen to go back to.
 */
const openLeague = () =>
  render(
    <NavigationContainer
      initialState={{index: 1, routes: [{name: 'home'}, {name: 'league'}]}}
    >
      <Navigator screenLayout={screenLayout}>
        <Screen name="home">{() => <Text>Welcome</Text>}</Screen>
        <Screen name="league" component={League} />
      </Navigator>
    </NavigationContainer>,
  )

const press = (name: string) =>
  fireEvent.press(screen.getByRole('button', {name}))

test('a screen that fails can be left, or tried again with what is read anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const freshAccessToken = async () => {}
  managers.fill({networkingManager: {freshAccessToken}} as never)
  keep()
  openLeague()
  press('Go back')
  expect(screen.getByText('Welcome')).toBeOnTheScreen()
  screen.unmount()

  let title: string | undefined
  // `ask` looks at the variable when it is called, so a read made after the assignment below
  // brings the name.
  renderHook(() =>
    useRead({key: ['golf', 'contests'], ask: async () => title, take: keep}),
  )
  openLeague()
  title = 'Fairway Club'
  press('Try again')
  const fixed = await screen.findByText('FAIRWAY CLUB')
  expect(fixed).toBeOnTheScreen()
})

test('a screen that failed is tried again once the device is online', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const onReturn = jest.spyOn(network, 'onReturn').mockReturnValue(() => {})
  keep()
  openLeague()
  keep('Fairway Club')
  // Calls the listener that was registered last, as a returning network would.
  act(() => onReturn.mock.lastCall?.[0]())
  expect(screen.getByText('FAIRWAY CLUB')).toBeOnTheScreen()
})
