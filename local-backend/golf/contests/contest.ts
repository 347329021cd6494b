import {ROUNDS, type Tournament} from '../season/tournaments'
import type {Question} from './question'

/** How far the tournament was when a pass of the scoring was made. */
export type Pass = {
  roundsDone: number
  /** Played in the running round. */
  holes: number
}

export type Contest = {
  id: string
  /** From 1, in the order of the season. */
  number: number
  status: 'shell' | 'upcoming' | 'active' | 'closed'
  tournament: Tournament
  starts: Date[]
  roundsDone: number
  isPlaying: boolean
  /** A pass is named by its place in this list, counted from 1. */
  passes: Pass[]
  /**
   * Strokes to par by golfer, a round each. The server knows a round as soon
   * as it can be bet on; nobody else does before it is played.
   */
  cards: Map<string, number[]>
  questions: Map<string, Question>
}

/** Starting balances, in cents. */
export const LEAGUE_BALANCE = 250_000
export const ROYALE_BALANCE = 100_000

/** The round that is played, or else the next one. */
export const currentRound = ({roundsDone}: Contest) =>
  Math.min(roundsDone + 1, ROUNDS)

export const roundsStarted = ({roundsDone, isPlaying}: Contest) =>
  roundsDone + (isPlaying ? 1 : 0)

export const isOpen = ({status}: Contest) =>
  status === 'upcoming' || status === 'active'

export function bettingState(contest: Contest) {
  if (contest.status === 'closed' || contest.roundsDone === ROUNDS) {
    return 'postBetting'
  }
  return contest.isPlaying ? 'liveBetting' : 'preLiveBetting'
}

const CUT = {afterRounds: 2, places: 16}

export const sum = (scores: number[]) =>
  scores.reduce((all, one) => all + one, 0)

/** Nothing for who didn't play the round; all rounds when none is named. */
export function scoreOf(
  {cards}: Contest,
  golferId: string,
  round?: number,
): number | undefined {
  const card = cards.get(golferId)
  if (!card?.length) return undefined
  return round ? card[round - 1] : sum(card)
}

/** Who goes out in this round: everybody left, and after the cut the best. */
export function fieldFor({cards}: Contest, round: number): string[] {
  const left = [...cards].filter(([, card]) => card.length >= round - 1)
  if (round !== CUT.afterRounds + 1) return left.map(([id]) => id)
  const totals = left.map(([, card]) => sum(card)).sort((a, b) => a - b)
  const line = totals[CUT.places - 1] ?? Number.POSITIVE_INFINITY
  return left.filter(([, card]) => sum(card) <= line).map(([id]) => id)
}
