/** For a read, which asks again after a failure: what a use case resolved to, unless that is one. */
export function answered<Result extends {error?: unknown}>(
  result: Result,
): Exclude<Result, {error: Error}> {
  if (result.error) throw result.error
  return result as Exclude<Result, {error: Error}>
}
