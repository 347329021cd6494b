/*
 * Settles a question of a contest by giving each of its choices a result. The question's decision
 * picks the way: golfers are compared by score, a moment is won by the choice named as right, and
 * otherwise a figure taken from the cards is held against the range of each choice. The results
 * come back in the order of the choices, and decide writes them onto the question along with the
 * pass.
 */
import {ROUNDS} from '../season/tournaments'
import {type Contest, scoreOf} from './contest'
import type {Choice, Question, WagerResult} from './question'

/**
 * The lowest score wins, a shared one gives the stakes back, and who never
 * teed off takes the bet along.
 */
function amongGolfers(contest: Contest, question: Question): WagerResult[] {
  const {round, choices, type} = question
  const scores = choices.map(({golferId = ''}) => {
    const score = scoreOf(contest, golferId, round)
    if (score === undefined) return undefined
    // Only for bets on the whole tournament: a golfer with some rounds but not all loses. Infinity
    // keeps the partial sum from winning, while undefined would cancel the bet.
    const missedCut =
      !round && (contest.cards.get(golferId)?.length ?? 0) < ROUNDS
    return missedCut ? Number.POSITIVE_INFINITY : score
  })
  // In a matchup, one golfer without a score cancels both sides. In other questions only that
  // golfer's choice is canceled.
  const isDuelOff =
    type === 'matchupWagering' && scores.some(score => score === undefined)
  const known = scores.filter(score => score !== undefined)
  const best = Math.min(...known)
  // Scores of -3, -3 and 1 give push, push and lost.
  const isShared = known.filter(score => score === best).length > 1
  return scores.map(score => {
    if (isDuelOff || score === undefined) return 'canceled'
    if (score !== best) return 'lost'
    return isShared ? 'push' : 'won'
  })
}

function figureOf(contest: Contest, {decision, round}: Question): number {
  // Leaves out who didn't finish the round, or all rounds when the question names none, as a
  // partial sum would distort the figure.
  const scores = [...contest.cards.entries()].flatMap(([id, card]) => {
    const isWhole = round ? card.length >= round : card.length === ROUNDS
    return isWhole ? (scoreOf(contest, id, round) ?? []) : []
  })
  return decision === 'underPar'
    ? scores.filter(score => score < 0).length
    : Math.min(...scores)
}

/**
 * Both ends belong to the range, and a missing end is open: 3 to 5 holds 3 and 5 but not 6.
 */
const holds = ({range}: Choice, figure: number) =>
  figure >= (range?.start ?? Number.NEGATIVE_INFINITY) &&
  figure <= (range?.end ?? Number.POSITIVE_INFINITY)

/** A result for each choice. For a moment on the course somebody has to say. */
export function resultsOf(
  contest: Contest,
  question: Question,
  rightChoiceId = question.choices[0]?.id,
): WagerResult[] {
  if (question.decision === 'golfer') return amongGolfers(contest, question)
  if (question.decision === 'moment') {
    return question.choices.map(({id}) =>
      id === rightChoiceId ? 'won' : 'lost',
    )
  }
  const figure = figureOf(contest, question)
  return question.choices.map(choice =>
    holds(choice, figure) ? 'won' : 'lost',
  )
}

export function decide(
  contest: Contest,
  question: Question,
  pass: number,
  rightChoiceId?: string,
): void {
  const results = resultsOf(contest, question, rightChoiceId)
  // Results are matched to choices by position, so resultsOf must keep their order.
  question.choices.forEach((choice, index) => {
    choice.result = results[index]
  })
  question.decidedInPass = pass
}
