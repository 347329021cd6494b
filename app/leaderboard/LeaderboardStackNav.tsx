/*
 * Gives the leaderboard a stack of its own, with LeaderboardHome as its one screen, opened for the
 * current league.
 */
import {routes} from '@app/constants/routes'
import type {LeaderboardRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@platform/stack'
import {LeaderboardHome} from './LeaderboardHome'

const {Navigator, Screen} = createStackNavigator<LeaderboardRoutes>()

/**
 * Kept outside the component, so that each draw passes the same object.
 */
const CURRENT = {useCurrent: true}

/**
 * The header's left side is drawn empty, as this screen is the first of its stack.
 */
export function LeaderboardStackNav() {
  return (
    <Navigator screenLayout={screenLayout} screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Leaderboard}
        component={LeaderboardHome}
        initialParams={CURRENT}
        options={{headerLeft: () => null}}
      />
    </Navigator>
  )
}
