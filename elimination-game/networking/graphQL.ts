import get from 'lodash/get'
import {ERROR_CODES, HTTP_METHODS, NETWORK_ERRORS, STATUS_CODES} from './codes'
import {request} from './request'
import {refreshAccessToken} from './tokens'

export type GraphQLData = {
  operationName: string
  query: string
  variables?: Record<string, unknown>
}

export type GraphQLResult<Data> = {data?: Data; errors?: unknown[]}

/** Some gateways report an expired token inside a successful answer. */
const isTokenExpired = (result: unknown) =>
  get(result, 'errors[0].extensions.serverError.statusCode') ===
    STATUS_CODES.NOT_AUTHORIZED ||
  get(result, 'error.errorCode') === ERROR_CODES.JWT_EXPIRED

/** The caller reads the answer's `data`, and its `errors` if it wants to. */
export async function graphQL<Data>({
  url,
  data,
  headers,
}: {
  url: string
  data?: Partial<GraphQLData>
  headers?: Record<string, string>
}): Promise<GraphQLResult<Data> | null> {
  if (!data) throw new Error(NETWORK_ERRORS.GRAPHQL_DATA)
  const {operationName, query, variables} = data
  if (!operationName) throw new Error(NETWORK_ERRORS.GRAPHQL_OPERATION_NAME)
  if (!query) throw new Error(NETWORK_ERRORS.GRAPHQL_QUERY)

  const send = (given?: Record<string, string>) =>
    request({
      method: HTTP_METHODS.post,
      methodData: {
        url,
        data: {operationName, query, variables},
        headers: given,
      },
    })
  let result = await send(headers)
  if (isTokenExpired(result)) {
    const token = await refreshAccessToken()
    if (!token) throw new Error(NETWORK_ERRORS.REFRESH_TOKEN_FAILED)
    result = await send({...headers, Authorization: `Bearer ${token}`})
    if (isTokenExpired(result)) throw new Error(NETWORK_ERRORS.INVALID_TOKEN)
  }
  return result as GraphQLResult<Data> | null
}
