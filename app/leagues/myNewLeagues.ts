import {res} from '@app/constants/res'
import {session} from '@platform/session'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group} from '@services/shared/records'
import {required} from '@services/shared/required'

const {Registration, Active} = res.Groups.Status

/** The leagues that the player is in. Rejects when it can't be told. */
export async function myLeagueIds(userId: string): Promise<string[]> {
  // What a player has begun isn't looked for in the name of the next one.
  if (session.now()?.userId !== userId) throw new Error('Signed out')
  const {memberships} = await answered(
    managers.get('groupManager').getAllMembershipsForUser({
      userId,
      groupStatuses: [Registration, Active],
    }),
  )
  return required(memberships).map(({groupId}) => groupId)
}

/**
 * The player's leagues that aren't among the known ones. Tells what
 * became of a request whose answer got lost; rejects when it can't be told.
 */
export async function myNewLeagues(
  userId: string,
  knownIds: readonly string[],
): Promise<Group[]> {
  const groupIds = (await myLeagueIds(userId)).filter(
    id => !knownIds.includes(id),
  )
  if (groupIds.length === 0) return []
  const {groups} = await answered(
    managers.get('groupManager').getGroups({groupIds}),
  )
  return required(groups)
}
