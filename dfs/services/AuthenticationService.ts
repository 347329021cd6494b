/*
 * Wraps the server's account calls: signing up, logging in, checking names and mail addresses,
 * resetting passwords and verifying phones. Each method builds one request and returns the
 * networking service's promise, so failures reach the caller unhandled. Nothing is stored here,
 * not even the tokens a login returns.
 */
import type {VerificationIntents} from '@dfs/enums/users'
import {networkingService} from '@dfs/networking'
import {NetworkingService} from '@dfs/networking/NetworkingService'
import {path} from '@platform/http/path'
import isNil from 'lodash/isNil'
import omitBy from 'lodash/omitBy'

export const LOGIN_TYPES = {
  EMAIL: 'email',
  PASSWORD: 'password',
  PHONE: 'phone',
  REFRESH: 'refresh',
  FACEBOOK: 'facebook',
  GOOGLE: 'google',
  APPLE: 'apple',
} as const

/**
 * The type tells the server how to read the credentials, whose shape isn't checked here.
 */
export type AuthenticationCredentials = {
  type: (typeof LOGIN_TYPES)[keyof typeof LOGIN_TYPES]
  credentials: Record<string, unknown>
}

export type SessionResponse = {
  accessToken: string
  refreshToken: string
  userId: string
}

/**
 * Each answer may be left out. On sign-up, a missing marketingEmail counts as consent, while the
 * other two are simply not sent.
 */
export type Consent = {
  marketingEmail?: boolean
  marketingPush?: boolean
  marketingPhone?: boolean
}

type SignUp = {
  authentication?: AuthenticationCredentials
  username: string
  emailAddress?: string
  details?: Record<string, unknown>
  eventInfo?: Record<string, unknown>
  consent?: Consent
}

export class AuthenticationService {
  /**
   * The functions put caller values into the path through the path tag; keep new endpoints to the
   * same form instead of joining strings.
   */
  static readonly Endpoints = {
    signUp: '/api/v2/users',
    logIn: NetworkingService.SessionEndpoint,
    checkEmail: (email: string) => path`/api/v1/users/emails/${email}`,
    generateUsername: '/api/v1/usernames/randomUsername',
    checkUsername: (username: string) => path`/api/v1/usernames/${username}`,
    requestPasswordReset: '/api/v2/users/passwordReset',
    resetPassword: (code: string) => path`/api/v1/users/passwordReset/${code}`,
    requestPhoneCode: (phoneNumber: string) =>
      path`/api/v1/phones/${phoneNumber}/verification`,
    verifyPhoneCode: (phoneNumber: string, code: string) =>
      path`/api/v1/phones/${phoneNumber}/verification/${code}`,
  }

  private readonly networkingService = networkingService

  /**
   * Only null and undefined consents are dropped before the merge; otherwise an explicit undefined
   * would overwrite the default. So {marketingEmail: undefined, marketingPush: false} is sent as
   * {marketingEmail: true, marketingPush: false}, while an explicit false for mail stays false.
   */
  async signUp({
    authentication,
    username,
    emailAddress,
    details,
    eventInfo,
    consent,
  }: SignUp): Promise<unknown> {
    // The terms are always reported as accepted and no parameter changes that, so the caller must
    // settle the agreement first. Optional parts are left out when absent, but an empty details
    // object is still sent.
    return this.networkingService.post({
      url: AuthenticationService.Endpoints.signUp,
      data: {
        username,
        authentication,
        acceptedTerms: true,
        consent: {marketingEmail: true, ...omitBy(consent, isNil)},
        ...(emailAddress && {emailAddress}),
        ...(details && {details}),
        ...(eventInfo && {eventInfo}),
      },
    })
  }

  /**
   * Uses the session endpoint that NetworkingService defines, so both share one path.
   */
  async logIn(authentication?: AuthenticationCredentials) {
    return this.networkingService.post<SessionResponse>({
      url: AuthenticationService.Endpoints.logIn,
      data: {authentication, eventInfo: {}},
    })
  }

  async checkEmail({email}: {email: string}) {
    return this.networkingService.get<{exists: boolean}>({
      url: AuthenticationService.Endpoints.checkEmail(email),
    })
  }

  async generateUsername() {
    return this.networkingService.post<{username: string}>({
      url: AuthenticationService.Endpoints.generateUsername,
    })
  }

  /**
   * Two separate answers: a name can be free and still not be valid.
   */
  async checkUsername({username}: {username: string}) {
    return this.networkingService.get<{exists: boolean; valid: boolean}>({
      url: AuthenticationService.Endpoints.checkUsername(username),
    })
  }

  async requestPasswordReset({emailAddress}: {emailAddress: string}) {
    return this.networkingService.post<{length: number}>({
      url: AuthenticationService.Endpoints.requestPasswordReset,
      data: {emailAddress},
    })
  }

  /**
   * The code identifies the reset in the path; only the new password travels in the body.
   */
  async resetPassword({code, password}: {code: string; password: string}) {
    return this.networkingService.patch<unknown>({
      url: AuthenticationService.Endpoints.resetPassword(code),
      data: {newPassword: password},
    })
  }

  async requestPhoneCode({
    phoneNumber,
    intent,
  }: {
    phoneNumber: string
    intent: VerificationIntents
  }) {
    return this.networkingService.post<{length: number; hasAccount?: boolean}>({
      url: AuthenticationService.Endpoints.requestPhoneCode(phoneNumber),
      data: {intent},
    })
  }

  /**
   * Needs the same phone number the code was requested for, since both calls put it in the path.
   */
  async verifyPhoneCode({
    phoneNumber,
    code,
  }: {
    phoneNumber: string
    code: string
  }) {
    return this.networkingService.patch<unknown>({
      url: AuthenticationService.Endpoints.verifyPhoneCode(phoneNumber, code),
    })
  }
}
