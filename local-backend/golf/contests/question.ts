import {type Contest, isOpen, roundsStarted} from './contest'

export type Odds = {num: number; denom: number}
export type WagerResult = 'won' | 'lost' | 'push' | 'canceled'

export type Choice = {
  id: string
  title: string
  /** A stake of `denom` wins `num`. */
  odds: Odds
  golferId?: string
  /** Both ends included. */
  range?: {start?: number; end?: number}
  result?: WagerResult
}

/** What the right answer is read from. */
type Decision =
  /** The golfer with the fewest strokes. */
  | 'golfer'
  /** The lowest score of the whole field. */
  | 'bestScore'
  /** How many golfers stay under par. */
  | 'underPar'
  /** Something that happens on the course. */
  | 'moment'

export type Question = {
  id: string
  title: string
  shortTitle: string
  type:
    | 'eventWinnerWagering'
    | 'matchupWagering'
    | 'genericMultipleChoiceWagering'
  /** Where the play tab lists it: "singleRoundProps", "live" and so on. */
  label: string
  decision: Decision
  /** Nothing when the whole tournament decides. */
  round?: number
  /** The start of this round ends the betting. */
  locksWithRound?: number
  lockTime: Date
  answerSeconds?: number
  choices: Choice[]
  /** The pass that decided it. */
  decidedInPass?: number
}

export type QuestionStatus = 'available' | 'locked' | 'resolved' | 'canceled'

export function statusOf(
  question: Question,
  contest: Contest,
  now: Date,
): QuestionStatus {
  if (question.decidedInPass) {
    const isCanceled = question.choices.every(
      ({result}) => result === 'canceled',
    )
    return isCanceled ? 'canceled' : 'resolved'
  }
  const hasStarted =
    !!question.locksWithRound &&
    question.locksWithRound <= roundsStarted(contest)
  const isOver = question.lockTime <= now || !isOpen(contest)
  return hasStarted || isOver ? 'locked' : 'available'
}
