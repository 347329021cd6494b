import {network} from '@platform/network'
import type {ServiceError} from './results'

/** Read before something is sent. Nothing while the device is online. */
export async function offlineError(): Promise<ServiceError | undefined> {
  const {isConnected} = await network.fetch()
  return isConnected === false ? {errorCode: 'core.14'} : undefined
}

/** What to tell of a request that got no answer. */
export const lostError = async (): Promise<ServiceError> =>
  (await offlineError()) ?? {}
