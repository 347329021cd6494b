/*
 * Sends one pick and turns the answer into a Landing: the answer records and a put that writes to
 * the store. Nothing is stored here; tapPick passes the promise to land.
 */
import type {EliminationAnswer} from '../store/records'
import {updateEntryStatus} from '../store/slices/entries'
import {store} from '../store/store'
import {SubmitAnswer} from './documents'
import {fetchGraphQL} from './fetchGraphQL'
import {landAnswers} from './getAnswers'
import type {Landing} from './land'

type Answer = {
  submitAnswer?: {
    updatedEntry?: {entryStatus?: string}
    newAnswers?: EliminationAnswer[]
  }
}

/** The player's pick; the same one may be sent again. What comes back are all so far. */
export async function submitEntryAnswer(
  contestId: string,
  entryId: string,
  questionId: string,
  choiceId: string,
): Promise<Landing> {
  const {submitAnswer} = await fetchGraphQL<Answer>({
    query: SubmitAnswer,
    operationName: 'submitAnswer',
    variables: {contestId, entryId, questionId, choiceId},
  })
  // tapPick relies on this error: without it an empty answer would end its tries.
  if (!submitAnswer) throw new Error('The pick was not taken')
  const {updatedEntry, newAnswers} = submitAnswer
  const entryStatus = updatedEntry?.entryStatus
  const {records, put} = landAnswers(newAnswers)
  return {
    records,
    put(newest) {
      if (entryStatus) {
        store.dispatch(updateEntryStatus({contestId, entryStatus}))
      }
      // This is the put from landAnswers; a method's name isn't in scope inside its own body.
      put(newest)
    },
  }
}
