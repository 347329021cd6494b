/*
 * Names sports, leagues and the settings for refreshing their data. Sports and Leagues are
 * independent tables: nothing here links a league to its sport, apart from the list SoccerLeagues
 * at the end. That list is typed as readonly Leagues[], so its includes method accepts a league
 * outside the list.
 */
import type {ValueOf} from './valueOf'

/**
 * Keys and values are both upper case, so 'golf' is not a value.
 */
export const Sports = {
  BASEBALL: 'BASEBALL',
  BASKETBALL: 'BASKETBALL',
  FOOTBALL: 'FOOTBALL',
  SOCCER: 'SOCCER',
  GOLF: 'GOLF',
  HOCKEY: 'HOCKEY',
  TENNIS: 'TENNIS',
  MMA: 'MMA',
  BOXING: 'BOXING',
  ESPORTS: 'ESPORTS',
} as const
export type Sports = ValueOf<typeof Sports>

/**
 * Each key equals its value, so a league string can also index the table. A soccer league added
 * here is not picked up by SoccerLeagues; it has to be entered there too, or it counts among the
 * leagues that list the away team first.
 */
export const Leagues = {
  custom: 'custom',
  bbal: 'bbal',
  boxing: 'boxing',
  darts: 'darts',
  esportsCS2: 'esportsCS2',
  esportsLOL: 'esportsLOL',
  esportsVAL: 'esportsVAL',
  hdog: 'hdog',
  leaguesCup: 'leaguesCup',
  mlbAllStar: 'mlbAllStar',
  mten: 'mten',
  nascarManual: 'nascarManual',
  nbaAllStar: 'nbaAllStar',
  nbaSeasonLong: 'nbaSeasonLong',
  nbasl: 'nbasl',
  ncaaw: 'ncaaw',
  nflSeasonLong: 'nflSeasonLong',
  nhlSeasonLong: 'nhlSeasonLong',
  olym: 'olym',
  olymBeachVball: 'olymBeachVball',
  olymFieldHockey: 'olymFieldHockey',
  olymGymnastics: 'olymGymnastics',
  olymSoccer: 'olymSoccer',
  olymSwimming: 'olymSwimming',
  olymTrack: 'olymTrack',
  olymVolleyball: 'olymVolleyball',
  pgaPresidentsCup: 'pgaPresidentsCup',
  ufc: 'ufc',
  ufl: 'ufl',
  wnba: 'wnba',
  wten: 'wten',
  championsLeague: 'championsLeague',
  copa: 'copa',
  epl: 'epl',
  euro: 'euro',
  mlb: 'mlb',
  mls: 'mls',
  nascar: 'nascar',
  nba: 'nba',
  ncaafb: 'ncaafb',
  ncaam: 'ncaam',
  nfl: 'nfl',
  nhl: 'nhl',
  pga: 'pga',
  wnbaSR: 'wnbaSR',
  womensWorldCup: 'womensWorldCup',
  worldCup: 'worldCup',
  finance: 'finance',
  quisk: 'quisk',
  grimNGritty: 'grimNGritty',
  zidedEzuvavi: 'zidedEzuvavi',
} as const
export type Leagues = ValueOf<typeof Leagues>

/**
 * These strings equal those of HeroStatus in the lobby, so the string alone does not show which of
 * the two it is.
 */
export const LeagueStatus = {
  active: 'active',
  inactive: 'inactive',
} as const
export type LeagueStatus = ValueOf<typeof LeagueStatus>

export const SportsGameStatus = {
  closed: 'closed',
} as const
export type SportsGameStatus = ValueOf<typeof SportsGameStatus>

export const SportdataView = {
  dfsBackend: 'dfsBackend',
} as const
export type SportdataView = ValueOf<typeof SportdataView>

export const RefreshOverrideTypes = {
  FORCE: 'force',
  SUPRESS: 'suppress',
} as const
export type RefreshOverrideTypes = ValueOf<typeof RefreshOverrideTypes>

/** A whole league or one pairing. */
export const RefreshOverrideScopes = {
  LEAGUE: 'league',
  PAIRING: 'pairing',
} as const
export type RefreshOverrideScopes = ValueOf<typeof RefreshOverrideScopes>

/** Their games list the home team first; those of other leagues the away team. */
export const SoccerLeagues: readonly Leagues[] = [
  Leagues.championsLeague,
  Leagues.epl,
  Leagues.mls,
  Leagues.worldCup,
  Leagues.womensWorldCup,
]
