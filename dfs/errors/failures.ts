import {NetworkingError} from '@dfs/errors/NetworkingError'
import {crashReporter} from '@platform/crashReporter'

function genericError(): NetworkingError {
  return new NetworkingError({
    name: 'Server Error',
    message: 'Something went wrong. Please try again later.',
    errorCode: 2,
  })
}

/** What a use case returns in place of a failure that it caught. */
export function handleNetworkError(failure: unknown): {error: Error} {
  const error = failure instanceof Error ? failure : genericError()
  // Anything else may be a whole answer, which must not reach the reporter.
  const message = typeof failure === 'string' ? failure : error.message
  crashReporter.recordError({name: error.name, message, stack: error.stack})
  return {error}
}

export function crashlyticsSetUserIdAndLoginStatus(
  userId: string | null | undefined,
): void {
  crashReporter.setUserId(userId ?? '')
  crashReporter.setAttribute('isLoggedIn', userId ? 'true' : 'false')
}
