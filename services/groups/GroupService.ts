/*
 * Wraps the REST calls for groups, their memberships, matchups and season leaderboards. A typical
 * method checks its arguments, builds a URL through ENDPOINTS with the version from versionOf, and
 * returns what the networking manager gives back. The edits of a group's own properties all run
 * through patchGroup. The one piece of state is baseURL, which init sets and ENDPOINTS reads at
 * each call, so init should run before the first request that is meant for the separate host.
 */
import {path} from '@platform/http/path'
import {RestService, type Versioned} from '@services/networking/RestService'
import {ENUMS} from '@services/shared/enums'
import {filledLists, present} from '@services/shared/ParamUtils'
import type {
  Group,
  GroupDetails,
  Membership,
  RegistrationSettings,
  SeasonLongLeaderboard,
} from '@services/shared/records'
import isNil from 'lodash/isNil'

/**
 * The arguments of the calls that concern one group. When apiVersion is left out, versionOf
 * supplies the default.
 */
type OfGroup = Versioned & {groupId: string}

/**
 * What createGroup accepts. The three plain strings are also checked at run time; the rest may be
 * null or left out.
 */
export type NewGroup = Versioned & {
  /**
   * Travels beside the group in the request body, not inside it as the other values do.
   */
  userManaged?: boolean | null
  type: string
  groupName: string
  accessLevel: string
  /**
   * Repeated ids in its schedules are dropped before it is sent.
   */
  details?: GroupDetails | null
  /** The user id of the league's manager. */
  manager?: string | null
  registrationSettings?: RegistrationSettings | null
}

/**
 * Leagues and royale groups, on a host of their own. A missing argument throws
 * at the call itself.
 */
export class GroupService extends RestService {
  /**
   * Goes straight into the path, so the default gives /api/v2/groups.
   */
  static readonly DEFAULT_VERSIONS = {GROUP: 'v2'} as const

  /** Until it is set, the API's own host is asked. */
  baseURL = ''

  /**
   * These are functions that build on one another, so baseURL is read when a URL is asked for and
   * a later init still takes effect. With baseURL unset, MEMBERSHIP('v2', 'g1', 'u1') gives
   * /api/v2/groups/g1/memberships/u1.
   */
  readonly ENDPOINTS = {
    // The root of the other endpoints. baseURL stays outside the path tag, because it is a whole
    // host and not a piece of a path.
    GROUPS: (version: string) =>
      `${this.baseURL}${path`/api/${version}/groups`}`,
    GROUP: (version: string, groupId: string) =>
      this.ENDPOINTS.GROUPS(version) + path`/${groupId}`,
    STATUS: (version: string, groupId: string) =>
      `${this.ENDPOINTS.GROUP(version, groupId)}/status`,
    RENEW: (version: string, groupId: string) =>
      `${this.ENDPOINTS.GROUP(version, groupId)}/renew`,
    // The membership of one user in one group, used both to read it and to change the display
    // name.
    MEMBERSHIP: (version: string, groupId: string, userId: string) =>
      this.ENDPOINTS.GROUP(version, groupId) + path`/memberships/${userId}`,
    // Hangs off the collection and not off one group, since it serves questions that span several
    // groups.
    MEMBERSHIPS: (version: string) =>
      `${this.ENDPOINTS.GROUPS(version)}/memberships`,
    USER_MEMBERSHIPS: (version: string, userId: string) =>
      this.ENDPOINTS.MEMBERSHIPS(version) + path`/${userId}`,
    MATCHUPS: (version: string, groupId: string) =>
      `${this.ENDPOINTS.GROUP(version, groupId)}/matchups`,
    CONTEST_MATCHUPS: (version: string, groupId: string, contestId: string) =>
      this.ENDPOINTS.MATCHUPS(version, groupId) + path`/contests/${contestId}`,
    SEASON_LEADERBOARD: (version: string, groupId: string, type: string) =>
      this.ENDPOINTS.GROUP(version, groupId) +
      path`/seasonLongLeaderboards/types/${type}`,
  }

  /**
   * An undefined baseURL resets the field, so later requests go to the API's own host again.
   */
  init({baseURL}: {baseURL: string | undefined}): void {
    this.baseURL = baseURL ?? ''
  }

  getGroup({apiVersion, groupId}: OfGroup) {
    // An empty id would otherwise leave a URL that ends after /groups/ and no longer names a
    // group.
    requireFilled({groupId}, 'getGroup')
    return this.networkingManager.get<{group: Group}>({
      url: this.ENDPOINTS.GROUP(versionOf(apiVersion), groupId),
    })
  }

