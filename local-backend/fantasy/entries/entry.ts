import type {Contest} from '../contests/contests'
import type {Pick, Prizes, Threshold} from '../contests/prizes'
import {highestMultiplier} from '../contests/prizes'

export type EntryStatus =
  | 'pending'
  | 'upcoming'
  | 'open'
  | 'active'
  | 'closed'
  | 'canceled'
  | 'rejected'

export type Result = 'none' | 'live' | 'win' | 'lose' | 'canceled'

/** Question to choice, typed value or score by team. */
export type Answers = Record<string, Record<string, unknown>>

export type Entry = {
  id: string
  userId: string
  contest: Contest
  status: EntryStatus
  createdAt: Date
  /** Whole cents; none for free play. */
  fee: number
  prizeType: 'default' | 'flex' | 'wheels'
  picks: Pick[]
  /** By question: how each pick went. */
  results: Record<string, Result>
  /** For free play. */
  answers: Answers
  prizes: Prizes
  thresholds: Threshold[]
  /** What the server drew for a spin. */
  draw?: {number: number; boost: number}
  result: Result
  /** Whole cents, once won. */
  winnings: number
}

/** Nothing is staked and nothing picked: all that counts are the answers. */
export const freeEntry = (given: {
  id: string
  userId: string
  contest: Contest
  createdAt: Date
  answers: Answers
}): Entry => ({
  ...given,
  status: 'upcoming',
  fee: 0,
  prizeType: 'default',
  picks: [],
  results: {},
  prizes: {},
  thresholds: [],
  result: 'none',
  winnings: 0,
})

/** Whole cents: a part of one is never paid. Multipliers have two decimals. */
export const payoutOf = ({fee}: Entry, multiplier: number): number =>
  Math.floor((fee * Math.round(multiplier * 100)) / 100)

/** What the entry pays when everything is right, in cents. */
export const highestPayout = (entry: Entry): number =>
  payoutOf(entry, highestEntryMultiplier(entry))

export function highestEntryMultiplier(entry: Entry): number {
  const {prizes, draw, prizeType, thresholds} = entry
  if (thresholds.length > 0) {
    return Math.max(...thresholds.map(({multiplier}) => multiplier))
  }
  if (prizeType === 'wheels') {
    const drawn = prizes.wheels?.find(({boost}) => boost === draw?.boost)
    return highestMultiplier(drawn?.prizes)
  }
  return highestMultiplier(prizes[prizeType])
}
