import {Text} from '@platform/primitives'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {screenLayout} from './screenLayout'

const {Navigator, Screen} = createStackNavigator<{
  home: undefined
  league: undefined
}>()

let isBroken = true

function League() {
  if (isBroken) throw new Error('Broken')
  return <Text>Fairway Club</Text>
}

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

test('a screen that fails can be left or tried again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  openLeague()
  press('Go back')
  expect(screen.getByText('Welcome')).toBeOnTheScreen()
  screen.unmount()

  openLeague()
  isBroken = false
  press('Try again')
  expect(screen.getByText('Fairway Club')).toBeOnTheScreen()
})
