import {useStoreSelector} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'
import {useCallback} from 'react'

export const useIsSignedIn = () => !!useStoreSelector(selectAccessToken)

/** Runs the first action for a signed-in player, else the second one. */
export function useExecuteIfAuthedElseFallback() {
  const isSignedIn = useIsSignedIn()
  return useCallback(
    (action: () => unknown, fallback?: () => unknown) => {
      if (isSignedIn) action()
      else fallback?.()
    },
    [isSignedIn],
  )
}
