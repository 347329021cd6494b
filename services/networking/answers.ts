/*
 * Turns an HTTP answer into the result that golf callers get. `toResult` returns the body of a
 * success, with paging information added when the headers carry it, and leaves other statuses to
 * `refusal`, which packs them under `error`. Neither throws for a refused request.
 */
import {isRecord, type Answer as PlainAnswer} from '@platform/http/answers'
import type {GolfServiceResult} from '@services/shared/results'

export type Answer = PlainAnswer & {headers: Record<string, unknown>}

/** The part of the HTTP client that the golf side uses. */
export type HttpSender = {
  request(request: {
    url: string
    method: string
    params?: Record<string, unknown>
    data?: unknown
    headers: Record<string, string>
    timeout?: number
    validateStatus: () => boolean
  }): Promise<Answer>
}

export function toResult<Body extends object>(
  answer: Answer,
): GolfServiceResult<Body> {
  const {status, data, headers} = answer
  if (status < 200 || status > 299) return refusal(answer)
  // Callers look for `error` in whatever comes.
  if (!data) return {} as Partial<Body>
  // The header holds text, so `'false'` still passes the check below and becomes `hasMoreResults:
  // false`; without the header there is no `_metadata`.
  const more = headers['pagination-hasmoreresults']
  if (!more || !isRecord(data)) return data as Partial<Body>
  return {
    ...data,
    _metadata: {hasMoreResults: more === 'true'},
  } as unknown as Partial<Body>
}

function refusal<Body extends object>({
  status,
  data,
}: Answer): GolfServiceResult<Body> {
  const {code, message} = isRecord(data) ? data : {}
  // Absent or empty details leave no key behind: a 500 without a body gives `{error: {statusCode:
  // 500}}`.
  const error = {
    statusCode: status,
    ...(code ? {errorCode: String(code)} : undefined),
    ...(message ? {errorMessage: String(message)} : undefined),
  }
  return {error} as GolfServiceResult<Body>
}
