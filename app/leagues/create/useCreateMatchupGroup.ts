import {res} from '@app/constants/res'
import {store} from '@app/store'
import {selectLeagueIds, selectUserId} from '@app/store/selectors'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {Group, GroupInvite} from '@services/shared/records'
import type {GolfServiceResult, ServiceError} from '@services/shared/results'
import isEqual from 'lodash/isEqual'
import {useState} from 'react'
import {publicInvite} from '../invitation/publicInvite'
import {mayBeDone, orLost} from '../lostAnswers'
import {
  type Attempt,
  useCreateLeagueContext,
  type WantedLeague,
} from './CreateLeagueContext'
import {findCreated} from './findCreated'

type CreatedLeague = {group: Group; inviteResult: GroupInvite}

const {Type, Access, League} = res.Groups

async function send(
  {groupName, contestIds, groupSize}: WantedLeague,
  manager: string,
): Promise<GolfServiceResult<{createdGroup: Group}>> {
  const {regularSeasonSchedule = [], playoffSchedule = []} = contestIds ?? {}
  return orLost(
    managers.get('groupManager').createGroup({
      type: Type.Matchup,
      groupName,
      accessLevel: Access.InviteOnly,
      details: {
        contestSchedule: {regularSeasonSchedule, playoffSchedule},
        league: League,
      },
      manager,
      registrationSettings: {
        maxUsers: groupSize,
        minUsers: groupSize,
        joinable: true,
        leaveable: false,
      },
      userManaged: true,
    }),
  )
}

/**
 * The server may make a league whose answer gets lost. Then it is looked for,
 * and only asked for again when it isn't there.
 */
async function groupOf(
  attempt: Attempt,
  isRepeat: boolean,
  manager: string,
): Promise<{group?: Group; error?: ServiceError}> {
  const look = () => findCreated(attempt, manager)
  if (isRepeat) {
    const made = await look()
    if (made) return {group: made}
  }
  const {createdGroup, error} = await send(attempt.wanted, manager)
  if (createdGroup) return {group: createdGroup}
  if (error && !mayBeDone(error)) return {error}
  return {group: await look(), error}
}

/** Creates a league with an invite, once for each that the player wants. */
export function useCreateMatchupGroup() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {attempt} = useCreateLeagueContext()
  const [state, setState] = useState({isLoading: false, isError: false})

  async function create(
    wanted: WantedLeague,
  ): Promise<CreatedLeague | ServiceError> {
    const manager =
      selectUserId(store.getState()) ??
      (await managers.get('userManager').getUserId()) ??
      ''
    const before = attempt.current
    const isRepeat = !!before && isEqual(before.wanted, wanted)
    const current: Attempt = isRepeat
      ? before
      : {wanted, knownIds: selectLeagueIds(store.getState())}
    attempt.current = current

    const hadGroup = !!current.group
    if (!current.group) {
      const {group, error = {}} = await groupOf(current, isRepeat, manager)
      if (!group) {
        // A refusal has made nothing that could be found later.
        if (!mayBeDone(error)) attempt.current = undefined
        return error
      }
      current.group = group
    }
    const {group} = current
    const invite = await publicInvite(group._id, {mayExist: hadGroup})
    return invite.error ?? {group, inviteResult: invite as GroupInvite}
  }

  /** Resolves to nothing after it has told the player why. */
  const createGroup = async (
    wanted: WantedLeague,
  ): Promise<CreatedLeague | undefined> => {
    setState({isLoading: true, isError: false})
    const outcome = await create(wanted).catch((): ServiceError => ({}))
    const isCreated = 'group' in outcome
    setState({isLoading: false, isError: !isCreated})
    if (isCreated) return outcome
    togglePopup(true, i18n.getErrorMessage(outcome))
  }

  return {...state, createGroup}
}
