import {res} from '@app/constants/res'
import type {Group, Membership} from '@services/shared/records'
import sortBy from 'lodash/sortBy'

const {Initialized} = res.ReduxState

/**
 * Groups by id. Until the first ones arrive it also holds the marker
 * "initialized", false in place of a group: walk them with `groupsOf`.
 */
export type GroupsById = Readonly<Record<string, Group>>

export const groupsOf = (groups: GroupsById): Group[] =>
  Object.values(groups).filter(Boolean)

/** Nobody plays in it any more. */
export const isClosed = ({status}: Partial<Group>): boolean =>
  status === res.Groups.Status.Closed

/** Earliest first; a group without a readable date comes last. */
export const sortByMoment = (
  groups: readonly Group[],
  momentOf: (group: Group) => string | undefined,
): Group[] => sortBy(groups, group => Date.parse(momentOf(group) ?? ''))

export const GroupUtil = {
  getArrayOfGroupIdsFromHash: ({groups}: {groups: GroupsById}): string[] =>
    Object.keys(groups),

  getMissingMembersCount: (
    group: Group | undefined,
    members: readonly unknown[],
  ): number =>
    Math.max(0, (group?.registrationSettings?.minUsers ?? 0) - members.length),

  /** The open royale groups, earliest start first. */
  getTarnelLiveGroupsFromHash: (groups: GroupsById): Group[] =>
    sortByMoment(
      groupsOf(groups).filter(
        group => group.type === res.Groups.Type.TarnelLive && !isClosed(group),
      ),
      ({details}) => details?.startDate,
    ),

  /** Only ids that can be asked for. */
  removeInitializedFromIdArray: (ids: unknown): string[] =>
    Array.isArray(ids) ? ids.filter(id => id && id !== Initialized) : [],

  isGroupManager: (
    group: Group | undefined,
    userId: string | null | undefined,
  ): boolean => !!userId && group?.manager === userId,

  getGroupMemberships: ({
    memberships,
    groupId,
  }: {
    memberships: Readonly<Record<string, Membership>>
    groupId: string
  }): Membership[] =>
    Object.values(memberships).filter(
      membership => membership.groupId === groupId,
    ),

  getLastPlayoffMatchupId: ({group}: {group: Group | undefined}): string =>
    group?.details?.contestSchedule?.playoffSchedule?.at(-1) ?? '',
}
