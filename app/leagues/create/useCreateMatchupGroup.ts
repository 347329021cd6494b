import {res} from '@app/constants/res'
import {session} from '@platform/session'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {Group, GroupInvite} from '@services/shared/records'
import {type Sent, sendOnce} from '@services/shared/sendOnce'
import isEqual from 'fast-deep-equal'
import {publicInvite} from '../invitation/publicInvite'
import {useCreateLeagueContext, type WantedLeague} from './CreateLeagueContext'
import {findCreated} from './findCreated'

type CreatedLeague = {group: Group; inviteResult: GroupInvite}

const {Type, Access, League} = res.Groups

function createLeague(
  wanted: WantedLeague,
  knownIds: readonly string[],
): Promise<Sent<Group> | undefined> {
  const {groupName, contestIds, groupSize} = wanted
  const {regularSeasonSchedule = [], playoffSchedule = []} = contestIds ?? {}
  return sendOnce<{createdGroup: Group}, Group>({
    what: `league ${JSON.stringify(wanted)}`,
    send: () =>
      managers.get('groupManager').createGroup({
        type: Type.Matchup,
        groupName,
        accessLevel: Access.InviteOnly,
        details: {
          contestSchedule: {regularSeasonSchedule, playoffSchedule},
          league: League,
        },
        manager: session.now()?.userId ?? '',
        registrationSettings: {
          maxUsers: groupSize,
          minUsers: groupSize,
          joinable: true,
          leaveable: false,
        },
        userManaged: true,
      }),
    resultIn: ({createdGroup}) => createdGroup,
    look: () => findCreated(wanted, knownIds),
  })
}

/** Creates a league with an invite, once for each that the player wants. */
export function useCreateMatchupGroup() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {made, knownIds} = useCreateLeagueContext()

  async function create(
    wanted: WantedLeague,
  ): Promise<Sent<CreatedLeague> | undefined> {
    if (!isEqual(made.current?.wanted, wanted)) {
      const league = await createLeague(wanted, knownIds)
      if (league?.state !== 'done') return league
      made.current = {wanted, group: league.result}
    }
    const group = made.current?.group
    if (!group) return
    const invite = await publicInvite(group._id)
    return invite?.state === 'done'
      ? {state: 'done', result: {group, inviteResult: invite.result}}
      : invite
  }

  /** Resolves to nothing after it has told the player why. */
  const createGroup = async (
    wanted: WantedLeague,
  ): Promise<CreatedLeague | undefined> => {
    const created = await create(wanted)
    if (created?.state === 'done') return created.result
    if (created) togglePopup(true, i18n.getErrorMessage(created.error))
  }

  return {createGroup}
}
