/*
 * Builds the betting questions of a contest with their prices and stores them in
 * `contest.questions`. For one round or the whole tournament, addQuestions makes a winner
 * question, a duel for each pair and two props. Each goes through addQuestion, which numbers it by
 * the count already stored, so the order of the calls decides which id a question gets.
 */
import {fullName, type Golfer} from '../season/golfers'
import type {Contest} from './contest'
import type {Choice, Odds, Question} from './question'

export type Pair = [Golfer, Golfer]

const odds = (num: number, denom: number): Odds => ({num, denom})

/** From the favourite to the outsiders. */
const WINNER_ODDS: Odds[] = [
  ...[odds(5, 1), odds(6, 1), odds(15, 2), odds(9, 1), odds(10, 1)],
  ...[12, 14, 16, 18, 20, 22, 25, 28, 33].map(num => odds(num, 1)),
]
const OUTSIDER = odds(40, 1)

/** By how much better the first golfer is on an ordinary day. */
function duelOdds([first, second]: Pair): [Odds, Odds] {
  // Form counts like strokes: lower is better, so a positive edge favours the first golfer. Forms
  // of 0.5 and 1.2 give 0.7, hence 4/5 for the first and 23/20 for the second.
  const edge = second.form - first.form
  if (Math.abs(edge) < 0.4) return [odds(10, 11), odds(10, 11)]
  const [better, worse] =
    Math.abs(edge) < 1 ? [odds(4, 5), odds(23, 20)] : [odds(1, 2), odds(3, 2)]
  return edge > 0 ? [better, worse] : [worse, better]
}

type Answer = Omit<Choice, 'id'>

const golferChoice = (golfer: Golfer, its: Odds): Answer => ({
  title: fullName(golfer),
  odds: its,
  golferId: golfer.id,
})

/** Numbered, so that a contest's ids don't depend on what its questions say. */
export function addQuestion(
  contest: Contest,
  {
    choices,
    ...question
  }: Omit<Question, 'id' | 'choices'> & {
    choices: Answer[]
  },
): Question {
  // The size of the map serves as the counter, so ids stay unique only while no question is
  // removed. With 11 stored, the next one is q12.
  const id = `${contest.id}-q${contest.questions.size + 1}`
  const added = {
    ...question,
    id,
    choices: choices.map((choice, index) => ({
      ...choice,
      id: `${id}-c${index + 1}`,
    })),
  }
  contest.questions.set(id, added)
  return added
}

const SPANS = {
  tournament: {
    prefix: 'fullTournament',
    // The best know after a round what they are worth.
    locksWithRound: 2,
    bestScore: [-20, -16],
  },
  round: {prefix: 'singleRound', locksWithRound: 0, bestScore: [-8, -6]},
} as const

/** Winner, matchups and props for one round, or for the whole tournament. */
export function addQuestions(
  contest: Contest,
  field: Golfer[],
  pairs: Pair[],
  round?: number,
): void {
  const span = round ? SPANS.round : SPANS.tournament
  const locksWithRound = round ?? span.locksWithRound
  // Rounds count from 1 and starts from 0. Without a known start the lock time is 1970, which
  // makes statusOf report the question as locked at once.
  const lockTime = contest.starts[locksWithRound - 1] ?? new Date(0)
  // For the whole tournament `round` stays undefined, and finishRound then settles the question
  // with the last round.
  const common = {round, locksWithRound, lockTime}
  const {name} = contest.tournament
  const when = round ? `Round ${round}` : 'the tournament'

  // Prices go by place in the field, so it has to come with the favourites first. From the
  // fifteenth golfer on, OUTSIDER applies.
  addQuestion(contest, {
    ...common,
    type: 'eventWinnerWagering',
    label: `${span.prefix}Winner`,
    decision: 'golfer',
    title: round
      ? `Who has the best score in ${when}?`
      : `Who wins the ${name}?`,
    shortTitle: round ? `${when} Winner` : 'Tournament Winner',
    choices: field.map((golfer, index) =>
      golferChoice(golfer, WINNER_ODDS[index] ?? OUTSIDER),
    ),
  })

  for (const pair of pairs) {
    const prices = duelOdds(pair)
    addQuestion(contest, {
      ...common,
      type: 'matchupWagering',
      label: `${span.prefix}Matchups`,
      decision: 'golfer',
      title: `Who has the better score in ${when}?`,
      shortTitle: `${pair[0].lastName} vs ${pair[1].lastName}`,
      choices: [
        golferChoice(pair[0], prices[0]),
        golferChoice(pair[1], prices[1]),
      ],
    })
  }

  // The three ranges meet without gap or overlap, so one answer fits any whole score. For the
  // tournament they are up to -20, -19 to -16, and -15 upwards.
  const [low, high] = span.bestScore
  addQuestion(contest, {
    ...common,
    type: 'genericMultipleChoiceWagering',
    label: `${span.prefix}Props`,
    decision: 'bestScore',
    title: round
      ? `What is the best score in ${when}?`
      : 'What score wins the tournament?',
    shortTitle: round ? `Best Score in ${when}` : 'Winning Score',
    choices: [
      {title: `${low} or better`, odds: odds(2, 1), range: {end: low}},
      {
        title: `${low + 1} to ${high}`,
        odds: odds(6, 5),
        range: {start: low + 1, end: high},
      },
      {
        title: `${high + 1} or worse`,
        odds: odds(5, 2),
        range: {start: high + 1},
      },
    ],
  })

  // An odd field rounds up: 9 golfers give 5, so the answers are 5 or more and at most 4.
  const half = Math.round(field.length / 2)
  addQuestion(contest, {
    ...common,
    type: 'genericMultipleChoiceWagering',
    label: `${span.prefix}Props`,
    decision: 'underPar',
    title: `How many golfers are under par in ${when}?`,
    shortTitle: `Under Par in ${when}`,
    choices: [
      {title: `${half} or more`, odds: odds(4, 6), range: {start: half}},
      {title: `Fewer than ${half}`, odds: odds(11, 8), range: {end: half - 1}},
    ],
  })
}
