import type {GolfServiceResult} from './results'

/** The session may be renewed, the rush may be over. */
const MAY_PASS = [401, 408, 429]

/**
 * A refusal is an answer and stands. A server in trouble hasn't answered yet, so this
 * rejects as it does without a connection, and whoever keeps asking goes on.
 */
export async function answered<Result extends GolfServiceResult>(
  asking: Promise<Result>,
): Promise<Result> {
  const result = await asking
  const status = result.error?.statusCode ?? 0
  if (status >= 500 || MAY_PASS.includes(status)) {
    throw new Error(`The server is in trouble (status ${status})`)
  }
  return result
}
