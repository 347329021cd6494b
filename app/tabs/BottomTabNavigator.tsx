/*
 * Builds the bottom tab bar from one table that gives each tab its label, icon and screen. The
 * home stack is imported directly, while the other four come from laterScreens and are preloaded
 * shortly after the bar mounts. Each screen is wrapped by the shared screenLayout and, outside
 * that, by TabLayout, which rests tabs that are neither selected nor focused.
 */
import {routes} from '@app/constants/routes'
import {useHideTabs} from '@app/live/useHideTabs'
import {
  BetsStackNav,
  LeaderboardStackNav,
  PlayStackNav,
  RewardStackNav,
} from '@app/navigation/laterScreens'
import type {TabRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {bottomTabNavigationOptions} from '@app/navigation/screenOptions'
import {
  BetsIcon,
  HomeIcon,
  LeaderboardIcon,
  PlayIcon,
  RewardIcon,
} from '@app/ui/TabIcons'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {type ComponentType, useEffect} from 'react'
import type {SvgProps} from 'react-native-svg'
import {HomeStackNavigator} from './HomeStackNavigator'
import {TabLayout} from './TabLayout'
import {useToastPlace} from './useToastPlace'

/**
 * Made once, outside the component: a navigator created during a render would be a new type each
 * time and lose its state.
 */
const {Navigator, Screen} = createBottomTabNavigator<TabRoutes>()

type Tab = {
  /**
   * A key, not the wording; it is translated when the bar renders.
   */
  label: TextKey
  Icon: ComponentType<SvgProps>
  component: ComponentType
}

/** In their order. */
const TABS: Record<keyof TabRoutes, Tab> = {
  LobbyHome: {
    label: 'lobby.home.label',
    Icon: HomeIcon,
    component: HomeStackNavigator,
  },
  Play: {
    label: 'lobby.play.label',
    Icon: PlayIcon,
    component: PlayStackNav,
  },
  Reward: {
    label: 'lobby.reward.label',
    Icon: RewardIcon,
    component: RewardStackNav,
  },
  BetsStack: {
    label: 'lobby.bets.label',
    Icon: BetsIcon,
    component: BetsStackNav,
  },
  LeaderboardStack: {
    label: 'lobby.leaderboard.label',
    Icon: LeaderboardIcon,
    component: LeaderboardStackNav,
  },
}

/**
 * Object.keys keeps the order in which string keys are written, so moving an entry in TABS moves
 * its tab. It returns plain strings, hence the cast.
 */
const NAMES = Object.keys(TABS) as (keyof TabRoutes)[]

/** How long the home screen has the connection for itself. */
const HEAD_START = 1500

/** The tabs that every other screen opens over. */
export function BottomTabNavigator() {
  const i18nManager = useI18n()
  // Used for LobbyHome alone; the other tabs keep their bar whatever this says.
  const isTabBarHidden = useHideTabs()
  useToastPlace()
  useEffect(() => {
    // One door: with it, all the other screens are there.
    const timer = setTimeout(PlayStackNav.preload, HEAD_START)
    // Unmounting within the 1500 ms cancels the preload.
    return () => clearTimeout(timer)
  }, [])

  return (
    <Navigator
      screenOptions={bottomTabNavigationOptions}
      screenLayout={given => <TabLayout>{screenLayout(given)}</TabLayout>}
    >
      {NAMES.map(name => {
        const {label, Icon, component} = TABS[name]
        return (
          <Screen
            key={name}
            name={name}
            component={component}
            options={{
              title: i18nManager.t(label),
              // The navigator passes the tint for the selected or unselected state.
              tabBarIcon: ({color}) => <Icon color={color} />,
              ...(name === routes.LobbyHome &&
                isTabBarHidden && {tabBarStyle: {display: 'none'}}),
            }}
          />
        )
      })}
    </Navigator>
  )
}
