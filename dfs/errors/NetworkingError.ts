export type NetworkingErrorDetails = {
  name?: string
  message?: string
  /** The server's code, such as "core.11"; the generic failure has the number 2. */
  errorCode?: string | number
  statusCode?: number
}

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
}
