import type {SeeMoreParams} from '@app/bets/seeMore/params'
import type {EntryParams, LeaderboardParams} from '@app/leaderboard/params'
import type {ResultParams} from '@app/leaderboard/results/ResultScreen'
import type {CreatedParams} from '@app/leagues/create/CreateLeagueComplete'
import type {MatchupParams} from '@app/leagues/matchup/params'
import type {LeagueHomeParams} from '@app/leagues/openLeague'
import type {ScheduleParams} from '@app/leagues/settings/Schedule'
import type {OnboardingRoutes} from '@app/onboarding/routes'
import type {TrifectaParams} from '@app/profile/trifecta/useTrifectaPage'
import type {ModalScreen} from '@app/ui/ModalScreen'
import type {
  NavigationProp,
  NavigatorScreenParams,
  StackActionHelpers,
} from '@react-navigation/native'
import type {ComponentProps} from 'react'

/** A navigator opens with its first screen, or with the one that is named. */
type Inside<Routes extends object> = NavigatorScreenParams<Routes> | undefined

// What each screen is opened with, by the navigator that it stands in.

export type RootRoutes = {
  BottomTabNavigator: Inside<TabRoutes>
  FTUE: undefined
  LeaderboardEntry: EntryParams
  LeagueMatchup: MatchupParams
  LeagueSettingStack: Inside<LeagueSettingRoutes>
  ModalScreen: ComponentProps<typeof ModalScreen>['route']['params']
  OnboardingLocation: undefined
  OnboardingNotification: undefined
  Prize: {assetPath?: string}
  ProfileStack: Inside<ProfileRoutes>
}

export type TabRoutes = {
  LobbyHome: Inside<HomeRoutes>
  Play: undefined
  Reward: undefined
  BetsStack: Inside<BetsRoutes>
  LeaderboardStack: undefined
}

export type HomeRoutes = {
  Home: {groupId?: string} | undefined
  CreateLeague: undefined
  EmptyLogout: undefined
  JoinLeague: undefined
  LeagueHome: LeagueHomeParams | undefined
  TrifectaWebView: TrifectaParams | undefined
}

export type PlayRoutes = {Home: undefined}

export type RewardRoutes = {RewardStack: undefined}

export type BetsRoutes = {Bets: undefined; SeeMoreScreen: SeeMoreParams}

export type LeaderboardRoutes = {Leaderboard: LeaderboardParams}

export type ProfileRoutes = Pick<
  HomeRoutes,
  'CreateLeague' | 'JoinLeague' | 'LeagueHome'
> & {
  Profile: undefined
  ProfileTrifectaWebview: TrifectaParams | undefined
  ProfileWebView: {uri?: string}
  Settings: undefined
  faqs: undefined
  pastResults: undefined
  pastResultsScreen: ResultParams
  profileLeagues: undefined
}

export type CreateLeagueRoutes = {
  CreateLeagueComplete: CreatedParams
  CreateLeagueName: undefined
  CreateLeagueSchedule: undefined
  CreateLeagueSize: undefined
  CreateLeagueTourneys: undefined
}

export type LeagueSettingRoutes = {
  LeagueSettingFAQ: undefined
  LeagueSettingHome: undefined
  LeagueSettingLeague: undefined
  LeagueSettingRepeat: undefined
  LeagueSettingSchedule: ScheduleParams | undefined
  LeagueSettingTeam: undefined
  LeagueSettingTeamSize: undefined
}

type GolfRoutes = RootRoutes &
  TabRoutes &
  HomeRoutes &
  PlayRoutes &
  RewardRoutes &
  BetsRoutes &
  LeaderboardRoutes &
  ProfileRoutes &
  CreateLeagueRoutes &
  LeagueSettingRoutes &
  OnboardingRoutes

/** A screen takes what it was opened with as a prop: so its navigator checks it. */
export type Opened<Params> = {route: {params: Params}}

/** What may open any of them, from wherever it stands. */
export type Opener = Pick<NavigationProp<GolfRoutes>, 'navigate'>

/** Of a screen in a stack: it may also be replaced, or left for one below it. */
export type StackNavigation = NavigationProp<GolfRoutes> &
  StackActionHelpers<GolfRoutes>

/** Those that open by their name alone, as a launch or the configuration names them. */
export type PlainRoute = {
  [Name in keyof GolfRoutes]: undefined extends GolfRoutes[Name] ? Name : never
}[keyof GolfRoutes]

declare global {
  namespace ReactNavigation {
    interface RootParamList extends GolfRoutes {}
  }
}
