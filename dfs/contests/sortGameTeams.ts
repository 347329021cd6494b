import {SoccerLeagues} from '@dfs/enums/sports'

type Game<T> = {league?: string; homeTeam: T; awayTeam: T}

/** The two teams as they are shown, in the order of the ids when given. */
export function sortGameTeams<T extends {_id: string}>(
  {league, homeTeam, awayTeam}: Game<T>,
  order?: readonly string[],
): T[] {
  if (order) {
    return order.map(id => (id === homeTeam._id ? homeTeam : awayTeam))
  }
  const isSoccer = SoccerLeagues.some(soccerLeague => soccerLeague === league)
  return isSoccer ? [homeTeam, awayTeam] : [awayTeam, homeTeam]
}
