/*
 * Shows the tournaments to pick from and keeps the choice in the data of the league being created,
 * which outlives this component. A tap goes through a check that guards the playoffs, and the
 * button through one that counts the regular season, before the league is created.
 */
import {res} from '@app/constants/res'
import {TournamentUtil} from '@app/domain/tournaments'
import {LoadingPage} from '@app/ui/LoadingPage'
import {eventLogger} from '@platform/eventLogger'
import {useCreateLeagueContext} from '../create/CreateLeagueContext'
import {useCreateAndShow} from '../create/useCreateAndShow'
import {scheduledIds} from '../home/schedule'
import type {PGATournament} from './offeredTournaments'
import {TournamentPicker} from './TournamentPicker'
import {useSchedulePopups} from './useSchedulePopups'
import {useTournamentValidation} from './useTournamentValidation'

/** The last choice before a league is created. */
export function LeagueTournamentOptions({
  tournaments,
}: {
  tournaments: readonly PGATournament[]
}) {
  const {leagueData, setLeagueData} = useCreateLeagueContext()
  const {minRegularSeasonCount} = useTournamentValidation()
  const {tellRequired, tellTooFew} = useSchedulePopups()
  const {isCreating, createAndShow} = useCreateAndShow()
  // Nothing has been chosen at first, and an empty object lets the code below do without checks.
  const {selectedTournaments = {}} = leagueData
  const selectedIds = scheduledIds(selectedTournaments)

  // A playoff can be added but not taken out again: the tap on a ticked one only brings a popup.
  const toggle = ({contestId, isPlayoff}: PGATournament) => {
    const isSelected = selectedIds.includes(contestId)
    if (isSelected && isPlayoff) return tellRequired()
    const change = isSelected
      ? TournamentUtil.deselectId(contestId)
      : TournamentUtil.selectId(contestId, isPlayoff)
    // The selection is filled in, so the change finds an object even before the first choice.
    setLeagueData(data => change({...data, selectedTournaments}))
  }
  const complete = () => {
    const {regularSeasonSchedule = []} = selectedTournaments
    // Playoffs don't count here. With a minimum of 3, two regular tournaments are refused and
    // three pass.
    if (regularSeasonSchedule.length < minRegularSeasonCount) {
      return tellTooFew()
    }
    createAndShow(() => eventLogger.event(res.customAppEvents.createLeague))
  }

  // Takes the picker away while the league is being made, so its button can't be pressed twice.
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
