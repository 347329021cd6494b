/*
 * Keeps one Facebook login in memory and passes setup, login, logout and purchase calls to
 * `record`. `logIn` fills the shared `account`, which the token and email getters read until
 * `logOut` clears it.
 */
import {record} from '@platform/recorder'
import {outsideAccount} from '@platform/recorder/signIn'

type FacebookAccount = {accessToken: string; email?: string}

const VENDOR = 'facebook'
const EMAIL = 'facebook.player@example.com'

let account: FacebookAccount | null = null

export const facebook = {
  initialize(): void {
    record(VENDOR, 'initialize')
  },
  setAdvertiserTracking(isOn: boolean): void {
    record(VENDOR, 'setAdvertiserTracking', {isOn})
  },
  async logIn(
    permissions: string[],
    tracking: 'enabled' | 'limited' = 'enabled',
  ): Promise<{isCancelled: boolean}> {
    record(VENDOR, 'logIn', {permissions, tracking})
    // Replaces whatever was there, so a cancelled login leaves `account` null even if someone was
    // logged in before. Until the answer comes, the getters still give the earlier account.
    account = await outsideAccount<FacebookAccount>(VENDOR, {
      // The back-end learns from it whose it is.
      accessToken: `facebook:${EMAIL}`,
      email: EMAIL,
    })
    return {isCancelled: !account}
  },
  logOut(): void {
    account = null
    record(VENDOR, 'logOut')
  },
  async currentAccessToken(): Promise<string | null> {
    return account?.accessToken ?? null
  },
  /** Of the player who logged in; some accounts have none. */
  async email(): Promise<string | undefined> {
    // Undefined both when nobody is logged in and when the account has no email.
    return account?.email
  },
  logPurchase(
    amount: number,
    currency: string,
    parameters?: Record<string, string>,
  ): void {
    record(VENDOR, 'logPurchase', {amount, currency, parameters})
  },
}
