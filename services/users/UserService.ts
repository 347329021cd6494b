/*
 * Asks the back-end about the signed-in player, other users, leagues, invites and favourites. A
 * method typically settles the API version, builds its address from ENDPOINTS and returns the
 * promise of the inherited networkingManager. Where the player's own id is needed, signedInId
 * takes it from the shared session, so a sign-in has to come first. Arguments that must be there
 * go through requirePresent before a request is made.
 */
import {path} from '@platform/http/path'
import {session} from '@platform/session'
import {RestService, type Versioned} from '@services/networking/RestService'
import {filled, ParamUtils} from '@services/shared/ParamUtils'
import type {
  GolfUser,
  Group,
  GroupInvite,
  PublicUser,
} from '@services/shared/records'
import isNil from 'lodash/isNil'

/**
 * Paths without a host: USER('v1', 'u7') gives /api/v1/users/u7. PLAYER, TEAM, REFERRAL and
 * PICTURE are fixed to v1, and their methods take no apiVersion.
 */
const ENDPOINTS = {
  USER: (version: string, userId: string) =>
    path`/api/${version}/users/${userId}`,
  USERS: (version: string) => path`/api/${version}/users`,
  STATUS: (version: string, userId: string) =>
    path`/api/${version}/users/${userId}/status`,
  GROUP: (version: string, groupId: string) =>
    path`/api/${version}/groups/${groupId}`,
  GROUPS: (version: string) => path`/api/${version}/groups`,
  GROUP_USER: (version: string, groupId: string, userId: string) =>
    path`/api/${version}/groups/${groupId}/user/${userId}`,
  PLAYER: (id: string) => path`/api/v1/sportdata/players/${id}`,
  TEAM: (id: string) => path`/api/v1/sportdata/teams/${id}`,
  REFERRAL: (userId: string) => path`/api/v1/users/${userId}/referral`,
  PICTURE: (userId: string) => path`/api/v1/users/${userId}/images/profile`,
  INVITES: (version: string) => path`/api/${version}/users/invites`,
  ACCEPT_INVITE: (version: string) =>
    path`/api/${version}/users/invites/accept`,
}

/**
 * Used when the caller gives no apiVersion; a given one counts for that call alone.
 */
const DEFAULT_VERSIONS = {
  USER: 'v1',
  GROUPS: 'v1',
  PATCH_USER: 'v1',
  USERS_VIEW: 'v2',
  INVITES: 'v2',
} as const

export type NewInvite = Versioned & {
  type: string
  groupId: string
  emailAddress?: string
  username?: string
  code?: string
  maxAcceptance?: number
  expirationDate?: string
}

/** The signed-in player, and what the back-end's user side knows of leagues. */
export class UserService extends RestService {
  static readonly ENDPOINTS = ENDPOINTS
  static readonly DEFAULT_VERSIONS = DEFAULT_VERSIONS
  static readonly FAVORITE_TYPES = {PLAYER: 'player', TEAM: 'team'} as const

  /**
   * Asks the session at each call and keeps no copy, so a sign-in or sign-out shows the next time.
   * Null means that nobody is signed in.
   */
  getUserId = async () => (await session.open())?.userId ?? null

  /**
   * Judges by the id it is given, not by the session: null or undefined makes 'anonymous'.
   */
  getUserType({userId}: {userId?: string | null}) {
    return isNil(userId) ? 'anonymous' : 'authorized'
  }

  /**
   * Reads the signed-in player and no other user. With nobody signed in, the promise rejects
   * before a request goes out.
   */
  async getUser({view, apiVersion}: Versioned & {view?: string} = {}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.USER
    return this.networkingManager.get<{user: GolfUser}>({
      url: ENDPOINTS.USER(version, await this.signedInId()),
      params: filled({view}),
    })
  }

