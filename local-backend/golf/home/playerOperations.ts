/*
 * Keeps what players answer to the app's prompts in their `details`, and decides whether to ask
 * for a rating. Zip code and coordinates go through `remember`; having rated is a separate flag,
 * which `userRatedApp` sets and `showPromptForRate` reads.
 */
import type {Backend} from '../../Backend'
import type {GraphQLRequest} from '../../graphql/operations'
import {playerOf} from '../../http/bearer'
import {addGolfOperations, textIn} from '../graphql/golfOperations'

/** What the app tells about a player from its prompts. */
export function addPlayerOperations(backend: Backend): void {
  const remember = ({request}: GraphQLRequest, answers: object) => {
    const {details} = playerOf(backend, request)
    // Merged, so that a zip code stays when coordinates follow; the same answer given again
    // replaces the earlier one.
    details.onboarding = {...(details.onboarding ?? {}), ...answers}
  }

  addGolfOperations(backend, {
    updateUserZipCode: asked => {
      const zipCode = textIn(asked.variables, 'zipCode')
      // `12345` and `12345-6789` pass. `1234` doesn't, and then nothing is stored and an earlier
      // zip code stays.
      const success = /^\d{5}(-\d{4})?$/.test(zipCode)
      if (success) remember(asked, {zipCode})
      return {updateUserZipCode: {zipCode: {success}}}
    },

    updateUserLocationCoordinates: asked => {
      remember(asked, {coordinates: asked.variables.coordinates})
      return {updateUserLocationCoordinates: {success: true}}
    },

    showPromptForRate: ({request}) => {
      const {details} = playerOf(backend, request)
      const {asksForRating} = backend.world.golf
      const showPromptForRate = asksForRating && !details.hasRatedApp
      return {User: {rateAppDetails: {showPromptForRate}}}
    },

    userRatedApp: ({request}) => {
      playerOf(backend, request).details.hasRatedApp = true
      return {userRatedApp: true}
    },
  })
}
