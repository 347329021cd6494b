import type {FastifyRequest} from 'fastify'
import type {Account} from '../accounts/accountsWorld'
import type {Backend} from '../Backend'
import {Refusal} from './Refusal'
import {type Claims, readToken} from './tokens'

const bearerText = (request: FastifyRequest) =>
  request.headers.authorization?.replace(/^Bearer /i, '').trim()

/** Signing in takes any token that was ever good, also an expired one. */
export function knownBearerOf(request: FastifyRequest): Claims {
  const token = bearerText(request)
  if (!token) throw new Refusal(401, 'core.2', 'Missing access token')
  const claims = readToken(token)
  if (!claims) throw new Refusal(401, 'core.3', 'Unreadable access token')
  if (claims.kind === 'refresh') {
    throw new Refusal(401, 'core.9', 'A refresh token opens nothing')
  }
  return claims
}

/** The token of a request, checked; every refusal has its own code. */
export function bearerOf(backend: Backend, request: FastifyRequest): Claims {
  const claims = knownBearerOf(request)
  const {accessRevokedAt} = backend.world.accounts
  const expired = claims.exp * 1000 <= backend.now().getTime()
  const revoked =
    claims.kind === 'access' && Math.round(claims.iat * 1000) < accessRevokedAt
  if (expired || revoked) {
    throw new Refusal(401, 'core.1', 'Token expired', 'core.11')
  }
  return claims
}

/** The signed-in player, or nobody when the anonymous token came. */
export function visitorOf(
  backend: Backend,
  request: FastifyRequest,
): Account | undefined {
  const {uid} = bearerOf(backend, request)
  if (!uid) return undefined
  const account = backend.world.accounts.accounts.get(uid)
  if (!account || account.status === 'deleted') {
    throw new Refusal(401, 'core.11', 'This account is gone')
  }
  return account
}

export function playerOf(backend: Backend, request: FastifyRequest): Account {
  const account = visitorOf(backend, request)
  if (!account) throw new Refusal(403, 'core.4', 'Sign in first')
  return account
}

/** For paths that name a user: players reach only themselves. */
export function ownerOf(backend: Backend, request: FastifyRequest): Account {
  const player = playerOf(backend, request)
  const {userId} = request.params as {userId?: string}
  if (userId !== player.id) {
    throw new Refusal(403, 'core.4', 'That is another player')
  }
  return player
}

export function administratorOf(
  backend: Backend,
  request: FastifyRequest,
): Account {
  const player = playerOf(backend, request)
  if (!player.roles.includes('admin')) {
    throw new Refusal(403, 'core.4', 'Administrators only')
  }
  return player
}

/** Who sent a request, for the log: never the token itself. */
export function senderOf(request: FastifyRequest): string {
  const token = bearerText(request)
  if (!token) return 'nobody'
  const claims = readToken(token)
  if (!claims) return 'unreadable token'
  return claims.uid ? `${claims.kind} ${claims.uid}` : claims.kind
}
