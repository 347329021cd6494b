import type {Contest} from '../contests/contest'
import {LEAGUE_BALANCE, ROYALE_BALANCE} from '../contests/contest'
import type {Odds, WagerResult} from '../contests/question'

/** Amounts are whole cents of virtual money, as everywhere in this game. */
export type Wager = {
  id: string
  questionId: string
  choiceId: string
  amountRisked: number
  odds: Odds
  placedAt: Date
  /** The contest's last pass at that time, 0 before the first. */
  placedAfterPass: number
}

export type Entry = {
  id: string
  userId: string
  contestId: string
  type: 'wagering' | 'subContest'
  groupIds: string[]
  wagers: Wager[]
  seatData?: unknown
}

export type WagerScore = {
  wagerResult?: WagerResult
  score?: number
  maxFutureGain: number
  maxFutureLoss: number
}

const winOf = ({amountRisked, odds}: Wager) =>
  Math.floor((amountRisked * odds.num) / odds.denom)

/** As of a pass; as of now when none is named. */
export function wagerScore(
  contest: Contest,
  wager: Wager,
  pass = Number.POSITIVE_INFINITY,
): WagerScore {
  const question = contest.questions.get(wager.questionId)
  const choice = question?.choices.find(({id}) => id === wager.choiceId)
  const isDecided = (question?.decidedInPass ?? pass + 1) <= pass
  const result = isDecided ? choice?.result : undefined
  if (!result) {
    return {maxFutureGain: winOf(wager), maxFutureLoss: wager.amountRisked}
  }
  const score = {
    won: winOf(wager),
    lost: -wager.amountRisked,
    push: 0,
    canceled: 0,
  }[result]
  return {wagerResult: result, score, maxFutureGain: 0, maxFutureLoss: 0}
}

/** The newest pass counts what came after it too; an older one is a snapshot. */
const wagersAt = (contest: Contest, {wagers}: Entry, pass: number) =>
  pass >= contest.passes.length
    ? wagers
    : wagers.filter(({placedAfterPass}) => placedAfterPass < pass)

/** Everything that an entry is worth follows from its wagers. */
export function scoringOf(
  contest: Contest,
  entry: Entry,
  pass = Number.POSITIVE_INFINITY,
) {
  const start = entry.type === 'subContest' ? ROYALE_BALANCE : LEAGUE_BALANCE
  let score = 0
  let maxFutureGain = 0
  let maxFutureLoss = 0
  const questionScores: Record<
    string,
    {score: number; wagerScores: Record<string, WagerScore>}
  > = {}
  for (const wager of wagersAt(contest, entry, pass)) {
    const its = wagerScore(contest, wager, pass)
    score += its.score ?? 0
    maxFutureGain += its.maxFutureGain
    maxFutureLoss += its.maxFutureLoss
    const {questionId, id} = wager
    const question = questionScores[questionId] ?? {score: 0, wagerScores: {}}
    question.score += its.score ?? 0
    question.wagerScores[id] = its
    questionScores[questionId] = question
  }
  return {
    balance: start + score - maxFutureLoss,
    score,
    maxPossibleScore: score + maxFutureGain,
    maxFutureGain,
    maxFutureLoss,
    questionScores,
  }
}
