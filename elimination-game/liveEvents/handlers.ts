/*
 * Turns a contest's live events into changes of the store. Where an event and the stored round say
 * enough, the handler writes the change directly; otherwise it reads from the server and passes
 * the pending reads to follow, which lands them. A status change is also told to gameNews. When a
 * round opens, its lock time goes to the game's clock, provided the contest governs it.
 */
import {start} from '@platform/async/start'
import type {ContestCallbacks} from '@platform/liveEvents/events'
import {readMissed} from '@platform/reads'
import {gameConfig} from '../operations/fetchGraphQL'
import {getAnswers} from '../operations/getAnswers'
import {getContest} from '../operations/getContest'
import {getEntry} from '../operations/getEntry'
import {getQuestions} from '../operations/getQuestions'
import {governsClocks} from '../operations/governsClocks'
import {gameNews, type Landing, land} from '../operations/land'
import type {EliminationQuestion} from '../store/records'
import {res} from '../store/res'
import {selectLiveQuestion} from '../store/selectors'
import {
  updateEntryChoiceCount,
  updateEntryCounts,
} from '../store/slices/entries'
import {setLockTime} from '../store/slices/game'
import {updateQuestionStatus} from '../store/slices/question'
import {batch, store} from '../store/store'

const {Available} = res.QuestionStatus

/**
 * A contest without stored questions gives an empty list, so a search in it finds nothing and the
 * handler asks the server.
 */
function storedQuestions(contestId: string): EliminationQuestion[] {
  return Object.values(store.getState().question[contestId]?.questions ?? {})
}

const lockTimeOf = ({lockBehavior}: EliminationQuestion) =>
  lockBehavior?.details?.lockTime

const lockAt = (contestId: string, question: EliminationQuestion) => {
  // Several contests may be in the store, but there is one lock time, so a round of another
  // contest must not move it.
  if (!governsClocks(contestId)) return
  store.dispatch(setLockTime({lockTime: lockTimeOf(question)}))
}

/** What gets lost is missed: no further event may follow. */
const follow = (...reads: Promise<Landing>[]) =>
  start(land(...reads).catch(() => readMissed('live game')))

function changeStatus(
  contestId: string,
  {_id: questionId}: EliminationQuestion,
  status: string,
): void {
  gameNews.tell(questionId, {status})
  store.dispatch(updateQuestionStatus({contestId, questionId, status}))
}

/**
 * The reads have begun by the time they are returned. The entry belongs to a user, so it is read
 * only when one is known.
 */
function readContest(contestId: string): Promise<Landing>[] {
  const {userId} = store.getState().user
  const contest = getContest(contestId)
  return userId ? [contest, getEntry(contestId, userId)] : [contest]
}

function onContestUpdated({contestId}: {contestId?: string}): void {
  if (contestId) follow(...readContest(contestId))
}

/** What the game makes of each event; they read the store as it is by then. */
export const handlers = {
  onEntriesCountUpdated({contestId, entriesCountByGroup}) {
    if (!contestId || !entriesCountByGroup) return
    // Counts come for each group, and just the configured one matters: with "ours" configured,
    // {theirs: 900, ours: 7} stores 7.
    const count = entriesCountByGroup[gameConfig().groupId ?? '']
    store.dispatch(updateEntryCounts({contestId, count}))
  },

  onEntryChoiceCountUpdated({contestId, questionId, entryChoiceCount}) {
    if (!contestId || !questionId || !entryChoiceCount) return
    store.dispatch(
      updateEntryChoiceCount({
        contestId,
        questionId,
        choiceCounts: entryChoiceCount,
      }),
    )
  },

  onQuestionCreated({contestId, questionId}) {
    if (contestId && questionId) follow(getQuestions({contestId, questionId}))
  },

  onQuestionUpdated({contestId, questionId, newStatus, noClientRefreshNeeded}) {
    if (!contestId || !questionId) return
    const question = storedQuestions(contestId).find(
      ({_id}) => _id === questionId,
    )
    // Only an explicit true lets the stored round stand. If the flag is absent, other details may
    // have changed, so neither status nor lock time is touched until the read lands.
    if (!question || noClientRefreshNeeded !== true) {
      follow(getQuestions({contestId, questionId}))
      return
    }
    if (!newStatus) return
    // Status and lock time describe the same opening, so both writes go into one batch.
    batch(() => {
      changeStatus(contestId, question, newStatus)
      if (newStatus === Available) lockAt(contestId, question)
    })
  },

  onBulkQuestionsUpdated({contestId, questionGroupIdentifier}) {
    if (!contestId || !questionGroupIdentifier) return
    follow(getQuestions({contestId, questionGroupIdentifier}))
  },

  onBulkQuestionStatusUpdated({contestId, questionGroupIdentifier, newStatus}) {
    if (!contestId) return
    const fetchGroup = () =>
      follow(getQuestions({contestId, questionGroupIdentifier}))
    const question = storedQuestions(contestId).find(
      ({questionGrouping}) =>
        questionGrouping?.identifier === questionGroupIdentifier,
    )
    // An event names the group but doesn't describe its round, so an unknown group has to be
    // fetched.
    if (!question) {
      fetchGroup()
      return
    }
    if (!newStatus) return
    batch(() => {
      changeStatus(contestId, question, newStatus)
      if (newStatus !== Available) return
      // A stored round may lack its lock time. Its new status is kept all the same, and the group
      // is read again to learn when it ends.
      if (lockTimeOf(question)) lockAt(contestId, question)
      else fetchGroup()
    })
  },

  onLeaderboardCreated({contestId}) {
    const state = store.getState()
    // A leaderboard of a contest other than the open one starts no reads.
    if (!contestId || contestId !== state.game.activeContestId) return
    const reads = readContest(contestId)
    const entryId = state.entries[contestId]?.entry?._id
    // Picks are asked for by entry, so without a stored entry this read is left out.
    if (entryId) reads.push(getAnswers(contestId, entryId))
    const question = selectLiveQuestion(contestId)(state)
    if (question) {
      const questionGroupIdentifier = question.questionGrouping?.identifier
      reads.push(getQuestions({contestId, questionGroupIdentifier}))
    }
    // All reads go to a single follow, which makes up for a failure by having the live game read
    // again.
    follow(...reads)
  },

  onContestUpdated,
  onContestStatusUpdated: onContestUpdated,
} satisfies ContestCallbacks
