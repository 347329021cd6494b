/*
 * Builds the pieces of an answer that the app puts on screen: texts as keys with values to fill
 * in, pictures as media paths, and teams and games as flat records. The app does the wording, so a
 * sentence is never finished here. The functions only read their arguments and return new objects.
 */
import type {Athlete, Game, Team} from './season'

/** A text that the app words: a key of its texts, and what to put in. */
export type ServerText = {
  i18nKey: string | string[]
  additionalOptions?: Record<string, unknown>
}

export const text = (
  i18nKey: string | string[],
  additionalOptions: Record<string, unknown> = {},
): ServerText => ({i18nKey, additionalOptions})

/** The short form of the same, in which the large contests come. */
export const compact = ({i18nKey, additionalOptions}: ServerText) => ({
  k: [i18nKey].flat(),
  o: additionalOptions ?? {},
})

/**
 * For example, nba and POINTS give statNames.nba.POINTS.regular.
 */
export const statKey = (league: string, statistic: string, form = 'regular') =>
  `statNames.${league}.${statistic}.${form}`

export const periodKey = (period: string) =>
  `pickSelection.periodClassifiers.questionTitles.${period}`

export const picture = (path: string, type: 'image' | 'svg' = 'image') => ({
  type,
  path,
  source: 'media',
})

/**
 * Marked as svg, while the pictures of athletes keep the default type image although their paths
 * end in .svg too.
 */
export const leagueIcon = (league: string) =>
  picture(`/leagues/${league}.svg`, 'svg')

/** The badge of a player: the picture on the colours of the team. */
export function playerImage({id, league, team, jerseyNumber}: Athlete) {
  // Without a team the badge falls back to fixed colours and an empty abbreviation, so these
  // fields are strings for golfers as well.
  return {
    abbreviation: team?.abbreviation ?? '',
    color: team?.color ?? '#1B4966',
    secondaryColor: team?.secondaryColor ?? '#018396',
    accentColor: team?.accentColor ?? '#FFFFFF',
    image: picture(`/athletes/${id}.svg`),
    jerseyNumber,
    league,
  }
}

export const playerName = ({firstName, lastName}: Athlete) =>
  text('pickSelection.playerBox.title', {firstName, lastName})

/** "@ HAR - ", "vs HAR - " or the tournament's name. */
export function gameInfo(
  {team}: Athlete,
  game: Game,
  group = 'pickSelection.playerBox.gameInfo',
): ServerText {
  if (!team) return text(`${group}.shortName`, {shortName: game.shortName})
  // An athlete of HAR, the visitor at RID, gets the away key with RID as the opponent. A game in
  // which the team does not play would count as away too, so pass the game that gameOf finds.
  const isHome = game.home === team
  const opponent = isHome ? game.away : game.home
  return text(`${group}.${isHome ? 'home' : 'away'}`, {
    opponentAbbreviation: opponent?.abbreviation,
  })
}

export const timeInfo = (
  {scheduled}: Game,
  group = 'pickSelection.playerBox.gameInfo',
) => text(`${group}.time`, {date: scheduled.toISOString()})

export function gameTitle({home, away, shortName}: Game): ServerText {
  // One missing side is enough to fall back to the tournament's name.
  if (!home || !away) {
    return text('pickSelection.sectionTitles.games.shortName', {shortName})
  }
  return text('pickSelection.sectionTitles.games.default', {
    awayAbbreviation: away.abbreviation,
    homeAbbreviation: home.abbreviation,
  })
}

export const teamRecord = ({id, league, abbreviation, color}: Team) => ({
  _id: id,
  league,
  abbreviation,
  color,
})

/**
 * For a tournament both teams stay undefined and so drop out of the JSON.
 */
export const gameRecord = ({id, league, scheduled, home, away}: Game) => ({
  _id: id,
  league,
  scheduled: scheduled.toISOString(),
  homeTeam: home && teamRecord(home),
  awayTeam: away && teamRecord(away),
})
