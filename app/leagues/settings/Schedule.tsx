/*
 * Lets the player tick tournaments and saves them as the league's contestSchedule. The ticks live
 * in local state, and the required tournaments join them at each render. Saving splits the union
 * into regular season and playoffs, sends it to the server, and changes the store only once that
 * has succeeded.
 */
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux, useReduxWith} from '@app/store'
import {selectCurrentLeagueId, selectLeague} from '@app/store/selectors'
import {setLeagueDetails} from '@app/store/slices/leagues'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import uniq from 'lodash/uniq'
import {useState} from 'react'
import {scheduledIds} from '../home/schedule'
import type {PGATournament} from '../tournaments/offeredTournaments'
import {TournamentPicker} from '../tournaments/TournamentPicker'
import {usePGATournaments} from '../tournaments/usePGATournaments'
import {useSchedulePopups} from '../tournaments/useSchedulePopups'
import {useTournamentValidation} from '../tournaments/useTournamentValidation'
import {isRequired, pickedSchedule} from './pickedSchedule'
import {useLeagueChange} from './useLeagueChange'

/** Without one it is the current league's, whose home stands below. */
export type ScheduleParams = {groupId: string}

/** Edits the tournaments of a league. */
export function Schedule({route}: {route: {params?: ScheduleParams}}) {
  const dispatch = useGolfDispatch()
  const navigation = useNavigation()
  const {tellRequired, tellTooFew} = useSchedulePopups()
  const {minRegularSeasonCount, minPlayoffSeasonCount} =
    useTournamentValidation()
  const {isBusy, run} = useOneAtATime()
  const change = useLeagueChange()

  const currentId = useRedux(selectCurrentLeagueId) ?? ''
  // useRenewLeague passes the id of the renewed league, which needn't be the current one. Reading,
  // patching and keeping below must all use this id.
  const groupId = route.params?.groupId ?? currentId
  const schedule = useReduxWith(selectLeague, groupId)?.details?.contestSchedule
  const {data: tournaments} = usePGATournaments()
  // The initialiser runs for the first render only, so a schedule that changes in the store later
  // doesn't overwrite the player's ticks.
  const [chosenIds, setChosenIds] = useState(() => scheduledIds(schedule))
  const requiredIds = tournaments
    .filter(isRequired)
    .map(({contestId}) => contestId)
  // Derived rather than stored, since the tournaments may come after the first render. Chosen a, b
  // and required b, c give a, b, c.
  const selectedIds = uniq([...chosenIds, ...requiredIds])

  const toggle = ({contestId}: PGATournament) => {
    if (!selectedIds.includes(contestId)) {
      setChosenIds([...selectedIds, contestId])
    } else if (requiredIds.includes(contestId)) {
      tellRequired()
    } else {
      setChosenIds(selectedIds.filter(id => id !== contestId))
    }
  }

  const save = async () => {
    const contestSchedule = pickedSchedule(selectedIds, tournaments)
    // Required tournaments count too: with minima of 6 and 3, eight ids are too few and nine are
    // enough.
    const isTooShort =
      selectedIds.length < minRegularSeasonCount + minPlayoffSeasonCount
    // Nothing is offered while the tournaments haven't come; that is no choice.
    if (isTooShort || scheduledIds(contestSchedule).length === 0) {
      return tellTooFew()
    }
    const details = {contestSchedule, league: res.Groups.League}
    const isDone = await change(
      () => managers.get('groupManager').patchGroupDetails({groupId, details}),
      () =>
        dispatch(
          setLeagueDetails({
            id: groupId,
            property: 'contestSchedule',
            contests: contestSchedule,
          }),
        ),
    )
    // After a failure the screen stays open with its ticks, so the player can try again.
    if (isDone) navigation.goBack()
  }

  return (
    <TournamentPicker
      isBusy={isBusy}
      selectedIds={selectedIds}
      tournaments={tournaments}
      onComplete={() => run(save)}
      onToggle={toggle}
    />
  )
}
