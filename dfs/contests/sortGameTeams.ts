import {SoccerLeagues} from '@dfs/enums/sports'
import {isDefined} from '@platform/values/isDefined'

type Game<T> = {league?: string; homeTeam?: T; awayTeam?: T}

/** The two teams as they are shown, in the order of the ids when given. An unknown one is left out. */
export function sortGameTeams<T extends {_id: string}>(
  {league, homeTeam, awayTeam}: Game<T> = {},
  order?: readonly string[],
): T[] {
  const isSoccer = SoccerLeagues.some(soccerLeague => soccerLeague === league)
  const teams = order
    ? order.map(id => (id === homeTeam?._id ? homeTeam : awayTeam))
    : isSoccer
      ? [homeTeam, awayTeam]
      : [awayTeam, homeTeam]
  return teams.filter(isDefined)
}
