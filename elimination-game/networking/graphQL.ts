/*
 * Sends one GraphQL operation as a POST through `request`, once it is sure to have a name and a
 * query, and hands back the answer's body.
 */
import {HTTP_METHODS, NETWORK_ERRORS} from './codes'
import {isTokenExpired, request} from './request'

export type GraphQLData = {
  operationName: string
  query: string
  variables?: Record<string, unknown>
}

export type GraphQLResult<Data> = {data?: Data; errors?: unknown[]}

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
  // These checks throw before anything is sent, and an empty string counts as missing too.
  if (!data) throw new Error(NETWORK_ERRORS.GRAPHQL_DATA)
  const {operationName, query, variables} = data
  if (!operationName) throw new Error(NETWORK_ERRORS.GRAPHQL_OPERATION_NAME)
  if (!query) throw new Error(NETWORK_ERRORS.GRAPHQL_QUERY)

  const result = await request({
    method: HTTP_METHODS.post,
    methodData: {url, data: {operationName, query, variables}, headers},
  })
  // An expired token reported under status 200 doesn't make `request` throw, so one that is still
  // refused at the end is caught here.
  if (isTokenExpired(result)) throw new Error(NETWORK_ERRORS.INVALID_TOKEN)
  return result as GraphQLResult<Data> | null
}