  /**
   * All filters are optional, with one exception: asking for the subContest type needs contest ids
   * as well.
   */
  getGroups({
    apiVersion,
    groupIds,
    statuses,
    types,
    contestIds,
  }: Versioned & {
    groupIds?: string[]
    statuses?: string[]
    types?: string[]
    contestIds?: string[]
  }) {
    const {subContest} = ENUMS.groupTypes
    // Applies as soon as subContest is among the types, even beside others. With contestIds left
    // out the message says 'is required'; with an empty list it says 'cannot be empty'.
    if (types?.includes(subContest) && !contestIds?.length) {
      const problem = contestIds ? 'cannot be empty' : 'is required'
      throw new Error(
        `GroupService.getGroups: parameter contestIds ${problem} when requesting ${subContest} group type`,
      )
    }
    return this.networkingManager.get<{groups: Group[]}>({
      url: this.ENDPOINTS.GROUPS(versionOf(apiVersion)),
      params: filledLists({groupIds, types, contestIds, statuses}),
    })
  }

  /** The royale groups of a contest. */
  getGroupsForSubContest({
    apiVersion,
    contestId,
  }: Versioned & {contestId: string}) {
    // The id is the only filter that is sent, so a blank one must not get through.
    requireFilled({contestId}, 'getGroupsForSubContest')
    return this.networkingManager.get<{groups: Group[]}>({
      url: this.ENDPOINTS.GROUPS(versionOf(apiVersion)),
      params: {contestIds: contestId},
    })
  }

  createGroup({
    apiVersion,
    userManaged,
    type,
    groupName,
    accessLevel,
    details,
    manager,
    registrationSettings,
  }: NewGroup) {
    // Checked in this order, and the first missing value throws, so the message names one
    // parameter even if several are missing.
    for (const [name, value] of Object.entries({
      type,
      groupName,
      accessLevel,
    })) {
      // Only null and undefined count as missing. A null type gives '... A value for type is
      // required but was provided as null', so the message also tells which of the two it was.
      if (isNil(value)) {
        throw new Error(
          `GroupService.createGroup: A value for ${name} is required but was provided as ${value}`,
        )
      }
    }
    // Nothing is sent until the checks have passed. The details are copied without repeated
    // schedule ids, and null or undefined details skip that step.
    return this.networkingManager.post<{createdGroup: Group}>({
      url: this.ENDPOINTS.GROUPS(versionOf(apiVersion)),
      data: {
        group: {
          type,
          groupName,
          accessLevel,
          ...present({
            details: details && withDistinctSchedules(details),
            manager,
            registrationSettings,
          }),
        },
        ...present({userManaged}),
      },
    })
  }

  /**
   * Hands patchGroup a body with the name alone, so the request mentions no other property of the
   * group.
   */
  editGroupName({
    apiVersion,
    groupId,
    groupName,
  }: OfGroup & {groupName: string}) {
    return this.patchGroup({apiVersion, groupId}, {groupName})
  }

  patchGroupRegSettings({
    apiVersion,
    groupId,
    registrationSettings,
  }: OfGroup & {registrationSettings: RegistrationSettings}) {
    // The value is an object, so only null and undefined are refused; an empty object passes.
    requirePresent({registrationSettings}, 'patchGroupRegSettings')
    return this.patchGroup({apiVersion, groupId}, {registrationSettings})
  }

  patchGroupDetails({
    apiVersion,
    groupId,
    details,
  }: OfGroup & {details: GroupDetails}) {
    // Has to come before withDistinctSchedules, which reads a property of details and would fail
    // on null with a less helpful TypeError.
    requirePresent({details}, 'patchGroupDetails')
    return this.patchGroup(
      {apiVersion, groupId},
      {details: withDistinctSchedules(details)},
    )
  }

  /** Starts a league. */
  activateMatchupGroup({apiVersion, groupId}: OfGroup) {
    requireFilled({groupId}, 'activateMatchupGroup')
    // The status has an endpoint of its own, so this does not go through patchGroup.
    return this.networkingManager.patch({
      url: this.ENDPOINTS.STATUS(versionOf(apiVersion), groupId),
      data: {newStatus: ENUMS.groupStatuses.active},
    })
  }

  /** Creates the next season's league, although the server wants a GET. */
  repeatGroup({apiVersion, groupId}: OfGroup) {
    requireFilled({groupId}, 'repeatGroup')
    return this.networkingManager.get<{newGroup: Group}>({
      url: this.ENDPOINTS.RENEW(versionOf(apiVersion), groupId),
      // A kept answer would create nothing.
      headers: {'Cache-Control': 'no-cache'},
    })
  }

  /** A player's name within the league. */
  editDisplayName({
    apiVersion,
    groupId,
    userId,
    displayName,
  }: OfGroup & {userId: string; displayName: string}) {
    // request takes type, path and bodyParams, whereas get, post and patch take url with params or
    // data. The two sets of keys must not be mixed.
    return this.networkingManager.request({
      type: 'PATCH',
      path: this.ENDPOINTS.MEMBERSHIP(versionOf(apiVersion), groupId, userId),
      bodyParams: {displayName},
    })
  }

  getMembershipForUser({
    apiVersion,
    groupId,
    userId,
  }: OfGroup & {userId: string}) {
    return this.networkingManager.request<{membership: Membership}>({
      type: 'GET',
      path: this.ENDPOINTS.MEMBERSHIP(versionOf(apiVersion), groupId, userId),
    })
  }

