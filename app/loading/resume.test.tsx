import {res} from '@app/constants/res'
import {
  configureFor,
  GolfSide,
  signIn,
  signOut,
} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setCurrentContestId} from '@app/store/slices/ui'
import {type AppPhase, appState} from '@platform/appState'
import {
  createNavigationContainerRef,
  NavigationContainer,
} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {managers} from '@services/registry/managers'
import {act, configure, render, waitFor} from '@testing-library/react-native'
import {type RunningBackend, startBackend} from '../../local-backend/server'
import {useAppResume} from './useAppResume'

configure({asyncUtilTimeout: 5000})

let server: RunningBackend
let changePhase: (phase: AppPhase) => void
beforeAll(async () => {
  server = await startBackend({port: 0})
})
afterAll(() => server.close())
beforeEach(async () => {
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    return () => {}
  })
  server.reset()
  await configureFor(server)
  await signIn(server)
  store.dispatch(setCurrentContestId({currentContestId: 'golf-6'}))
  server.backend.requests.clear()
})
afterEach(signOut)

const {BottomTabNavigator, LobbyHome, Home, LeagueHome, Prize} = res.Navigation
const Stack = createStackNavigator()
const Blank = () => null
const navigation = createNavigationContainerRef()
let isRefreshing = false

const HomeStack = () => (
  <Stack.Navigator>
    <Stack.Screen name={Home} component={Blank} />
    <Stack.Screen name={LeagueHome} component={Blank} />
  </Stack.Navigator>
)
const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name={LobbyHome} component={HomeStack} />
  </Stack.Navigator>
)
function Root() {
  isRefreshing = useAppResume().isRefreshing
  return (
    <Stack.Navigator>
      <Stack.Screen name={BottomTabNavigator} component={Tabs} />
      <Stack.Screen name={Prize} component={Blank} />
    </Stack.Navigator>
  )
}

const show = () =>
  render(
    <GolfSide>
      <NavigationContainer ref={navigation}>
        <Root />
      </NavigationContainer>
    </GolfSide>,
  )

const asked = () =>
  server.backend.requests
    .find({path: '/api/v1/graphql'})
    .map(({body}) => (body as {operationName: string}).operationName)
    .sort()

test('a return brings contests, live questions and cards up to date', async () => {
  show()
  act(() => changePhase('inactive'))
  act(() => changePhase('active'))
  act(() => changePhase('background'))
  expect(isRefreshing).toBe(false)
  act(() => changePhase('active'))
  expect(isRefreshing).toBe(true)
  await waitFor(() => {
    expect(isRefreshing).toBe(false)
    expect(asked()).toEqual([
      'GetContests',
      'GetQuestions',
      'getLeagueCards',
      'getPeltoRoyaleCards',
      'getTrifectaCards',
    ])
  })
})

test('a return without connection leads home, and still asks for the cards', async () => {
  const logError = jest.spyOn(managers.get('loggingManager'), 'logError')
  show()
  act(() => {
    navigation.navigate(BottomTabNavigator, {
      screen: LobbyHome,
      params: {screen: LeagueHome, initial: false},
    })
  })
  act(() => navigation.navigate(Prize, undefined))
  expect(navigation.getCurrentRoute()?.name).toBe(Prize)

  server.backend.faults.add({
    operationName: 'GetContests',
    times: 0,
    drop: true,
  })
  act(() => changePhase('background'))
  act(() => changePhase('active'))
  await waitFor(() => {
    expect(isRefreshing).toBe(false)
    expect(asked()).toContain('getTrifectaCards')
  })
  expect(navigation.getCurrentRoute()?.name).toBe(Home)
  expect(navigation.canGoBack()).toBe(false)
  expect(logError).toHaveBeenCalledWith({
    error: expect.any(Error),
    context: {method: 'useAppResume.onResume()'},
  })
})
