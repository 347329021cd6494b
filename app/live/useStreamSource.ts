import {useRedux} from '@app/store'
import {useCurrentConfig} from './useCurrentConfig'

/**
 * Where the golf streams are and the tokens that open them. The stream
 * component doesn't follow a change of address: give it the key.
 */
export function useStreamSource() {
  const tokens = useRedux(state => state.token)
  const {api, groupSSEUrl, contestSSEUrl} =
    useCurrentConfig()?.defaults?.urls ?? {}
  return {
    ...tokens,
    apiUrl: api,
    groupServiceUrl: groupSSEUrl,
    contestServiceUrl: contestSSEUrl,
    key: [api, groupSSEUrl, contestSSEUrl].join(' '),
  }
}
