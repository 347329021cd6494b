import {useGolfDispatch, useRedux} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {useManager} from '@services/registry/ManagersProvider'
import {QueryKeys} from '@services/shared/enums'
import {keepPreviousData, useQuery} from '@tanstack/react-query'
import {useEffect} from 'react'
import {readAccessToken} from './readAccessToken'

/** The player is signed in for as long as this holds a token. */
export function useAccessToken(enabled: boolean) {
  const dispatch = useGolfDispatch()
  const tokenManager = useManager({manager: 'tokenManager'})
  const userManager = useManager({manager: 'userManager'})
  const {accessToken, refreshToken, oldAccessToken, oldRefreshToken} = useRedux(
    state => state.authentication,
  )

  useEffect(() => {
    if (!accessToken || !refreshToken) return
    dispatch(setOldTokens({accessToken, refreshToken}))
    dispatch(clearTokens())
  }, [dispatch, accessToken, refreshToken])

  const {data, isPending, isSuccess} = useQuery({
    queryKey: [QueryKeys.accessToken, oldAccessToken, oldRefreshToken],
    queryFn: () => readAccessToken({tokenManager, userManager}),
    enabled,
    networkMode: 'always',
    placeholderData: keepPreviousData,
  })
  return {token: data ?? null, isLoading: !enabled || isPending, isSuccess}
}
