import {NetworkingError} from '@dfs/errors/NetworkingError'
import {GENERIC_FAILURE} from '@dfs/networking/failures'
import {crashReporter} from '@platform/crashReporter'
import {PlayerLeftError} from './PlayerLeftError'

/** What a use case returns in place of a failure that it caught. */
export function handleNetworkError(failure: unknown): {error: Error} {
  const error =
    failure instanceof Error
      ? failure
      : new NetworkingError({...GENERIC_FAILURE, name: 'Server Error'})
  // Whoever signs out while something is read has broken nothing.
  if (error instanceof PlayerLeftError) return {error}
  // Anything else may be a whole answer, which must not reach the reporter.
  const message = typeof failure === 'string' ? failure : error.message
  crashReporter.recordError({name: error.name, message, stack: error.stack})
  return {error}
}
