import {configNow} from '@app/config/configNow'
import {load} from '@app/loading/load'
import {
  type GolfRootState,
  type GolfThunk,
  useRedux,
  useReduxWith,
} from '@app/store'
import {
  selectCurrentLeagueId,
  selectCurrentLeagueMemberships,
  selectStandings,
  selectUserId,
} from '@app/store/selectors'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {fetchStandingGroupMemberships} from '@app/store/thunks/memberships'
import {space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {Spinner} from '@app/ui/Spinner'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {Standings} from './Standings'

/** The season's table of the current league. */
export function LeagueStandings() {
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  // Another league's table starts anew, unsorted.
  return <LeagueTable key={leagueId} leagueId={leagueId} />
}

/** Points and names. Resolves to the moment, of which the table then stays. */
const fetchTable =
  (groupId: string): GolfThunk<number> =>
  async dispatch => {
    const graphQlUrl = configNow()?.defaults?.urls?.graphql
    await Promise.all([
      dispatch(fetchSeasonLongLeaderboard({groupId})),
      dispatch(fetchStandingGroupMemberships({graphQlUrl, groupId})),
    ])
    return performance.now()
  }

const selectTeamName = (state: GolfRootState): string | undefined =>
  selectCurrentLeagueMemberships(state).find(
    ({userId}) => userId === selectUserId(state),
  )?.displayName

function LeagueTable({leagueId}: {leagueId: string}) {
  const message = useI18n().t('leagueHome.standings.missingStandings')
  const {answer: readAt, ...table} = useRead(
    load('league table', [leagueId], () => fetchTable(leagueId)),
  )
  // The player may change it in the settings, which open above the table.
  const teamName = useRedux(selectTeamName)
  const isEmpty = useReduxWith(selectStandings, leagueId).length === 0

  if (table.isLoading) {
    return (
      <View style={styles.frame}>
        <Spinner />
      </View>
    )
  }
  if (isEmpty && table.hasFailed) {
    return (
      <FailedContent
        isRetrying={table.isReading}
        message={message}
        onRetry={table.readNow}
      />
    )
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
        onRefresh={table.readNow}
      />
    )
  }
  return (
    <Standings
      leagueId={leagueId}
      reading={`${readAt} ${teamName}`}
      onRefresh={table.readNow}
    />
  )
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  missing: {marginHorizontal: '10%', marginTop: space.edge * 2},
})
