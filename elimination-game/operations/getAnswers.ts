import type {EliminationAnswer} from '../store/records'
import {setAnswers} from '../store/slices/answer'
import {store} from '../store/store'
import {GetAnswers} from './documents'
import {fetchGraphQL} from './fetchGraphQL'

export async function getAnswers(
  contestId: string,
  entryId: string,
): Promise<void> {
  const result = await fetchGraphQL<{getAnswers?: EliminationAnswer[] | null}>({
    query: GetAnswers,
    operationName: 'getAnswers',
    variables: {contestId, entryId},
  })
  const answers = result?.data?.getAnswers
  if (answers?.length) store.dispatch(setAnswers({answers}))
}
