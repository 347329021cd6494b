import {answerOf} from '@platform/recorder'
import {chosenAccount} from '@platform/recorder/signIn'
import type {AppleSignIn} from './types'

export type {AppleAccount} from './types'

export const appleSignIn: AppleSignIn = {
  logIn: () =>
    chosenAccount('appleSignIn', {
      user: 'development-apple-user',
      identityToken: 'development-apple-token',
    }),
  isAuthorized: async () => answerOf('appleSignIn.isAuthorized', true),
}
