/*
 * Takes paid and free entries into the fantasy world. A paid entry has its picks checked, its
 * prizes or thresholds calculated anew and compared with the quote, and its fee held against every
 * limit; then it is stored and paid, and a later booking settles its status. All refusals are
 * thrown before the entry is stored or money moves, so a refused entry costs nothing. Nothing here
 * awaits, so no other request can slip in between the checks and the payment.
 */
import {randomInt} from 'node:crypto'
import {isDeepStrictEqual} from 'node:util'
import type {Account} from '../../accounts/accountsWorld'
import type {Backend} from '../../Backend'
import {Refusal} from '../../http/Refusal'
import type {Contest} from '../contests/contests'
import {
  type Pick,
  picksOf,
  prizesFor,
  type Threshold,
  thresholdsFor,
} from '../contests/prizes'
import {boostOf, DRAWS} from '../contests/wheel'
import {bookLater, nextId} from '../fantasyWorld'
import {balanceOf, book, giveBack, pay, type Wallet} from '../wallet/wallet'
import {type Entry, freeEntry} from './entry'

/**
 * Builds the refusal without throwing it; the callers throw.
 */
const refuse = (number: number, message: string) =>
  new Refusal(400, `contest.${number}`, message)

const WEEK = 7 * 24 * 60 * 60 * 1000

/** The rules that every paid entry must meet, in the order of their checks. */
function checkPicks(
  contest: Contest,
  picks: Pick[],
  prizeType: Entry['prizeType'],
): void {
  // Suspension has a number of its own; every other status that isn't available, such as created
  // or resolved, counts as locked.
  for (const {question} of picks) {
    if (question.status === 'suspended') throw refuse(134, 'Suspended question')
    if (question.status !== 'available') throw refuse(18, 'Locked question')
  }
  const least = contest.minLegs[prizeType]
  const most = contest.maxLegs[prizeType]
  // A prize type without leg limits, or with a limit of 0, isn't offered in this contest.
  if (!least || !most) throw refuse(13, 'No such prize in this contest')
  if (picks.length < least) throw refuse(122, 'Too few picks')
  if (picks.length > most) throw refuse(123, 'Too many picks')
  const athletes = picks.flatMap(({question}) =>
    'athlete' in question ? [question.athlete] : [],
  )
  // Compares players, not questions: points and another statistic of one athlete are two questions
  // but one player, and are refused.
  const players = new Set(athletes.map(({id}) => id))
  if (players.size < athletes.length) throw refuse(125, 'One pick a player')
  // Questions that aren't of a squad all yield false, so a set of lines has size 1 and passes;
  // mixing both kinds gives two values and is refused.
  const statistics = new Set(
    picks.map(({question}) => question.kind === 'squad' && question.statistic),
  )
  if (statistics.size > 1) throw refuse(13, 'A squad has one statistic')
  // A player without a team counts as a team of their own.
  const teams = new Set(athletes.map(({team, id}) => team?.id ?? id))
  if (teams.size < 2) throw refuse(124, 'Players of two teams are needed')
}

const samePicks = (one: Pick[], other: Pick[]) => {
  // Sorting makes the order of picking irrelevant. Choice ids are compared, so over and under on
  // one line are different picks.
  const ids = (picks: Pick[]) =>
    picks
      .map(({choice}) => choice.id)
      .sort()
      .join()
  return ids(one) === ids(other)
}

/** What may still be staked on these picks: identical entries share one maximum. */
export function maximumFee(
  backend: Backend,
  contest: Contest,
  userId: string,
  picks: Pick[],
): number {
  // Entries of any status but rejected count, pending ones included. Contests are compared by
  // identity, so entries must hold the very object from the world. With a maximum of 10,000, say,
  // and 6,000 staked, 4,000 is left.
  const staked = [...backend.world.fantasy.entries.values()]
    .filter(
      entry =>
        entry.userId === userId &&
        entry.contest === contest &&
        entry.status !== 'rejected' &&
        samePicks(entry.picks, picks),
    )
    .reduce((sum, {fee}) => sum + fee, 0)
  return Math.max(0, contest.maxEntryFee - staked)
}

function checkFee(
  backend: Backend,
  wallet: Wallet,
  entry: {contest: Contest; userId: string; picks: Pick[]; fee: number},
): void {
  const {contest, userId, picks, fee} = entry
  if (fee < contest.minEntryFee) throw refuse(112, 'Below the minimum fee')
  if (fee > contest.maxEntryFee) throw refuse(113, 'Above the maximum fee')
  // The check above looks at this fee alone; this one adds what identical entries have already
  // staked.
  if (fee > maximumFee(backend, contest, userId, picks)) {
    throw refuse(165, 'Identical entries above the maximum fee')
  }
  const {limits} = wallet
  // Null means no limit, while a limit of 0 refuses every positive fee.
  if (limits.entryFee !== null && fee > limits.entryFee) {
    throw refuse(25, 'Above the limit of the player')
  }
  const since = backend.now().getTime() - WEEK
  // A sliding week, not a calendar week. Free and rejected entries don't use up the limit, and an
  // entry exactly seven days old no longer counts.
  const thisWeek = [...backend.world.fantasy.entries.values()].filter(
    known =>
      known.userId === userId &&
      known.fee > 0 &&
      known.status !== 'rejected' &&
      known.createdAt.getTime() > since,
  )
  if (
    limits.weeklyEntries !== null &&
    thisWeek.length >= limits.weeklyEntries
  ) {
    throw refuse(173, 'The weekly limit is reached')
  }
  if (fee > balanceOf(wallet).currentBalance) {
    throw refuse(43, 'Insufficient funds')
  }
}

