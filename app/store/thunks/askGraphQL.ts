import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import isEmpty from 'lodash/isEmpty'

/** The answer's `data`; its fields are missing where the server has failed. Rejects without any. */
export async function askGraphQL<Data extends object>(
  url: string,
  request: {query: string; operationName: string; variables?: object},
): Promise<Partial<Data>> {
  const answer = await answered(
    managers.get('networkingManager').graphQL<Data>({url, data: request}),
  )
  const {data, errors = []} = answer
  if (!data || (errors.length > 0 && isEmpty(data))) {
    throw new Error(errors[0]?.message ?? 'The answer holds no data')
  }
  return data
}
