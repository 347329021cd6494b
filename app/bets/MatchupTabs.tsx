import {Navigation as routes} from '@app/constants/routes'
import {BetsTabBar} from '@app/leaderboard/selectors/BetsTabBar'
import {LeaderboardLeagueSelector} from '@app/leaderboard/selectors/LeaderboardLeagueSelector'
import {useRedux} from '@app/store'
import {selectBetsTab, selectCurrentContestId} from '@app/store/selectors'
import {panel} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {Spinner} from '@app/ui/Spinner'
import {start} from '@platform/async/start'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import isEmpty from 'lodash/isEmpty'
import {View} from 'react-native'
import {NoBets} from './NoBets'
import {useGetMatchupsForBetsTab} from './useGetMatchupsForBetsTab'
import {useMembersForBetsTab} from './useMembersForBetsTab'
import {AllBets, MatchupBets, MyBets} from './whoseBets'

const {Navigator, Screen} = createMaterialTopTabNavigator()

/** The wagers of a league whose members play each other. */
export function MatchupTabs({leagueId}: {leagueId: string}) {
  const contestId = useRedux(selectCurrentContestId)
  const i18n = useI18n()
  const matchupsLoad = useGetMatchupsForBetsTab({leagueId, contestId})
  const membersLoad = useMembersForBetsTab()
  const {matchups, users} = useRedux(selectBetsTab)
  const isComplete = !isEmpty(matchups[leagueId]) && !isEmpty(users[leagueId])
  const isLoading = membersLoad.isLoading || matchupsLoad.isFetching

  return (
    <View style={panel.page}>
      <LeaderboardLeagueSelector />
      {isComplete ? (
        <Navigator
          key={leagueId}
          screenOptions={{lazy: true}}
          tabBar={props => <BetsTabBar {...props} />}
        >
          <Screen
            name={routes.BetsMe}
            component={MyBets}
            options={{title: i18n.t('words.me')}}
          />
          <Screen
            name={routes.BetsMatchup}
            component={MatchupBets}
            options={{title: 'MATCHUP'}}
          />
          <Screen
            name={routes.BetsAll}
            component={AllBets}
            options={{title: i18n.t('words.all')}}
          />
        </Navigator>
      ) : isLoading ? (
        <View style={panel.page}>
          <Spinner />
        </View>
      ) : membersLoad.hasFailed || !matchupsLoad.isSuccess ? (
        <FailedContent
          onRetry={() => {
            start(membersLoad.reload)
            start(matchupsLoad.refetch)
          }}
        />
      ) : (
        <NoBets />
      )}
    </View>
  )
}
