import {GroupUtil} from '@app/domain/groups'
import type {Membership} from '@services/shared/records'
import {useReduxWith} from '../context'
import type {GolfRootState} from '../rootReducer'
import {selectLeague, selectMembershipForLeague} from '../selectors'
import {subjects} from '../subjects'
import {UNKNOWN, type Unknown} from './unknown'

type Members = {
  /** Everybody; those of a full league are all, whoever tells of them. */
  all: readonly Membership[] | Unknown
  /** The player is there first. For names, not to be counted. */
  soFar: readonly Membership[]
}

/** Who is in a league. */
export const selectMembers =
  (leagueId: string) =>
  (state: GolfRootState): Members => {
    const soFar = selectMembershipForLeague(leagueId)(state)
    const league = selectLeague(leagueId)(state)
    const isFull =
      !!league?.registrationSettings?.minUsers &&
      GroupUtil.getMissingMembersCount(league, soFar) === 0
    const areAll = isFull || subjects.members(leagueId) in state.ui.answered
    return {all: areAll ? soFar : UNKNOWN, soFar}
  }

export const useMembers = (leagueId: string) =>
  useReduxWith(selectMembers, leagueId)
