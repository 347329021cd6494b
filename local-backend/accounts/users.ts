/*
 * Finds, shows, changes and closes accounts. Reading gives the full record or the public profile,
 * depending on who asks, while the routes that change something work on the account that `ownerOf`
 * returns. Changes are made on the account object in the world itself, so there is no separate
 * saving step.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {administratorOf, bearerOf, ownerOf, playerOf} from '../http/bearer'
import {notFound, Refusal} from '../http/Refusal'
import {listOf, read, textOf} from '../http/read'
import {
  type Account,
  type AccountsWorld,
  accountByEmail,
  accountByUsername,
} from './accountsWorld'
import {checkFreeUsername} from './signUp'
import {publicProfile, userRecord} from './userRecord'

const Changes = v.object({
  username: v.optional(v.string()),
  email: v.optional(v.pipe(v.string(), v.email())),
  consent: v.optional(v.record(v.string(), v.boolean())),
  fcmToken: v.optional(v.string()),
  details: v.optional(v.record(v.string(), v.unknown())),
  imageId: v.optional(v.string()),
})

function change(
  backend: Backend,
  account: Account,
  changes: v.InferOutput<typeof Changes>,
): void {
  const {username, email, consent, fcmToken, details} = changes
  // Sending the current name again skips the check, which would otherwise find the player's own
  // account and refuse.
  if (username && username !== account.username) {
    checkFreeUsername(backend, username)
    account.username = username
  }
  if (email) {
    const owner = accountByEmail(backend.world.accounts, email)
    // The player's own address is no conflict; one that belongs to another account is.
    if (owner && owner !== account) {
      throw new Refusal(400, 'usr.49', 'Account already exists')
    }
    account.email = {address: email, verified: false}
  }
  // The new token replaces the whole list, unlike the two merges below.
  if (fcmToken) account.fcmTokens = [fcmToken]
  // Keys that are not sent keep their values, and an undefined source changes nothing: `{a: true}`
  // with `{b: false}` becomes both.
  Object.assign(account.consent, consent)
  Object.assign(account.details, details)
}

function search(world: AccountsWorld, query: unknown): Account[] {
  const username = textOf(query, 'username')
  const emailAddress = textOf(query, 'emailAddress')
  // One criterion counts: a username wins over an address, and `userIds` is read when both are
  // missing or empty.
  const found = username
    ? [accountByUsername(world, username)]
    : emailAddress
      ? [accountByEmail(world, emailAddress)]
      : listOf(query, 'userIds').map(id => world.accounts.get(id))
  // Unknown names and ids drop out, so the answer can be shorter than the list of ids asked for.
  return found.filter(account => !!account)
}

export const users: Area = (app, backend) => {
  app.get('/api/v2/users', async request => {
    bearerOf(backend, request)
    const found = search(backend.world.accounts, request.query)
    // A view asks for what everybody may see; without one it is the search of
    // the administrators.
    if (textOf(request.query, 'view')) return {users: found.map(publicProfile)}
    administratorOf(backend, request)
    return {users: found.map(account => userRecord(backend.world, account))}
  })

  app.get<{Params: {userId: string}}>(
    '/api/v1/users/:userId',
    async request => {
      const player = playerOf(backend, request)
      const {userId} = request.params
      const account = backend.world.accounts.accounts.get(userId)
      if (!account) throw notFound('User', 'usr.6')
      // The comparison is by object, not by id, so it relies on `playerOf` returning the very
      // object kept in the map.
      return {
        user:
          account === player
            ? userRecord(backend.world, account)
            : publicProfile(account),
      }
    },
  )

  app.patch('/api/v1/users/:userId', async request => {
    const player = ownerOf(backend, request)
    change(backend, player, read(Changes, request.body))
    return {user: userRecord(backend.world, player)}
  })

  app.patch('/api/v1/users/:userId/status', async request => {
    const player = ownerOf(backend, request)
    read(v.object({newStatus: v.literal('deleted')}), request.body)
    // The account stays in the map and is just marked; the refresh and provider sign-ins look for
    // the status "active".
    player.status = 'deleted'
    return {}
  })

  app.get('/api/v1/users/:userId/referral', async request => {
    const {username} = ownerOf(backend, request)
    return {link: `https://pelto.test/join?referredBy=${username}`}
  })
}
