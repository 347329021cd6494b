/*
 * Builds the stack of pages that starts at the player's profile, with leagues, past results,
 * settings and web pages above it. The stack's options give every page the shared look and a
 * button to the settings, and single pages override that where it doesn't fit. League and result
 * pages are the same components that other parts of the app provide.
 */
import {routes} from '@app/constants/routes'
import {ResultScreen} from '@app/leaderboard/results/ResultScreen'
import {CreateLeague} from '@app/leagues/create/CreateLeague'
import {LeagueHome} from '@app/leagues/home/LeagueHome'
import {JoinLeague} from '@app/leagues/join/JoinLeague'
import {
  HeaderRightToLeagueSettings,
  HeaderRightToProfileSettings,
} from '@app/navigation/headerButtons'
import type {ProfileRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {
  defaultScreenOptions,
  type OptionsGiven,
} from '@app/navigation/screenOptions'
import {FAQ} from '@app/ui/FAQ'
import {WebViewScreen} from '@app/ui/WebViewScreen'
import {createStackNavigator} from '@platform/stack'
import {ProfileHome} from './home/ProfileHome'
import {MyLeagues} from './leagues/MyLeagues'
import {PastResults} from './pastResults/PastResults'
import {SettingsView} from './settings/SettingsView'
import {TrifectaWebView} from './trifecta/TrifectaWebView'

/**
 * Created once, outside the component: a new navigator on each drawing would be another component
 * type and lose the pages that are open.
 */
const {Navigator, Screen} = createStackNavigator<ProfileRoutes>()

const screenOptions = (given: OptionsGiven) => ({
  ...defaultScreenOptions(given),
  // Stands after the spread, so it wins over a button from the defaults.
  headerRight: () => <HeaderRightToProfileSettings />,
})

/** The player's own pages, over the tabs. */
export function Profile() {
  // Options on a single screen win over those of the navigator. The league's home has a button to
  // its own settings, the settings page has none, and the last page hides the whole header.
  return (
    <Navigator
      initialRouteName={routes.Profile}
      screenLayout={screenLayout}
      screenOptions={screenOptions}
    >
      <Screen name={routes.Profile} component={ProfileHome} />
      <Screen name={routes.ProfileWebView} component={WebViewScreen} />
      <Screen name={routes.ProfileFaq} component={FAQ} />
      <Screen name={routes.ProfileLeagues} component={MyLeagues} />
      <Screen
        name={routes.LeagueHome}
        component={LeagueHome}
        options={{headerRight: () => <HeaderRightToLeagueSettings />}}
      />
      <Screen name={routes.CreateLeague} component={CreateLeague} />
      <Screen name={routes.JoinLeague} component={JoinLeague} />
      <Screen name={routes.ProfilePastResults} component={PastResults} />
      <Screen name={routes.PastResultsScreen} component={ResultScreen} />
      <Screen
        name={routes.Settings}
        component={SettingsView}
        options={{headerRight: undefined}}
      />
      <Screen
        name={routes.ProfileTrifectaWebview}
        component={TrifectaWebView}
        options={{headerShown: false}}
      />
    </Navigator>
  )
}
