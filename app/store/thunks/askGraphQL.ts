import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

/** The answer's `data`; its fields are missing where the server refuses. */
export async function askGraphQL<Data extends object>(
  url: string,
  request: {query: string; operationName: string; variables?: object},
): Promise<Partial<Data>> {
  const answer = await answered(
    managers.get('networkingManager').graphQL<Data>({url, data: request}),
  )
  return answer?.data ?? {}
}
