/**
 * Stores the player's zip code, asks whether to prompt for a rating, and records one.
 */
export const updateUserZipCode = `mutation updateUserZipCode($zipCode: String!) {
  updateUserZipCode(zipCode: $zipCode)
}`

export const showPromptForRate = `query showPromptForRate {
  User {
    rateAppDetails {
      showPromptForRate
    }
  }
}`

export const userRatedApp = `mutation userRatedApp {
  userRatedApp
}`
