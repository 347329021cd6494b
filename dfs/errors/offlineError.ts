import {network} from '@platform/network'
import {NetworkingError} from './NetworkingError'

/**
 * For a press that moves money: read before anything is sent, since a failure after that
 * leaves it open whether the server has booked it. Nothing while the device is online.
 */
export async function offlineError(): Promise<Error | undefined> {
  const {isConnected} = await network.fetch()
  if (isConnected !== false) return
  return new NetworkingError({
    message: 'No internet connection.',
    errorCode: 'localErrors.noConnection',
  })
}
