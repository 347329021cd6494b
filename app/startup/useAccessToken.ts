import {useGolfDispatch, useRedux} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {useManager} from '@services/registry/ManagersProvider'
import {QueryKeys} from '@services/shared/enums'
import {keepPreviousData, useQuery} from '@tanstack/react-query'
import {useEffect} from 'react'
import {readAccessToken} from './readAccessToken'

/** The player is signed in for as long as this holds a token. */
export function useAccessToken() {
  const dispatch = useGolfDispatch()
  const tokenManager = useManager({manager: 'tokenManager'})
  const userManager = useManager({manager: 'userManager'})
  const [accessToken, refreshToken, ...oldTokens] = useRedux(
    ({authentication: kept}) =>
      [
        kept.accessToken,
        kept.refreshToken,
        kept.oldAccessToken,
        kept.oldRefreshToken,
      ].map(token => token ?? null),
  )

  useEffect(() => {
    if (!accessToken || !refreshToken) return
    dispatch(setOldTokens({accessToken, refreshToken}))
    dispatch(clearTokens())
  }, [dispatch, accessToken, refreshToken])

  const {data, isPending} = useQuery({
    queryKey: [QueryKeys.accessToken, ...oldTokens],
    async queryFn() {
      // The tokens can be read also when earlier ones can't be taken over.
      await tokenManager.init().catch(() => {})
      return readAccessToken({tokenManager, userManager})
    },
    networkMode: 'always',
    placeholderData: keepPreviousData,
  })
  return {token: data ?? null, isLoading: isPending}
}
