/*
 * Reads the open game's entry, rounds, contest and picks into the store and moves the connection
 * between `opening`, `live` and `lost`. `catchUp` repeats `readGame` until it is answered and only
 * then reports `live`; `readAgain` reads once and falls back on `catchUp` when that fails. Both do
 * nothing without an active contest.
 */
import {makeLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import {res} from '../store/res'
import {selectLiveQuestion} from '../store/selectors'
import {forgetChoiceCounts} from '../store/slices/entries'
import {
  type Connection,
  setActiveContestId,
  setConnection,
} from '../store/slices/game'
import {store} from '../store/store'
import {getAnswers} from './getAnswers'
import {getContest} from './getContest'
import {getEntry} from './getEntry'
import {getQuestions} from './getQuestions'
import {land} from './land'

const {Available} = res.QuestionStatus
const latest = makeLatest()

const become = (connection: Connection) =>
  store.dispatch(setConnection({connection}))

const entryIdOf = (contestId: string) =>
  store.getState().entries[contestId]?.entry?._id

/**
 * Picks can be asked for only with an entry id. If the store has one already, they land together
 * with the rest; if this read is the first to bring the entry, a second one fetches them.
 */
async function readGame(contestId: string): Promise<void> {
  const userId = store.getState().user.userId ?? ''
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

/** Reads all of the open game, as often as it takes, and then shows it. */
export function catchUp(): void {
  const {activeContestId} = store.getState().game
  if (!activeContestId) return
  start(async () => {
    const isDone = await latest(async signal => {
      await untilAnswered(() => readGame(activeContestId), signal)
      return true
    })
    if (isDone) become('live')
  })
}

/** For what changed meanwhile. The game that is open, or opens, doesn't wait for it. */
export function readAgain(): void {
  const {activeContestId} = store.getState().game
  if (activeContestId) start(readGame(activeContestId).catch(catchUp))
}

/** From now on nobody tells what happens; the streams that open again catch up. */
export function loseTouch(): void {
  const state = store.getState()
  const {activeContestId: contestId, connection} = state.game
  // Done ahead of the `opening` check, so the counts of an available round are forgotten in that
  // state too.
  if (selectLiveQuestion(contestId)(state)?.status === Available) {
    store.dispatch(forgetChoiceCounts({contestId}))
  }
  if (connection === 'opening') return
  latest.drop()
  become('lost')
}

export function leaveGame(): void {
  // Has to come first: it finds the live question by the contest id that is emptied below.
  loseTouch()
  // While the game is opening, `loseTouch` returns before its own drop, so this one is needed.
  latest.drop()
  store.dispatch(setActiveContestId({contestId: ''}))
  become('opening')
}
