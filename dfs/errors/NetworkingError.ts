export type NetworkingErrorDetails = {
  name?: string
  message?: string
  /** The server's code, such as "core.11"; the generic failure has the number 2. */
  errorCode?: string | number
  statusCode?: number
}

/** Nobody but the server sends these with a body. */
const PLAIN_REFUSALS = [400, 403, 404]

/** A failure of the fantasy side; its code selects the texts that explain it. */
export class NetworkingError extends Error {
  readonly errorCode?: string | number
  readonly statusCode?: number

  constructor({name, message, errorCode, statusCode}: NetworkingErrorDetails) {
    super(message)
    this.name = name ?? 'NetworkingError'
    this.errorCode = errorCode
    this.statusCode = statusCode
  }

  /**
   * The server itself said no, and would say so again. A gateway that tires of waiting answers
   * with a 4xx too, but without the server's code; and a 401 may only need a new token.
   */
  get isRefusal(): boolean {
    const {statusCode = 0, errorCode} = this
    if (statusCode < 400 || statusCode >= 500 || statusCode === 401)
      return false
    return !!errorCode || PLAIN_REFUSALS.includes(statusCode)
  }
}
