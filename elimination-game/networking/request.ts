/*
 * Sends the game's HTTP requests with the player's token and turns the answer into a body or a
 * thrown error. `request` starts a renewal on the side, lets `asPlayer` supply the token and deal
 * with a refusal, and passes the final response to `resultOf`, which judges the status and adds
 * paging details. `isTokenExpired` decides what counts as a refusal, here and in `graphQL`.
 */
import {start} from '@platform/async/start'
import {isRecord} from '@platform/http/answers'
import {asPlayer} from '@platform/http/asPlayer'
import type {HttpResponse} from '@platform/http/client'
import {session} from '@platform/session'
import get from 'lodash/get'
import {client} from './client'
import {
  ERROR_CODES,
  LOGOUT_ERROR_CODES,
  NETWORK_ERRORS,
  STATUS_CODES,
} from './codes'
import {sendRenewal} from './tokens'

export type GameRequest = {
  method: string
  methodData: {
    url: string
    data?: unknown
    params?: Record<string, unknown>
    headers?: Record<string, string>
  }
}

/** Some gateways report it inside a successful answer. */
export const isTokenExpired = (body: unknown): boolean =>
  get(body, 'errorCodeId') === ERROR_CODES.JWT_EXPIRED ||
  get(body, 'error.errorCode') === ERROR_CODES.JWT_EXPIRED ||
  get(body, 'errors[0].extensions.serverError.statusCode') ===
    STATUS_CODES.NOT_AUTHORIZED

/** The answer's body, asked for as the player. */
export async function request({
  method,
  methodData: {headers, ...rest},
}: GameRequest): Promise<unknown> {
  // Nobody waits for a new token while the old one still counts: a round is over soon.
  start(session.freshAccessToken(sendRenewal))
  const response = await asPlayer<HttpResponse>({
    send: token => {
      if (!token) throw new Error(NETWORK_ERRORS.MISSING_ACCESS_TOKEN)
      return client.request({
        method,
        ...rest,
        headers: {...headers, Authorization: `Bearer ${token}`},
        // Lets failed statuses resolve as well, so that a 401's body can be checked for an expired
        // token and `resultOf` can choose the message.
        validateStatus: () => true,
      })
    },
    isTokenRefused: ({data}) => isTokenExpired(data),
    renew: sendRenewal,
  })
  return resultOf(response)
}

function resultOf({status, data: body, headers}: HttpResponse): unknown {
  if (status >= 400) {
    // A bad-token code outweighs the status: a 400 with `core.8` reads `Invalid token`, a 401 with
    // `core.4` reads `Not authorized`.
    const isBadToken = isRecord(body) && LOGOUT_ERROR_CODES.includes(body.code)
    throw new Error(
      isBadToken
        ? NETWORK_ERRORS.INVALID_TOKEN
        : (NETWORK_ERRORS[status as 400] ??
            NETWORK_ERRORS.SOMETHING_WENT_WRONG),
    )
  }
  if (isRecord(body)) {
    const metadata = pagingOf(headers)
    if (metadata) body.metadata = metadata

    const {data, errors} = body
    if (Array.isArray(errors) && data !== undefined) {
      // With errors beside its data the answer shrinks to these two fields, and even the metadata
      // just added is dropped; an empty list leaves the body whole.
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

/**
 * Header values are text, so page '2' stays a string, while 'false' is still truthy and gives
 * `hasMoreResults: false`. An absent header leaves its key out.
 */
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
