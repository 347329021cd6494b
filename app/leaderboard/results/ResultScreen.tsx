/*
 * Splits what is known of one finished contest between two bottom tabs, the player's own wagers
 * and the leaderboard. The history gets just the ids of the entry and the contest, and the board
 * gets the rest under the names it expects. Both are handed over as initial params, so each tab
 * reads them from its own route.
 */
import {routes} from '@app/constants/routes'
import {LeaderboardHome} from '@app/leaderboard/LeaderboardHome'
import type {LeaderboardParams} from '@app/leaderboard/params'
import type {Opened} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {bottomTabNavigationOptions} from '@app/navigation/screenOptions'
import {BetsIcon, LeaderboardIcon} from '@app/ui/TabIcons'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {useI18n} from '@services/i18n/useI18n'
import {History} from './History'

/** What a past result is opened with, as far as the server has named it. */
export type ResultParams = {
  groupId?: string
  /**
   * Together with `contestId` it keys the read of the wagers; when either is missing, the history
   * has nothing to ask for.
   */
  entryId?: string
  contestId?: string
  leaderboardType?: string
  contestPass?: string | number
  totalCount?: number
}

/**
 * The keys are the names that the two screens register under, so TypeScript checks the initial
 * params of each tab against its own type.
 */
const {Navigator, Screen} = createBottomTabNavigator<{
  pastResultsHistory: ResultParams
  pastResultsLeaderboard: LeaderboardParams
}>()

/** A finished royale: the player's picks, and who won. */
export function ResultScreen({route}: Opened<ResultParams>) {
  const i18n = useI18n()
  const {entryId, leaderboardType, contestPass, ...params} = route.params
  // `leaderboardType` and `contestPass` go over as `type` and `pass`, while `groupId`, `contestId`
  // and `totalCount` keep their names. `entryId` is taken out above and doesn't reach the board.
  const board: LeaderboardParams = {
    ...params,
    type: leaderboardType,
    pass: contestPass,
    showLeagueSelector: false,
    isCompleted: true,
  }
  return (
    <Navigator
      screenLayout={screenLayout}
      screenOptions={bottomTabNavigationOptions}
    >
      <Screen
        name={routes.PastResultsHistory}
        component={History}
        initialParams={{entryId, contestId: params.contestId}}
        options={{
          tabBarLabel: i18n.t('profile.myEntries.myBetsTab'),
          tabBarIcon: ({color}) => <BetsIcon color={color} />,
        }}
      />
      <Screen
        name={routes.PastResultsLeaderboard}
        component={LeaderboardHome}
        initialParams={board}
        options={{
          tabBarLabel: i18n.t('profile.myEntries.leaderboardTab'),
          tabBarIcon: ({color}) => <LeaderboardIcon color={color} />,
        }}
      />
    </Navigator>
  )
}
