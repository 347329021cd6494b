// No screen uses it.

import {path} from '@platform/http/path'
import {RestService, type Versioned} from '@services/networking/RestService'

/**
 * A number or a missing value is allowed because asTexts makes text of it before it is sent.
 */
type Field = string | number | null | undefined
type OfUser = Versioned & {userId: string}

/**
 * walletType is required because it is part of the address; the optional fields make up the body.
 */
export type Withdrawal = OfUser & {
  walletType: string
  firstName?: Field
  lastName?: Field
  emailAddress?: Field
}

/** The date of birth in three parts; the last four digits of the number. */
export type Verification = OfUser & {
  firstName?: Field
  lastName?: Field
  address?: Field
  zip?: Field
  dobYear?: Field
  dobMonth?: Field
  dobDay?: Field
  ssnLast4?: Field
}

/** Every field as text without blanks around it; a missing one is empty. */
const asTexts = (fields: Record<string, Field>) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      String(value ?? '').trim(),
    ]),
  )

/**
 * Reads a user's wallets and requests withdrawals and verification. Unlike UserService, it takes
 * the userId from the caller and does not ask the session.
 */
export class WithdrawService extends RestService {
  static readonly DEFAULT_VERSIONS = {WALLET: 'v1'} as const

  async getUserWallet({apiVersion, userId}: OfUser) {
    const version = apiVersion ?? WithdrawService.DEFAULT_VERSIONS.WALLET
    return this.networkingManager.get({
      url: path`/api/${version}/users/${userId}/wallets`,
    })
  }

  async requestUserWithdrawal({
    apiVersion,
    walletType,
    firstName,
    lastName,
    emailAddress,
    userId,
  }: Withdrawal) {
    const version = apiVersion ?? WithdrawService.DEFAULT_VERSIONS.WALLET
    // All three fields are in the body even when missing: firstName ' Ann ' alone sends 'Ann' and
    // two empty texts.
    return this.networkingManager.post({
      url: path`/api/${version}/users/${userId}/wallets/${walletType}/withdrawals`,
      data: asTexts({firstName, lastName, emailAddress}),
    })
  }

  async requestUserVerification({
    apiVersion,
    firstName,
    lastName,
    address,
    zip,
    dobYear,
    dobMonth,
    dobDay,
    ssnLast4,
    userId,
  }: Verification) {
    const version = apiVersion ?? WithdrawService.DEFAULT_VERSIONS.WALLET
    // Numbers are turned into text without padding: dobMonth 4 is sent as '4'. A zip or ssnLast4
    // that starts with 0 has to come as text, or the zero is lost.
    return this.networkingManager.post({
      url: path`/api/${version}/users/${userId}/verification`,
      data: asTexts({
        firstName,
        lastName,
        address,
        zip,
        dobYear,
        dobMonth,
        dobDay,
        ssnLast4,
      }),
    })
  }
}
