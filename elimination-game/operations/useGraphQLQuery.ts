// No screen uses it.

import {useRead} from '@platform/reads/useRead'
import type {GraphQLData, GraphQLResult} from '../networking/graphQL'
import {sendGraphQL} from './fetchGraphQL'

/** An operation whose answer is shared, by its name and its variables' values. */
export const useGraphQLQuery = <Data>({
  query,
  variables,
  operationName,
  enabled = true,
  onComplete,
}: GraphQLData & {
  enabled?: boolean
  onComplete?: (result: GraphQLResult<Data>) => void
}) =>
  useRead({
    key: enabled
      ? ['live game', operationName, ...Object.values(variables ?? {})]
      : undefined,
    ask: () => sendGraphQL<Data>({query, variables, operationName}),
    take: result => result && onComplete?.(result),
  })
