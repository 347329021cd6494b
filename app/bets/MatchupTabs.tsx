/*
 * Shows a matchup league's wagers in three tabs, or NoBets where there are none to show. With a
 * current contest, ContestTabs starts the reads of matchups and members; without one,
 * BetweenContests reads the open contests instead. The read hooks tell only how far the asking has
 * come, while the data that decides between tabs and NoBets is taken from the store.
 */
import {routes} from '@app/constants/routes'
import {openContests} from '@app/loading/reloadContests'
import {betsTabs} from '@app/navigation/betsTabs'
import {useRedux} from '@app/store'
import {selectBetsTab, selectCurrentContestId} from '@app/store/selectors'
import {panel} from '@app/theme/look'
import {OnceRead} from '@app/ui/OnceRead'
import {MATCHUP} from '@app/ui/selectors/BetsTabBar'
import {LeaderboardLeagueSelector} from '@app/ui/selectors/LeaderboardLeagueSelector'
import {useRead} from '@platform/reads/useRead'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import isEmpty from 'lodash/isEmpty'
import {View} from 'react-native'
import {NoBets} from './NoBets'
import {useGetMatchupsForBetsTab} from './useGetMatchupsForBetsTab'
import {useMembersForBetsTab} from './useMembersForBetsTab'
import {AllBets, type BetsParams, MatchupBets, MyBets} from './whoseBets'

/**
 * No initial params are set for these screens, so MyBets and AllBets don't get the isPeltoRoyale
 * that PeltoRoyaleTabs gives them.
 */
const {Navigator, Screen} = createMaterialTopTabNavigator<{
  BetsMe: BetsParams
  BetsMatchup: undefined
  BetsAll: BetsParams
}>()

/** The wagers of a league whose members play each other. */
export function MatchupTabs({leagueId}: {leagueId: string}) {
  const contestId = useRedux(selectCurrentContestId)
  return (
    <View style={panel.page}>
      <LeaderboardLeagueSelector />
      {contestId ? (
        <ContestTabs
          // Each asks for its own matchups and members.
          key={[contestId, leagueId].join()}
          contestId={contestId}
          leagueId={leagueId}
        />
      ) : (
        <BetweenContests />
      )}
    </View>
  )
}

function ContestTabs({
  contestId,
  leagueId,
}: {
  contestId: string
  leagueId: string
}) {
  const i18n = useI18n()
  const matchupsRead = useGetMatchupsForBetsTab({leagueId, contestId})
  const membersRead = useMembersForBetsTab()
  const {matchups, users} = useRedux(selectBetsTab)
  // Both have to hold something for this league; matchups without members are not enough. isEmpty
  // is also true for undefined, which covers a league that the store has no entry for.
  const isComplete = !isEmpty(matchups[leagueId]) && !isEmpty(users[leagueId])

  // This comes before any look at the reads, so what the store already holds is shown even while a
  // read is running.
  if (isComplete) {
    return (
      <Navigator {...betsTabs}>
        <Screen
          name={routes.BetsMe}
          component={MyBets}
          options={{title: i18n.t('words.me')}}
        />
        <Screen
          name={routes.BetsMatchup}
          component={MatchupBets}
          options={{title: MATCHUP}}
        />
        <Screen
          name={routes.BetsAll}
          component={AllBets}
          options={{title: i18n.t('words.all')}}
        />
      </Navigator>
    )
  }
  return (
    <OnceRead of={[membersRead, matchupsRead]}>
      <NoBets />
    </OnceRead>
  )
}

/** Between two tournaments, or while they are still on their way. */
function BetweenContests() {
  // The read sits in a component of its own, so this page asks for open contests only while none
  // is current.
  return (
    <OnceRead of={useRead(openContests())}>
      <NoBets />
    </OnceRead>
  )
}
