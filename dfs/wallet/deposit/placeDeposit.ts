import {wasRefused} from '@dfs/errors/wasRefused'
import {lookUp} from '@platform/async/lookUp'
import {readBalanceSoon} from '../readBalance'
import {
  endOfDeposit,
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

/** Nothing for a player who has gone; the next sign-in tells. */
export async function placeDeposit(
  deposit: SentDeposit,
  {
    send,
    pauses,
    isSamePlayer,
  }: {
    /** Nothing is left to be sent where the player has paid on a provider's page. */
    send?: () => Promise<Answer | undefined>
    /** In milliseconds, before each look whether the money has come. */
    pauses: readonly number[]
    isSamePlayer: () => boolean
  },
): Promise<DepositOutcome | undefined> {
  const opened = await sentDeposits.open(deposit)
  if (!opened) return
  // Another window may have begun one at the same moment: nobody could tell them apart.
  const [first = opened] = (await sentDeposits.list()).filter(isRecent)
  if (send && (first.id !== opened.id || !isSamePlayer())) {
    await sentDeposits.close(opened)
    return isSamePlayer() ? 'pending' : undefined
  }
  return sentDeposits.alone(opened, async () => {
    const answer = await send?.()
    const refusal = wasRefused(answer?.error) ? answer?.error : undefined
    const progress: Partial<SentDeposit> = refusal
      ? {isRefused: true}
      : {transactionId: answer?._id}
    await sentDeposits.note(opened, progress)

    const sent = {...opened, sent: {...deposit, ...progress}}
    const look = async () => {
      const end = await endOfDeposit(sent)
      return end === 'missing' ? undefined : end
    }
    const come = await lookUp({look, pauses, isWanted: isSamePlayer})
    const isBalanceNew = typeof come === 'object' && (await readBalanceSoon())
    if (!isSamePlayer()) return
    // A refusal may have met the second of two, so it counts only after a look.
    if (come === 'unknown' || (come === 'missing' && !refusal)) {
      await sentDeposits.note(opened, {isTold: true})
      return 'pending'
    }
    // Whoever closes it tells at once: a reload in between would leave the player without word.
    if (!(await sentDeposits.close(opened))) return 'told'
    return typeof come === 'object'
      ? {come: come.found, isBalanceNew}
      : {refusal}
  })
}
