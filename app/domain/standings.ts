/*
 * Turns a league's standings into what a table can draw. Totals in cents become money text with
 * the cents kept for sorting, memberships are joined on by member id, and the joined rows are
 * turned into columns. The columns fill in the order of the incoming standings, so any sorting has
 * to come before that step. Placement columns share one object with the fixed ones and are told
 * apart by names made of digits.
 */
import {isDefined} from '@platform/values/isDefined'
import type {
  Membership,
  SeasonLongLeaderboard,
  Standing,
} from '@services/shared/records'
import {formatCents} from './money'
import {ordinal} from './words'

export const LeaderboardUtil = {
  /**
   * The leaderboard as the store keeps it: each score as money text, with the
   * cents beside it to sort by. Stored standings pass through as they are.
   */
  formatLeaderboardQueryResult: (
    result: {leaderboard?: SeasonLongLeaderboard} | undefined,
  ): SeasonLongLeaderboard | undefined => {
    const leaderboard = result?.leaderboard
    // Without standings there is nothing to format, and whatever came goes back untouched,
    // undefined included.
    const standings = leaderboard?.details?.standings
    if (!standings) return leaderboard
    return {
      ...leaderboard,
      details: {...leaderboard.details, standings: standings.map(formatted)},
    }
  },
}

function formatted(standing: Standing): Standing {
  const {totalScore, sortableScore} = standing
  // A sortableScore marks a total that is text already; 0 counts as a mark too, since the check is
  // for undefined alone.
  if (sortableScore !== undefined) return standing
  // The cents come from the incoming totalScore, as the copy's own is text by now: 700 becomes its
  // money text with a sortableScore of 700.
  return {
    ...standing,
    totalScore: formatCents(totalScore),
    sortableScore: typeof totalScore === 'number' ? totalScore : undefined,
  }
}

export type HeaderCell = {label: string; key: string; type: string}

export type StandingsColumn<Value> = {header: HeaderCell[]; values: Value[]}

export type StandingsMember = {
  userId?: string
  username?: string
  avatarURL?: string
  /** From 0. */
  place?: number
}

export type PlacementColumn = StandingsColumn<number> & {type: 'scrolling'}

/** Its placement columns go by their place, from 0. */
export type StandingsTable = {
  users: StandingsColumn<StandingsMember>
  totals: StandingsColumn<number | undefined>
  winLossTie: StandingsColumn<string>
  scores: StandingsColumn<Standing['totalScore']>
  [placement: `${number}`]: PlacementColumn
}

export type LeagueStanding = Standing & {membership?: Membership}

type HeaderLabels = Record<
  'scores' | 'totals' | 'users' | 'winLossTie',
  HeaderCell[]
>

function recordText({record}: Standing): string {
  // Ties show up just when the record has them: 3 wins and 1 loss give "3 - 1", and 2 ties make it
  // "3 - 1 - 2".
  const {wins, losses, ties} = record ?? {}
  return [wins, losses, ...(isDefined(ties) ? [ties] : [])].join(' - ')
}

const placementColumn = (placement: number): PlacementColumn => ({
  header: [
    {
      label: ordinal(placement + 1),
      key: `placements.${placement}`,
      type: 'number',
    },
  ],
  values: [],
  type: 'scrolling',
})

export const StandingUtils = {
  combineStandingsAndMemberships({
    standings,
    memberships,
  }: {
    standings: readonly Standing[]
    memberships: readonly (Membership | undefined)[]
  }): LeagueStanding[] {
    // Of two memberships with the same id the later one wins. Missing ones go under the key
    // undefined, with undefined as their value.
    const byId = new Map(
      memberships.map(membership => [membership?._id, membership]),
    )
    // A standing without a match stays in the list, with membership undefined; the order is kept.
    return standings.map(standing => ({
      ...standing,
      membership: byId.get(standing.memberId),
    }))
  },

  transformStandingsForTableDisplay({
    standings,
    headerLabels,
  }: {
    standings: readonly LeagueStanding[]
    headerLabels: HeaderLabels
  }): StandingsTable {
    const table: StandingsTable = {
      users: {header: headerLabels.users, values: []},
      totals: {header: headerLabels.totals, values: []},
      winLossTie: {header: headerLabels.winLossTie, values: []},
      scores: {header: headerLabels.scores, values: []},
    }
    // One round adds one value to each of the four fixed columns, so an index means the same
    // member in all four.
    for (const standing of standings) {
      const {userId, place, membership} = standing
      table.users.values.push({
        userId,
        username: membership?.displayName,
        avatarURL: membership?.avatarURL,
        place,
      })
      table.totals.values.push(standing.totalPoints)
      table.winLossTie.values.push(recordText(standing))
      table.scores.values.push(standing.totalScore)
      for (const [place, count] of Object.entries(standing.placements ?? {})) {
        // Gives the key in the form that the table's type asks for: place 3 goes under "3", with
        // "4th" as its label.
        const column = `${Number(place)}` as const
        table[column] ??= placementColumn(Number(place))
        table[column].values.push(count)
      }
    }
    return table
  },

  /** The placement columns, first place first. */
  getPlacementsFromStandings: (table: StandingsTable): PlacementColumn[] =>
    Object.entries(table)
      .filter(([name]) => /^\d+$/.test(name))
      .sort(([a], [b]) => Number(a) - Number(b))
      .map(([, column]) => column as PlacementColumn),
}
