import {res} from '@app/constants/res'
import {session} from '@platform/session'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group} from '@services/shared/records'

const {Registration, Active} = res.Groups.Status

/**
 * The player's leagues that aren't among the known ones. Tells what
 * became of a request whose answer got lost; rejects when it can't be told.
 */
export async function myNewLeagues(
  userId: string,
  knownIds: readonly string[],
): Promise<Group[]> {
  // What a player has begun isn't looked for in the name of the next one.
  if (session.now()?.userId !== userId) throw new Error('Signed out')
  const groupManager = managers.get('groupManager')
  const {memberships} = await answered(
    groupManager.getAllMembershipsForUser({
      userId,
      groupStatuses: [Registration, Active],
    }),
  )
  if (!memberships) throw new Error("The player's leagues did not come")
  const groupIds = memberships
    .map(({groupId}) => groupId)
    .filter(id => !knownIds.includes(id))
  if (groupIds.length === 0) return []
  const {groups} = await answered(groupManager.getGroups({groupIds}))
  if (!groups) throw new Error("The player's leagues did not come")
  return groups
}
