/*
 * Declares the events in the life of a player group and the bundles they carry. An update lists
 * two bundles, the new state and the old one, so that a consumer can compare them; joining and
 * leaving name the player, and deletion gives just the group's id.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {id, oneOf, text} from '../fields'
import {SampleData} from '../SampleData'

const groupId = id('Group Id', 'the group’s id', {sample: SampleData.getId})
const optional = {note: 'OPTIONAL'} as const
/**
 * Shared by the access level and the group type, but drawn separately for each, so their samples
 * can differ.
 */
const access = oneOf('public', 'inviteOnly', 'restricted')

/**
 * Leaves out the id, because the old state is sent beside the new one, which already has it.
 */
const details = {
  name: text('Group Name', 'the group’s name', {
    ...optional,
    sample: SampleData.getString,
  }),
  accessLevel: text('Access Level', 'how the group accepts participants', {
    ...optional,
    sample: access,
  }),
  type: text('Group Type', 'the kind of group', {...optional, sample: access}),
  status: text('Group Status', 'the group’s status', {
    ...optional,
    sample: 'active',
  }),
}

export const GroupDetailsBundle = defineBundle('group', {
  id: groupId,
  ...details,
})

/** What an update replaced. */
export const OldGroupDetailsBundle = defineBundle('oldGroup', details)

/**
 * One of three bundles named "group" with different fields; each kind lists a single one of them.
 */
export const GroupIdBundle = defineBundle('group', {id: groupId})

export const GroupMembershipBundle = defineBundle('group', {
  userId: id('UserId Id', 'the id of the player who joined or left', {
    sample: SampleData.getId,
  }),
  id: groupId,
})

/**
 * The action must be a verb in the third person: "joins" gives "Sent when a player joins a group".
 */
const byPlayer = (title: string, action: string) => ({
  title,
  description: `A player ${action} a group`,
  generationTag: 'server' as const,
  generationCriteria: `Sent when a player ${action} a group`,
  isActive: true,
})

export const GroupCreated: EventKind = {
  docData: byPlayer('Group Created', 'creates'),
  bundles: [GroupDetailsBundle],
}

export const GroupUpdated: EventKind = {
  docData: byPlayer('Group Updated', 'updates'),
  bundles: [GroupDetailsBundle, OldGroupDetailsBundle],
}

export const GroupJoined: EventKind = {
  docData: byPlayer('Group Joined', 'joins'),
  bundles: [GroupMembershipBundle],
}

/**
 * Has the same content as joining, so the event's name alone tells the two apart.
 */
export const GroupLeft: EventKind = {
  docData: byPlayer('Group Left', 'leaves'),
  bundles: [GroupMembershipBundle],
}

export const GroupDeleted: EventKind = {
  docData: byPlayer('Group Deleted', 'deletes'),
  bundles: [GroupIdBundle],
}
