import {useGolfDispatch, useRedux} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {keepPreviousData, useQuery, useQueryClient} from '@tanstack/react-query'
import {useEffect, useEffectEvent} from 'react'
import {readAccessToken} from './readAccessToken'

/**
 * The player is signed in for as long as this holds a token. A further attempt reads
 * again what hasn't been read yet.
 */
export function useAccessToken(attempt: number) {
  const queryClient = useQueryClient()
  const dispatch = useGolfDispatch()
  const tokenManager = managers.get('tokenManager')
  const userManager = managers.get('userManager')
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

  const {data, isPending, refetch} = useQuery({
    queryKey: [QueryKeys.accessToken, ...oldTokens],
    async queryFn() {
      // The tokens can be read also when earlier ones can't be taken over.
      await tokenManager.init().catch(() => {})
      return readAccessToken({tokenManager, userManager})
    },
    networkMode: 'always',
    placeholderData: keepPreviousData,
  })

  const readAgain = useEffectEvent(async () => {
    if (!isPending) return
    // Or the new read would join the one that hangs.
    await queryClient.cancelQueries({queryKey: [QueryKeys.accessToken]})
    await refetch()
  })
  useEffect(() => {
    if (attempt > 0) start(readAgain())
  }, [attempt])

  return {token: data ?? null, isLoading: isPending}
}
