import {res} from '@app/constants/res'
import {scheduledIds} from '@app/leagues/home/schedule'
import type {GolfRootState} from '@app/store'
import {selectCurrentContest, selectCurrentLeague} from '@app/store/selectors'
import type {GolfContest, Group} from '@services/shared/records'

const {Type, Status} = res.Groups

/** A royale ends with its contest. */
const hasPlayed = (
  {type, status, details}: Partial<Group>,
  contestId: string,
): boolean =>
  type === Type.SubContest
    ? status === Status.Closed
    : scheduledIds(details?.contestSchedule).includes(contestId)

/**
 * The tournament on the leaderboard. After the end of one, the next is the current contest at
 * once; the final standings stay until it ranks anybody.
 */
export function selectRankedContest(
  state: GolfRootState,
): GolfContest | undefined {
  const current = selectCurrentContest(state)
  const last = state.contests[state.ui.lastContestId]
  const isLastShown =
    !!last &&
    !current?.lastCompletedPass &&
    hasPlayed(selectCurrentLeague(state), last._id)
  return isLastShown ? last : current
}
