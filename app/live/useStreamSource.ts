import {useConfigOnceThere} from '@app/config/useConfigOnceThere'
import {useSession} from '@platform/session/useSession'
import {managers} from '@services/registry/managers'

/**
 * Where the golf streams are and the token that opens them. The stream
 * component doesn't follow a change of address: give it the key.
 */
export function useStreamSource() {
  const accessToken = useSession()?.accessToken
  const {freshAccessToken} = managers.get('networkingManager')
  const {groupSSEUrl, contestSSEUrl} =
    useConfigOnceThere()?.defaults?.urls ?? {}

  return {
    isSignedIn: !!accessToken,
    accessToken,
    freshAccessToken,
    groupServiceUrl: groupSSEUrl,
    contestServiceUrl: contestSSEUrl,
    key: [groupSSEUrl, contestSSEUrl].join(' '),
  }
}
