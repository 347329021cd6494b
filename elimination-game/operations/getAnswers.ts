/*
 * Reads the picks of one entry and prepares them for `land`; nothing reaches the store until that
 * calls `put`.
 */
import unionBy from 'lodash/unionBy'
import type {EliminationAnswer} from '../store/records'
import {setAnswers} from '../store/slices/answer'
import {store} from '../store/store'
import {GetAnswers} from './documents'
import {fetchGraphQL} from './fetchGraphQL'
import type {Landing} from './land'

export async function getAnswers(
  contestId: string,
  entryId: string,
): Promise<Landing> {
  const {getAnswers: answers} = await fetchGraphQL<{
    getAnswers?: EliminationAnswer[]
  }>({
    query: GetAnswers,
    operationName: 'getAnswers',
    variables: {contestId, entryId},
  })
  return landAnswers(answers)
}

/** No pick is ever taken back: an answer that leaves one out is an old one. */
export const landAnswers = (given: EliminationAnswer[] = []): Landing => ({
  records: given,
  put(newest) {
    if (given.length === 0) return
    const {answers} = store.getState().answer
    // `unionBy` keeps the first of two records with the same `_id`, so the newest go before the
    // stored ones. If a1 is given and a2 is stored, both remain.
    store.dispatch(
      setAnswers({answers: unionBy(newest(given), answers, '_id')}),
    )
  },
})
