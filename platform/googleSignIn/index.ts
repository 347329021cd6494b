import {record} from '@platform/recorder'
import {chosenAccount} from '@platform/recorder/signIn'

export type GoogleAccount = {idToken: string | null; user: {email: string}}

const VENDOR = 'googleSignIn'
const EMAIL = 'google.player@example.com'

export const googleSignIn = {
  configure(options: {webClientId?: string}): void {
    record(VENDOR, 'configure', options)
  },
  /** Rejects where Google's services are missing. */
  async hasPlayServices(): Promise<boolean> {
    return true
  },
  /** Rejects when the player cancels. */
  signIn: (): Promise<GoogleAccount> =>
    chosenAccount(VENDOR, {
      // As Google's own, it says whose it is.
      idToken: `google:${EMAIL}`,
      user: {email: EMAIL},
    }),
  async signOut(): Promise<void> {
    record(VENDOR, 'signOut')
  },
}
