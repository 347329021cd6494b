import {res} from '@app/constants/res'
import type {ScheduleSide} from '@app/domain/scheduleRows'
import {useEntry} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import type {MatchupParams} from './params'

/** Whether it can't be told yet how a player stands. The figures of a finished matchup are its own. */
export function useIsUnknown(
  side: ScheduleSide | undefined,
  {
    contestId,
    contestStatus,
  }: Pick<MatchupParams, 'contestId' | 'contestStatus'>,
): boolean {
  const userId = side?.userId
  const entry = useEntry({type: 'wagering', userId, contestId})
  return !!userId && contestStatus === res.Status.Active && entry === UNKNOWN
}
