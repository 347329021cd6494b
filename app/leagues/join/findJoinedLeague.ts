import {res} from '@app/constants/res'
import {session} from '@platform/session'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GroupInvite} from '@services/shared/records'
import {myNewLeagues} from '../myNewLeagues'

export type Ticket = {code?: string; inviteId?: string}

/**
 * The league that a ticket leads to, if the player is in it by now. Tells whether
 * a join has worked whose answer got lost.
 */
export async function findJoinedLeague({
  code,
  inviteId,
}: Ticket): Promise<string | undefined> {
  const isTheirs = (invite: GroupInvite) =>
    code ? invite.code === code : invite._id === inviteId
  const leagues = await myNewLeagues(session.now()?.userId ?? '', [])
  for (const {_id: groupId} of leagues) {
    const {invites = []} = await answered(
      managers
        .get('userManager')
        .getGroupInvites({groupId, type: res.Groups.Invite.Public}),
    )
    if (invites.some(isTheirs)) return groupId
  }
}
