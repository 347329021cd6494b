/** Neither null nor missing. */
export function isDefined<Value>(value: Value): value is NonNullable<Value> {
  return value !== null && value !== undefined
}

/**
 * Zero, false and an empty text are not nil; they are values.
 */
export function isNil(value: unknown): value is null | undefined {
  return !isDefined(value)
}
