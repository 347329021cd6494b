/**
 * Both checks look for null and undefined alone, so 0, "" and false count as defined.
 */
export function isDefined<T>(value: T): value is NonNullable<T> {
  return value !== null && value !== undefined
}

export function isNil(value: unknown): value is null | undefined {
  return value === null || value === undefined
}
