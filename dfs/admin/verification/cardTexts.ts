/*
 * Builds the lines of text that matchup and over/under cards share; a missing player or game is
 * accepted.
 */
import type {
  VerificationGame,
  VerificationPlayer,
} from '@dfs/services/clientBackend/verification'
import {momentOf} from '@platform/dates/momentOf'

/**
 * Missing names are dropped before joining, so a player with just a last name gets no leading
 * space.
 */
export const playerName = (player: VerificationPlayer | undefined): string =>
  [player?.firstName, player?.lastName].filter(name => !!name).join(' ')

/** The teams, and below them when they play. */
export function gameLine(game: VerificationGame | undefined): string {
  const teams = [game?.awayTeam, game?.homeTeam]
    .map(team => team?.abbreviation ?? '')
    .join(' @ ')
  // The line break is part of the format, so a game without a time leaves the teams on a single
  // line.
  const time = momentOf(game?.scheduled)?.format('\nMMM D, h:mm a')
  return time ? `${teams} ${time}` : teams
}
