import {NetworkingError} from './NetworkingError'

/**
 * The server did nothing of what it was asked for. After any other failure an entry or a
 * payment may have been booked.
 */
export const wasRefused = (failure: unknown): boolean =>
  failure instanceof NetworkingError &&
  (failure.isRefusal || failure.statusCode === 401)
