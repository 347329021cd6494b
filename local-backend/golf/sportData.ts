/*
 * Serves players, teams and games of all sports from the golf and fantasy worlds together. For
 * golf, the golf world is the source: its golfers and tournaments replace the fantasy entries of
 * the league pga. Lists are merged first and then narrowed by the query, and the worlds are read
 * anew on each request.
 */
import type {Area, Backend} from '../Backend'
import {gameRecord, teamRecord} from '../fantasy/season/serverText'
import {notFound} from '../http/Refusal'
import {asksFor, listOf, textOf} from '../http/read'
import {gameRecord as tournamentRecord} from './contests/records'
import {golferRecord} from './season/golfers'

type Wanted<Item> = {league: (item: Item) => string; ids: string}

/** Those of one league, or those that are named. */
function wantedOf<Item extends {_id: string}>(
  query: unknown,
  items: Item[],
  {league, ids}: Wanted<Item>,
): Item[] {
  const wantedLeague = textOf(query, 'league')
  const wantedIds = listOf(query, ids)
  // Both conditions must hold, so a named id from another league is dropped. Without a league in
  // the query, the ids alone decide.
  return items.filter(
    item =>
      (!wantedLeague || league(item) === wantedLeague) &&
      asksFor(wantedIds, item._id),
  )
}

function playersOf({world}: Backend) {
  const golfers = [...world.golf.golfers.values()].map(golfer => ({
    ...golferRecord(golfer),
    league: 'pga',
  }))
  // The fantasy season has golfers of its own; without this filter they would be listed beside
  // those of the golf world.
  const others = [...world.fantasy.season.athletes.values()]
    .filter(({league}) => league !== 'pga')
    .map(({id, league, firstName, lastName}) => ({
      _id: id,
      league,
      firstName,
      lastName,
      extendedFields: {firstName, lastName},
    }))
  return [...golfers, ...others]
}

export const sportData: Area = (app, backend) => {
  const base = '/api/v1/sportdata'
  const teams = () => [...backend.world.fantasy.season.teams.values()]

  app.get(`${base}/players`, async ({query}) => ({
    players: wantedOf(query, playersOf(backend), {
      league: player => player.league,
      ids: 'playerIds',
    }),
  }))

  app.get(`${base}/teams`, async ({query}) => ({
    teams: wantedOf(query, teams().map(teamRecord), {
      league: team => team.league,
      ids: 'teamIds',
    }),
  }))

  app.get(`${base}/games`, async ({query}) => {
    const {golf, fantasy} = backend.world
    // A tournament counts as a game here, so that the app finds it under its contest's league like
    // any match.
    const tournaments = [...golf.contests.values()].map(contest => ({
      ...tournamentRecord(contest),
      league: 'pga',
    }))
    const games = [...fantasy.season.games.values()]
      .filter(({league}) => league !== 'pga')
      .map(gameRecord)
    return {
      games: wantedOf<{_id: string; league: string}>(
        query,
        [...tournaments, ...games],
        {league: game => game.league, ids: 'gameIds'},
      ),
    }
  })

  app.get<{Params: {id: string}}>(`${base}/players/:id`, async request => {
    const {id} = request.params
    // The search runs over the merged list, because golfers and other athletes live in different
    // maps.
    const player = playersOf(backend).find(({_id}) => _id === id)
    if (!player) throw notFound('Player')
    return {player}
  })

  // Teams come from the fantasy season alone, so a lookup by key is enough.
  app.get<{Params: {id: string}}>(`${base}/teams/:id`, async request => {
    const team = backend.world.fantasy.season.teams.get(request.params.id)
    if (!team) throw notFound('Team')
    return {team: teamRecord(team)}
  })
}
