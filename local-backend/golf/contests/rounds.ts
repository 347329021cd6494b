import {dice} from '../season/dice'
import type {Golfer} from '../season/golfers'
import {ROUNDS} from '../season/tournaments'
import {type Contest, currentRound, fieldFor, scoreOf} from './contest'
import {decide} from './decide'
import {addQuestion, addQuestions, type Pair} from './makeQuestions'
import type {Question} from './question'

/**
 * Plays the round behind the curtain and offers its questions. The second pair
 * always ends level, and in the first round one of the third pair withdraws:
 * so every kind of result can be seen.
 */
function openRound(
  contest: Contest,
  golfers: Map<string, Golfer>,
  round: number,
): void {
  const roll = dice(contest.number * 100 + round)
  const field = fieldFor(contest, round).flatMap(id => golfers.get(id) ?? [])
  const at = (place: number) =>
    field[(place + contest.number * 3 + round) % field.length] as Golfer
  const pair = (first: number): Pair => [at(first), at(first + 1)]
  const withdrawn = round === 1 ? at(5) : undefined

  for (const golfer of field) {
    if (golfer === withdrawn) continue
    const luck = (roll() + roll() + roll() - 1.5) * 5
    contest.cards.get(golfer.id)?.push(Math.round(golfer.form + luck))
  }
  const [one, other] = pair(2).map(({id}) => contest.cards.get(id))
  if (one && other) other[round - 1] = one[round - 1] ?? 0

  if (round === ROUNDS) settleTheTop(contest, field)
  if (round === 1) addQuestions(contest, field, [pair(6), pair(8)])
  addQuestions(contest, field, [pair(0), pair(2), pair(4)], round)
}

/** A tournament has one winner: of those level at the top, one holes out. */
function settleTheTop(contest: Contest, field: Golfer[]): void {
  const totals = field.map(({id}) => scoreOf(contest, id) ?? 0)
  const best = Math.min(...totals)
  const leader = field[totals.indexOf(best)]
  const card = leader && contest.cards.get(leader.id)
  if (!card || totals.filter(total => total === best).length === 1) return
  card[ROUNDS - 1] = (card[ROUNDS - 1] ?? 0) - 1
}

/** From now on one can bet on the tournament. */
export function openContest(
  contest: Contest,
  golfers: Map<string, Golfer>,
): void {
  contest.status = 'upcoming'
  for (const id of golfers.keys()) contest.cards.set(id, [])
  openRound(contest, golfers, 1)
}

export function startRound(contest: Contest): void {
  contest.status = 'active'
  contest.isPlaying = true
}

/** The scoring is done anew; what it decided has its results from now on. */
function pass(contest: Contest, holes: number, questions: Question[]): number {
  const made = contest.passes.push({roundsDone: contest.roundsDone, holes})
  for (const question of questions) {
    if (!question.decidedInPass) decide(contest, question, made)
  }
  return made
}

export type Scored = {pass: number; questionIds: string[]}

export function finishRound(
  contest: Contest,
  golfers: Map<string, Golfer>,
): Scored {
  contest.status = 'active'
  contest.isPlaying = false
  contest.roundsDone += 1
  const due = [...contest.questions.values()].filter(
    ({round = ROUNDS, decidedInPass}) =>
      !decidedInPass && round <= contest.roundsDone,
  )
  const made = pass(contest, 0, due)
  if (contest.roundsDone < ROUNDS) {
    openRound(contest, golfers, contest.roundsDone + 1)
  }
  return {pass: made, questionIds: due.map(({id}) => id)}
}

/** Seconds to answer, and until the question locks. */
export type LiveQuestion = {title: string; answers: string[]; seconds: number}

export function openLiveQuestion(
  contest: Contest,
  now: Date,
  {title, answers, seconds}: LiveQuestion,
): Question {
  return addQuestion(contest, {
    title,
    shortTitle: title,
    type: 'genericMultipleChoiceWagering',
    label: 'live',
    decision: 'moment',
    round: currentRound(contest),
    lockTime: new Date(now.getTime() + seconds * 1000),
    answerSeconds: seconds,
    choices: answers.map((answer, index) => ({
      title: answer,
      odds: index === 0 ? {num: 3, denom: 2} : {num: 4, denom: 6},
    })),
  })
}

/** Halfway through the round, the moment has come. */
export function answerLiveQuestion(
  contest: Contest,
  question: Question,
  rightChoiceId: string,
): Scored {
  const made = pass(contest, 9, [])
  decide(contest, question, made, rightChoiceId)
  return {pass: made, questionIds: [question.id]}
}
