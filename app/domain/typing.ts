/**
 * Type guards for unknown values: empty arrays and texts fail the length checks, arrays pass as
 * objects, and the items' types go unchecked.
 */
export const TypingUtil = {
  isArray: (value: unknown): value is unknown[] => Array.isArray(value),

  isArrayWithLength: <Item>(value: unknown): value is Item[] =>
    Array.isArray(value) && value.length > 0,

  isStringWithLength: (value: unknown): value is string =>
    typeof value === 'string' && value.length > 0,

  isNonNullDefinedObject: (value: unknown): value is object =>
    typeof value === 'object' && value !== null,
}
