/*
 * Turns optional arguments into GET requests for sports data. Each method picks the address for
 * its version and passes the rest on as query parameters. Nothing is kept between calls, so they
 * can come in any order.
 */
import {path} from '@platform/http/path'
import {RestService, type Versioned} from '@services/networking/RestService'
import {filled, lists} from '@services/shared/ParamUtils'
import type {GolfPlayer} from '@services/shared/records'

type OfLeague = Versioned & {league?: string}

/** Reads the golfers, teams and games of a league such as "pga". */
export class SportsDataService extends RestService {
  static readonly ENDPOINTS = {
    PLAYERS: (version: string) => path`/api/${version}/sportdata/players`,
    TEAMS: (version: string) => path`/api/${version}/sportdata/teams`,
    GAMES: (version: string) => path`/api/${version}/sportdata/games`,
  }
  /**
   * One for each address, so that one can move on without the others.
   */
  static readonly DEFAULT_VERSIONS = {PLAYERS: 'v1', TEAMS: 'v1', GAMES: 'v1'}

  /**
   * The empty default lets it be called without an argument, which then names neither a league nor
   * players.
   */
  async getPlayers({
    league,
    playerIds,
    apiVersion,
    view,
  }: OfLeague & {playerIds?: string[]; view?: string} = {}) {
    const {ENDPOINTS, DEFAULT_VERSIONS} = SportsDataService
    // An apiVersion of "v2" leads to /api/v2/sportdata/players, none to /api/v1/sportdata/players.
    return this.networkingManager.get<{players: GolfPlayer[]}>({
      url: ENDPOINTS.PLAYERS(apiVersion ?? DEFAULT_VERSIONS.PLAYERS),
      params: {...filled({league, view}), ...lists({playerIds})},
    })
  }

  /**
   * Takes no view, unlike the players and the games.
   */
  async getTeams({
    league,
    teamIds,
    apiVersion,
  }: OfLeague & {teamIds?: string[]} = {}) {
    const {ENDPOINTS, DEFAULT_VERSIONS} = SportsDataService
    return this.networkingManager.get({
      url: ENDPOINTS.TEAMS(apiVersion ?? DEFAULT_VERSIONS.TEAMS),
      params: {...filled({league}), ...lists({teamIds})},
    })
  }

  async getGames({
    league,
    gameIds,
    view,
    apiVersion,
  }: OfLeague & {gameIds?: string[]; view?: string} = {}) {
    const {ENDPOINTS, DEFAULT_VERSIONS} = SportsDataService
    // Only a null or missing apiVersion gives way to the default; an empty text doesn't.
    return this.networkingManager.get({
      url: ENDPOINTS.GAMES(apiVersion ?? DEFAULT_VERSIONS.GAMES),
      params: {...filled({league, view}), ...lists({gameIds})},
    })
  }
}
