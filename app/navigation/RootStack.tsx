import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {useAppResume} from '@app/loading/useAppResume'
import {useLaunchInit} from '@app/loading/useLaunchInit'
import {FTUE} from '@app/onboarding/ftue/FTUE'
import {Location} from '@app/onboarding/permissions/Location'
import {Notification} from '@app/onboarding/permissions/Notification'
import {Profile} from '@app/profile/Profile'
import {Refreshing} from '@app/root/Refreshing'
import {useSetupDFSTokens} from '@app/session/useSetupDFSTokens'
import {PeltoToastView} from '@app/toast/PeltoToastView'
import {CloseModal} from '@app/ui/CloseModal'
import {ModalScreen} from '@app/ui/ModalScreen'
import {
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack'
import type {ComponentProps} from 'react'
import {placeholder} from './RootStackPlaceholder'
import {BottomTabNavigator} from './RootStackTabs'
import {defaultScreenOptions} from './screenOptions'

type Given = Parameters<typeof defaultScreenOptions>[0]

const closable = (given: Given): StackNavigationOptions => ({
  ...defaultScreenOptions(given),
  headerLeft: () => null,
  headerRight: () => <CloseModal />,
})

const withoutRightButton = (given: Given): StackNavigationOptions => ({
  ...defaultScreenOptions(given),
  headerRight: undefined,
})

const LeaderboardEntry = placeholder('Leaderboard')
const MatchupDetail = placeholder('Matchup')
const LeagueSetting = placeholder('League Settings')
const Prize = placeholder('Prize')

type Routes = Record<GolfRouteName, object | undefined> & {
  ModalScreen: ComponentProps<typeof ModalScreen>['route']['params']
}

const {Navigator, Screen} = createStackNavigator<Routes>()

/** What a signed-in player sees: the tabs, and every screen that opens over them. */
export function RootStack() {
  useLaunchInit()
  useSetupDFSTokens()
  const {isRefreshing} = useAppResume()

  return (
    <>
      <Navigator
        initialRouteName={routes.BottomTabNavigator}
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
        <Screen
          name={routes.ProfileStack}
          getComponent={() => Profile}
          options={withoutRightButton}
        />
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
          options={withoutRightButton}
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
      <Refreshing isRefreshing={isRefreshing} />
      <PeltoToastView />
    </>
  )
}
