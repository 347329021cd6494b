import type {Athlete, Game} from '../season/season'

export type QuestionStatus =
  | 'created'
  | 'available'
  | 'suspended'
  | 'locked'
  | 'resolved'
  | 'canceled'
  | 'verified'

export type Choice = {
  id: string
  type: string
  multiplier: number
  probability: number
}

export type Line = {value: number; choices: Choice[]}

type Common = {
  id: string
  contestId: string
  league: string
  status: QuestionStatus
  trackingStatus?: string
  productIds: string[]
  /** Questions of one group lock together. */
  groupId: string
  lockTime: Date
}

/** Will a player be over or under a line? */
export type LineQuestion = Common & {
  kind: 'line'
  statistic: string
  period: string
  athlete: Athlete
  game: Game
  lines: Line[]
  primaryLine: number
  promotion?: {type: string; isActive: boolean}
  result?: number
}

/** A player for the team whose statistic is added up. */
export type SquadQuestion = Common & {
  kind: 'squad'
  statistic: string
  athlete: Athlete
  game: Game
  choiceId: string
  projection: number
  result?: number
}

export type Range = {start: number; end: number}

export type ScoreQuestion = Common & {
  kind: 'gameScore'
  game: Game
  range: Range
  result?: Record<string, number>
}

export type PromptQuestion = Common & {
  kind: 'prompt'
  title: string
  subTitle?: string
  summaryTitle: string
  trackingTitle: string
  /** Either one of these is picked, or a number in the range is typed. */
  choices?: {id: string; title: string; summary: string}[]
  range?: Range
  points: number
  result?: {choiceId?: string; choiceValue?: string}
}

export type Question =
  LineQuestion | SquadQuestion | ScoreQuestion | PromptQuestion

/** What comes back of all bets on a line: the rest is the bookmaker's. */
const SHARE = {usual: 0.93, promoted: 1.04}

const cents = (value: number) => Math.round(value * 100) / 100

/** The farther a line lies from what a player usually reaches, the more it pays. */
function choicesAt(
  id: string,
  index: number,
  {chance, share}: {chance: number; share: number},
): Choice[] {
  const choice = (type: string, probability: number): Choice => ({
    id: `${id}-${index}-${type}`,
    type,
    probability: cents(probability),
    multiplier: cents(share / probability),
  })
  if (chance < 0.4) return [choice('over', chance)]
  if (chance > 0.6) return [choice('under', 1 - chance)]
  return [choice('over', chance), choice('under', 1 - chance)]
}

/** Five lines around the average, the middle one first to be seen. */
export function linesAround(
  id: string,
  average: number,
  kind: keyof typeof SHARE = 'usual',
): Line[] {
  const step = average > 40 ? 10 : average > 10 ? 2 : 1
  return [0.74, 0.63, 0.52, 0.36, 0.22]
    .map((chance, index) => ({
      value: average + (index - 2) * step,
      choices: choicesAt(id, index, {chance, share: SHARE[kind]}),
    }))
    .filter(({value}) => value > 0)
}

export const choicesOf = (question: Question): Choice[] =>
  question.kind === 'line'
    ? question.lines.flatMap(({choices}) => choices)
    : question.kind === 'squad'
      ? [{id: question.choiceId, type: 'player', multiplier: 1, probability: 1}]
      : []
