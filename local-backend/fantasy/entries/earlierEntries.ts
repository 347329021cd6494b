/*
 * Builds the entries that seem to have been made before the given time, for one player and a
 * community of others. Paid entries start as short Earlier records, which entryOf turns into full
 * entries with picks, prizes and winnings; free ones go straight to freeEntry with generated
 * answers. Picks and answers rotate by index instead of being random, so they stay the same for
 * the same contests. Everything ends up in one map keyed by entry id.
 */
import type {Contest} from '../contests/contests'
import {type Pick, prizesFor, thresholdsFor} from '../contests/prizes'
import {choicesOf, type Question} from '../contests/questions'
import {boostOf} from '../contests/wheel'
import {type Entry, freeEntry, highestPayout, type Result} from './entry'

const HOUR = 60 * 60 * 1000

/** Picks of different players and teams on the same statistic. */
function picksFrom(contest: Contest, first: number, legs: number): Pick[] {
  const questions = [...contest.questions.values()].filter(
    ({league}) => league === 'nba',
  )
  return Array.from({length: legs}, (_, leg) => {
    // The legs lie nine questions apart and wrap around: first 7 with four legs takes 7, 16, 25
    // and 34, each modulo the number of questions. Without any question the index is NaN, and the
    // check below throws.
    const question = questions[(first + leg * 9) % questions.length]
    // A line offers the choices of its primary line here, whereas choicesOf would mix in those of
    // all its other lines.
    const choices =
      question?.kind === 'line'
        ? (question.lines[question.primaryLine]?.choices ?? [])
        : question
          ? choicesOf(question)
          : []
    // Where there are two choices, an even first takes the first and an odd one the second.
    const choice = choices[first % choices.length]
    if (!question || !choice) throw new Error('The season has no such pick')
    return {question, choice}
  })
}

type Earlier = {
  userId: string
  contest: string
  first: number
  legs: number
  fee: number
  hoursAgo: number
  result: Result
  draw?: number
}

function entryOf(
  contest: Contest,
  now: Date,
  index: number,
  {userId, first, legs, fee, hoursAgo, result, draw}: Earlier,
): Entry {
  const picks = picksFrom(contest, first, legs)
  const isSquad = contest.renderType === 'squad'
  // Finished entries are closed; of the others, a live one is active and the rest are open.
  const isOver = result === 'win' || result === 'lose'
  const entry: Entry = {
    id: `entry-earlier-${index + 1}`,
    userId,
    contest,
    status: isOver ? 'closed' : result === 'live' ? 'active' : 'open',
    createdAt: new Date(now.getTime() - hoursAgo * HOUR),
    fee,
    prizeType: draw ? 'wheels' : 'default',
    picks,
    results: Object.fromEntries(
      picks.map(({question}, leg) => [
        question.id,
        // A lost entry has one wrong pick.
        result === 'lose' && leg > 0 ? 'win' : result,
      ]),
    ),
    answers: {},
    prizes: isSquad ? {} : prizesFor(contest, picks),
    thresholds: isSquad ? thresholdsFor(picks) : [],
    draw: draw ? {number: draw, boost: boostOf(draw)} : undefined,
    result,
    winnings: 0,
  }
  // Set afterwards because highestPayout needs the complete entry; any other result keeps winnings
  // of 0.
  if (result === 'win') entry.winnings = highestPayout(entry)
  return entry
}

/** What another player answers in a free contest; each one something else. */
function answerTo(question: Question, turn: number): Record<string, unknown> {
  if (question.kind === 'gameScore') {
    const {home, away} = question.game
    // Turn 7 gives the home team 7 % 5 = 2 and the away team 21 % 4 = 1.
    return {[home?.id ?? '']: turn % 5, [away?.id ?? '']: (turn * 3) % 4}
  }
  if (question.kind !== 'prompt') return {}
  const {choices} = question
  return choices
    ? {choiceId: choices[turn % choices.length]?.id}
    : {choiceValue: String(turn + 3)}
}

const PICK_EM = 'contest-pick-em'
const RONDEL = 'contest-rondel'
const CORVANA = 'contest-corvana'

/**
 * The position in this list becomes the number in the entry's id, so a new row anywhere but at the
 * end renumbers the rows below it and the community's entries.
 */
const OWN: Omit<Earlier, 'userId'>[] = [
  {contest: PICK_EM, first: 0, legs: 3, fee: 1000, hoursAgo: 2, result: 'none'},
  {contest: PICK_EM, first: 5, legs: 2, fee: 500, hoursAgo: 4, result: 'live'},
  {contest: CORVANA, first: 1, legs: 3, fee: 1000, hoursAgo: 3, result: 'live'},
  {contest: PICK_EM, first: 2, legs: 2, fee: 1000, hoursAgo: 30, result: 'win'},
  {contest: PICK_EM, first: 7, legs: 4, fee: 500, hoursAgo: 50, result: 'lose'},
  {
    ...{contest: RONDEL, first: 3, legs: 2, fee: 500, hoursAgo: 75},
    ...{result: 'lose', draw: 6000},
  },
]

export function makeEntries(
  contests: Map<string, Contest>,
  now: Date,
): Map<string, Entry> {
  // Even indexes enter the pick-em contest with 2 to 4 legs, odd ones the wheel contest with 2.
  // Index 3, for example, pays 500, was made 10 hours ago and takes draw 3 >> 1 = 1, which is 9995
  // and boosts by 50.
  const others = Array.from(
    {length: 12},
    (_, index): Earlier => ({
      userId: `ace-${index + 1}`,
      contest: index % 2 ? RONDEL : PICK_EM,
      first: index,
      legs: index % 2 ? 2 : 2 + (index % 3),
      fee: [500, 1000, 2000][index % 3] ?? 500,
      hoursAgo: 1 + index * 3,
      result: 'win',
      // The community shows the big spins.
      draw:
        index % 2
          ? [9950, 9995, 9500, 9990, 10_000, 9000][index >> 1]
          : undefined,
    }),
  )
  const free = ['contest-score-six', 'contest-sunday-five'].flatMap(id => {
    const contest = contests.get(id)
    // A missing free contest is passed over, while a missing paid one throws below.
    if (!contest) return []
    const questions = [...contest.questions.values()]
    return Array.from({length: 9}, (_, turn) =>
      freeEntry({
        id: `entry-earlier-${id}-ace-${turn + 1}`,
        userId: `ace-${turn + 1}`,
        contest,
        createdAt: new Date(now.getTime() - (turn + 1) * HOUR),
        answers: Object.fromEntries(
          questions.map((question, index) => [
            question.id,
            answerTo(question, turn + index),
          ]),
        ),
      }),
    )
  })
  const all = [...OWN.map(entry => ({...entry, userId: 'player-1'})), ...others]
  const paid = all.map((earlier, index) => {
    const contest = contests.get(earlier.contest)
    if (!contest) throw new Error(`No contest ${earlier.contest}`)
    return entryOf(contest, now, index, earlier)
  })
  return new Map([...paid, ...free].map(entry => [entry.id, entry]))
}
