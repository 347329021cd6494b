type Said = {statusCode?: number; errorCode?: string | number}

/** Nobody but the server itself says these, also without telling why. */
const PLAIN = [400, 401, 403, 404]
/** The session may be renewed, the rush may be over. */
const MAY_PASS = [401, 408, 429]

/** What the server said, as the errors of fantasy and the answers of golf carry it. */
const saidBy = (failure: unknown): Said => (failure ?? {}) as Said

/**
 * For what is sent: the server clearly did nothing of it. After any other failure an entry or a
 * payment may have been booked. A gateway that tires of waiting answers with a 4xx too, but
 * without the server's code.
 */
export function wasRefused(failure: unknown): boolean {
  const {statusCode = 0, errorCode} = saidBy(failure)
  if (statusCode < 400 || statusCode >= 500) return false
  return !!errorCode || PLAIN.includes(statusCode)
}

/** For what is read: the server would say the same again, so asking once more is useless. */
export const isFinal = (failure: unknown): boolean =>
  wasRefused(failure) && !MAY_PASS.includes(saidBy(failure).statusCode ?? 0)
