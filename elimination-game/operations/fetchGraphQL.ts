import {selectConfig} from '../config/useGetConfig'
import {
  type GraphQLData,
  type GraphQLResult,
  graphQL,
} from '../networking/graphQL'
import {getAccessToken} from '../networking/tokens'
import {store} from '../store/store'

export const gameConfig = () => selectConfig(store.getState())

/** Rejects when the player's token or the server fails. */
export async function sendGraphQL<Data>(
  data: GraphQLData,
): Promise<GraphQLResult<Data> | null> {
  const url = gameConfig().urls?.clientBackend
  if (!url) return null
  const token = await getAccessToken()
  return graphQL<Data>({
    url: `${url}/graphql`,
    data,
    headers: {Authorization: `Bearer ${token}`},
  })
}

/** For what is read: a failure is nothing, and the next live event asks again. */
export async function fetchGraphQL<Data>(
  data: GraphQLData,
): Promise<GraphQLResult<Data> | null> {
  return sendGraphQL<Data>(data).catch(() => null)
}
