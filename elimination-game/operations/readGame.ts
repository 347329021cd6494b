import {store} from '../store/store'
import {getAnswers} from './getAnswers'
import {getContest} from './getContest'
import {getEntry} from './getEntry'
import {getQuestions} from './getQuestions'
import {land} from './land'

/** In milliseconds, from one try to the next. A round is over soon. */
export const LONGEST_PAUSE = 3000

const entryIdOf = (contestId: string) =>
  store.getState().entries[contestId]?.entry?._id

/** All that the page of a contest shows. */
export async function readGame(
  contestId: string,
  userId: string,
): Promise<void> {
  const entryId = entryIdOf(contestId)
  await land(
    getEntry(contestId, userId),
    getQuestions({contestId}),
    getContest(contestId),
    ...(entryId ? [getAnswers(contestId, entryId)] : []),
  )
  const found = entryIdOf(contestId)
  if (found && !entryId) await land(getAnswers(contestId, found))
}
