/*
 * Turns account actions into REST calls and returns what the networking manager answers. It keeps
 * no state of its own and catches no errors, so a failed request is the caller's to handle. A
 * password reset is spread over separate calls: one asks for it by e-mail address, one checks the
 * code, and one sets the new password with that same code.
 */
import {path} from '@platform/http/path'
import type {DeviceInfo} from '@services/device/DeviceInfoService'
import {RestService} from '@services/networking/RestService'
import {eventInfo} from '@services/shared/eventInfo'
import {filled} from '@services/shared/ParamUtils'
import type {Coordinates, ReferralAttribution} from '@services/shared/records'

/** Such as type "password" with e-mail and password, or a provider's token. */
export type AuthenticationCredentials = {
  type: string
  credentials: Record<string, string | null | undefined>
}

export type SessionResponse = {
  userId: string
  refreshToken: string
  accessToken: string
  location: unknown
}

export type SignUpRequest = {
  username: string | null
  authentication: AuthenticationCredentials
  emailAddress?: string | null
  age?: string | number | null
  zipCode?: string | null
  coordinates?: Coordinates | null
  consent?: Record<string, boolean | null | undefined> | null
  clientSessionId?: string | null
  fcmToken?: string | null
  acceptedTerms?: boolean | null
  details?: Record<string, unknown> | null
  referral?: ReferralAttribution | null
}

/**
 * Unlike at sign-up, the coordinates may come with one half missing, which signIn checks before it
 * sends them.
 */
export type SignInRequest = {
  authentication: AuthenticationCredentials
  coordinates?: Partial<Coordinates> | null
  clientSessionId?: string | null
  client?: DeviceInfo | null
  locationServicesDenied?: boolean | null
}

/** Opens accounts and sessions; what comes back is for the caller to keep. */
export class AuthenticationService extends RestService {
  static readonly Endpoints = {
    emailAddress: (address: string) => path`/api/v1/users/emails/${address}`,
    username: (name: string) => path`/api/v1/usernames/${name}`,
    requestResetPassword: '/api/v1/users/passwordReset',
    // Checking a code and using it share this address: GET checks, PATCH sets the new password.
    resetPassword: (code: string) => path`/api/v1/users/passwordReset/${code}`,
    signUp: '/api/v2/users',
    signIn: '/api/v1/sessions',
  }

  async checkEmailAddress({emailAddress}: {emailAddress: string}) {
    // 1 when somebody has this address, else 0.
    return this.networkingManager.request<{exists: number}>({
      type: 'GET',
      path: AuthenticationService.Endpoints.emailAddress(emailAddress),
    })
  }

  async checkUsername({username}: {username: string}) {
    // Here exists is a boolean, while the e-mail check answers with a number. The name's validity
    // comes in the same answer.
    return this.networkingManager.request<{exists: boolean; valid: boolean}>({
      type: 'GET',
      path: AuthenticationService.Endpoints.username(username),
    })
  }

  async requestResetPassword({emailAddress}: {emailAddress: string | null}) {
    return this.networkingManager.request({
      type: 'POST',
      path: AuthenticationService.Endpoints.requestResetPassword,
      bodyParams: {emailAddress},
    })
  }

  async validateResetCode({code}: {code: string}) {
    return this.networkingManager.request({
      type: 'GET',
      path: AuthenticationService.Endpoints.resetPassword(code),
    })
  }

  async resetPassword({
    code,
    emailAddress,
    password,
  }: {
    code: string
    emailAddress: string | null
    password: string | null
  }) {
    // The code travels in the path, not in the body, and the password is sent under the name
    // newPassword.
    return this.networkingManager.request({
      type: 'PATCH',
      path: AuthenticationService.Endpoints.resetPassword(code),
      bodyParams: {emailAddress, newPassword: password},
    })
  }

  async signUp({
    username,
    authentication,
    emailAddress,
    zipCode,
    coordinates,
    consent,
    age,
    fcmToken,
    acceptedTerms,
    details,
    clientSessionId,
    referral,
  }: SignUpRequest) {
    // Coordinates win over the zip code: with both given, location holds a copy of the coordinates
    // alone; with only zipCode '12345' it is {zipCode: '12345'}. The user name and the credentials
    // stand outside filled() and go into the body as they were given, a null user name included.
    return this.networkingManager.request({
      type: 'POST',
      path: AuthenticationService.Endpoints.signUp,
      bodyParams: {
        username,
        authentication,
        eventInfo: {...eventInfo(clientSessionId), ...filled({referral})},
        ...filled({
          emailAddress,
          location: coordinates ? {...coordinates} : zipCode && {zipCode},
          consent,
          age,
          fcmToken,
          acceptedTerms,
          details,
        }),
      },
    })
  }

  async signIn({
    authentication,
    coordinates,
    clientSessionId,
    client,
    locationServicesDenied,
  }: SignInRequest) {
    // A place needs both halves. With {latitude: 52} alone this is undefined, and spreading that
    // below adds no coordinates key to the body. The flag for denied location services is sent in
    // either case, as false when the caller gave none.
    const isPlaced = coordinates?.latitude && coordinates.longitude
    return this.networkingManager.request<SessionResponse>({
      type: 'POST',
      path: AuthenticationService.Endpoints.signIn,
      bodyParams: {
        authentication,
        eventInfo: {...eventInfo(clientSessionId), ...filled({client})},
        locationServicesDenied: locationServicesDenied ?? false,
        ...(isPlaced && {coordinates}),
      },
    })
  }
}
