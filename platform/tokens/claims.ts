import {clock} from '@platform/clock'

export type TokenClaims = {exp?: number; uid?: string} & Record<string, unknown>

const ALPHABET =
  'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'

/** Base64url without padding, or plain base64: tokens come in both. */
function decodeBytes(text: string): Uint8Array {
  const clean = text.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '')
  const bytes: number[] = []
  let buffer = 0
  let bits = 0
  for (const character of clean) {
    const value = ALPHABET.indexOf(character)
    if (value < 0) throw new Error('Not base64url')
    buffer = ((buffer << 6) | value) & 0xffffff
    bits += 6
    if (bits >= 8) {
      bits -= 8
      bytes.push((buffer >> bits) & 0xff)
    }
  }
  return Uint8Array.from(bytes)
}

/** What a bearer token says of itself; nothing when it can't be read. */
export function readClaims(
  token: string | null | undefined,
): TokenClaims | undefined {
  try {
    const payload = (token ?? '').replace(/^Bearer /i, '').split('.')[1]
    if (!payload) return undefined
    const claims: unknown = JSON.parse(
      new TextDecoder().decode(decodeBytes(payload)),
    )
    return claims && typeof claims === 'object'
      ? (claims as TokenClaims)
      : undefined
  } catch {
    return undefined
  }
}

/** So long before its end a token counts as ended, in milliseconds. */
const MARGIN = 60_000

/** A token without an end never ends, one that can't be read has ended. */
export function expiresSoon(
  token: string | null | undefined,
  {margin = MARGIN, now = clock.now()} = {},
): boolean {
  const claims = readClaims(token)
  if (!claims) return true
  const end = Number(claims.exp) * 1000
  return !!end && now + margin > end
}

/** Only one that says when it ends can be known to have ended. */
export const hasEnded = (token: string | null | undefined): boolean =>
  Number(readClaims(token)?.exp) * 1000 < clock.now()
