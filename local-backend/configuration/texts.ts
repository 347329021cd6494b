type Texts = {[key: string]: string | Texts}

/** What only the published file says. */
const PUBLISHED_ONLY = {
  errorMessaging: {
    customErrors: {
      gmailWarning: {
        content:
          'Gmail may sort our message into Promotions or Spam. Please look there for your code.',
      },
    },
  },
  progressiveElimination: {lobbyTile: {reserveYourEntry: 'RESERVE YOUR ENTRY'}},
} satisfies Texts

// The app takes the published file in place of its built-in texts, so a file
// with these few alone would leave it without words: none is better until the
// whole tree can be published.
export const fantasyTexts = async (): Promise<Texts | undefined> =>
  PUBLISHED_ONLY && undefined

export const golfTexts = async (): Promise<Texts> => ({})
