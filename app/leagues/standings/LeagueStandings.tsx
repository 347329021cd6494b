import {members, standings} from '@app/loading/leagueDetails'
import {useRedux, useReduxWith} from '@app/store'
import {selectCurrentLeagueId, selectStandings} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {MissingContent} from '@app/ui/MissingContent'
import {Spinner} from '@app/ui/Spinner'
import {start} from '@platform/async/start'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {useI18n} from '@services/i18n/useI18n'
import {useReducer} from 'react'
import {StyleSheet, View} from 'react-native'
import {Standings} from './Standings'

/** The season's table of the current league. */
export function LeagueStandings() {
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  // Another league's table starts anew, unsorted.
  return <LeagueTable key={leagueId} leagueId={leagueId} />
}

function LeagueTable({leagueId}: {leagueId: string}) {
  const message = useI18n().t('leagueHome.standings.missingStandings')
  const points = useRead(standings(leagueId))
  const names = useRead(members(leagueId))
  const [refreshes, countRefresh] = useReducer((count: number) => count + 1, 0)
  const isEmpty = useReduxWith(selectStandings, leagueId).length === 0

  const refresh = async () => {
    await Promise.all([points.again(), names.again()])
    countRefresh()
  }

  if (points.isLoading || names.isLoading) {
    return (
      <View style={styles.frame}>
        <Spinner />
      </View>
    )
  }
  if (isEmpty && points.hasFailed) {
    return (
      <FailedContent
        isRetrying={points.isReading}
        message={message}
        onRetry={() => start(refresh)}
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
        onRefresh={() => start(refresh)}
      />
    )
  }
  return (
    <Standings
      key={refreshes}
      leagueId={leagueId}
      onRefresh={() => start(refresh)}
    />
  )
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  missing: {marginHorizontal: '10%', marginTop: space.edge * 2},
})
