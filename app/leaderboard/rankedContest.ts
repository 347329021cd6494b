import {res} from '@app/constants/res'
import {startOf} from '@app/domain/contests'
import {scheduledIds} from '@app/leagues/home/schedule'
import type {GolfRootState} from '@app/store'
import {selectCurrentContest, selectCurrentLeague} from '@app/store/selectors'
import type {GolfContest, Group} from '@services/shared/records'
import maxBy from 'lodash/maxBy'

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
  if (current?.lastCompletedPass) return current
  const league = selectCurrentLeague(state)
  const played = Object.values(state.contests).filter(
    ({_id, status}) => status === res.Status.Closed && hasPlayed(league, _id),
  )
  return maxBy(played, startOf) ?? current
}