  /**
   * Deletes by a change of status: a PATCH to /status, not an HTTP DELETE. The session is left as
   * it is, so signing out is up to the caller.
   */
  async deleteUser({apiVersion}: Versioned = {}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.USER
    return this.networkingManager.patch({
      url: ENDPOINTS.STATUS(version, await this.signedInId()),
      data: {newStatus: 'deleted'},
    })
  }

  async patchUser({
    imageId,
    apiVersion,
    dataFields,
  }: Versioned & {imageId?: string; dataFields?: object} = {}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.PATCH_USER
    // imageId is spread last and wins: dataFields {imageId: 'a'} with imageId 'b' sends 'b'.
    // Missing dataFields add nothing.
    return this.networkingManager.patch({
      url: ENDPOINTS.USER(version, await this.signedInId()),
      data: {...dataFields, ...filled({imageId})},
    })
  }

  async getGroup({groupId, apiVersion}: Versioned & {groupId: string}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.GROUPS
    return this.networkingManager.get<{group: Group}>({
      url: ENDPOINTS.GROUP(version, groupId),
    })
  }

  /**
   * Lists travel as one text: statuses ['x', 'y'] become 'x,y'. A negative page or count is raised
   * to 0, which is also the default, so page -3 asks for page 0.
   */
  async getGroups({
    groupIds,
    statuses,
    page = 0,
    count = 0,
    apiVersion,
  }: Versioned & {
    groupIds?: string[]
    statuses?: string[]
    page?: number
    count?: number
  } = {}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.GROUPS
    return this.networkingManager.get<{groups: Group[]}>({
      url: ENDPOINTS.GROUPS(version),
      // Repeated ids stay here, unlike in the other lists.
      params: filled({
        statuses: statuses?.join(','),
        groupIds: groupIds?.join(','),
        page: Math.max(page, 0),
        count: Math.max(count, 0),
      }),
    })
  }

  async leaveGroup({
    apiVersion,
    groupId,
    userId,
  }: Versioned & {groupId: string; userId?: string | null}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.GROUPS
    // With a userId another member is taken out of the league; the session is asked only when none
    // is given.
    const leaving = userId ?? (await this.signedInId())
    return this.networkingManager.delete({
      url: ENDPOINTS.GROUP_USER(version, groupId, leaving),
    })
  }

  async createGroup({
    apiVersion,
    userManaged,
    groupName,
    accessLevel,
    userIds,
  }: Versioned & {
    userManaged?: boolean | null
    groupName: string
    accessLevel: string
    userIds?: string[]
  }) {
    // The method is async, so the caller gets a rejected promise and not a throw at the call.
    requirePresent(groupName, 'createGroup: parameter groupName is required.')
    requirePresent(
      accessLevel,
      'createGroup: parameter accessLevel is required.',
    )
    const version = apiVersion ?? DEFAULT_VERSIONS.GROUPS
    // userManaged has three states: true and false are sent, null and undefined leave the field
    // out. An empty userIds array is sent as it is; anything but an array is left out.
    return this.networkingManager.post({
      url: ENDPOINTS.GROUPS(version),
      data: {
        accessLevel,
        groupName,
        ...(Array.isArray(userIds) && {userIds}),
        ...(isNil(userManaged) ? undefined : {userManaged}),
      },
    })
  }

  async getFavorite({favoriteId, type}: {favoriteId: string; type: string}) {
    const {PLAYER, TEAM} = UserService.FAVORITE_TYPES
    if (type === PLAYER) {
      return this.networkingManager.get({url: ENDPOINTS.PLAYER(favoriteId)})
    }
    if (type === TEAM) {
      return this.networkingManager.get({url: ENDPOINTS.TEAM(favoriteId)})
    }
    // Any other type sends no request and gives undefined, so callers have to expect a missing
    // answer.
    return undefined
  }

  async getReferralLink() {
    return this.networkingManager.get({
      url: ENDPOINTS.REFERRAL(await this.signedInId()),
    })
  }

