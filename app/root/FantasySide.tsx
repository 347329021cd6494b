import {setupDeeplink} from '@app/links/fantasyLinks'
import {setDfsAuth} from '@app/session/setDfsAuth'
import {store} from '@app/store'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {useLaunchService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useEffect, useRef} from 'react'

/** Starts the fantasy library, and loads what it shows first. It draws nothing. */
export function FantasySide(): null {
  // First of all: its first request goes out before it has a token of its own.
  useEffect(() => {
    const {anonToken} = store.getState().token
    setDfsAuth({anonToken, accessToken: null, refreshToken: null})
  }, [])
  useBootstrap()
  const launchService = useLaunchService()
  const {loadAppData} = useLoadAppData()
  const {shareFriendReferral} = useShareFriendReferral()

  const actions = useRef({loadAppData, shareFriendReferral})
  useEffect(() => {
    actions.current = {loadAppData, shareFriendReferral}
  })
  useEffect(() => {
    setupDeeplink(() => start(actions.current.shareFriendReferral))
    start(async () => {
      // The link that opened the app may ask for another configuration; the
      // start-up above keeps it as soon as it is read.
      await launchService.getLaunchURL().catch(() => {})
      await actions.current.loadAppData()
    })
  }, [launchService])
  return null
}
