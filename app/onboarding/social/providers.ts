import {appleSignIn} from '@platform/appleSignIn'
import {facebook} from '@platform/facebook'
import {googleSignIn} from '@platform/googleSignIn'
import {readClaims} from '@platform/tokens/claims'

export type Provider = 'google' | 'apple' | 'facebook'

/** What a sign-in or a new account needs of the player's outside account. */
export type ProviderAccount = {
  type: Provider
  providerToken: string
  emailAddress?: string
}

/** Rejects when the player cancels, and where Google's services are missing. */
export async function GoogleSocialLogin() {
  // Else it takes the last account without asking, which may be another player's.
  await googleSignIn.signOut()
  await googleSignIn.hasPlayServices()
  return googleSignIn.signIn()
}

/** Nothing when Apple no longer vouches for the player; rejects on cancelling. */
export async function AppleSocialLogin() {
  const account = await appleSignIn.logIn({scopes: ['email', 'fullName']})
  return (await appleSignIn.isAuthorized(account.user)) ? account : undefined
}

/** The access token; null when the player cancels. */
export async function FacebookSocialLogin(): Promise<string | null> {
  const {isCancelled} = await facebook.logIn(['public_profile', 'email'])
  return isCancelled ? null : facebook.currentAccessToken()
}

/** Hands the account's e-mail address on, where there is one to read. */
export async function GetFacebookInfo<Result>(
  accessToken: string,
  use: (accessToken: string, emailAddress?: string) => Result,
): Promise<Result> {
  return use(accessToken, await facebook.email().catch(() => undefined))
}

/** "unusable" is an account without what this app needs of it. */
export type ProviderAnswer = ProviderAccount | 'cancelled' | 'unusable'

async function googleAccount(): Promise<ProviderAnswer> {
  const {idToken, user} = await GoogleSocialLogin()
  if (!idToken) throw new Error('Google gave no token')
  return {type: 'google', providerToken: idToken, emailAddress: user.email}
}

async function appleAccount(): Promise<ProviderAnswer> {
  const providerToken = (await AppleSocialLogin())?.identityToken
  if (!providerToken) return 'unusable'
  const claims = readClaims(providerToken)
  if (!claims) throw new Error('Apple’s identity token can’t be read')
  const {email} = claims
  const emailAddress = typeof email === 'string' ? email : undefined
  return {type: 'apple', providerToken, emailAddress}
}

async function facebookAccount(): Promise<ProviderAnswer> {
  const accessToken = await FacebookSocialLogin()
  if (!accessToken) return 'cancelled'
  return GetFacebookInfo(accessToken, (providerToken, emailAddress) =>
    emailAddress ? {type: 'facebook', providerToken, emailAddress} : 'unusable',
  )
}

/** Has the provider ask the player. Google and Apple reject on cancelling. */
export const accountWith: Record<Provider, () => Promise<ProviderAnswer>> = {
  google: googleAccount,
  apple: appleAccount,
  facebook: facebookAccount,
}
