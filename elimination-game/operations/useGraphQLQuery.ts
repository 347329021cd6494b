// No screen uses it.

import {QueryClient, useQuery} from '@tanstack/react-query'
import type {GraphQLData, GraphQLResult} from '../networking/graphQL'
import {sendGraphQL} from './fetchGraphQL'

/** Passed by hand: the host's screens inside the game's surroundings keep theirs. */
const queries = new QueryClient({
  defaultOptions: {queries: {retry: false, refetchOnWindowFocus: false}},
})

/** An operation whose answer is kept, by its name and its variables' values. */
export function useGraphQLQuery<Data>({
  query,
  variables,
  operationName,
  enabled = true,
  onComplete,
}: GraphQLData & {
  enabled?: boolean
  onComplete?: (result: GraphQLResult<Data>) => void
}) {
  return useQuery(
    {
      queryKey: [operationName, ...Object.values(variables ?? {})],
      enabled,
      async queryFn() {
        const result = await sendGraphQL<Data>({
          query,
          variables,
          operationName,
        })
        if (result) onComplete?.(result)
        return result
      },
    },
    queries,
  )
}
