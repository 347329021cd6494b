import {handleNetworkError} from '@dfs/errors/failures'
import {appleSignIn} from '@platform/appleSignIn'
import {facebook} from '@platform/facebook'
import {googleSignIn} from '@platform/googleSignIn'

type Token = string | null | undefined

async function appleToken(): Promise<Token> {
  const {user, identityToken} = await appleSignIn.logIn({scopes: ['email']})
  return (await appleSignIn.isAuthorized(user)) ? identityToken : null
}

async function googleToken(): Promise<Token> {
  // Else it takes the last account without asking.
  await googleSignIn.signOut()
  await googleSignIn.hasPlayServices()
  return (await googleSignIn.signIn()).idToken
}

async function facebookToken(): Promise<Token> {
  facebook.logOut()
  const permissions = ['public_profile', 'email']
  const {isCancelled} = await facebook.logIn(permissions, 'enabled')
  return isCancelled ? null : facebook.currentAccessToken()
}

/** These two fail when the player cancels. */
const orNothing = async (ask: () => Promise<Token>) =>
  ask().catch(failure => {
    handleNetworkError(failure)
    return null
  })

/** What a provider says of the player; nothing when the player changed their mind. */
export async function providerToken(method: string): Promise<Token> {
  switch (method) {
    case 'apple':
      return orNothing(appleToken)
    case 'google':
      return orNothing(googleToken)
    case 'facebook':
      return facebookToken()
  }
}
