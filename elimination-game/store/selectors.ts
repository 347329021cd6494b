/*
 * Reads the game's state for the rest of the program. The plain selectors return a whole slice;
 * the others take an id first and return a function of the state. Entries and questions fall back
 * to empty records, whereas an unknown contest gives undefined.
 */
import type {EliminationAnswer, EliminationQuestion} from './records'
import {res} from './res'
import type {EntryRecord} from './slices/entries'
import type {ContestQuestions} from './slices/question'
import type {GameState} from './store'

/**
 * These fallbacks are shared constants because a new object on each call would look like a change
 * to a reader that compares by reference.
 */
const NO_ANSWER: Partial<EliminationAnswer> = {}
const NO_ENTRY: EntryRecord = {
  entry: null,
  entriesCount: 0,
  entryChoiceCount: {},
}
const NO_QUESTIONS: ContestQuestions = {questions: {}, choices: {}}

export const answerSelector = (state: GameState) => state.answer
export const applicationSelector = (state: GameState) => state.application
export const authSelector = (state: GameState) => state.auth
export const configSelector = (state: GameState) => state.config
export const contestsSelector = (state: GameState) => state.contests
export const gameSelector = (state: GameState) => state.game
export const liveStreamSelector = (state: GameState) => state.liveStream
export const allContestQuestionSelector = (state: GameState) => state.question
export const leaderbaordSelector = (state: GameState) => state.leaderboard
export const userSelector = (state: GameState) => state.user

export const contestSelector = (contestId: string) => (state: GameState) =>
  state.contests[contestId]

export const entriesSelector = (contestId: string) => (state: GameState) =>
  state.entries[contestId] ?? NO_ENTRY

export const questionsForContestSelector =
  (contestId: string) => (state: GameState) =>
    state.question[contestId] ?? NO_QUESTIONS

/** Without an id it is a pick that the server hasn't listed yet. */
export const selectCurrentAnswer =
  ({questionId}: {questionId: string | undefined}) =>
  ({answer: {answers, tapped}}: GameState): Partial<EliminationAnswer> =>
    answers.find(answer => answer.questionId === questionId) ??
    (tapped && tapped.questionId === questionId ? tapped : NO_ANSWER)

/** The open round, else the newest of those that have been opened. */
export const selectLiveQuestion =
  (contestId: string) =>
  (state: GameState): EliminationQuestion | undefined => {
    const {Available, Created} = res.QuestionStatus
    const questions = Object.values(state.question[contestId]?.questions ?? {})
    // An open round wins whatever its date, so dates matter only between rounds.
    const open = questions.find(({status}) => status === Available)
    if (open) return open

    // Rounds still in the created status are left out, and so are those whose date is missing or
    // can't be parsed.
    const created = questions
      .filter(({status}) => status !== Created)
      .map(({audit}) => Date.parse(audit?.createdDate ?? ''))
      .filter(time => !Number.isNaN(time))
    // With no dates left, Math.max gives -Infinity and the Date is invalid, hence the check before
    // toISOString, which would throw.
    const newest = new Date(Math.max(...created))
    if (Number.isNaN(newest.getTime())) return undefined
    const time = newest.toISOString()
    // Compared as text, so the server's date has to be in the form of toISOString, such as
    // 2024-01-01T10:00:00.000Z.
    return questions.find(({audit}) => audit?.createdDate === time)
  }
