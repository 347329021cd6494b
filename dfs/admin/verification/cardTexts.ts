import {dayjs} from '@dfs/formats/dates'
import type {
  VerificationGame,
  VerificationPlayer,
} from '@dfs/services/clientBackend/verification'

export const playerName = (
  player: VerificationPlayer | null | undefined,
): string =>
  [player?.firstName, player?.lastName].filter(name => !!name).join(' ')

/** The teams, and below them when they play. */
export function gameLine(game: VerificationGame | null | undefined): string {
  const teams = [game?.awayTeam, game?.homeTeam]
    .map(team => team?.abbreviation ?? '')
    .join(' @ ')
  if (!game?.scheduled) return teams
  return `${teams} ${dayjs(game.scheduled).format('\nMMM D, h:mm a')}`
}
