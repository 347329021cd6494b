import merge from 'lodash/merge'

/** Texts that only the published file holds. */
const PUBLISHED_ONLY = {
  errorMessaging: {
    customErrors: {
      gmailWarning: {
        content:
          'Gmail may sort our message into Promotions or Spam. Please look there for your code.',
      },
    },
  },
  progressiveElimination: {
    lobbyTile: {reserveYourEntry: 'RESERVE YOUR ENTRY'},
  },
}

/**
 * The app takes the published file in place of its built-in texts, so the file
 * holds all of them.
 */
export async function fantasyTexts(): Promise<object> {
  const {en} = await import('@dfs/i18n/en')
  return merge({}, en, PUBLISHED_ONLY)
}

export async function golfTexts(): Promise<object> {
  const {en} = await import('@app/strings')
  return en
}
