/*
 * Signs in through Expo's Apple module and keeps its types from the callers: scopes come in as
 * plain names, and only the user and the identity token go back.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'
import type {AppleSignIn} from './types'

const SCOPES = {
  email: AppleAuthenticationScope.EMAIL,
  fullName: AppleAuthenticationScope.FULL_NAME,
}

/** Only iPhones have it. */
export const appleSignIn: AppleSignIn = {
  async logIn({scopes}) {
    const {user, identityToken} = await signInAsync({
      requestedScopes: scopes.map(scope => SCOPES[scope]),
    })
    return {user, identityToken}
  },

  async isAuthorized(user) {
    const state = await getCredentialStateAsync(user)
    // Any other state, such as revoked, counts as no.
    return state === AppleAuthenticationCredentialState.AUTHORIZED
  },
}
