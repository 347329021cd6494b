/*
 * Offers the app the authentication service's calls: checks of names and addresses, password
 * reset, sign-up and sign-in.
 */
import {managerOver} from '@services/registry/managerOver'
import type {AuthenticationService} from './AuthenticationService'

export class AuthenticationManager extends managerOver<AuthenticationService>()(
  'authenticationService',
  [
    'checkEmailAddress',
    'checkUsername',
    'requestResetPassword',
    'validateResetCode',
    'resetPassword',
    'signUp',
    'signIn',
  ],
) {}
