import {Refusal} from '../http/Refusal'
import {type Account, type AccountsWorld, accountByEmail} from './accountsWorld'

const PROVIDERS = ['google', 'apple', 'facebook'] as const
export type Provider = (typeof PROVIDERS)[number]

export const isProvider = (type: string): type is Provider =>
  PROVIDERS.some(provider => provider === type)

export const identityOf = (provider: Provider, token: string) =>
  `${provider}:${token}`

/** The address that a provider vouches for, when its token names one. */
export function emailInToken(token: string): string | undefined {
  const payload = token.split('.')[1]
  if (payload) {
    try {
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString())
      if (typeof claims?.email === 'string') return claims.email
    } catch {
      // Not a JWT: a plain text may still hold the address.
    }
  }
  return token.match(/[^\s:]+@[^\s:]+\.\w+/)?.[0]
}

/**
 * Whoever signed up with this identity, or whose account has the e-mail
 * address that the provider vouches for: an account made by an invite is opened
 * that way.
 */
export function accountOfProvider(
  world: AccountsWorld,
  provider: Provider,
  token: string,
): Account {
  const identity = identityOf(provider, token)
  const email = emailInToken(token)
  const account =
    [...world.accounts.values()].find(
      ({identities, status}) =>
        status === 'active' && identities.includes(identity),
    ) ?? (email ? accountByEmail(world, email) : undefined)
  if (!account || !token) throw new Refusal(404, 'usr.6', 'User not found')
  return account
}
