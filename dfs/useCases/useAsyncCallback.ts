import {handleNetworkError} from '@dfs/errors/failures'
import {GivenUpError} from '@dfs/errors/GivenUpError'
import {useCallback, useState} from 'react'

/**
 * An action that resolves to `{error}` where it would reject, and whether it is
 * under way. A request that its caller gave up is no failure. Give it a memoised
 * action: the callback changes only with it, so that screens may name it among the
 * dependencies of their effects.
 */
export function useAsyncCallback<Given extends unknown[], Result>(
  action: (...given: Given) => Promise<Result>,
) {
  const [isLoading, setIsLoading] = useState(false)

  const run = useCallback(
    async (...given: Given) => {
      setIsLoading(true)
      try {
        return await action(...given)
      } catch (failure) {
        // Whoever gave it up reads nothing else of the result.
        if (failure instanceof GivenUpError) return {error: null} as Result
        return handleNetworkError(failure)
      } finally {
        setIsLoading(false)
      }
    },
    [action],
  )
  return [run, isLoading] as const
}
