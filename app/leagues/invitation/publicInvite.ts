import {res} from '@app/constants/res'
import {managers} from '@services/registry/managers'
import type {GroupInvite} from '@services/shared/records'
import type {GolfServiceResult} from '@services/shared/results'
import {mayBeDone, orLost} from '../lostAnswers'

const type = res.Groups.Invite.Public

async function existingInvite(
  groupId: string,
): Promise<GroupInvite | undefined> {
  const userManager = managers.get('userManager')
  const {invites} = await orLost(userManager.getGroupInvites({groupId, type}))
  return invites?.[0]
}

/**
 * The invite that everybody of a league passes on. A league that may have one
 * already gets no second.
 */
export async function publicInvite(
  groupId: string,
  {mayExist}: {mayExist: boolean},
): Promise<GolfServiceResult<GroupInvite>> {
  const known = mayExist ? await existingInvite(groupId) : undefined
  if (known) return known
  const userManager = managers.get('userManager')
  const answer = await orLost(userManager.createGroupInvite({type, groupId}))
  if (!answer.error || !mayBeDone(answer.error)) return answer
  return (await existingInvite(groupId)) ?? answer
}
