import {res} from '@app/constants/res'
import {managers} from '@services/registry/managers'
import {orLost} from '../lostAnswers'
import {myNewLeagues} from '../myNewLeagues'

export type Ticket = {code?: string; inviteId?: string}

/**
 * The league that a ticket leads to, if the player is in it by now. Tells whether
 * a join has worked whose answer got lost.
 */
export async function findJoinedLeague(
  {code, inviteId}: Ticket,
  userId: string,
): Promise<string | undefined> {
  for (const {_id: groupId} of await myNewLeagues(userId, [])) {
    const {invites = []} = await orLost(
      managers
        .get('userManager')
        .getGroupInvites({groupId, type: res.Groups.Invite.Public}),
    )
    const isTheirs = (invite: {_id: string; code?: string}) =>
      code ? invite.code === code : invite._id === inviteId
    if (invites.some(isTheirs)) return groupId
  }
}
