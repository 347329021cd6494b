import type {EliminationAnswer} from '../store/records'
import {setAnswers} from '../store/slices/answer'
import {updateEntryStatus} from '../store/slices/entries'
import {store} from '../store/store'
import {SubmitAnswer} from './documents'
import {sendGraphQL} from './fetchGraphQL'

type Answer = {
  submitAnswer?: {
    updatedEntry?: {entryStatus?: string | null} | null
    newAnswers?: EliminationAnswer[] | null
  } | null
}

/** The player's pick. What comes back are all picks so far. */
export async function submitEntryAnswer(
  contestId: string,
  entryId: string,
  questionId: string,
  choiceId: string,
): Promise<void> {
  const result = await sendGraphQL<Answer>({
    query: SubmitAnswer,
    operationName: 'submitAnswer',
    variables: {contestId, entryId, questionId, choiceId},
  })
  const {updatedEntry, newAnswers} = result?.data?.submitAnswer ?? {}
  const entryStatus = updatedEntry?.entryStatus
  const {entries, game} = store.getState()
  const known = entries[game.activeContestId]?.entry?.entryStatus
  if (entryStatus && entryStatus !== known) {
    store.dispatch(updateEntryStatus({contestId, entryStatus}))
  }
  if (newAnswers?.length) store.dispatch(setAnswers({answers: newAnswers}))
}
