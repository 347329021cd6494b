import {managerOver} from '@services/registry/managerOver'
import type {AuthenticationService} from './AuthenticationService'

export class AuthenticationManager extends managerOver<AuthenticationService>()(
  'authenticationService',
  {
    checkEmailAddress: ['emailAddress'],
    checkUsername: ['username'],
    requestResetPassword: ['emailAddress'],
    validateResetCode: ['code'],
    resetPassword: ['code', 'emailAddress', 'password'],
    signUp: [
      'username',
      'authentication',
      'emailAddress',
      'age',
      'zipCode',
      'coordinates',
      'consent',
      'clientSessionId',
      'fcmToken',
      'acceptedTerms',
      'details',
      'referral',
    ],
    signIn: [
      'authentication',
      'coordinates',
      'clientSessionId',
      'client',
      'locationServicesDenied',
    ],
  },
) {}
