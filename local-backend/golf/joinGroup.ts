import type {Backend} from '../Backend'
import {Refusal} from '../http/Refusal'

/** Sign-up says in its own code that the league of an invite is full. */
export function joinGroup(
  backend: Backend,
  groupId: string,
  userId: string,
  fullCode: 'usr.60' | 'usr.61' = 'usr.60',
): void {
  const group = backend.world.golf.groups.get(groupId)
  if (!group) throw new Refusal(404, 'usr.39', 'League not found')
  if (group.memberIds.includes(userId)) {
    throw new Refusal(400, 'usr.58', 'Already in this league')
  }
  if (!group.isOpen) throw new Refusal(400, 'usr.51', 'Sign-ups are closed')
  if (group.maxMembers && group.memberIds.length >= group.maxMembers) {
    throw new Refusal(400, fullCode, 'This league is full')
  }
  group.memberIds.push(userId)
}
