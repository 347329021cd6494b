import {useLayoutEffect} from 'react'
import {
  setAccessToken,
  setAnonToken,
  setRefreshToken,
} from '../store/slices/auth'
import {store} from '../store/store'

export type HostTokens = {
  accessToken: string | null | undefined
  anonToken: string | null | undefined
  refreshToken: string | null | undefined
}

/** Takes over the host's tokens. Nobody plays on with those of a player who has left. */
export function useTokenManagement({
  accessToken,
  anonToken,
  refreshToken,
}: HostTokens): void {
  // Ahead of all effects inside: they ask for data with these.
  useLayoutEffect(() => {
    store.dispatch(setAccessToken({accessToken: accessToken ?? ''}))
  }, [accessToken])
  useLayoutEffect(() => {
    if (anonToken) store.dispatch(setAnonToken({anonToken}))
  }, [anonToken])
  useLayoutEffect(() => {
    store.dispatch(setRefreshToken({refreshToken: refreshToken ?? ''}))
  }, [refreshToken])
}
