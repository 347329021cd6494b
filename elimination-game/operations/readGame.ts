import {start} from '@platform/async/start'
import {readAllAgain} from '@platform/reads/subject'
import {store} from '../store/store'
import {getAnswers} from './getAnswers'
import {getContest} from './getContest'
import {getEntry} from './getEntry'
import {getQuestions} from './getQuestions'
import {land} from './land'

/** In milliseconds, from one try to the next. A round is over soon. */
export const LONGEST_PAUSE = 3000

/** All that the game's screens read has a key that begins so. */
export const LIVE_GAME = 'live game'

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

/** What is shown is asked for until it comes. */
export const readAgain = (): void => start(readAllAgain([LIVE_GAME]))
