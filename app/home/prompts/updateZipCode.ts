/*
 * Sends a zip code to the backend and copies it into the user's state once the backend reports
 * success. What askGraphQL throws passes through to the caller, which lets ZipCodeModal try again.
 */
import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {updateUserZipCode} from '@app/store/documents/player'
import {setUserZipCode} from '@app/store/slices/user'
import {askGraphQL} from '@app/store/thunks/askGraphQL'

type Answer = {updateUserZipCode?: {zipCode?: {success?: boolean}}}

export const updateZipCode =
  (zipCode: string): GolfThunk =>
  async dispatch => {
    const answer = await askGraphQL<Answer>(
      configNow()?.defaults?.urls?.clientBackend ?? '',
      {
        query: updateUserZipCode,
        operationName: 'updateUserZipCode',
        variables: {zipCode},
      },
    )
    if (answer.updateUserZipCode?.zipCode?.success === true) {
      dispatch(setUserZipCode({zipCode}))
    }
  }
