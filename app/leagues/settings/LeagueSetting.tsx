/*
 * Gathers the settings screens of a league in one stack that opens on the list of choices. No
 * screen is handed a league as a prop here: Schedule, Team and TeamSize take it from the store,
 * and Schedule also accepts a groupId among its route parameters.
 */
import {routes} from '@app/constants/routes'
import type {LeagueSettingRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {withoutRightButton} from '@app/navigation/screenOptions'
import {FAQ} from '@app/ui/FAQ'
import {createStackNavigator} from '@platform/stack'
import {League} from './League'
import {LeagueRepeat} from './LeagueRepeat'
import {LeagueSettingsHome} from './LeagueSettingsHome'
import {Schedule} from './Schedule'
import {Team} from './Team'
import {TeamSize} from './TeamSize'

/**
 * Made once for the module. Made during a render, it would yield new component types each time and
 * remount the stack.
 */
const {Navigator, Screen} = createStackNavigator<LeagueSettingRoutes>()

/** What the current league's members and manager may change. */
export function LeagueSetting() {
  return (
    <Navigator
      initialRouteName={routes.LeagueSettingHome}
      screenLayout={screenLayout}
      screenOptions={withoutRightButton}
    >
      <Screen name={routes.LeagueSettingHome} component={LeagueSettingsHome} />
      <Screen name={routes.LeagueSettingFAQ} component={FAQ} />
      <Screen name={routes.LeagueSettingLeague} component={League} />
      <Screen name={routes.LeagueSettingSchedule} component={Schedule} />
      <Screen name={routes.LeagueSettingTeam} component={Team} />
      <Screen name={routes.LeagueSettingTeamSize} component={TeamSize} />
      <Screen name={routes.LeagueSettingRepeat} component={LeagueRepeat} />
    </Navigator>
  )
}
