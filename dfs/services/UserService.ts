/*
 * Reads and changes the account of the signed-in user, and searches for users on behalf of
 * administrators. Methods that put the user in the path ask getUserId at the moment of the call,
 * so the service stores no identity and follows a change of user. The small profile changes all
 * pass through one private PATCH helper, while pictures, verification, status and location have
 * endpoints of their own.
 */
import {networkingService} from '@dfs/networking'
import type {FantasyUser} from '@dfs/store/records'
import {path} from '@platform/http/path'
import isNil from 'lodash/isNil'
import omitBy from 'lodash/omitBy'
import type {Consent} from './AuthenticationService'
import {type PickedPhoto, photoForm} from './photoForm'
import {getUserId} from './signedInUser'

export type IdentityDetails = {
  firstName: string
  lastName: string
  address: string
  city: string
  state: string
  dobDay: string | number
  dobMonth: string | number
  dobYear: string | number
  zip: string
  ssnLast4?: string
}

type UserId = string | null | undefined

export class UserService {
  static readonly Endpoints = {
    user: (userId: UserId) => path`/api/v1/users/${userId}`,
    profilePicture: (userId: UserId) =>
      path`/api/v1/users/${userId}/images/profile`,
    verification: (userId: UserId) =>
      path`/api/v1/users/${userId}/verification`,
    status: (userId: UserId) => path`/api/v1/users/${userId}/status`,
    selfExclude: '/api/v1/users/self-exclude',
    initialLocation: '/api/v1/users/initial-location',
    search: '/api/v2/users',
    referral: (userId: UserId) => path`/api/v1/users/${userId}/referral`,
  }

  private readonly networkingService = networkingService

  async getUser() {
    return this.networkingService.get<{user: FantasyUser}>({
      url: UserService.Endpoints.user(getUserId()),
    })
  }

  async updateUsername({username}: {username: string}) {
    return this.update({username})
  }

  async updateEmail({email}: {email: string}) {
    return this.update({email})
  }

  async updateConsent({
    marketingPhone,
    marketingEmail,
    marketingPush,
  }: Consent) {
    // Picks out the three known flags, then drops those that are null or undefined, so a choice
    // not made is not sent. False is kept, because it is a real refusal: phone true, email false
    // and push undefined give {marketingPhone: true, marketingEmail: false}.
    const consent = {marketingPhone, marketingEmail, marketingPush}
    return this.update({consent: omitBy(consent, isNil)})
  }

  async updateFCMToken({token}: {token: string}) {
    return this.update({fcmToken: token})
  }

  async uploadProfilePicture({photo}: {photo: PickedPhoto}) {
    // Read once so that the URL and the form carry the same id. The form is awaited before the
    // post starts, so if building it fails nothing is uploaded.
    const userId = getUserId()
    return this.networkingService.post<{publicUrl: string}>({
      url: UserService.Endpoints.profilePicture(userId),
      data: await photoForm(photo, userId),
      headers: {'Content-Type': 'multipart/form-data'},
    })
  }

  async verifyUser(data: IdentityDetails) {
    return this.networkingService.post<unknown>({
      url: UserService.Endpoints.verification(getUserId()),
      data,
    })
  }

  /**
   * Deletion is a change of status sent by PATCH, not an HTTP DELETE.
   */
  async deleteUser() {
    return this.networkingService.patch<unknown>({
      url: UserService.Endpoints.status(getUserId()),
      data: {newStatus: 'deleted'},
    })
  }

  async selfExcludeUser({limit}: {limit: unknown}) {
    return this.networkingService.post<unknown>({
      url: UserService.Endpoints.selfExclude,
      data: {limit},
    })
  }

  /**
   * The token travels in the xpoint header; the request has no body.
   */
  async saveLocation({xpointToken}: {xpointToken: string}) {
    return this.networkingService.post<unknown>({
      url: UserService.Endpoints.initialLocation,
      headers: {xpoint: xpointToken},
    })
  }

  /** Searches by the first that is given. */
  async getAdminUser({
    username,
    emailAddress,
    userId,
  }: {
    username?: string
    emailAddress?: string
    userId?: string
  }) {
    // The order sets the priority, and an empty string counts as not given. With username '' and
    // userId '7' the search uses {userIds: '7'}; with username 'ann' as well, the id is ignored.
    const params =
      (username && {username}) ||
      (emailAddress && {emailAddress}) ||
      (userId && {userIds: userId}) ||
      undefined
    return this.networkingService.get<{users: FantasyUser[]}>({
      url: UserService.Endpoints.search,
      params,
    })
  }

  async getReferralLink() {
    return this.networkingService.get<{link: string}>({
      url: UserService.Endpoints.referral(getUserId()),
    })
  }

  /**
   * Sends only the fields it is handed, so each caller changes its own part of the user.
   */
  private update(data: Record<string, unknown>): Promise<unknown> {
    return this.networkingService.patch({
      url: UserService.Endpoints.user(getUserId()),
      data,
    })
  }
}
