import {setupDeeplink} from '@app/links/fantasyLinks'
import {setDfsAuth} from '@dfs/store/host'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'

/** Starts the fantasy library. It draws nothing. */
export function FantasySide() {
  const tokenManager = managers.get('tokenManager')
  // First of all: its first request goes out before it has a token of its own.
  // The store's copy won't do, since the sign-out of a first launch empties it.
  useEffect(() => {
    start(async () => {
      const anonToken = await tokenManager.getAnonToken()
      setDfsAuth({anonToken, accessToken: null, refreshToken: null})
    })
  }, [tokenManager])
  const {hasConfiguration} = useBootstrap()
  const {shareFriendReferral} = useShareFriendReferral()

  useEffect(
    () => setupDeeplink(() => start(shareFriendReferral)),
    [shareFriendReferral],
  )

  // Only the configuration says where the rest is to be had.
  return hasConfiguration && <FirstLoad />
}

function FirstLoad(): null {
  useLoadAppData()
  return null
}
