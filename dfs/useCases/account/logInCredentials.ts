/*
 * Turns the fields of a sign-in form into the credentials the authentication service takes,
 * picking only those that belong to the chosen method.
 */
import {AuthenticationMethods} from '@dfs/enums/users'
import {
  type AuthenticationCredentials,
  LOGIN_TYPES,
} from '@dfs/services/AuthenticationService'

export type LogInFields = {
  method: string
  email?: string
  password?: string
  phone?: string
  code?: string
  providerToken?: string
}

/** Nothing for a way to sign in that the server doesn't know. */
export function logInCredentials({
  method,
  email,
  password,
  phone,
  code,
  providerToken,
}: LogInFields): AuthenticationCredentials | undefined {
  switch (method) {
    case AuthenticationMethods.APPLE:
    case AuthenticationMethods.FACEBOOK:
    case AuthenticationMethods.GOOGLE:
      // For a provider the method itself serves as the type; e-mail and phone are translated to
      // LOGIN_TYPES. Fields that weren't filled in are passed on as undefined.
      return {type: method, credentials: {providerToken}}
    case AuthenticationMethods.EMAIL_PASSWORD:
      return {type: LOGIN_TYPES.EMAIL, credentials: {email, password}}
    case AuthenticationMethods.PHONE:
      return {type: LOGIN_TYPES.PHONE, credentials: {phone, code}}
  }
}
