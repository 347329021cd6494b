import {useConfigOnceThere} from '@app/config/useConfigOnceThere'
import {useRedux} from '@app/store'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'

/**
 * Where the golf streams are and the token that opens them. The stream
 * component doesn't follow a change of address: give it the key.
 */
export function useStreamSource() {
  const {accessToken, refreshToken, anonToken} = useRedux(state => state.token)
  const tokenManager = managers.get('tokenManager')
  const {freshAccessToken} = managers.get('networkingManager')
  const {groupSSEUrl, contestSSEUrl} =
    useConfigOnceThere()?.defaults?.urls ?? {}

  // The store knows only tokens that somebody has read since the launch.
  const hasSession = !!accessToken
  useEffect(() => {
    if (!hasSession) return
    start(tokenManager.getRefreshToken())
    start(tokenManager.getAnonToken())
  }, [hasSession, tokenManager])

  return {
    isSignedIn: hasSession && !!refreshToken && !!anonToken,
    accessToken,
    freshAccessToken,
    groupServiceUrl: groupSSEUrl,
    contestServiceUrl: contestSSEUrl,
    key: [groupSSEUrl, contestSSEUrl].join(' '),
  }
}
