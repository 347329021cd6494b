/*
 * Sends the token of a location check to the server and then sets a flag in the settings, which
 * stops later calls before they reach the network. Without a token or a signed-in account nothing
 * is sent.
 */
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {store, useAppDispatch} from '@dfs/store'
import {selectAccessToken, selectHasSavedLocation} from '@dfs/store/selectors'
import {setSavedXpointLocation} from '@dfs/store/slices/settings'
import {useCallback} from 'react'
import {useUserService} from '../useService'

/** Tells the server once where the account was first used. */
export function useSaveLocation() {
  const userService = useUserService()
  const dispatch = useAppDispatch()

  const saveLocation = useCallback(
    async ({xpointToken}: {xpointToken?: string}): Promise<void> => {
      // Read when called and not when drawn, so a sign-in or a saved flag since the last drawing
      // counts.
      const state = store.getState()
      if (!xpointToken || !selectAccessToken(state)) return
      if (selectHasSavedLocation(state)) return
      try {
        await userService.saveLocation({xpointToken})
      } catch (failure) {
        // The server refusing because it has a place already is as good as success. After any
        // other failure the flag stays unset, so a later call tries again.
        const isSaved =
          failure instanceof NetworkingError &&
          failure.errorCode === ErrorCodesEnum.INITIAL_LOCATION_SET
        if (!isSaved) {
          handleNetworkError(failure)
          return
        }
      }
      dispatch(setSavedXpointLocation())
    },
    [userService, dispatch],
  )
  return {saveLocation}
}
