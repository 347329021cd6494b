/*
 * Shows the tournaments with the wanted ones ticked, and creates the league when the player is
 * done. The ticks come from useWantedSchedule, each toggle writes a changed schedule back into the
 * flow's data, and completing first checks the count and then hands over to useCreateAndShow.
 */
import {res} from '@app/constants/res'
import {TournamentUtil} from '@app/domain/tournaments'
import {LoadingPage} from '@app/ui/LoadingPage'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {scheduledIds} from '../home/schedule'
import type {PGATournament} from '../tournaments/offeredTournaments'
import {TournamentPicker} from '../tournaments/TournamentPicker'
import {useSchedulePopups} from '../tournaments/useSchedulePopups'
import {useTournamentValidation} from '../tournaments/useTournamentValidation'
import {useCreateLeagueContext} from './CreateLeagueContext'
import {useCreateAndShow} from './useCreateAndShow'
import {useWantedSchedule} from './useWantedSchedule'

/** The last choice before a league is created. */
export function CreateLeagueTourneys() {
  const {setLeagueData} = useCreateLeagueContext()
  const {tournaments, schedule} = useWantedSchedule()
  const {minRegularSeasonCount} = useTournamentValidation()
  const {tellRequired, tellTooFew} = useSchedulePopups()
  const {isCreating, createAndShow} = useCreateAndShow()
  const selectedIds = scheduledIds(schedule)

  const toggle = ({contestId, isPlayoff}: PGATournament) => {
    const isSelected = selectedIds.includes(contestId)
    // A playoff can be ticked but not unticked: the player is told instead, and the data stays as
    // it is.
    if (isSelected && isPlayoff) return tellRequired()
    const change = isSelected
      ? TournamentUtil.deselectId(contestId)
      : TournamentUtil.selectId(contestId, isPlayoff)
    // Starts from the schedule on screen. Before the first toggle that is only derived from the
    // schedule type, so it must be stored for the other ticks to survive.
    setLeagueData(data => change({...data, selectedTournaments: schedule}))
  }
  const complete = () => {
    const {regularSeasonSchedule = []} = schedule
    // Playoffs don't count: with a minimum of 3, two regular tournaments and one playoff are still
    // too few.
    if (regularSeasonSchedule.length < minRegularSeasonCount) {
      return tellTooFew()
    }
    start(
      createAndShow(() => eventLogger.event(res.customAppEvents.createLeague)),
    )
  }

  if (isCreating) return <LoadingPage />
  return (
    <TournamentPicker
      selectedIds={selectedIds}
      tournaments={tournaments}
      onComplete={complete}
      onToggle={toggle}
    />
  )
}
