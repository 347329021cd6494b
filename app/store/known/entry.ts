import type {ScoringData} from '@app/domain/entries'
import type {GolfEntry} from '@services/shared/records'
import {useReduxWith} from '../context'
import type {GolfRootState} from '../rootReducer'
import {
  selectContest,
  selectCurrentContest,
  selectCurrentLeagueId,
  selectRoyaleEntry,
  selectUserId,
  selectWageringFields,
} from '../selectors'
import {store} from '../store'
import {subjects} from '../subjects'
import {UNKNOWN, type Unknown} from './unknown'

/** Whatever isn't given is the signed-in player, the current league, the current contest. */
type Whose = {
  type: NonNullable<GolfEntry['type']>
  userId?: string
  groupId?: string
  contestId?: string
}

/** Without a tournament there is nothing to wait for; the player's own record comes by itself. */
function areAnswered(
  {userId, groupId, contestId = ''}: Omit<Whose, 'type'>,
  state: GolfRootState,
): boolean {
  const contest = selectContest(contestId)(state) ?? selectCurrentContest(state)
  const playerId = userId || selectUserId(state)
  if (!contest) return true
  if (!playerId) return false
  return [playerId, groupId || selectCurrentLeagueId(state)].some(
    id => id && subjects.entries(contest._id, id) in state.ui.answered,
  )
}

/** A player's balance, answers and place; who hasn't played yet has the whole balance. */
function selectEntry({type, ...whose}: Whose) {
  const {userId, groupId, contestId} = whose
  const selectFields = selectWageringFields(type, userId, groupId, contestId)
  return (state: GolfRootState): ScoringData | Unknown => {
    const fields = selectFields(state)
    return fields.entryId || areAnswered(whose, state) ? fields : UNKNOWN
  }
}

export const useEntry = (whose: Whose) => useReduxWith(selectEntry, whose)

export const entryNow = (whose: Whose) => selectEntry(whose)(store.getState())

/** The player's place in a royale, if they have one. */
export const selectRoyalePlace =
  (groupId: string | undefined) =>
  (state: GolfRootState): GolfEntry | undefined | Unknown => {
    const entry = selectRoyaleEntry(state, groupId)
    return entry || areAnswered({groupId}, state) ? entry : UNKNOWN
  }
