import {res} from '@app/constants/res'
import type {Group, Membership} from '@services/shared/records'

const {Initialized} = res.ReduxState

/**
 * Groups by id. Until the first ones arrive it also holds the marker
 * "initialized", which is no group: walk the groups with `groupsOf`.
 */
export type GroupsById = Readonly<Record<string, Group>>

export const groupsOf = (groups: GroupsById): Group[] =>
  Object.entries(groups)
    .filter(([id, group]) => id !== Initialized && group)
    .map(([, group]) => group)

/** Earliest first; a group without a readable date comes last. */
export const byMoment =
  (momentOf: (group: Group) => string | undefined) =>
  (a: Group, b: Group): number => {
    const [first, second] = [a, b].map(group => {
      const moment = Date.parse(momentOf(group) ?? '')
      return Number.isNaN(moment) ? Number.MAX_VALUE : moment
    }) as [number, number]
    return first - second
  }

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
    groupsOf(groups)
      .filter(
        ({type, status}) =>
          type === res.Groups.Type.TarnelLive &&
          status !== res.Groups.Status.Closed,
      )
      .sort(byMoment(group => group.details?.startDate)),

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
