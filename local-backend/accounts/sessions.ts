/*
 * Opens sessions: the route reads the way to sign in, `accountFor` hands the credentials to the
 * check for that way, and `sessionOf` signs an access and a refresh token for the account found.
 * The checks throw a `Refusal` rather than return nothing, so the route always has an account to
 * go on with. They share the accounts world, where used refresh tokens and sent phone codes are
 * kept.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {knownBearerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'
import {readToken, signToken} from '../http/tokens'
import {
  type Account,
  accountByEmail,
  accountByPhone,
  isFresh,
} from './accountsWorld'
import {accountOfProvider, isProvider} from './providers'

const REFRESH_SECONDS = 90 * 24 * 60 * 60

export const Authentication = v.object({
  type: v.string(),
  credentials: v.record(v.string(), v.nullish(v.string())),
})
const SignIn = v.object({authentication: Authentication})

type Credentials = v.InferOutput<typeof Authentication>['credentials']

export function sessionOf(
  backend: Backend,
  account: Account,
  accessSeconds = backend.world.accounts.accessSeconds,
) {
  // `iat` keeps its milliseconds as a fraction, while `exp` is rounded down: 1000.5 plus 3600
  // seconds gives 4600.
  const iat = backend.now().getTime() / 1000
  const token = (kind: 'access' | 'refresh', seconds: number) =>
    signToken({kind, uid: account.id, iat, exp: Math.floor(iat + seconds)})
  return {
    userId: account.id,
    accessToken: token('access', accessSeconds),
    refreshToken: token('refresh', REFRESH_SECONDS),
  }
}

function accountOfRefresh(backend: Backend, credentials: Credentials): Account {
  const {accounts, takesRefreshTokensOnce, usedRefreshTokens} =
    backend.world.accounts
  const token = credentials.refreshToken ?? ''
  const claims = readToken(token)
  const account = accounts.get(claims?.uid ?? '')
  const isUsedUp = takesRefreshTokensOnce && usedRefreshTokens.has(token)
  const isGood =
    claims?.kind === 'refresh' &&
    claims.exp * 1000 > backend.now().getTime() &&
    account?.status === 'active' &&
    !isUsedUp
  if (!isGood) throw new Refusal(401, 'auth.3', 'Expired refresh token')
  // Recorded whether or not `takesRefreshTokensOnce` is on, so switching it on also refuses tokens
  // used earlier.
  usedRefreshTokens.add(token)
  return account
}

function accountOfPassword(
  backend: Backend,
  credentials: Credentials,
): Account {
  const account = accountByEmail(
    backend.world.accounts,
    credentials.email ?? '',
  )
  if (!account) throw new Refusal(404, 'usr.6', 'User not found')
  // The first half matters for accounts without a password: with none sent either, both sides
  // would be undefined and count as equal.
  if (!account.password || account.password !== credentials.password) {
    throw new Refusal(401, 'usr.7', 'Invalid password')
  }
  return account
}

function accountOfPhone(backend: Backend, credentials: Credentials): Account {
  const {phoneCodes} = backend.world.accounts
  const number = credentials.phone ?? ''
  const sent = phoneCodes.get(number)
  if (!isFresh(sent, backend.now()) || sent.code !== credentials.code) {
    throw new Refusal(401, 'usr.1', 'Invalid code')
  }
  const account = accountByPhone(backend.world.accounts, number)
  if (!account) throw new Refusal(404, 'usr.6', 'User not found')
  // The code goes only once an account is found. After a 404 it is still there for `signUp`, which
  // asks for a fresh code too.
  phoneCodes.delete(number)
  account.phone = {number, verified: true}
  return account
}

function accountFor(
  backend: Backend,
  type: string,
  credentials: Credentials,
): Account {
  if (type === 'refresh') return accountOfRefresh(backend, credentials)
  if (type === 'email' || type === 'password') {
    return accountOfPassword(backend, credentials)
  }
  if (type === 'phone') return accountOfPhone(backend, credentials)
  if (isProvider(type)) {
    return accountOfProvider(
      backend.world.accounts,
      type,
      credentials.providerToken ?? '',
    )
  }
  throw new Refusal(400, 'usr.9', 'Unknown way to sign in')
}

export const sessions: Area = (app, backend) => {
  app.post('/api/v1/sessions', async request => {
    knownBearerOf(request)
    const {authentication} = read(SignIn, request.body)
    const {type, credentials} = authentication
    const account = accountFor(backend, type, credentials)
    const {excludedUntil} = account
    // This comes after the credentials are checked, so a refused player has already spent the
    // phone code. An exclusion that ends exactly now no longer blocks.
    if (excludedUntil && excludedUntil > backend.now()) {
      throw new Refusal(403, 'usr.82', 'This player has excluded themselves')
    }
    return {...sessionOf(backend, account), location: null}
  })
}
