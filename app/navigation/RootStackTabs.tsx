/*
 * Builds the bottom tabs from one table, in which each entry joins a route, a label, an icon and a
 * stack of screens made by tabStack. Apart from Home, the screens in those stacks are placeholders
 * that show a title. While it is mounted, the navigator also reports the focused tab and the depth
 * of the outer stack to the toast provider, and it can hide its bar on the home tab.
 */
import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {Home} from '@app/home/Home'
import {useHideTabs} from '@app/live/useHideTabs'
import {type ToastContent, usePeltoToast} from '@app/toast/PeltoToastProvider'
import {
  BetsIcon,
  HomeIcon,
  LeaderboardIcon,
  PlayIcon,
  RewardIcon,
} from '@app/ui/TabIcons'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {
  getFocusedRouteNameFromRoute,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {useI18n} from '@services/i18n/useI18n'
import {type ComponentType, useEffect} from 'react'
import type {SvgProps} from 'react-native-svg'
import {placeholder} from './RootStackPlaceholder'
import {bottomTabNavigationOptions, defaultScreenOptions} from './screenOptions'

/**
 * Any route takes any object or nothing, so the compiler checks the names here but not the
 * parameters.
 */
type Routes = Record<GolfRouteName, object | undefined>

const Tabs = createBottomTabNavigator<Routes>()

/** A tab's screens under the golf header; the first has no way back. */
function tabStack(
  first: [GolfRouteName, ComponentType],
  ...others: [GolfRouteName, ComponentType][]
) {
  // Runs once for each tab while TABS is built, not at each render. That keeps the component types
  // stable, and with them the state of the screens inside.
  const {Navigator, Screen} = createStackNavigator<Routes>()
  const [name, component] = first
  return () => (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen
        name={name}
        component={component}
        options={{headerLeft: () => null}}
      />
      {others.map(([other, screen]) => (
        <Screen key={other} name={other} component={screen} />
      ))}
    </Navigator>
  )
}

type Tab = {
  name: GolfRouteName
  /**
   * A translation key, put into words only when the navigator renders.
   */
  label: string
  Icon: ComponentType<SvgProps>
  component: ComponentType
}

const TABS: Tab[] = [
  {
    name: routes.LobbyHome,
    label: 'lobby.home.label',
    Icon: HomeIcon,
    component: tabStack(
      [routes.Home, Home],
      [routes.CreateLeague, placeholder('Create League')],
      [routes.JoinLeague, placeholder('Join League')],
    ),
  },
  {
    name: routes.Play,
    label: 'lobby.play.label',
    Icon: PlayIcon,
    component: tabStack([routes.Lobby, placeholder('Play')]),
  },
  {
    name: routes.Reward,
    label: 'lobby.reward.label',
    Icon: RewardIcon,
    component: tabStack([routes.RewardStack, placeholder('Rewards')]),
  },
  {
    name: routes.BetsStack,
    label: 'lobby.bets.label',
    Icon: BetsIcon,
    component: tabStack([routes.Bets, placeholder('Picks')]),
  },
  {
    name: routes.LeaderboardStack,
    label: 'lobby.leaderboard.label',
    Icon: LeaderboardIcon,
    component: tabStack([routes.Leaderboard, placeholder('Leaderboard')]),
  },
]

/** Tells the toast for new questions where the player is. */
function useToastPlace(): void {
  const navigation = useNavigation<ToastContent['navigation']>()
  // Identifies the route that the tabs themselves stand in, to find it again in the outer
  // navigator's state.
  const {key} = useRoute()
  // Another tab changes the state, but not the route that this screen is given.
  const focusedRoute = useNavigationState(state => {
    const own = state.routes.find(route => route.key === key)
    // Looks one level down only: with the Play tab selected it gives Play, not the Lobby screen
    // inside it. Until the tabs have a state of their own there may be no name, and Home stands
    // in.
    return (own && getFocusedRouteNameFromRoute(own)) ?? routes.Home
  }) as GolfRouteName
  // Counts the outer stack: 1 while the tabs stand alone, 2 with one screen opened over them.
  const routeLength = useNavigationState(state => state.routes.length)
  const {showToast} = usePeltoToast()

  // Reports again whenever one of these values changes, so that the provider does not keep an
  // outdated place.
  useEffect(() => {
    showToast(true, {navigation, routeLength, focusedRoute})
  }, [showToast, navigation, routeLength, focusedRoute])
}

/** The five tabs that every other screen opens over. */
export function BottomTabNavigator() {
  const i18nManager = useI18n()
  // Matters to the home tab alone. For the others the condition is false, and spreading false adds
  // nothing to their options.
  const isTabBarHidden = useHideTabs()
  useToastPlace()

  return (
    <Tabs.Navigator screenOptions={bottomTabNavigationOptions}>
      {TABS.map(({name, label, Icon, component}) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{
            title: i18nManager.t(label),
            // The bar hands in the colour, so the icon follows the selected and unselected tints.
            tabBarIcon: ({color}) => <Icon color={color} />,
            ...(name === routes.LobbyHome &&
              isTabBarHidden && {tabBarStyle: {display: 'none'}}),
          }}
        />
      ))}
    </Tabs.Navigator>
  )
}
