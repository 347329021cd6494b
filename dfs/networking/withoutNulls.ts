/**
 * GraphQL says null for each field that has no value, and the library's records leave it
 * out, so that defaults apply. The given answer itself is changed: nobody else has it yet.
 */
export function withoutNulls<T>(answer: T): T {
  if (typeof answer !== 'object' || answer === null) return answer
  const fields = answer as Record<string, unknown>
  for (const name of Object.keys(fields)) {
    if (fields[name] === null) fields[name] = undefined
    else withoutNulls(fields[name])
  }
  return answer
}
