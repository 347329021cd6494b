import {createHmac, randomUUID, timingSafeEqual} from 'node:crypto'

/**
 * Signs what this development server hands out. It protects nothing real, and
 * it is fixed so that the committed anonymous token stays good.
 */
const KEY = 'pelto-local-development'

type TokenKind = 'anonymous' | 'access' | 'refresh'

export type Claims = {
  kind: TokenKind
  uid?: string
  /** Seconds since the epoch. */
  iat: number
  exp: number
}

const encode = (value: unknown) =>
  Buffer.from(JSON.stringify(value)).toString('base64url')

const signature = (text: string) =>
  createHmac('sha256', KEY).update(text).digest('base64url')

export function signToken(claims: Claims): string {
  const text = `${encode({alg: 'HS256', typ: 'JWT'})}.${encode({
    ...claims,
    // Two tokens of one second still differ.
    jti: randomUUID(),
  })}`
  return `${text}.${signature(text)}`
}

/** Nothing when the token wasn't signed here. An expired one is still read. */
export function readToken(token: string): Claims | undefined {
  const [header, payload, given, ...rest] = token.split('.')
  if (!header || !payload || !given || rest.length > 0) return undefined
  const right = Buffer.from(signature(`${header}.${payload}`))
  const actual = Buffer.from(given)
  if (right.length !== actual.length || !timingSafeEqual(right, actual)) {
    return undefined
  }
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims
}
