import {NetworkingError} from './NetworkingError'

/** Nobody but the server sends these with a body. */
const PLAIN_REFUSALS = [400, 401, 403, 404]

/**
 * The server itself said no, so nothing was booked. After any other failure an entry
 * or a payment may have been: a gateway that tires of waiting answers with a 4xx too,
 * but without the server's code.
 */
export function wasRefused(failure: unknown): boolean {
  if (!(failure instanceof NetworkingError)) return false
  const {statusCode = 0, errorCode} = failure
  if (statusCode < 400 || statusCode >= 500) return false
  return !!errorCode || PLAIN_REFUSALS.includes(statusCode)
}
