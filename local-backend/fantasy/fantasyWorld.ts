import {type Contest, makeContests} from './contests/contests'
import {makeEntries} from './entries/earlierEntries'
import type {Entry} from './entries/entry'
import {makeSeason, type Season} from './season/season'
import type {Override} from './sportsbook'
import {makeWallets, type Wallet} from './wallet/wallet'
import type {Withdrawal} from './wallet/withdrawals'

/** How bookings end. A journey changes it to see the app cope. */
export type Outcomes = {
  /** Entries and deposits stay pending for so long. */
  settleAfterMs: number
  entries: 'open' | 'active' | 'rejected' | 'pending'
  /** What the next reads of new entries tell, one each, whatever is booked. */
  entryReads: string[]
  deposits: 'COMPLETED' | 'FAILED' | 'DENIED' | 'PENDING'
  /** Cents of the next withdrawals that go back to a card first. */
  cardRefund: number
  /** The next draw of the wheel; any when absent. */
  nextDraw?: number
}

export type FantasyWorld = {
  season: Season
  contests: Map<string, Contest>
  entries: Map<string, Entry>
  /** By user. */
  wallets: Map<string, Wallet>
  /** Payments that wait for the player's word at the provider. */
  orders: Map<string, {userId: string; amount: number}>
  withdrawals: Map<string, Withdrawal>
  overrides: Map<string, Override>
  outcomes: Outcomes
  /** What is still to be booked, and when. */
  due: {at: number; book: () => void}[]
  made: number
}

export function makeFantasyWorld(now: Date): FantasyWorld {
  const season = makeSeason(now)
  const contests = makeContests(season, now)
  return {
    season,
    contests,
    entries: makeEntries(contests, now),
    wallets: makeWallets(now),
    orders: new Map(),
    withdrawals: new Map(),
    overrides: new Map(),
    outcomes: {
      settleAfterMs: 300,
      entries: 'open',
      entryReads: [],
      deposits: 'COMPLETED',
      cardRefund: 0,
    },
    due: [],
    made: 0,
  }
}

export function nextId(fantasy: FantasyWorld, kind: string): string {
  fantasy.made += 1
  return `${kind}-${fantasy.made}`
}

export function bookLater(
  fantasy: FantasyWorld,
  now: Date,
  book: () => void,
): void {
  const at = now.getTime() + fantasy.outcomes.settleAfterMs
  fantasy.due.push({at, book})
}

function lockWhatBegins({contests}: FantasyWorld, now: Date): void {
  for (const {questions} of contests.values()) {
    for (const question of questions.values()) {
      const isOpen = ['available', 'suspended'].includes(question.status)
      if (isOpen && question.lockTime <= now) question.status = 'locked'
    }
  }
}

/** Nothing runs by itself: what has fallen due is booked before each answer. */
export function bookWhatIsDue(fantasy: FantasyWorld, now: Date): void {
  lockWhatBegins(fantasy, now)
  const isDue = ({at}: {at: number}) => at <= now.getTime()
  const due = fantasy.due.filter(isDue)
  if (due.length === 0) return
  fantasy.due = fantasy.due.filter(item => !isDue(item))
  for (const {book} of due) book()
}
