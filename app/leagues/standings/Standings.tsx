/*
 * Turns the standings and members in the store into the columns that the view draws. Rows are read
 * from the store without subscribing to it, and only when the league, the reading or the count of
 * unsorted tables changes. The player's sorts are then applied to them one after another on every
 * render, and the sorted rows are cut into columns.
 */
import {type LeagueStanding, StandingUtils} from '@app/domain/standings'
import {type GolfRootState, store} from '@app/store'
import {selectMembers} from '@app/store/known/members'
import {selectStandings} from '@app/store/selectors'
import type {TextIn} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {useMemo, useReducer, useState} from 'react'
import {StandingsView} from './StandingsView'
import {type Sort, type SortDirection, sortStandings} from './sortStandings'

/**
 * Standings and members are fetched apart, so they are joined here, with as many members as have
 * come so far.
 */
const rowsOf = (state: GolfRootState, leagueId: string): LeagueStanding[] =>
  StandingUtils.combineStandingsAndMemberships({
    standings: selectStandings(leagueId)(state),
    memberships: selectMembers(leagueId)(state).soFar,
  })

/**
 * Keeps the order that the player has chosen. Between two readings, what arrives doesn't move
 * its rows under the finger.
 */
export function Standings({
  leagueId,
  reading,
  onRefresh,
}: {
  leagueId: string
  /** Another one brings the newest rows. */
  reading: string
  onRefresh: () => void
}) {
  const i18n = useI18n()
  // Oldest first. A second tap on a header adds to the list instead of replacing its first entry,
  // and the last entry is applied last.
  const [sorts, setSorts] = useState<Sort[]>([])
  // The number means nothing in itself; a change of it makes the memo below run again.
  const [unsorted, countUnsorted] = useReducer((count: number) => count + 1, 0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: when they are taken anew
  const newest = useMemo(
    () => rowsOf(store.getState(), leagueId),
    [leagueId, reading, unsorted],
  )
  // Rows that one sort finds equal stay as the one before has left them.
  const rows = sorts.reduce(sortStandings, newest)

  // A column without a key can't be sorted. No direction, as after the third tap on a header,
  // drops all sorts, not just that column's, and reads the store anew.
  const sort = (key: string, direction: SortDirection, type: string) => {
    if (!key) return
    if (direction) return setSorts([...sorts, {key, type, direction}])
    setSorts([])
    countUnsorted()
  }

  const label = (name: TextIn<'leagueHome.standings'>) =>
    i18n.t(`leagueHome.standings.${name}`)
  // Each key is a path into a row, by which lodash finds the value to sort by; "record" alone has
  // an order of its own.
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
  // There may be any number of these, so the view is told how many: it needs that to give each
  // column its width.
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
