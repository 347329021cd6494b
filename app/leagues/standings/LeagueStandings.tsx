/*
 * Loads the points and the names of the current league together, then hands over to the table that
 * shows them. Both land in the store, and what the read itself answers is only a moment. That
 * moment and the player's own team name make up the token by which the table knows when to take
 * its rows anew. Until there are standings and the read is over, an empty list that can be pulled
 * to refresh stands in its place.
 */
import {configNow} from '@app/config/configNow'
import {load} from '@app/loading/load'
import {
  type GolfRootState,
  type GolfThunk,
  useRedux,
  useReduxWith,
} from '@app/store'
import {selectMembers} from '@app/store/known/members'
import {
  selectCurrentLeagueId,
  selectStandings,
  selectUserId,
} from '@app/store/selectors'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {fetchStandingGroupMemberships} from '@app/store/thunks/memberships'
import {space} from '@app/theme/look'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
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
    // Looked up when the thunk runs, so a refresh uses the config of that moment.
    const graphQlUrl = configNow()?.defaults?.urls?.graphql
    // Neither waits for the other, but one failure rejects the whole, and then no new moment is
    // answered.
    await Promise.all([
      dispatch(fetchSeasonLongLeaderboard({groupId})),
      dispatch(fetchStandingGroupMemberships({graphQlUrl, groupId})),
    ])
    // Differs from one reading to the next even when the same points arrive, so each finished
    // reading counts as a new one.
    return performance.now()
  }

/**
 * Undefined as long as the player isn't among the members read so far.
 */
const selectTeamName = (state: GolfRootState): string | undefined =>
  selectMembers(selectCurrentLeagueId(state) ?? '')(state).soFar.find(
    ({userId}) => userId === selectUserId(state),
  )?.displayName

function LeagueTable({leagueId}: {leagueId: string}) {
  const i18n = useI18n()
  const {answer: readAt, ...table} = useRead(
    load('league table', [leagueId], () => fetchTable(leagueId)),
  )
  // The player may change it in the settings, which open above the table.
  const teamName = useRedux(selectTeamName)
  // Read from the store rather than from the answer, which holds no rows.
  const isEmpty = useReduxWith(selectStandings, leagueId).length === 0

  if (isEmpty || table.isLoading) {
    return (
      <OnceRead of={table}>
        <List
          empty={
            <MissingContent
              imageSize={180}
              message={i18n.t('leagueHome.standings.missingStandings')}
              styles={{containerStyle: styles.missing}}
            />
          }
          renderRow={() => null}
          rowKey={String}
          rows={[]}
          onRefresh={table.readNow}
        />
      </OnceRead>
    )
  }
  // A reading looks like "5321.4 Birdies": a later moment or another name changes the text, and
  // either brings new rows.
  return (
    <Standings
      leagueId={leagueId}
      reading={`${readAt} ${teamName}`}
      onRefresh={table.readNow}
    />
  )
}

const styles = StyleSheet.create({
  missing: {marginHorizontal: '10%', marginTop: space.edge * 2},
})
