import {useRedux} from '@app/store'
import {setDfsAuth} from '@dfs/store/host'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'

/** Keeps the fantasy side signed in as the golf side is. */
export function useSetupDFSTokens(): void {
  const tokenManager = managers.get('tokenManager')
  const user = useRedux(state => state.user)
  const newestToken = useRedux(state => state.token.accessToken)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a renewed session counts for both sides
  useEffect(() => {
    let isCurrent = true
    start(async () => {
      const refreshToken = await tokenManager.getRefreshToken()
      const accessToken = await tokenManager.getAccessToken()
      const anonToken = await tokenManager.getAnonToken()
      // Signed out meanwhile: these tokens are nobody's.
      if (isCurrent) setDfsAuth({accessToken, anonToken, refreshToken, user})
    })
    return () => {
      isCurrent = false
    }
  }, [tokenManager, user, newestToken])
}
