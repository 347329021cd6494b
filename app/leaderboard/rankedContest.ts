import {res} from '@app/constants/res'
import {startOf} from '@app/domain/contests'
import {isClosed} from '@app/domain/groups'
import {scheduledIds} from '@app/leagues/home/schedule'
import type {GolfRootState} from '@app/store'
import {selectRoyalePlace} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import {selectCurrentContest, selectCurrentLeague} from '@app/store/selectors'
import type {GolfContest, Group} from '@services/shared/records'
import maxBy from 'lodash/maxBy'

/** A royale ends with its contest, and is closed a moment after it. */
function hasPlayed(
  league: Partial<Group>,
  contestId: string,
  state: GolfRootState,
): boolean {
  if (league.type !== res.Groups.Type.SubContest)
    return scheduledIds(league.details?.contestSchedule).includes(contestId)
  const place = selectRoyalePlace(league._id)(state)
  const playedId = place === UNKNOWN ? undefined : place?.contestId
  return playedId ? playedId === contestId : isClosed(league)
}

/**
 * The tournament on the leaderboard. After the end of one, the next is the current contest at
 * once; the final standings stay until it ranks anybody, those of a league that is over for good.
 */
export function selectRankedContest(
  state: GolfRootState,
): GolfContest | undefined {
  const current = selectCurrentContest(state)
  const league = selectCurrentLeague(state)
  if (current?.lastCompletedPass && !isClosed(league)) return current
  const played = Object.values(state.contests).filter(
    ({_id, status}) =>
      status === res.Status.Closed && hasPlayed(league, _id, state),
  )
  return maxBy(played, startOf) ?? current
}
