/*
 * Shapes accounts for the answers of the users routes. The fields are picked by hand, so
 * `password` and `identities` stay out of both shapes, and a new account field is not sent until
 * it is added here.
 */
import {groupIdsOf} from '../golf/golfWorld'
import type {World} from '../World'
import type {Account} from './accountsWorld'

/** What a player may read about themselves. */
export function userRecord(world: World, account: Account) {
  // An account without an address gets an empty, unverified one, so readers find the same shape; a
  // missing `phone` simply drops out of the JSON.
  return {
    _id: account.id,
    profile: {
      username: account.username,
      displayName: account.username,
      email: account.email ?? {address: '', verified: false},
      phone: account.phone,
      image: {path: account.image, status: 'visible', visible: 'true'},
      consent: account.consent,
    },
    groupIds: groupIdsOf(world.golf, account.id),
    // Virtual money exists only inside a contest.
    wallets: {credits: {currentBalance: 0}},
    details: account.details,
    events: {
      identityVerification: account.verification,
      signUp: {timestamp: account.signedUpAt.toISOString()},
    },
    roles: account.roles,
    communication: {fcmTokens: {pelto: account.fcmTokens}},
  }
}

/** What everybody may read about a player. */
export function publicProfile(account: Account) {
  return {
    _id: account.id,
    profile: {
      username: account.username,
      image: {path: account.image, status: 'visible'},
    },
  }
}
