import {TournamentUtil} from '@app/domain/tournaments'
import {usePGATournaments} from '../tournaments/usePGATournaments'
import {useCreateLeagueContext} from './CreateLeagueContext'

/** What a league can be played over, and what the player wants of it so far. */
export function useWantedSchedule() {
  const {leagueData} = useCreateLeagueContext()
  const {scheduleType = '', selectedTournaments} = leagueData
  const {data: tournaments} = usePGATournaments()
  const schedule =
    selectedTournaments ??
    TournamentUtil.pullContestIds(tournaments, scheduleType)
  return {tournaments, schedule}
}
