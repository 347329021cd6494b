import {useRedux, useReduxWith} from '@app/store'
import {selectCurrentLeagueId, selectStandings} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {Standings} from './Standings'
import {useSeasonLongLeaderboard} from './useSeasonLongLeaderboard'
import {useStandingsMemberships} from './useStandingsMemberships'

/** The season's table of the current league. */
export function LeagueStandings() {
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  // Another league's table starts anew, unsorted.
  return <LeagueTable key={leagueId} leagueId={leagueId} />
}

function LeagueTable({leagueId}: {leagueId: string}) {
  const message = useI18n().t('leagueHome.standings.missingStandings')
  const leaderboard = useSeasonLongLeaderboard({groupId: leagueId})
  const memberships = useStandingsMemberships({leagueId})
  const isEmpty = useReduxWith(selectStandings, leagueId).length === 0

  const refresh = () => {
    leaderboard.refetch()
    memberships.refetch()
  }

  if (leaderboard.isLoading || memberships.isLoading) {
    return (
      <View style={styles.frame}>
        <Spinner />
      </View>
    )
  }
  if (isEmpty && leaderboard.hasFailed) {
    return <FailedContent message={message} onRetry={refresh} />
  }
  if (isEmpty) {
    return (
      <List
        empty={
          <MissingContent
            imageSize={180}
            message={message}
            styles={{containerStyle: styles.missing}}
          />
        }
        renderRow={() => null}
        rowKey={String}
        rows={[]}
        onRefresh={refresh}
      />
    )
  }
  return <Standings leagueId={leagueId} onRefresh={refresh} />
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  missing: {marginHorizontal: '10%', marginTop: space.edge * 2},
})
