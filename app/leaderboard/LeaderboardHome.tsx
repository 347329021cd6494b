/*
 * Draws the leaderboard section: a league selector, if wanted, above one tab for the players'
 * ranking and one for the tournament. The route's params choose between the current league and a
 * given contest. The league and its ranked contest in the store then decide whether the tabs, a
 * notice or a wait is shown. For a current league without a completed pass, the contests of its
 * schedule are read before the tabs appear. Each tab gets only params and finds its own data.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {routes} from '@app/constants/routes'
import {useHeldRoyale} from '@app/leagues/currentLeague'
import {scheduledIds} from '@app/leagues/home/schedule'
import {pastContests} from '@app/loading/pastContests'
import {betsTabs} from '@app/navigation/betsTabs'
import type {Opened} from '@app/navigation/routes'
import {useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {panel, space, text} from '@app/theme/look'
import {OnceRead} from '@app/ui/OnceRead'
import {LeaderboardLeagueSelector} from '@app/ui/selectors/LeaderboardLeagueSelector'
import {useIsInCovered} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {useRead} from '@platform/reads/useRead'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import type {Group} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'
import {LeaderboardScreen} from './league/LeaderboardScreen'
import {NoLeaderboard} from './NoLeaderboard'
import type {LeaderboardParams} from './params'
import {PGAScreen} from './pga/PGAScreen'
import {selectRankedContest} from './rankedContest'

const {Navigator, Screen} = createMaterialTopTabNavigator<{
  LeaderboardLeague: LeaderboardParams
  LeaderboardPGA: LeaderboardParams
}>()
const {Type, Status} = res.Groups

/** A league that gathers its players or has ended its season ranks nobody. */
const hasNoLeaderboard = ({type, status}: Partial<Group>): boolean =>
  type === Type.Matchup && status !== Status.Active && status !== Status.Closed

/** The players' ranking and that of the real tournament. */
export function LeaderboardHome({route}: Opened<LeaderboardParams>) {
  const i18n = useI18n()
  // What remains in board goes on to the league's tab; the other tab gets just its contestId.
  const {useCurrent = false, showLeagueSelector = true, ...board} = route.params
  const league = useRedux(selectCurrentLeague)
  const ranked = useRedux(selectRankedContest)
  // A board for a given contest is shown whatever state the current league is in.
  const isEmpty = useCurrent && hasNoLeaderboard(league)
  const isSeen = !useIsInCovered()
  const isRoyale = league.type === Type.SubContest
  // The hook must run on each draw, so its conditions are passed as one value: a royale that is
  // current and scored, on a screen that nothing covers.
  useHeldRoyale(isSeen && useCurrent && isRoyale && !!ranked?.lastCompletedPass)
  // A lastCompletedPass of 0 counts as none, just as a missing contest does.
  const wantsLast = useCurrent && !ranked?.lastCompletedPass
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const past = useRead(
    pastContests(
      graphQlUrl,
      wantsLast
        ? scheduledIds(league.details?.contestSchedule)
        : [board.contestId ?? ''],
    ),
  )
  // Only the search for the last tournament holds the tabs back. A given contest is read too, but
  // its failure doesn't block them, since OnceRead then gets an empty list. A league without a
  // board skips the wait and shows its notice at once.
  const mustWait = wantsLast && !isEmpty && !past.hasAnswer

  return (
    <View style={panel.page}>
      {showLeagueSelector && <LeaderboardLeagueSelector />}
      <OnceRead of={mustWait ? past : []}>
        {isEmpty ? (
          <NoLeaderboard />
        ) : (
          <>
            {useCurrent && ranked?.status === res.Status.Closed && (
              <Text accessibilityRole="header" style={styles.tournament}>
                {ranked.title}
              </Text>
            )}
            <Navigator {...betsTabs}>
              <Screen
                name={routes.LeaderboardLeague}
                component={LeaderboardScreen}
                initialParams={{useCurrent, ...board}}
                options={{title: i18n.t('leaderboardHome.leaderboardTitle')}}
              />
              <Screen
                name={routes.LeaderboardPGA}
                component={PGAScreen}
                initialParams={{useCurrent, contestId: board.contestId}}
                options={{title: i18n.t('leaderboardHome.pgaTitle')}}
              />
            </Navigator>
          </>
        )}
      </OnceRead>
    </View>
  )
}

const styles = StyleSheet.create({
  tournament: {
    ...text.label,
    paddingBottom: space.line,
    paddingHorizontal: space.edge,
    textAlign: 'center',
  },
})
