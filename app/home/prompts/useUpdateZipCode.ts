/*
 * Gives a component a function that sends a zip code and stores it once the backend confirms it.
 * Its promise carries no result.
 */
import {configNow} from '@app/config/configNow'
import {isValidUSZip} from '@app/domain/validation'
import {useGolfDispatch} from '@app/store'
import {updateUserZipCode} from '@app/store/documents/player'
import {setUserZipCode} from '@app/store/slices/user'
import {askGraphQL} from '@app/store/thunks/askGraphQL'

type Answer = {updateUserZipCode?: {zipCode?: {success?: boolean}}}

export function useUpdateZipCode() {
  const dispatch = useGolfDispatch()
  return {
    async updateZipCode(zipCode: string): Promise<void> {
      // An invalid code ends here without a request, and the caller's promise still resolves.
      if (!isValidUSZip(zipCode)) return
      const answer = await askGraphQL<Answer>(
        configNow()?.defaults?.urls?.clientBackend ?? '',
        {
          query: updateUserZipCode,
          operationName: 'updateUserZipCode',
          variables: {zipCode},
        },
      )
      // Must be exactly true: an answer with a part missing leaves the stored code alone.
      if (answer.updateUserZipCode?.zipCode?.success === true) {
        dispatch(setUserZipCode({zipCode}))
      }
    },
  }
}
