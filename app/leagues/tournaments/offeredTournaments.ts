import {res} from '@app/constants/res'
import type {ScheduleGame} from '@app/domain/tournaments'
import type {GolfContest, GolfGame} from '@services/shared/records'
import dayjs from 'dayjs'
import sortBy from 'lodash/sortBy'

/** One tournament that a league's schedule may hold. */
export type PGATournament = GolfGame & ScheduleGame

const {Upcoming, Shell, Active} = res.Status
const OPEN: string[] = [Upcoming, Shell, Active]
/** From here on a tournament is as good as over. */
const LAST_ROUND = 4

function isOffered({extendedFields}: GolfGame): boolean {
  const {isIncluded, isCompleted, currentRound} = extendedFields ?? {}
  return (
    isIncluded === true &&
    isCompleted !== true &&
    (currentRound ?? 0) < LAST_ROUND
  )
}

const tournamentOf = (contestId: string, game: GolfGame): PGATournament => ({
  ...game,
  contestId,
  isFeatured: game.extendedFields?.isFeatured,
  isPlayoff: game.extendedFields?.isPlayoff,
  start: game.extendedFields?.start_date,
  end: game.extendedFields?.end_date,
})

/** Earliest first; one without a date counts as starting now. */
export function offeredTournaments(
  contests: readonly GolfContest[],
  now = Date.now(),
): PGATournament[] {
  const offered = contests
    .filter(({status}) => OPEN.includes(status))
    .flatMap(({_id, games}) =>
      (games ?? []).filter(isOffered).map(game => tournamentOf(_id, game)),
    )
  return sortBy(offered, ({start}) => {
    const moment = dayjs(start || Number.NaN)
    return moment.isValid() ? moment.valueOf() : now
  })
}
