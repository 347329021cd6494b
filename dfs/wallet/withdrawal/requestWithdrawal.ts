import type {WithdrawalRequest} from '@dfs/services/PaymentService'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {lookUp} from '@platform/async/lookUp'
import {clock} from '@platform/clock'
import {wasRefused} from '@platform/http/refusals'
import {newestMovements} from '../movements'
import {callOffWithdrawals} from './callOffWithdrawals'
import {isPaidOut, sentWithdrawals} from './sentWithdrawals'

type Created = (WithdrawalRequest & {error: null}) | {error: Error}

/** The server holds one at a time, so whoever asks waits for whoever asked before. */
const CREATION = 'withdrawal'

/** Nothing when the player has left, or just learned of an earlier one that was paid out after all. */
export async function createWithdrawal(
  /** In cents. */
  amount: number,
  create: (onCreated: (withdrawalId: string) => void) => Promise<Created>,
): Promise<Created | undefined> {
  // Its turn may come when somebody else is there, who would pay.
  const isSamePlayer = rememberPlayer()
  return sentWithdrawals.alone(CREATION, async () => {
    if (!isSamePlayer()) return
    const earlier = await callOffWithdrawals()
    if (earlier.includes('paid')) return
    const failed = earlier.find(end => typeof end === 'object')
    if (failed) return failed
    const withdrawal = isSamePlayer() && (await sentWithdrawals.open({amount}))
    if (!withdrawal) return
    // Whoever calls it off needs its number.
    return sentWithdrawals.alone(withdrawal.id, async () => {
      let withdrawalId: string | undefined
      const request = isSamePlayer()
        ? await create(id => {
            withdrawalId = id
          })
        : undefined
      await (withdrawalId
        ? sentWithdrawals.note(withdrawal, {withdrawalId})
        : sentWithdrawals.close(withdrawal))
      return request
    })
  })
}

/** "unknown": its money may have left, so nobody may ask for it again before they have looked. */
export type ConfirmationEnd = 'confirmed' | 'unknown' | {refusal: unknown}

/** Nothing when another window has told how it ended, or the player has gone. */
export async function confirmWithdrawal(
  {withdrawalId, amount}: {withdrawalId: string; amount: number},
  confirm: () => Promise<{error: unknown}>,
  /** In milliseconds, before each look whether it was paid out without a clear answer. */
  pauses: readonly number[],
): Promise<ConfirmationEnd | undefined> {
  const isSamePlayer = rememberPlayer()
  const open = await sentWithdrawals.list()
  const withdrawal =
    open.find(({sent}) => sent.withdrawalId === withdrawalId) ??
    (await sentWithdrawals.open({amount, withdrawalId}))
  if (!withdrawal) return

  return sentWithdrawals.alone(withdrawal.id, async () => {
    const known = await newestMovements()
    if (!isSamePlayer()) return
    const confirmation = {at: clock.now(), known}
    await sentWithdrawals.note(withdrawal, {confirmation})
    const {error} = await confirm()
    const sent = {...withdrawal.sent, confirmation}
    const look = async () =>
      (await isPaidOut({...withdrawal, sent})) || undefined
    // A browser may have sent it twice, and only the second one was refused.
    const paid = error && (await lookUp({look, pauses, isWanted: isSamePlayer}))
    if (!isSamePlayer()) return
    if (typeof paid !== 'string') {
      const isOurs = await sentWithdrawals.close(withdrawal)
      return isOurs ? 'confirmed' : undefined
    }
    if (paid === 'missing' && wasRefused(error)) {
      await sentWithdrawals.note(withdrawal, {confirmation: undefined})
      return {refusal: error}
    }
    const told = {...confirmation, isTold: true} as const
    await sentWithdrawals.note(withdrawal, {confirmation: told})
    return 'unknown'
  })
}
