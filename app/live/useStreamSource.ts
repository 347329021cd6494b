import {useRedux} from '@app/store'
import {start} from '@platform/async/start'
import {useManager} from '@services/registry/ManagersProvider'
import {useEffect} from 'react'
import {useCurrentConfig} from './useCurrentConfig'

/**
 * Where the golf streams are and the tokens that open them. The stream
 * component doesn't follow a change of address: give it the key.
 */
export function useStreamSource() {
  const tokens = useRedux(state => state.token)
  const tokenManager = useManager({manager: 'tokenManager'})
  const {api, groupSSEUrl, contestSSEUrl} =
    useCurrentConfig()?.defaults?.urls ?? {}

  // The store knows only tokens that somebody has read since the launch.
  const isSignedIn = !!tokens.accessToken
  useEffect(() => {
    if (!isSignedIn) return
    start(tokenManager.getRefreshToken())
    start(tokenManager.getAnonToken())
  }, [isSignedIn, tokenManager])

  return {
    ...tokens,
    apiUrl: api,
    groupServiceUrl: groupSSEUrl,
    contestServiceUrl: contestSSEUrl,
    key: [api, groupSSEUrl, contestSSEUrl].join(' '),
  }
}
