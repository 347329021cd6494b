/*
 * Takes players into groups and out of them, and keeps two records in step: the group's `members`,
 * and the `groupIds` on the player's entries in open contests. `addMember` and `removeMember`
 * change both, so membership should go through them. `joinGroup` adds the checks before and the
 * message to the group afterwards.
 */
import type {Backend} from '../Backend'
import {Refusal} from '../http/Refusal'
import {isOpen} from './contests/contest'
import {type GolfWorld, nextId} from './golfWorld'
import type {Group, Member} from './leagues/group'
import {tellGroup} from './live'
import {entryFor} from './wagers/entries'
import type {Entry} from './wagers/entry'

/**
 * A contest in which the player has no entry adds nothing, because `flatMap` flattens the empty
 * list away.
 */
const runningEntriesOf = (golf: GolfWorld, userId: string): Entry[] =>
  [...golf.contests.values()]
    .filter(isOpen)
    .flatMap(({id}) => entryFor(golf, id, userId) ?? [])

/** The player's running entries play for the new league as well. */
export function addMember(
  golf: GolfWorld,
  group: Group,
  userId: string,
): Member {
  // Neither an existing membership nor the limit is checked here; `joinGroup` does that before it
  // calls.
  const member = {id: nextId(golf, 'member'), userId}
  group.members.push(member)
  for (const {groupIds} of runningEntriesOf(golf, userId)) {
    groupIds.push(group.id)
  }
  return member
}

export function removeMember(
  golf: GolfWorld,
  group: Group,
  member: Member,
): void {
  group.members = group.members.filter(other => other !== member)
  // Entries in contests that are no longer open keep the group's id.
  for (const entry of runningEntriesOf(golf, member.userId)) {
    entry.groupIds = entry.groupIds.filter(id => id !== group.id)
  }
}

/** Sign-up says in its own code that the league of an invite is full. */
export function joinGroup(
  backend: Backend,
  groupId: string,
  userId: string,
  fullCode: 'usr.60' | 'usr.61' = 'usr.60',
): void {
  const {golf} = backend.world
  const group = golf.groups.get(groupId)
  if (!group) throw new Refusal(404, 'usr.39', 'League not found')
  const {members, registration, status} = group
  // Asked first, so that a member of a full or started league hears that they are in it already.
  if (members.some(member => member.userId === userId)) {
    throw new Refusal(400, 'usr.58', 'Already in this league')
  }
  if (status !== 'registration' || !registration.joinable) {
    throw new Refusal(400, 'usr.51', 'Sign-ups are closed')
  }
  if (members.length >= registration.maxUsers) {
    throw new Refusal(400, fullCode, 'This league is full')
  }
  const {id: memberId} = addMember(golf, group, userId)
  tellGroup(backend, 'membershipCreated', groupId, {userId, memberId})
}
