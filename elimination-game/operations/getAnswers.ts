import unionBy from 'lodash/unionBy'
import type {EliminationAnswer} from '../store/records'
import {setAnswers} from '../store/slices/answer'
import {store} from '../store/store'
import {beginRead} from './beginRead'
import {GetAnswers} from './documents'
import {fetchGraphQL} from './fetchGraphQL'
import type {Landing} from './land'

export async function getAnswers(
  contestId: string,
  entryId: string,
): Promise<Landing> {
  const read = beginRead()
  const {getAnswers: answers} = await fetchGraphQL<{
    getAnswers?: EliminationAnswer[]
  }>({
    query: GetAnswers,
    operationName: 'getAnswers',
    variables: {contestId, entryId},
  })
  return () => keepAnswers(read.newest(answers))
}

/** No pick is ever taken back: an answer that leaves one out is an old one. */
export function keepAnswers(newest: EliminationAnswer[]): void {
  if (newest.length === 0) return
  const {answers} = store.getState().answer
  store.dispatch(setAnswers({answers: unionBy(newest, answers, '_id')}))
}
