import type {GolfServiceResult, ServiceError} from './results'

/** The session may be renewed, the rush may be over. */
const MAY_PASS = [401, 408, 429]

/** The server said no: whoever keeps asking ends here. */
export class RefusedError extends Error {
  readonly isRefusal = true

  constructor(readonly refusal: ServiceError) {
    super(`The server refused (status ${refusal.statusCode})`)
  }
}

/**
 * What the server answers. Rejects when it refuses, and as without a connection when it is in
 * trouble: then it hasn't answered yet.
 */
export async function answered<Result extends GolfServiceResult>(
  asking: Promise<Result>,
): Promise<Exclude<Result, {error: ServiceError}>> {
  const result = await asking
  const {error} = result
  if (!error) return result as Exclude<Result, {error: ServiceError}>
  const status = error.statusCode ?? 0
  if (status < 400 || status >= 500 || MAY_PASS.includes(status)) {
    throw new Error(`The server is in trouble (status ${status})`)
  }
  throw new RefusedError(error)
}
