import {NetworkingError} from '@dfs/errors/NetworkingError'
import {segment} from '@platform/http/segment'
import {GENERIC_FAILURE} from './failures'

/**
 * A request's path; every value put into it stays inside its own part of it:
 * path`/api/v2/contests/${contestId}`.
 */
export function path(
  parts: TemplateStringsArray,
  ...values: (string | number | null | undefined)[]
): string {
  try {
    return parts.reduce(
      (whole, part, index) => whole + segment(values[index - 1] ?? '') + part,
    )
  } catch {
    throw new NetworkingError(GENERIC_FAILURE)
  }
}
