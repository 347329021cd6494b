import {refreshExpiredSession} from '@app/loading/refreshExpiredSession'
import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {useEffect, useState} from 'react'

const NONE = {accessToken: '', refreshToken: ''}

/** The tokens for a web page of ours, read again whenever the trigger changes. */
export function useGetTokens(trigger?: unknown) {
  const [tokens, setTokens] = useState(NONE)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger asks
  useEffect(() => {
    start(async () => {
      await refreshExpiredSession()
      // Both at once: each renewal brings another pair, and a refresh token may count once.
      const {accessToken, refreshToken} = session.now() ?? NONE
      setTokens({accessToken, refreshToken})
    })
  }, [trigger])

  return tokens
}
