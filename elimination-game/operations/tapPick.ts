import {untilAnswered} from '@platform/async/untilAnswered'
import {within} from '@platform/async/within'
import {clock} from '@platform/clock'
import {session} from '@platform/session'
import {res} from '../store/res'
import {setTapped} from '../store/slices/answer'
import {store} from '../store/store'
import {land} from './land'
import {submitEntryAnswer} from './submitEntryAnswer'

/** In milliseconds. A round lasts some seconds. */
const LONGEST_WAIT = 3000
const LONGEST_PAUSE = 1000
/** A host may lock a round later than announced, and nobody tells who has left the game. */
const LATENESS = 10_000

/** A pick counts from its tap on: until the round locks it is sent, wherever the player goes. */
export async function tapPick(
  contestId: string,
  questionId: string,
  choiceId: string,
): Promise<void> {
  const tapped = {questionId, selection: {choiceId}}
  store.dispatch(setTapped({tapped}))
  const isSamePlayer = session.rememberPlayer()
  const tappedAt = clock.now()

  function isWanted(): boolean {
    const {answer, question} = store.getState()
    const round = question[contestId]?.questions[questionId]
    if (round?.status !== res.QuestionStatus.Available) return false
    // It may come after the tap.
    const lockTime = Date.parse(round.lockBehavior?.details?.lockTime ?? '')
    const end = Math.max(lockTime || 0, tappedAt) + LATENESS
    return clock.now() < end && answer.tapped === tapped && isSamePlayer()
  }
  await untilAnswered(
    async () => {
      if (!isWanted()) return
      const entryId = store.getState().entries[contestId]?.entry?._id ?? ''
      const sent = submitEntryAnswer(contestId, entryId, questionId, choiceId)
      await within(LONGEST_WAIT, land(sent))
    },
    new AbortController().signal,
    LONGEST_PAUSE,
  )
}