  /**
   * The id comes from the caller here, not from the session.
   */
  async uploadProfilePicture({
    requestBody,
    userId,
  }: {
    requestBody: FormData
    userId: string
  }) {
    return this.networkingManager.post<{publicUrl: string}>({
      url: ENDPOINTS.PICTURE(userId),
      data: requestBody,
      headers: {'Content-Type': 'multipart/form-data'},
    })
  }

  /** Joins the league of an invite, by its code or its id. */
  async joinGroup({
    apiVersion,
    code,
    inviteId,
  }: Versioned & {code?: string | null; inviteId?: string | null}) {
    requirePresent(
      code ?? inviteId,
      'joinGroup: parameter code or parameter inviteId is required.',
    )
    const version = apiVersion ?? DEFAULT_VERSIONS.INVITES
    // The code wins when both are given: code 'AB' with inviteId 'i1' sends just the code. An
    // empty code falls back to the inviteId.
    return this.networkingManager.post<{invite: GroupInvite}>({
      url: ENDPOINTS.ACCEPT_INVITE(version),
      data: code ? {code} : {inviteId},
    })
  }

  /** What other players see of these users. */
  async getUsersView({
    apiVersion,
    userIds,
    view,
  }: Versioned & {userIds: string[] | string; view: string}) {
    requirePresent(userIds, 'getUsersView: parameter userIds is required.')
    requirePresent(view, 'getUsersView: parameter view is required.')
    const version = apiVersion ?? DEFAULT_VERSIONS.USERS_VIEW
    // An array goes through getUniqueIdentifiers, while a string is sent as it stands, so a caller
    // with a ready-made list has to see to repeated ids.
    return this.networkingManager.get<{users: PublicUser[]}>({
      url: ENDPOINTS.USERS(version),
      params: {
        view,
        userIds: Array.isArray(userIds)
          ? ParamUtils.getUniqueIdentifiers(userIds)
          : userIds,
      },
    })
  }

  async createGroupInvite({
    type,
    groupId,
    emailAddress,
    username,
    code,
    maxAcceptance,
    expirationDate,
    apiVersion,
  }: NewInvite) {
    requirePresent(type, 'createInvite: parameter type is required')
    requirePresent(groupId, 'createInvite: parameter groupId is required')
    const version = apiVersion ?? DEFAULT_VERSIONS.INVITES
    // type and groupId have been checked and are sent as given; the optional fields go through
    // filled first.
    return this.networkingManager.post<GroupInvite>({
      url: ENDPOINTS.INVITES(version),
      data: {
        type,
        groupId,
        ...filled({
          emailAddress,
          username,
          code,
          maxAcceptance,
          expirationDate,
        }),
      },
    })
  }

  /** Throws at the call when the league is missing. */
  getGroupInvites({
    groupId,
    type = 'public',
    apiVersion,
  }: Versioned & {groupId: string; type?: string}) {
    // An empty groupId becomes null here and is refused too; requirePresent alone would let it
    // pass.
    requirePresent(
      groupId || null,
      'getGroupInvites: A groupId parameter is required',
    )
    const version = apiVersion ?? DEFAULT_VERSIONS.INVITES
    return this.networkingManager.get<{invites: GroupInvite[]}>({
      url: ENDPOINTS.INVITES(version),
      params: {groupId, type},
    })
  }

  /**
   * Turns a missing id into a rejection, so methods that put the id into a path need no check of
   * their own.
   */
  private async signedInId(): Promise<string> {
    const userId = await this.getUserId()
    // Else the request would go to a user called "null".
    if (!userId) throw new Error('UserService: nobody is signed in')
    return userId
  }
}

/**
 * Refuses null and undefined; 0, false and an empty string pass. The class name is put in front,
 * so a complaint starts with the method: 'getUsersView: …' becomes 'UserService.getUsersView: …'.
 */
function requirePresent(value: unknown, complaint: string): void {
  if (isNil(value)) throw new Error(`UserService.${complaint}`)
}
