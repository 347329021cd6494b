/*
 * Sorts tournaments into the two lists of a league's schedule, regular season and playoffs, and
 * tells whether one is still to come. The pull methods read contest ids from a list of games,
 * while the select methods return functions that take a league and give back a changed copy, so
 * they fit where an updater is wanted. Nothing here changes the league it is given.
 */
import {res} from '@app/constants/res'
import {clock} from '@platform/clock'
import type {ContestSchedule, GolfGame} from '@services/shared/records'
import dayjs from 'dayjs'

/** A tournament that a league's schedule can include. */
export type ScheduleGame = Partial<GolfGame> & {
  contestId: string
  isFeatured?: boolean
  isPlayoff?: boolean
  start?: string
  end?: string
}

/** The league that is being set up. */
type WithTournaments = {selectedTournaments: ContestSchedule}

/**
 * Anything but an array counts as no games, so callers can pass a result that hasn't arrived. The
 * ids keep the order of the games.
 */
const idsOf = (
  games: unknown,
  isWanted: (game: ScheduleGame) => unknown,
): string[] =>
  (Array.isArray(games) ? (games as ScheduleGame[]) : [])
    .filter(isWanted)
    .map(game => game.contestId)

export const TournamentUtil = {
  // Any value but null and undefined counts as selected, even false or 0.
  isSelected: (selected: Readonly<Record<string, unknown>>, id: string) =>
    selected[id] !== undefined && selected[id] !== null,

  selectId:
    (id: string, isPlayoff?: boolean) =>
    <League extends WithTournaments>(league: League): League => {
      const season = isPlayoff ? 'playoffSchedule' : 'regularSeasonSchedule'
      const {selectedTournaments: selected} = league
      // Copies at both levels leave the old league as it was. The id goes to the end without a
      // look for duplicates; deselectId takes out all copies from the regular season.
      return {
        ...league,
        selectedTournaments: {
          ...selected,
          [season]: [...(selected[season] ?? []), id],
        },
      }
    },

  /** Playoff tournaments always stay. */
  deselectId:
    (id: string) =>
    <League extends WithTournaments>(league: League): League => ({
      ...league,
      selectedTournaments: {
        ...league.selectedTournaments,
        regularSeasonSchedule:
          league.selectedTournaments.regularSeasonSchedule?.filter(
            selected => selected !== id,
          ) ?? [],
      },
    }),

  pullContestIdsForPlayoffGames: (games: unknown) =>
    idsOf(games, game => game.isPlayoff),

  // A featured playoff game is left out, so that its id doesn't land in both schedules.
  pullContestIdsForFeaturedGames: (games: unknown) =>
    idsOf(games, game => game.isFeatured && !game.isPlayoff),

  pullContestIdsForRegularSeasonGames: (games: unknown) =>
    idsOf(games, game => !game.isPlayoff),

  // With a playoff game a, a featured game b and a plain game c, Featured gives b and Tournament
  // gives b and c for the regular season, both with a for the playoffs. An unknown type gives two
  // empty lists, even if there are playoff games.
  pullContestIds(games: unknown, gameType: string): Required<ContestSchedule> {
    const {Playoff, Featured, Tournament} = res.Games.Type
    const playoffSchedule = TournamentUtil.pullContestIdsForPlayoffGames(games)
    switch (gameType) {
      case Playoff:
        return {regularSeasonSchedule: [], playoffSchedule}
      case Featured:
        return {
          regularSeasonSchedule:
            TournamentUtil.pullContestIdsForFeaturedGames(games),
          playoffSchedule,
        }
      case Tournament:
        return {
          regularSeasonSchedule:
            TournamentUtil.pullContestIdsForRegularSeasonGames(games),
          playoffSchedule,
        }
      default:
        return {regularSeasonSchedule: [], playoffSchedule: []}
    }
  },
}

/** A tournament that starts today has begun. */
export function isGameInFuture({
  game,
  now = clock.now(),
}: {
  game: Pick<GolfGame, 'extendedFields'>
  now?: Date | number | string
}): boolean {
  // With now at 15:00 on 11 April, a start of "2024-04-11" is that day's midnight and not after
  // it, so false; "2024-04-12" gives true. No start gives false.
  const start = game.extendedFields?.start_date
  // A day without a time is a day here, not in Greenwich.
  return !!start && dayjs(start).isAfter(dayjs(now).startOf('day'))
}
