// No screen uses it.

import {useRead} from '@platform/reads/useRead'
import type {GraphQLData, GraphQLResult} from '../networking/graphQL'
import {sendGraphQL} from './fetchGraphQL'
import {LIVE_GAME} from './readGame'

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
      ? [LIVE_GAME, operationName, ...Object.values(variables ?? {})]
      : undefined,
    ask: () => sendGraphQL<Data>({query, variables, operationName}),
    take: result => result && onComplete?.(result),
  })