/**
 * Thresholds match when their starts agree in the same order; their other fields aren't compared.
 */
const starts = (thresholds: Threshold[]) =>
  thresholds.map(({start}) => start).join()

/**
 * Books the entry and takes its fee at once; it stays pending for a moment. A
 * rejected entry gives the fee back.
 */
export function enterPaid(
  backend: Backend,
  player: Account,
  wallet: Wallet,
  asked: {
    contest: Contest
    selections: Record<string, unknown>
    fee: number
    prizeType: Entry['prizeType']
    /** What the player was quoted, and sees as what they pay for. */
    prizes?: unknown
    thresholds?: Threshold[]
  },
): Entry {
  const {contest, fee, prizeType} = asked
  const {fantasy} = backend.world
  if (contest.status === 'closed') throw refuse(17, 'The contest is closed')
  const picks = picksOf(contest, asked.selections)
  checkPicks(contest, picks, prizeType)
  const isSquad = contest.renderType === 'squad'
  const thresholds = isSquad ? thresholdsFor(picks) : []
  // A missing quote is treated as an empty list, so it is refused as soon as the squad has
  // thresholds.
  if (isSquad && starts(asked.thresholds ?? []) !== starts(thresholds)) {
    throw refuse(184, 'The thresholds have changed')
  }
  const prizes = isSquad ? {} : prizesFor(contest, picks)
  if (!isSquad && !isDeepStrictEqual(asked.prizes, prizes)) {
    throw refuse(195, 'The odds have moved')
  }
  checkFee(backend, wallet, {contest, userId: player.id, picks, fee})

  // The upper bound of randomInt is exclusive, hence DRAWS + 1 for draws from 1 to 10,000. A draw
  // set in advance serves one paid entry, even one without a wheel; refused entries don't reach
  // this line and leave it in place.
  const number = fantasy.outcomes.nextDraw ?? randomInt(1, DRAWS + 1)
  fantasy.outcomes.nextDraw = undefined
  const entry: Entry = {
    id: nextId(fantasy, 'entry'),
    userId: player.id,
    contest,
    status: 'pending',
    createdAt: backend.now(),
    fee,
    prizeType,
    picks,
    results: {},
    answers: {},
    prizes,
    thresholds,
    draw: prizeType === 'wheels' ? {number, boost: boostOf(number)} : undefined,
    result: 'none',
    winnings: 0,
  }
  fantasy.entries.set(entry.id, entry)
  // Keep these parts: giveBack needs them to undo exactly this payment.
  const parts = pay(wallet, fee)
  const paid = book(wallet, {
    id: `transaction-${entry.id}`,
    amount: -fee,
    date: entry.createdAt,
    description: 'Entry Fee',
  })
  // The outcome is read when the booking runs, not when the entry is made, so it can still be
  // changed in between.
  bookLater(fantasy, entry.createdAt, () => {
    entry.status = fantasy.outcomes.entries
    if (entry.status !== 'rejected') return
    giveBack(wallet, parts)
    // The payment stays in the history as denied, and the refund is booked as a transaction of its
    // own.
    paid.status = 'DENIED'
    book(wallet, {
      id: `transaction-${entry.id}-refund`,
      amount: fee,
      date: backend.now(),
      description: 'Entry Refund',
    })
  })
  return entry
}

export function enterFree(
  backend: Backend,
  player: Account,
  contest: Contest,
  answers: Entry['answers'],
): Entry {
  const {fantasy} = backend.world
  // Stricter than for paid entries, which are refused only when the contest is closed.
  if (contest.status !== 'upcoming') throw refuse(17, 'The contest is closed')
  // An entry of any status counts, so a player has one try in a contest.
  const earlier = [...fantasy.entries.values()].some(
    entry => entry.userId === player.id && entry.contest === contest,
  )
  if (earlier) throw refuse(15, 'One entry a player')
  checkAnswers(contest, answers)
  const entry = freeEntry({
    id: nextId(fantasy, 'entry'),
    userId: player.id,
    contest,
    createdAt: backend.now(),
    answers,
  })
  fantasy.entries.set(entry.id, entry)
  return entry
}

/** Every question of a free contest wants an answer, until the first of its games begins. */
export function checkAnswers(contest: Contest, answers: Entry['answers']) {
  // A single question that is no longer available closes the whole contest, since all of them must
  // be answered.
  const hasBegun = [...contest.questions.values()].some(
    ({status}) => status !== 'available',
  )
  if (hasBegun) throw refuse(18, 'Locked question')
  const isComplete = [...contest.questions.keys()].every(id => answers[id])
  // Together with the line above, this demands exactly the contest's questions: none missing and
  // none from elsewhere.
  const isKnown = Object.keys(answers).every(id => contest.questions.has(id))
  if (!isComplete || !isKnown) throw refuse(13, 'Invalid selection')
}
