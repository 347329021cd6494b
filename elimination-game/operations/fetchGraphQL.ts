import {selectConfig} from '../config/useGetConfig'
import {NETWORK_ERRORS} from '../networking/codes'
import {
  type GraphQLData,
  type GraphQLResult,
  graphQL,
} from '../networking/graphQL'
import {store} from '../store/store'

export const gameConfig = () => selectConfig(store.getState())

/** Rejects when the player's token or the server fails. */
export async function sendGraphQL<Data>(
  data: GraphQLData,
): Promise<GraphQLResult<Data> | null> {
  const url = gameConfig().urls?.clientBackend
  if (!url) return null
  return graphQL<Data>({url: `${url}/graphql`, data})
}

/** The answer's data; an answer without any is a failure. */
export async function fetchGraphQL<Data>(data: GraphQLData): Promise<Data> {
  const result = await sendGraphQL<Data>(data)
  if (!result?.data) throw new Error(NETWORK_ERRORS.SOMETHING_WENT_WRONG)
  return result.data
}