  getGroupMemberships({
    apiVersion,
    groupIds,
    groupStatuses,
  }: Versioned & {groupIds: string[] | string; groupStatuses?: string[]}) {
    // groupIds may be a list or one string. A list such as ['g1', 'g2'] is sent as 'g1,g2', and a
    // string goes out unchanged, so it may already hold several ids joined by commas.
    requirePresent({groupIds}, 'getGroupMemberships')
    return this.networkingManager.get<{memberships: Membership[]}>({
      url: this.ENDPOINTS.MEMBERSHIPS(versionOf(apiVersion)),
      params: {
        ...filledLists({groupStatuses}),
        groupIds: Array.isArray(groupIds) ? groupIds.join(',') : groupIds,
      },
    })
  }

  /**
   * Spans all groups of one user; groupStatuses can narrow the answer.
   */
  getAllMembershipsForUser({
    apiVersion,
    userId,
    groupStatuses,
  }: Versioned & {userId: string; groupStatuses?: string[]}) {
    requirePresent({userId}, 'getAllMembershipsForUser')
    return this.networkingManager.get<{memberships: Membership[]}>({
      url: this.ENDPOINTS.USER_MEMBERSHIPS(versionOf(apiVersion), userId),
      params: filledLists({groupStatuses}),
    })
  }

  getGroupMatchups({apiVersion, groupId}: OfGroup) {
    requirePresent({groupId}, 'getGroupMatchupsForUser')
    return this.networkingManager.get({
      url: this.ENDPOINTS.MATCHUPS(versionOf(apiVersion), groupId),
    })
  }

  getGroupMatchupsForContest({
    apiVersion,
    groupId,
    contestId,
  }: OfGroup & {contestId: string}) {
    // Both ids become parts of the path. If both are missing, the error names groupId, because it
    // comes first in the object.
    requirePresent({groupId, contestId}, 'getGroupMatchupsForContest')
    return this.networkingManager.get({
      url: this.ENDPOINTS.CONTEST_MATCHUPS(
        versionOf(apiVersion),
        groupId,
        contestId,
      ),
    })
  }

  /**
   * The default type applies when type is undefined, and the path then ends in
   * /seasonLongLeaderboards/types/matchupStandings.
   */
  getSeasonLongLeaderboard({
    apiVersion,
    groupId,
    type = 'matchupStandings',
  }: OfGroup & {type?: string}) {
    requirePresent({groupId}, 'getSeasonLongLeaderboard')
    return this.networkingManager.get<{leaderboard: SeasonLongLeaderboard}>({
      url: this.ENDPOINTS.SEASON_LEADERBOARD(
        versionOf(apiVersion),
        groupId,
        type,
      ),
    })
  }

  /**
   * Shared by the edits of name, registration settings and details. It sends the body as it gets
   * it, so checks and clean-up of the values belong in the callers.
   */
  private patchGroup({apiVersion, groupId}: OfGroup, bodyParams: object) {
    return this.networkingManager.request({
      type: 'PATCH',
      path: this.ENDPOINTS.GROUP(versionOf(apiVersion), groupId),
      bodyParams,
    })
  }
}

/**
 * Only null and undefined fall back to the default. Standing below the class is fine, since it is
 * first called from a method, after the module has loaded.
 */
const versionOf = (apiVersion: string | null | undefined) =>
  apiVersion ?? GroupService.DEFAULT_VERSIONS.GROUP

/**
 * The keys of the object become the names in the message, so callers pass shorthand such as
 * {groupId}. A missing one in getGroup gives 'GroupService.getGroup: parameter groupId is
 * required'.
 */
function requirePresent(values: object, operation: string): void {
  for (const [name, value] of Object.entries(values)) {
    if (isNil(value)) {
      throw new Error(
        `GroupService.${operation}: parameter ${name} is required`,
      )
    }
  }
}

/**
 * Stricter than requirePresent: an empty string is turned into null first and then fails with the
 * same message as a missing value.
 */
const requireFilled = (values: Record<string, string>, operation: string) =>
  requirePresent(
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => [name, value || null]),
    ),
    operation,
  )

/** A tournament can stand on a schedule once. */
function withDistinctSchedules(details: GroupDetails): GroupDetails {
  const {contestSchedule} = details
  // Without a contest schedule there is nothing to tidy, and the same object comes back.
  if (!contestSchedule) return details
  const {regularSeasonSchedule, playoffSchedule} = contestSchedule
  // Copies both levels, so the caller's details and schedule keep their repeated ids.
  return {
    ...details,
    contestSchedule: {
      ...contestSchedule,
      ...present({
        regularSeasonSchedule: distinct(regularSeasonSchedule),
        playoffSchedule: distinct(playoffSchedule),
      }),
    },
  }
}

/**
 * A Set keeps the first of each id in the order given: ['t1', 't2', 't1'] becomes ['t1', 't2']. An
 * undefined list stays undefined and does not turn into an empty one.
 */
const distinct = (ids: string[] | undefined) => ids && [...new Set(ids)]
