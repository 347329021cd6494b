import {isRecord} from '@platform/http/answers'
import {failedResponse, type HttpResponse} from '@platform/http/client'
import omitBy from 'lodash/omitBy'
import {client} from './client'
import {LOGOUT_ERROR_CODES, NETWORK_ERRORS, STATUS_CODES} from './codes'

export type GameRequest = {
  method: string
  methodData: {
    url: string
    data?: unknown
    params?: Record<string, unknown>
    headers?: Record<string, string>
  }
}

/**
 * The answer's body. A failure that isn't one of `NETWORK_ERRORS` holds the request
 * with its token, so it may be caught, but never logged.
 */
export async function request({
  method,
  methodData,
}: GameRequest): Promise<unknown> {
  let response: HttpResponse
  try {
    response = await client.request(
      omitBy({method, ...methodData}, value => value === undefined),
    )
  } catch (error) {
    throw failureOf(error)
  }
  return resultOf(response)
}

function failureOf(error: unknown): unknown {
  const response = failedResponse(error)
  if (!response) return error
  const {data, status} = response
  if (isRecord(data) && LOGOUT_ERROR_CODES.includes(data.code)) {
    return new Error(NETWORK_ERRORS.INVALID_TOKEN)
  }
  return status in NETWORK_ERRORS
    ? new Error(NETWORK_ERRORS[status as 400])
    : error
}

function resultOf(response: HttpResponse | undefined): unknown {
  if (!response) throw new Error(NETWORK_ERRORS.SOMETHING_WENT_WRONG)
  const {status, data: body, headers} = response
  if (isRecord(body)) {
    const metadata = pagingOf(headers)
    if (metadata) body.metadata = metadata

    const {data, errors} = body
    if (Array.isArray(errors) && data !== undefined) {
      return errors.length > 0 ? {data, errors} : body
    }
  }
  if (status === STATUS_CODES.SUCCESS_NO_CONTENT) return null
  if (
    status === STATUS_CODES.SUCCESS_OK ||
    status === STATUS_CODES.SUCCESS_CREATED
  ) {
    return body
  }
  throw new Error(NETWORK_ERRORS.SOMETHING_WENT_WRONG)
}

function pagingOf(headers: HttpResponse['headers']) {
  const hasMore = headers['pagination-hasmoreresults']
  const page = headers['pagination-page']
  const count = headers['pagination-count']
  if (!hasMore && !page && !count) return undefined
  return {
    ...(hasMore && {hasMoreResults: hasMore === 'true'}),
    ...(page && {page}),
    ...(count && {count}),
  }
}
