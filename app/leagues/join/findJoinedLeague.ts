import {res} from '@app/constants/res'
import {session} from '@platform/session'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {myLeagueIds} from '../myNewLeagues'

export type Ticket = {code?: string; inviteId?: string}

/**
 * The league that a ticket leads to, if the player is in it by now. Tells whether
 * a join has worked whose answer got lost.
 */
export async function findJoinedLeague({
  code,
  inviteId,
}: Ticket): Promise<string | undefined> {
  const groupIds = await myLeagueIds(session.now()?.userId ?? '')
  // Side by side, or who is in several leagues waits long on a slow line.
  const isTheirs = await Promise.all(
    groupIds.map(async groupId => {
      const {invites = []} = await answered(
        managers
          .get('userManager')
          .getGroupInvites({groupId, type: res.Groups.Invite.Public}),
      )
      return invites.some(invite =>
        code ? invite.code === code : invite._id === inviteId,
      )
    }),
  )
  return groupIds.find((_, index) => isTheirs[index])
}
