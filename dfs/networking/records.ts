export type UnknownRecord = Record<string, unknown>

/** A JSON record: neither a list, nor text such as an error page, nor nothing. */
export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
