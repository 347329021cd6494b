import {AuthenticationMethods} from '@dfs/enums/users'
import {
  type AuthenticationCredentials,
  LOGIN_TYPES,
} from '@dfs/services/AuthenticationService'
import type {Registration} from '@dfs/store/slices/registration'
import {openedDetails} from '@platform/account/openAccount'
import omit from 'lodash/omit'
import type {LogInFields} from './logInCredentials'

type SignUpFields = {
  /** Nothing for a way to sign up that the server doesn't know. */
  authentication?: AuthenticationCredentials
  /** What signs the new player in. */
  logIn: LogInFields
}

export function signUpFields({
  method = '',
  email,
  password,
  phoneNumber: phone,
  phoneCode: code,
  providerToken,
}: Registration): SignUpFields {
  switch (method) {
    case AuthenticationMethods.APPLE:
    case AuthenticationMethods.FACEBOOK:
    case AuthenticationMethods.GOOGLE: {
      const token = providerToken ?? undefined
      return {
        authentication: {type: method, credentials: {providerToken: token}},
        logIn: {method, providerToken: token},
      }
    }
    case AuthenticationMethods.EMAIL_PASSWORD:
      return {
        authentication: {type: LOGIN_TYPES.PASSWORD, credentials: {password}},
        logIn: {method, email, password},
      }
    case AuthenticationMethods.PHONE:
      // The code counts once, so the log-in has it.
      return {
        authentication: {type: LOGIN_TYPES.PHONE, credentials: {phone}},
        logIn: {method, phone, code},
      }
  }
  return {logIn: {method}}
}

/** Whose account the form opens: another code leads into the same one. */
export const ownerOf = (registration: Registration) =>
  omit(signUpFields(registration).logIn, 'code')

/** What the form said when an earlier attempt may have opened this very account. */
export const earlierDetails = (registration: Registration) =>
  openedDetails(registration.openedAccount, ownerOf(registration))
