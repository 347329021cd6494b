/*
 * Works out what a set of picks pays. `picksOf` resolves the submitted ids to question and choice
 * pairs, `prizesFor` turns those pairs into payout rows by prize type, and `thresholdsFor` derives
 * the totals that squad picks must reach. Nothing is stored: the results depend on the contest,
 * the picks and the constants here and in the wheel module.
 */
import {Refusal} from '../../http/Refusal'
import type {Contest} from './contests'
import {
  type Choice,
  choicesOf,
  type Question,
  type SquadQuestion,
} from './questions'
import {boosts, cut, WHEEL_BASE} from './wheel'

/**
 * Rows are keyed by the number of correct answers, which `correctAnswers` repeats.
 */
type PayoutRow = {
  correctAnswers: number
  eligibleAnswers: number
  multiplier: number
  exceededMaxMultiplier: boolean
}
export type PayoutRows = Record<string, PayoutRow>

export type Prizes = {
  default?: PayoutRows
  flex?: PayoutRows
  wheels?: {boost: number; prizes: PayoutRows}[]
}

export type Pick = {question: Question; choice: Choice}

const MAXIMUM = 100

/** Shares of the full multiplier for all right, one wrong and two wrong. */
const COVERAGE = [0.55, 0.2, 0.05]

/**
 * The flag is tested on the raw multiplier, before cutting and capping, so it can tell a capped
 * payout from one that is exactly the maximum. A raw 120 sets it and pays at most 100.
 */
function row(legs: number, correct: number, multiplier: number): PayoutRow {
  return {
    correctAnswers: correct,
    eligibleAnswers: legs,
    multiplier: Math.min(cut(multiplier), MAXIMUM),
    exceededMaxMultiplier: multiplier > MAXIMUM,
  }
}

/** What an entry with these picks pays, by prize type. */
export function prizesFor(contest: Contest, picks: Pick[]): Prizes {
  const legs = picks.length
  // Fewer than two picks pay nothing, shown as no prize types at all rather than as zero rows.
  if (legs < 2) return {}
  if (contest.renderType === 'wheels') {
    // The row is made with 0 and its multiplier then replaced, so wheel payouts skip the cap and
    // never raise the flag.
    const paid = (multiplier: number): PayoutRows => ({
      [legs]: {...row(legs, legs, 0), multiplier: cut(multiplier)},
    })
    return {
      default: paid(WHEEL_BASE),
      wheels: boosts.map(boost => ({boost, prizes: paid(boost * WHEEL_BASE)})),
    }
  }
  // Multipliers compound: three picks at 2 give 2 × 2 × 2 = 8.
  const full = picks.reduce((total, {choice}) => total * choice.multiplier, 1)
  const prizes: Prizes = {default: {[legs]: row(legs, legs, full)}}
  // A contest without a flex minimum compares against infinity and so never offers flex.
  if (legs >= (contest.minLegs.flex ?? Number.POSITIVE_INFINITY)) {
    // From five legs two misses are still paid, below that one. With five legs and a full
    // multiplier of 32, the values before cutting are 17.6 for five right, 6.4 for four and 1.6
    // for three.
    const wrong = legs >= 5 ? 2 : 1
    prizes.flex = Object.fromEntries(
      COVERAGE.slice(0, wrong + 1).map((share, missed) => {
        const correct = legs - missed
        return [correct, row(legs, correct, full * share)]
      }),
    )
  }
  return prizes
}

export type Threshold = {
  tier: number
  multiplier: number
  start: number
  end?: number
}

/**
 * Must stay sorted by rising share, because each tier ends where the next one starts.
 */
export const TIERS = [
  {tier: 1, multiplier: 1.5, share: 1},
  {tier: 2, multiplier: 3, share: 1.15},
  {tier: 3, multiplier: 7, share: 1.35},
  {tier: 4, multiplier: 20, share: 1.6},
]

/** How much the picked players must reach together. */
export function thresholdsFor(picks: Pick[]): Threshold[] {
  const total = picks
    .map(({question}) => question)
    .filter((question): question is SquadQuestion => question.kind === 'squad')
    .reduce((sum, {projection}) => sum + projection, 0)
  // A projected total of 60 gives starts of 60, 69, 81 and 96. The first tier ends at 69, and the
  // last has no end.
  return TIERS.map(({tier, multiplier, share}, index) => {
    const next = TIERS[index + 1]
    return {
      tier,
      multiplier,
      start: Math.round(total * share),
      // The first total that pays more.
      ...(next && {end: Math.round(total * next.share)}),
    }
  })
}

/**
 * The leading 0 covers missing or empty rows, for which `Math.max` would otherwise return minus
 * infinity.
 */
export const highestMultiplier = (rows: PayoutRows | undefined): number =>
  Math.max(0, ...Object.values(rows ?? {}).map(({multiplier}) => multiplier))

/** The picks behind `{questionId: {choiceId}}`, or a refusal. */
export function picksOf(
  contest: Contest,
  selections: Record<string, unknown>,
): Pick[] {
  return Object.entries(selections).map(([questionId, selection]) => {
    const question = contest.questions.get(questionId)
    // A null selection becomes an empty object, so it ends in the refusal below and not in a type
    // error. Choices are searched within their own question only, and one bad pair refuses the
    // whole selection.
    const {choiceId} = (selection ?? {}) as {choiceId?: string}
    const choice =
      question && choicesOf(question).find(({id}) => id === choiceId)
    if (!question || !choice) {
      throw new Refusal(400, 'contest.13', 'Invalid selection')
    }
    return {question, choice}
  })
}
