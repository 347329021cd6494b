export type AppleAccount = {user: string; identityToken: string | null}

export type AppleSignIn = {
  /** Rejects when the player cancels. */
  logIn(options: {scopes: ('email' | 'fullName')[]}): Promise<AppleAccount>
  /** Whether the player still lets this app use that account. */
  isAuthorized(user: string): Promise<boolean>
}
