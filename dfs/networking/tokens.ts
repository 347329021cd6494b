import {clock} from '@platform/clock'
import {
  expiresSoon,
  readClaims,
  type TokenClaims,
} from '@platform/tokens/claims'

type Token = {token: string | null | undefined}
/** Milliseconds before the token's end that already count as its end. */
type Threshold = {threshold?: number}

export function parseJwt({token}: Token): TokenClaims | null {
  return readClaims(token) ?? null
}

/** One without a time of expiry never counts as expired. */
export function isTokenExpired({
  token,
  threshold = 0,
}: Token & Threshold): boolean {
  return expiresSoon(token, {margin: threshold})
}

/**
 * In milliseconds; negative once the time has passed, 0 for an unreadable token and
 * no number for one that never expires.
 */
export function timeToTokenExpiration({
  token,
  threshold = 0,
}: Token & Threshold): number {
  const claims = parseJwt({token})
  if (!claims) return 0
  if (typeof claims.exp !== 'number') return Number.NaN
  return claims.exp * 1000 - clock.now() - threshold
}
