import {handleNetworkError} from '@dfs/errors/failures'
import {GivenUpError} from '@dfs/errors/GivenUpError'
import {type DependencyList, useCallback, useState} from 'react'

/**
 * An action that resolves to `{error}` where it would reject, and whether it is
 * under way. A request that its caller gave up is no failure. The callback changes only
 * with the dependencies, so that screens may name it among those of their effects.
 */
export function useAsyncCallback<Given extends unknown[], Result>(
  action: (...given: Given) => Promise<Result>,
  dependencies: DependencyList,
) {
  const [isLoading, setIsLoading] = useState(false)

  const run = async (...given: Given) => {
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
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are checked where the caller names them
  return [useCallback(run, dependencies), isLoading] as const
}
