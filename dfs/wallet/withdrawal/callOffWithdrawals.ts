import {handleNetworkError} from '@dfs/errors/failures'
import type {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {sleep} from '@platform/async/timing'
import {isFinal} from '@platform/http/refusals'
import type {UnderWay} from '@platform/ledger'
import {
  endAsPaid,
  isPaidOut,
  type SentWithdrawal,
  sentWithdrawals,
} from './sentWithdrawals'

/** In milliseconds, before each attempt: calling off twice does no harm. */
const PAUSES = [0, 500, 1500]
/** It judges who asks, not the withdrawal. */
const FORBIDDEN = 403

const isGone = (failure: unknown) =>
  isFinal(failure) && (failure as NetworkingError).statusCode !== FORBIDDEN

/** Resolves to whether it was still open. Rejects when nobody can tell. */
async function cancel(withdrawalId: string): Promise<boolean> {
  let problem: unknown
  for (const pause of PAUSES) {
    await sleep(pause)
    try {
      await services.paymentService.withdrawalCancel(withdrawalId)
      return true
    } catch (failure) {
      if (isGone(failure)) return false
      problem = failure
    }
  }
  throw problem
}

async function callOff(
  withdrawal: UnderWay<SentWithdrawal>,
): Promise<'paid' | 'gone' | {error: Error}> {
  const {withdrawalId} = withdrawal.sent
  try {
    const isPaid =
      (await isPaidOut(withdrawal)) ||
      (!!withdrawalId &&
        !(await cancel(withdrawalId)) &&
        (await isPaidOut(withdrawal)))
    await (isPaid ? endAsPaid(withdrawal) : sentWithdrawals.close(withdrawal))
    return isPaid ? 'paid' : 'gone'
  } catch (failure) {
    return handleNetworkError(failure)
  }
}

/** Frees the way for the next one. What has been paid out all the same is told. */
export const callOffWithdrawals = () => sentWithdrawals.eachInTurn(callOff)
