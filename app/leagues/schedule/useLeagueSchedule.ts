/*
 * Takes the scheduled contest ids from the league, looks those contests up in the store and turns
 * them into the items of the schedule's picker.
 */
import {useReduxWith} from '@app/store'
import {selectContestsByIds, selectLeague} from '@app/store/selectors'
import {useI18n} from '@services/i18n/useI18n'
import {useMemo} from 'react'
import {scheduledIds} from '../home/schedule'
import {scheduleItems} from './scheduleItems'

/** What a league's schedule can show; a tournament once it is loaded. */
export function useLeagueSchedule(leagueId: string) {
  const i18n = useI18n()
  const league = useReduxWith(selectLeague, leagueId)
  const ids = scheduledIds(league?.details?.contestSchedule)
  const contests = useReduxWith(selectContestsByIds, ids)
  // The list stays the same array until the contests or the texts change; the schedule's memo of
  // its rows depends on that.
  const leagueSchedule = useMemo(
    () => scheduleItems(Object.values(contests), i18n),
    [contests, i18n],
  )
  return {leagueSchedule}
}
