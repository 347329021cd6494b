/*
 * Lets a player set a new password with a code sent by e-mail. Asking for a reset stores a code
 * under the account's id and puts the message in the outbox. The app may then check the code with
 * a GET, which leaves it in place, and hands it in again with the new password in a PATCH, which
 * uses it up.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {bearerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'
import {type Account, accountByEmail, codeFor, isFresh} from './accountsWorld'
import {MINIMUM_PASSWORD} from './signUp'

const CODE_MINUTES = 30

/** Sends the e-mail; the answer tells how many digits its code has. */
export function sendResetCode(backend: Backend, emailAddress: string): string {
  const world = backend.world.accounts
  const account = accountByEmail(world, emailAddress)
  if (!account) throw new Refusal(404, 'usr.6', 'User not found')
  const now = backend.now()
  const sent = codeFor(CODE_MINUTES, {world, now})
  const {code} = sent
  // One code per account: a new request replaces the one before, which then counts as invalid.
  world.resetCodes.set(account.id, sent)
  world.outbox.push({
    at: now,
    to: emailAddress,
    text: `Your code for a new password is ${code}.`,
    link: {emailAddress, code},
  })
  return code
}

function accountOfCode(
  backend: Backend,
  code: string,
  emailAddress?: string | null,
): Account {
  const {resetCodes, accounts} = backend.world.accounts
  // Codes are stored by account id, so the account is found by searching for the code's value.
  const found = [...resetCodes].find(([, sent]) => sent.code === code)
  const account = found && accounts.get(found[0])
  // The address is compared only when one is given, in any letter case; the GET route gives none.
  const isSameAddress =
    !emailAddress ||
    account?.email?.address.toLowerCase() === emailAddress.toLowerCase()
  // An unknown code and a wrong address get the same refusal. Expiry is checked after that: a code
  // sent at 12:00 is refused from 12:30 on.
  if (!found || !account || !isSameAddress) {
    throw new Refusal(400, 'usr.1', 'Invalid code')
  }
  if (!isFresh(found[1], backend.now())) {
    throw new Refusal(400, 'usr.2', 'Code expired')
  }
  return account
}

const Wanted = v.object({emailAddress: v.string()})
const NewPassword = v.object({
  newPassword: v.pipe(v.string(), v.minLength(MINIMUM_PASSWORD)),
  emailAddress: v.nullish(v.string()),
})

export const passwordReset: Area = (app, backend) => {
  for (const version of ['v1', 'v2']) {
    app.post(`/api/${version}/users/passwordReset`, async request => {
      bearerOf(backend, request)
      const {emailAddress} = read(Wanted, request.body)
      return {length: sendResetCode(backend, emailAddress).length}
    })
  }

  const path = '/api/v1/users/passwordReset/:code'

  app.get<{Params: {code: string}}>(path, async request => {
    bearerOf(backend, request)
    accountOfCode(backend, request.params.code)
    return {}
  })

  app.patch<{Params: {code: string}}>(path, async request => {
    bearerOf(backend, request)
    // Read before the code is looked up, so a password that is too short is refused and the code
    // stays usable.
    const {newPassword, emailAddress} = read(NewPassword, request.body)
    const account = accountOfCode(backend, request.params.code, emailAddress)
    account.password = newPassword
    // Deleted only once the password is set, which makes the code good for one change.
    backend.world.accounts.resetCodes.delete(account.id)
    return {}
  })
}
