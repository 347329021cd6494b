/**
 * The back-end says no. It reaches the app as `{code, message, status}`; the
 * app finds its text by the code.
 */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 500,
    readonly code: string,
    message: string,
    /** The elimination game reads its reason there. */
    readonly errorCodeId?: string,
  ) {
    super(message)
  }

  body() {
    const {code, message, status, errorCodeId} = this
    return {code, message, status, ...(errorCodeId && {errorCodeId})}
  }
}

export const notFound = (what: string, code = 'core.7') =>
  new Refusal(404, code, `${what} not found`)
