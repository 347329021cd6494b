import {NetworkingError} from './NetworkingError'

const REFUSALS: readonly unknown[] = [400, 401, 403, 404]

/**
 * The server itself said no, so nothing was booked. After any other failure an entry
 * or a payment may have been.
 */
export const wasRefused = (failure: unknown): boolean =>
  failure instanceof NetworkingError && REFUSALS.includes(failure.statusCode)
