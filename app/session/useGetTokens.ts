import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useEffect, useState} from 'react'

/** The tokens for a web page of ours, read again whenever the trigger changes. */
export function useGetTokens(trigger?: unknown) {
  const tokenManager = managers.get('tokenManager')
  const [tokens, setTokens] = useState<{
    accessToken: string | null
    refreshToken: string | null
  }>({accessToken: '', refreshToken: ''})

  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger asks
  useEffect(() => {
    start(async () => {
      const accessToken = await tokenManager.getAccessToken()
      const refreshToken = await tokenManager.getRefreshToken()
      setTokens({accessToken, refreshToken})
    })
  }, [tokenManager, trigger])

  return tokens
}
