/** What a server said, whatever its status. */
export type Answer = {status: number; data?: unknown}

export type UnknownRecord = Record<string, unknown>

/** A JSON record: neither a list, nor text such as a page, nor nothing. */
export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/**
 * Networks, firewalls and gateways answer with pages of their own, under any
 * status. Such a page says nothing of what was asked.
 */
export const isPage = ({data}: Answer): boolean =>
  typeof data === 'string' && /^\s*</.test(data)

const REFUSALS = [400, 401, 403, 404]

/** Whether the API itself said no; it always tells why by a code. */
export const isRefusal = ({status, data}: Answer): boolean =>
  REFUSALS.includes(status) && isRecord(data) && !!data.code
