/*
 * Turns the league tables into teams, athletes and games, each kept in a map by id. Teams are made
 * first, because athletes and games point to the same Team objects, and gameOf finds a game by
 * comparing these references. Only the start times depend on the given moment; the rest comes out
 * the same each time.
 */
import {LEAGUES, type LeagueData} from './leagues'

export type Team = {
  id: string
  league: string
  abbreviation: string
  name: string
  color: string
  secondaryColor: string
  accentColor: string
}

/** What a player reaches on an average day, by statistic. */
type Averages = Record<string, number>

export type Athlete = {
  id: string
  league: string
  firstName: string
  lastName: string
  /** Golfers have none and count as a team each. */
  team?: Team
  jerseyNumber: string
  averages: Averages
}

export type Game = {
  id: string
  league: string
  scheduled: Date
  home?: Team
  away?: Team
  /** For tournaments. */
  shortName?: string
}

export type Season = {
  teams: Map<string, Team>
  athletes: Map<string, Athlete>
  games: Map<string, Game>
}

const HOUR = 60 * 60 * 1000

/** On the next full hour, so that start times look like start times. */
function hoursFrom(now: Date, hours: number): Date {
  // Rounds up: at 14:20 the count starts at 15:00, so 3 hours lead to 18:00. A moment exactly on
  // the hour stays where it is.
  const hour = Math.ceil(now.getTime() / HOUR) * HOUR
  return new Date(hour + hours * HOUR)
}

function teamsOf(league: string, {teams}: LeagueData): Team[] {
  // Without teams the list is empty and each index into it gives undefined. That is how golfers
  // end up without a team and their tournament without home and away.
  return (teams ?? []).map(([abbreviation, name, color, secondaryColor]) => ({
    id: `${league}-${abbreviation.toLowerCase()}`,
    league,
    abbreviation,
    name,
    color,
    secondaryColor,
    accentColor: '#FFFFFF',
  }))
}

export function makeSeason(now: Date): Season {
  const season: Season = {
    teams: new Map(),
    athletes: new Map(),
    games: new Map(),
  }
  for (const [league, data] of Object.entries(LEAGUES)) {
    const teams = teamsOf(league, data)
    for (const team of teams) season.teams.set(team.id, team)

    data.athletes.forEach(([firstName, lastName, averages], index) => {
      const team = teams[Math.floor(index / data.athletesPerTeam)]
      // Made from the last name alone, which must therefore be unique within its league: a second
      // athlete of the same name would replace the first in the map.
      const id = `${league}-${lastName.toLowerCase().replace(/\W/g, '')}`
      // The jersey number goes up in steps of 7 and wraps within 1 to 45: index 0 gets 1, index 6
      // gets 43 and index 7 gets 5. Since 7 and 45 share no factor, the first 45 athletes of a
      // league get different numbers.
      season.athletes.set(id, {
        id,
        league,
        firstName,
        lastName,
        team,
        jerseyNumber: String(((index * 7) % 45) + 1),
        averages: Object.fromEntries(
          data.statistics.map((name, place) => [name, averages[place] ?? 0]),
        ),
      })
    })

    // The even place is the visitor: the second nba game, at index 1, has team 2 (SUM) away and
    // team 3 (BAY) at home, under the id nba-game-2.
    data.startsInHours.forEach((hours, index) => {
      const id = `${league}-game-${index + 1}`
      season.games.set(id, {
        id,
        league,
        scheduled: hoursFrom(now, hours),
        away: teams[index * 2],
        home: teams[index * 2 + 1],
        shortName: data.tournament,
      })
    })
  }
  return season
}

/** The game in which somebody plays next. */
export function gameOf(season: Season, {league, team}: Athlete): Game {
  const games = [...season.games.values()].filter(
    game => game.league === league,
  )
  // Takes the first match in the order of the map, without a look at the start time. Teams are
  // compared by identity, so the athlete must come from this same season.
  const game = team
    ? games.find(({home, away}) => home === team || away === team)
    : games[0]
  if (!game) throw new Error(`${team?.name ?? league} has no game`)
  return game
}
