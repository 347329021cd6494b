/*
 * Sets up what runs for as long as the player is in the app, and the outer stack of screens. The
 * hooks for invites, links and resuming are called in the component's own body, so they depend on
 * no particular screen being open. The navigator starts at the tabs and opens the other routes
 * over them. Being covered affects only the navigator, while the launch loads and the toast are
 * its siblings.
 */
import {routes} from '@app/constants/routes'
import {useWaitingInvite} from '@app/leagues/join/useWaitingInvite'
import {useOpenedLinks} from '@app/links/useOpenedLinks'
import {LaunchLoads} from '@app/loading/LaunchLoads'
import {useAppResume} from '@app/loading/useAppResume'
import {FTUE} from '@app/onboarding/ftue/FTUE'
import {useInviteLinks} from '@app/onboarding/links/useInviteLinks'
import {Location} from '@app/onboarding/permissions/Location'
import {Notification} from '@app/onboarding/permissions/Notification'
import {Unseen} from '@app/root/Unseen'
import {BottomTabNavigator} from '@app/tabs/BottomTabNavigator'
import {PeltoToastView} from '@app/toast/PeltoToastView'
import {CloseModal} from '@app/ui/CloseModal'
import {ModalScreen} from '@app/ui/ModalScreen'
import {Covered, useIsCovered} from '@platform/navigation'
import {createStackNavigator, type PageOptions} from '@platform/stack'
import {
  LeaderboardEntry,
  LeagueSetting,
  MatchupDetail,
  Prize,
  Profile,
} from './laterScreens'
import type {RootRoutes} from './routes'
import {screenLayout} from './screenLayout'
import {
  defaultScreenOptions,
  type OptionsGiven,
  withoutRightButton,
} from './screenOptions'

/**
 * The defaults are spread first, so that the two header sides below replace theirs and everything
 * else is kept.
 */
const closable = (given: OptionsGiven): PageOptions => ({
  ...defaultScreenOptions(given),
  // Returning null empties the left side; leaving the field out would keep whatever the defaults
  // put there.
  headerLeft: () => null,
  headerRight: () => <CloseModal />,
})

/**
 * Made once, outside the component: a navigator created during a render would be a new component
 * type each time, and every screen would lose its state.
 */
const {Navigator, Screen} = createStackNavigator<RootRoutes>()

/** What a signed-in player sees: the tabs, and every screen that opens over them. */
export function RootStack() {
  useWaitingInvite()
  useInviteLinks()
  useOpenedLinks()
  useAppResume()
  const isCovered = useIsCovered()

  // The tabs are declared last, so it is initialRouteName that makes them the starting page.
  // Headers are off for the whole stack, but the three routes with options of their own can
  // override that. The toast comes after the navigator, and so is drawn over the screens where the
  // two overlap.
  return (
    <>
      <Unseen>
        <LaunchLoads />
      </Unseen>
      {/* Tokens, loads and live events go on; only the screens rest. */}
      <Covered isCovered={isCovered}>
        <Navigator
          initialRouteName={routes.BottomTabNavigator}
          screenLayout={screenLayout}
          screenOptions={{headerShown: false}}
        >
          <Screen
            name={routes.OnboardingNotification}
            getComponent={() => Notification}
          />
          <Screen
            name={routes.OnboardingLocation}
            getComponent={() => Location}
          />
          <Screen name={routes.FTUE} getComponent={() => FTUE} />
          <Screen name={routes.ProfileStack} getComponent={() => Profile} />
          <Screen name={routes.Modal} getComponent={() => ModalScreen} />
          <Screen
            name={routes.LeaderboardEntry}
            getComponent={() => LeaderboardEntry}
            options={closable}
          />
          <Screen
            name={routes.LeagueMatchup}
            getComponent={() => MatchupDetail}
            options={closable}
          />
          <Screen
            name={routes.LeagueSettingStack}
            getComponent={() => LeagueSetting}
          />
          <Screen
            name={routes.Prize}
            getComponent={() => Prize}
            options={withoutRightButton}
          />
          <Screen
            name={routes.BottomTabNavigator}
            getComponent={() => BottomTabNavigator}
          />
        </Navigator>
      </Covered>
      <PeltoToastView />
    </>
  )
}
