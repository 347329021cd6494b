import {start} from '@platform/async/start'
import type {ContestCallbacks} from '@platform/liveEvents/events'
import {gameConfig} from '../operations/fetchGraphQL'
import {getAnswers} from '../operations/getAnswers'
import {getContest} from '../operations/getContest'
import {getEntry} from '../operations/getEntry'
import {getQuestions} from '../operations/getQuestions'
import {governsClocks} from '../operations/governsClocks'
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

function storedQuestions(contestId: string): EliminationQuestion[] {
  return Object.values(store.getState().question[contestId]?.questions ?? {})
}

const lockTimeOf = ({lockBehavior}: EliminationQuestion) =>
  lockBehavior?.details?.lockTime

const lockAt = (contestId: string, question: EliminationQuestion) => {
  if (!governsClocks(contestId)) return
  store.dispatch(setLockTime({lockTime: lockTimeOf(question)}))
}

function fetchContest(contestId: string): void {
  start(getContest(contestId))
  const {userId} = store.getState().user
  if (userId) start(getEntry(contestId, userId))
}

/** How the player stands in the open contest. */
function fetchStanding(contestId: string): void {
  fetchContest(contestId)
  const entryId = store.getState().entries[contestId]?.entry?._id
  if (entryId) start(getAnswers(contestId, entryId))
}

function onContestUpdated({contestId}: {contestId?: string}): void {
  if (contestId) fetchContest(contestId)
}

/** What the game makes of each event; they read the store as it is by then. */
export const handlers = {
  onEntriesCountUpdated({contestId, entriesCountByGroup}) {
    if (!contestId || !entriesCountByGroup) return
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
    if (contestId && questionId) start(getQuestions({contestId, questionId}))
  },

  onQuestionUpdated({contestId, questionId, newStatus, noClientRefreshNeeded}) {
    if (!contestId || !questionId) return
    const question = storedQuestions(contestId).find(
      ({_id}) => _id === questionId,
    )
    if (!question || noClientRefreshNeeded !== true) {
      start(getQuestions({contestId, questionId}))
      return
    }
    if (!newStatus) return
    batch(() => {
      store.dispatch(
        updateQuestionStatus({contestId, questionId, status: newStatus}),
      )
      if (newStatus === Available) lockAt(contestId, question)
    })
  },

  onBulkQuestionsUpdated({contestId, questionGroupIdentifier}) {
    if (!contestId || !questionGroupIdentifier) return
    start(getQuestions({contestId, questionGroupIdentifier}))
  },

  onBulkQuestionStatusUpdated({contestId, questionGroupIdentifier, newStatus}) {
    if (!contestId) return
    const fetchGroup = () =>
      start(getQuestions({contestId, questionGroupIdentifier}))
    const question = storedQuestions(contestId).find(
      ({questionGrouping}) =>
        questionGrouping?.identifier === questionGroupIdentifier,
    )
    if (!question) {
      fetchGroup()
      return
    }
    if (!newStatus) return
    batch(() => {
      store.dispatch(
        updateQuestionStatus({
          contestId,
          questionId: question._id,
          status: newStatus,
        }),
      )
      if (newStatus !== Available) return
      if (lockTimeOf(question)) lockAt(contestId, question)
      else fetchGroup()
    })
  },

  onLeaderboardCreated({contestId}) {
    const state = store.getState()
    if (!contestId || contestId !== state.game.activeContestId) return
    fetchStanding(contestId)
    const question = selectLiveQuestion(contestId)(state)
    if (!question) return
    const questionGroupIdentifier = question.questionGrouping?.identifier
    start(getQuestions({contestId, questionGroupIdentifier}))
  },

  onContestUpdated,
  onContestStatusUpdated: onContestUpdated,
} satisfies ContestCallbacks

/** Nobody has heard the events of a break; another round may have opened in it. */
export function onReconnect(): void {
  const contestId = store.getState().game.activeContestId
  if (!contestId) return
  fetchStanding(contestId)
  start(getQuestions({contestId}))
}
