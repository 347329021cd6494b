import type {ScheduleSide} from '@app/domain/scheduleRows'
import type {GolfContest} from '@services/shared/records'

/** What a matchup's card hands on to its screen. */
export type MatchupParams = {
  matchupId: string
  /** When the card was pressed. */
  contestStatus: GolfContest['status'] | undefined
  /** As the card showed them. */
  topScore: ScheduleSide['score']
  bottomScore: ScheduleSide['score']
  contestId: string
}
