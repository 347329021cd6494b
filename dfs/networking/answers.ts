/*
 * Decides what a server's answer means: a body to return or an error to throw. bodyOf reads the
 * pagination headers, folds them into the body and then judges GraphQL answers by their shape and
 * others by status. graphQLError is for the caller that finds errors inside a GraphQL body.
 */
import {STATUS_CODES} from '@dfs/constants/networking'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {
  isPage,
  isRecord,
  type Answer as PlainAnswer,
  type UnknownRecord,
} from '@platform/http/answers'
import {GENERIC_FAILURE} from './failures'

export type Pagination = {
  hasMoreResults?: boolean
  page?: string
  count?: string
}

/** What of an answer decides its meaning. */
export type Answer = PlainAnswer & {headers?: object}

/** Of a server that tells why it didn't do what was asked. */
const isExplained = (status: number) =>
  (status >= 400 && status < 500) || status === STATUS_CODES.SERVER_ERROR

const SUCCESS_STATUSES: readonly number[] = [
  STATUS_CODES.SUCCESS_OK,
  STATUS_CODES.SUCCESS_CREATED,
  STATUS_CODES.SUCCESS_NO_CONTENT,
]

/** What an answer brings, or the failure that it tells. */
export function bodyOf(response?: Answer): unknown {
  // Runs first because the steps below read the response's headers and data.
  if (!response || isPage(response)) throw new NetworkingError(GENERIC_FAILURE)
  const {status} = response
  const body = withPagination(response.data, paginationOf(response))
  // A GraphQL answer passes even with a failing status, so its caller has to look at errors.
  if (isGraphQL(response) || SUCCESS_STATUSES.includes(status)) return body
  if (isExplained(status) && isRecord(body)) {
    // A status inside the body beats the HTTP one: 409 in the body of a 400 gives statusCode 409.
    throw new NetworkingError({
      name: 'Server Error',
      message: body.message as string | undefined,
      errorCode: body.code as string | undefined,
      statusCode: (body.status as number | undefined) ?? status,
    })
  }
  throw new NetworkingError(GENERIC_FAILURE)
}

export function paginationOf(response: Answer): Pagination {
  const hasMoreResults = header(response, 'pagination-hasmoreresults')
  const page = header(response, 'pagination-page')
  const count = header(response, 'pagination-count')
  // A header of "false" still yields hasMoreResults: false; a missing header leaves the key out.
  return {
    ...(hasMoreResults && {hasMoreResults: hasMoreResults === 'true'}),
    ...(page && {page}),
    ...(count && {count}),
  }
}

/** Such an answer tells its failures itself, whatever its status. */
export function isGraphQL(response: Answer): boolean {
  const {data} = response
  return (
    header(response, 'is-graphql') === 'true' &&
    isRecord(data) &&
    ('data' in data || 'errors' in data)
  )
}

function header({headers}: Answer, name: string): string | undefined {
  // The lookup is exact, so header names must arrive in lower case.
  const value = (headers as UnknownRecord | undefined)?.[name]
  return value ? String(value) : undefined
}

function withPagination(body: unknown, pagination: Pagination): unknown {
  // Without pagination the body keeps its shape. A list with page "3" becomes {data: list,
  // _metadata: {page: "3"}}, a record is copied with _metadata added, and text loses the
  // pagination.
  if (Object.keys(pagination).length === 0) return body
  if (Array.isArray(body)) return {data: body, _metadata: pagination}
  return isRecord(body) ? {...body, _metadata: pagination} : body
}

export function graphQLError(errors: unknown): NetworkingError {
  // The first error alone is told; whatever it lacks is filled with the defaults below.
  const first: unknown = Array.isArray(errors) ? errors[0] : undefined
  const {message, extensions}: UnknownRecord = isRecord(first) ? first : {}
  const {code, status}: UnknownRecord = isRecord(extensions) ? extensions : {}
  return new NetworkingError({
    name: 'GraphQL Server Error',
    message: (message as string | undefined) || 'Client Backend Error',
    errorCode: (code as string | undefined) || 'clientBackend.1',
    statusCode: (status as number | undefined) || 500,
  })
}
