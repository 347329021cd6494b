/*
 * Runs the pages of a multi-sport contest on top of useFreeContest, which brings the contest, the
 * answers and the saving. Answers become steps, and the steps decide which page comes next. An
 * answer goes into the typed answers first; a choice then moves on at once, a number only when its
 * field is left.
 */
import {showNagAlert} from '@dfs/navigation/messages'
import type {FantasyEntry} from '@dfs/store/records'
import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {usePressGuard} from '@platform/async/usePressGuard'
import {keyboard} from '@platform/keyboard'
import {useKept} from '@platform/visit/useKept'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {
  type Answer,
  type Answers,
  answersOf,
  makeSteps,
  nextOpen,
} from './steps'

/** The second tap of two would answer the question that has come in between. */
const DOUBLE_TAP = 350

const enteredAnswers = (entry: FantasyEntry | null): Answers | undefined =>
  entry?.multiSportSelections &&
  Object.fromEntries(
    entry.multiSportSelections.flatMap(({questionId, selection}) =>
      questionId && selection ? [[questionId, selection as Answer]] : [],
    ),
  )

/**
 * Stands outside the hook so that useFreeContest gets the same function on each render and its
 * memo holds.
 */
const allAnswers = (_: unknown, entered: Answers | undefined, typed: Answers) =>
  answersOf(entered, typed)

export function useMultiSportContest(props: FreeContestProps) {
  const {contestId} = props
  const {fetchMultiSportContest} = useGetPickEmContest(props)
  const {contest, answers, setTyped, hasEntered, ...shown} = useFreeContest({
    ...props,
    type: 'multiSport',
    fetchContest: fetchMultiSportContest,
    answersIn: enteredAnswers,
    combine: allAnswers,
  })

  // Empty until the contest is there. nextOpen then gives -1, just as when all is answered, so
  // isComplete asks for a length too.
  const steps = contest ? makeSteps(contest, answers) : []
  /** The one after the last question is the summary, on which an entry opens. */
  const [chosenPage, setPage] = useKept<number | undefined>(
    `page of ${contestId}`,
    undefined,
  )
  // With three questions, pages 0 to 2 are questions and 3 is the summary.
  const page = chosenPage ?? (hasEntered ? steps.length : 0)
  const isSummary = page === steps.length
  const moveOn = (skip?: number) => {
    // These steps don't hold the answer just given, so without skip the search could stop at its
    // question again.
    const next = nextOpen(steps, skip)
    if (next >= 0) setPage(next)
  }

  const choose = usePressGuard(DOUBLE_TAP)
  const setAnswer = (questionId: string, answer: Answer, index: number) => {
    const keep = () => setTyped(before => ({...before, [questionId]: answer}))
    // Digits may follow each other within 350 ms, so typing goes round the press guard.
    if (!answer.choiceId) {
      keep()
      return
    }
    choose(() => {
      keep()
      moveOn(index)
    })
  }

  const goTo = (index: number) => {
    keyboard.dismiss()
    setPage(index)
  }

  const showSummary = () => {
    if (nextOpen(steps) < 0) {
      setPage(steps.length)
      return
    }
    showNagAlert({type: 'info', i18nKey: 'multiSport.missingAnswers'})
    moveOn()
  }

  return {
    ...shown,
    contest,
    answers,
    steps,
    page,
    isSummary,
    isComplete: steps.length > 0 && nextOpen(steps) < 0,
    setAnswer,
    goTo,
    showSummary,
    /** A number is done when its field is left, unless the player went elsewhere. */
    finishNumber: (index: number) => {
      if (index === page) moveOn(index)
    },
  }
}
