import {type LeagueStanding, StandingUtils} from '@app/domain/standings'
import {type GolfRootState, store} from '@app/store'
import {selectMembershipForLeague, selectStandings} from '@app/store/selectors'
import type {TextIn} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {useState} from 'react'
import {StandingsView} from './StandingsView'
import {type SortDirection, sortStandings} from './sortStandings'

const rowsOf = (state: GolfRootState, leagueId: string): LeagueStanding[] =>
  StandingUtils.combineStandingsAndMemberships({
    standings: selectStandings(leagueId)(state),
    memberships: selectMembershipForLeague(leagueId)(state),
  })

/**
 * Keeps the order that the player has chosen. What arrives while the table is
 * shown doesn't move its rows under the finger.
 */
export function Standings({
  leagueId,
  onRefresh,
}: {
  leagueId: string
  onRefresh: () => void
}) {
  const i18n = useI18n()
  const [rows, setRows] = useState(() => rowsOf(store.getState(), leagueId))

  const sort = (key: string, direction: SortDirection, type: string) => {
    if (!key) return
    setRows(shown =>
      direction
        ? sortStandings(shown, {key, type, direction})
        : rowsOf(store.getState(), leagueId),
    )
  }

  const label = (name: TextIn<'leagueHome.standings'>) =>
    i18n.t(`leagueHome.standings.${name}`)
  const table = StandingUtils.transformStandingsForTableDisplay({
    standings: rows,
    headerLabels: {
      users: [
        {label: label('rank'), key: 'place', type: 'number'},
        {label: label('team'), key: 'membership.displayName', type: 'string'},
      ],
      totals: [{label: label('total'), key: 'totalPoints', type: 'number'}],
      winLossTie: [{label: label('wlt'), key: 'record', type: 'number'}],
      scores: [{label: label('score'), key: 'sortableScore', type: 'number'}],
    },
  })
  const placements = StandingUtils.getPlacementsFromStandings(table)

  return (
    <StandingsView
      standingData={[
        table.users,
        table.totals,
        table.winLossTie,
        ...placements,
        table.scores,
      ]}
      totalPlacements={placements.length}
      onRefresh={onRefresh}
      onSort={sort}
    />
  )
}
