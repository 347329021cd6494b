/*
 * Checks what becomes of a caught failure: an `Error` comes back as the same object, while
 * anything else gives way to a generic `NetworkingError`.
 */
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {desk} from '@platform/recorder'
import {handleNetworkError} from './failures'

test('a caught failure is recorded and becomes a result', () => {
  const failure = new NetworkingError({message: 'No', errorCode: 'core.11'})
  expect(handleNetworkError(failure).error).toBe(failure)
  expect(desk.calls.at(-1)).toMatchObject({
    operation: 'recordError',
    details: {message: 'No'},
  })

  const {error} = handleNetworkError({accessToken: 'secret'})
  expect(error).toBeInstanceOf(NetworkingError)
  expect(error).toMatchObject({
    name: 'Server Error',
    message: 'Something went wrong. Please try again later.',
    errorCode: 2,
  })
  // Searches every recorded call, since the thrown object must not leak through any of them.
  expect(JSON.stringify(desk.calls)).not.toContain('secret')
})
