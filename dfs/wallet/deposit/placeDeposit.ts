import {PaymentMethod} from '@dfs/enums/payments'
import {lookUp} from '@platform/async/lookUp'
import {clock} from '@platform/clock'
import {wasRefused} from '@platform/http/refusals'
import type {UnderWay} from '@platform/ledger'
import {readBalanceSoon} from '../readBalance'
import {
  endOfDeposit,
  isOnPage,
  isRecent,
  type SentDeposit,
  sentDeposits,
} from './sentDeposits'

/** The server's, to a charge or a capture. */
type Answer = {_id?: string; error: unknown}

/**
 * "pending": money may have moved, so the player must not try again. "told": another window
 * has told how it ended.
 */
export type DepositOutcome =
  | {come: 'once' | 'twice'; isBalanceNew: boolean}
  | {refusal: unknown}
  | 'pending'
  | 'told'

type Wait = {
  /** In milliseconds, before each look whether the money has come. */
  pauses: readonly number[]
  isSamePlayer: () => boolean
}

/** Looks for the money of one that was surely sent, as far as "progress" tells. */
async function settle(
  deposit: UnderWay<SentDeposit>,
  progress: Partial<SentDeposit>,
  {pauses, isSamePlayer, refusal}: Wait & {refusal?: unknown},
): Promise<DepositOutcome | undefined> {
  const isOpen = await sentDeposits.note(deposit, progress)
  if (!isSamePlayer()) return
  if (!isOpen) return 'told'

  const sent = {...deposit, sent: {...deposit.sent, ...progress}}
  const look = async () => {
    const end = await endOfDeposit(sent)
    return end === 'missing' ? undefined : end
  }
  const come = await lookUp({look, pauses, isWanted: isSamePlayer})
  const isBalanceNew = typeof come === 'object' && (await readBalanceSoon())
  if (!isSamePlayer()) return
  // A refusal may have met the second of two, so it counts only after a look.
  if (come === 'unknown' || (come === 'missing' && !refusal)) {
    await sentDeposits.note(deposit, {isTold: true})
    return 'pending'
  }
  // Whoever closes it tells at once: a reload in between would leave the player without word.
  if (!(await sentDeposits.close(deposit))) return 'told'
  return typeof come === 'object' ? {come: come.found, isBalanceNew} : {refusal}
}

/** Nothing for a player who has gone; the next sign-in tells. */
export async function placeDeposit(
  deposit: SentDeposit,
  {send, ...wait}: Wait & {send: () => Promise<Answer | undefined>},
): Promise<DepositOutcome | undefined> {
  const opened = await sentDeposits.open(deposit)
  if (!opened) return
  const {isSamePlayer} = wait
  // Another window may have begun one at the same moment: nobody could tell them apart.
  const [first = opened] = (await sentDeposits.list()).filter(isRecent)
  if (first.id !== opened.id || !isSamePlayer()) {
    await sentDeposits.close(opened)
    return isSamePlayer() ? 'pending' : undefined
  }
  return sentDeposits.alone(opened, async () => {
    const answer = await send()
    const refusal = wasRefused(answer?.error) ? answer?.error : undefined
    const progress: Partial<SentDeposit> = refusal
      ? {isRefused: true}
      : {transactionId: answer?._id}
    return settle(opened, progress, {...wait, refusal})
  })
}

/**
 * To be awaited before a provider's page opens: whoever pays there may never come back from it.
 * Pages for one amount share what stands for them, since nobody could tell their money apart.
 */
export async function openPage(
  deposit: Pick<SentDeposit, 'amount' | 'known'>,
): Promise<UnderWay<SentDeposit> | undefined> {
  const page = {isPaid: false, at: clock.now()}
  const left = (await sentDeposits.list()).find(
    other => isOnPage(other) && other.sent.amount === deposit.amount,
  )
  if (left && (await sentDeposits.note(left, {page}))) return left
  const method = PaymentMethod.MONEYLINE
  return sentDeposits.open({...deposit, method, page})
}

/** The provider's page has said that the player has paid. */
export const followPaid = (
  deposit: UnderWay<SentDeposit>,
  /** Without it nobody can ask what became of the payment. */
  paymentId: string | undefined,
  wait: Wait,
): Promise<DepositOutcome | undefined> =>
  sentDeposits.alone(deposit, () =>
    settle(deposit, {paymentId, page: {isPaid: true, at: clock.now()}}, wait),
  )
