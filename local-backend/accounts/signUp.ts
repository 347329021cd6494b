/*
 * Opens accounts. `signUp` checks the username, lets `meansOf` turn the chosen way to sign in into
 * account fields, refuses an address or phone already in use, and stores the account last. It runs
 * without an await, so no other request can take the name or address between the checks and the
 * storing. The route returns just the id; the player gets tokens by signing in through the
 * sessions route.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {joinGroup} from '../golf/joinGroup'
import {bearerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'
import {
  type Account,
  accountByEmail,
  accountByPhone,
  accountByUsername,
  isFresh,
  newAccount,
  nextId,
} from './accountsWorld'
import {emailInToken, identityOf, isProvider} from './providers'
import {Authentication} from './sessions'

const SignUp = v.object({
  username: v.string(),
  authentication: Authentication,
  acceptedTerms: v.literal(true),
  emailAddress: v.nullish(v.string()),
  consent: v.nullish(v.record(v.string(), v.boolean())),
  details: v.nullish(v.record(v.string(), v.unknown())),
  fcmToken: v.nullish(v.string()),
})

type SignUpBody = v.InferOutput<typeof SignUp>

/**
 * Letters, digits and underscores, 3 to 15 of them: "Al" is too short and "Al-1" has a wrong sign.
 */
export const isUsername = (name: string) => /^\w{3,15}$/.test(name)

export function checkFreeUsername(backend: Backend, username: string): void {
  if (!isUsername(username)) throw new Refusal(400, 'usr.12', 'Bad username')
  if (accountByUsername(backend.world.accounts, username)) {
    throw new Refusal(400, 'usr.64', 'Username already exists')
  }
}

export const MINIMUM_PASSWORD = 6

function checkPassword(password: string | null | undefined): string {
  if (!password || password.length < MINIMUM_PASSWORD) {
    throw new Refusal(400, 'core.6', 'The password is too short')
  }
  return password
}

/** What the chosen way to sign in adds to the account. */
function meansOf(
  backend: Backend,
  {authentication, emailAddress}: SignUpBody,
): Partial<Account> {
  const {type, credentials} = authentication
  // Without an address this adds no `email` key at all, so `signUp` skips its search for a taken
  // address.
  const email = (address: string | null | undefined, verified: boolean) =>
    address ? {email: {address, verified}} : {}

  if (type === 'email' || type === 'password') {
    return {
      ...email(emailAddress ?? credentials.email, false),
      password: checkPassword(credentials.password),
    }
  }
  if (isProvider(type)) {
    const token = credentials.providerToken
    if (!token) throw new Refusal(400, 'usr.9', 'No provider token')
    const vouched = emailInToken(token)
    return {
      ...email(emailAddress ?? vouched, !!vouched),
      identities: [identityOf(type, token)],
    }
  }
  if (type === 'phone') {
    const number = credentials.phone ?? ''
    const {provenPhones, phoneCodes} = backend.world.accounts
    const isProven = provenPhones.has(number)
    // The fantasy side proves the number only with the log-in that follows.
    if (!isProven && !isFresh(phoneCodes.get(number), backend.now())) {
      // A number still in `phoneCodes` had a code that ran out; a number that is not there was
      // never sent one or has used it up.
      throw phoneCodes.has(number)
        ? new Refusal(400, 'usr.2', 'Code expired')
        : new Refusal(400, 'usr.72', 'This phone number is not verified')
    }
    // The code stays in `phoneCodes`, because the log-in that follows checks it again and then
    // deletes it.
    return {...email(emailAddress, false), phone: {number, verified: isProven}}
  }
  if (type === 'invite') {
    return {
      ...email(emailAddress, false),
      ...(credentials.password && {
        password: checkPassword(credentials.password),
      }),
    }
  }
  throw new Refusal(400, 'usr.9', 'Unknown way to sign up')
}

export function signUp(backend: Backend, body: SignUpBody): Account {
  const world = backend.world.accounts
  checkFreeUsername(backend, body.username)
  const means = meansOf(backend, body)
  // An address or a phone number is enough to refuse; identities are not compared here.
  const isTaken =
    (means.email && accountByEmail(world, means.email.address)) ||
    (means.phone && accountByPhone(world, means.phone.number))
  if (isTaken) throw new Refusal(400, 'usr.49', 'Account already exists')

  const {type, credentials} = body.authentication
  // Looked up for all ways to sign up, so a player who registers with a password and an `inviteId`
  // joins the group too. An unknown id is refused just for the type "invite".
  const invite = world.invites.get(credentials.inviteId ?? '')
  if (type === 'invite' && !invite) {
    throw new Refusal(404, 'usr.41', 'Invite not found')
  }

  // The order of the spreads decides: a `marketingEmail` of false in the body beats the default,
  // and `means` goes over the fields before it.
  const account = newAccount({
    id: nextId(world, 'player'),
    username: body.username,
    signedUpAt: backend.now(),
    consent: {marketingEmail: true, ...body.consent},
    details: body.details ?? {},
    fcmTokens: body.fcmToken ? [body.fcmToken] : [],
    ...means,
  })
  if (invite) {
    // A full league refuses before the account exists: the player tries again.
    joinGroup(backend, invite.groupId, account.id, 'usr.61')
    invite.acceptedBy.push(account.id)
  }
  world.accounts.set(account.id, account)
  return account
}

export const signUps: Area = (app, backend) => {
  app.post('/api/v2/users', async (request, reply) => {
    bearerOf(backend, request)
    const account = signUp(backend, read(SignUp, request.body))
    reply.status(201)
    return {userId: account.id}
  })
}
