import {setupDeeplink} from '@app/links/fantasyLinks'
import {setDfsAuth} from '@app/session/setDfsAuth'
import {store} from '@app/store'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {start} from '@platform/async/start'
import {useEffect} from 'react'

/** Starts the fantasy library. It draws nothing. */
export function FantasySide() {
  // First of all: its first request goes out before it has a token of its own.
  useEffect(() => {
    const {anonToken} = store.getState().token
    setDfsAuth({anonToken, accessToken: null, refreshToken: null})
  }, [])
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
