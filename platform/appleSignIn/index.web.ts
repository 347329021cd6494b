/*
 * Answers for Apple sign-in on the web without asking Apple: both methods turn to the recorder,
 * `logIn` with a fixed development account and `isAuthorized` with `true`.
 */
import {answerOf} from '@platform/recorder'
import {chosenAccount} from '@platform/recorder/signIn'
import type {AppleSignIn} from './types'

export type {AppleAccount} from './types'

/** Says that its player is apple.player@example.com. */
const TOKEN = 'e30.eyJlbWFpbCI6ImFwcGxlLnBsYXllckBleGFtcGxlLmNvbSJ9.'

export const appleSignIn: AppleSignIn = {
  logIn: () =>
    chosenAccount('appleSignIn', {
      user: 'development-apple-user',
      identityToken: TOKEN,
    }),
  isAuthorized: async () => answerOf('appleSignIn.isAuthorized', true),
}
