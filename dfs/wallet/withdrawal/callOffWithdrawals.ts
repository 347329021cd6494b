import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import {sleep} from '@platform/async/timing'
import {wasRefused} from '@platform/http/refusals'
import type {UnderWay} from '@platform/ledger'
import {eachOpen} from '@platform/ledger/eachOpen'
import {
  endAsPaid,
  isPaidOut,
  type SentWithdrawal,
  sentWithdrawals,
} from './sentWithdrawals'

/** In milliseconds, before each attempt: calling off twice does no harm. */
const PAUSES = [0, 500, 1500]
/** They judge who asks, not the withdrawal. */
const OF_THE_PLAYER = [401, 403, 429]

const isGone = (failure: unknown) =>
  failure instanceof NetworkingError &&
  wasRefused(failure) &&
  !OF_THE_PLAYER.includes(failure.statusCode ?? 0)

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
export const callOffWithdrawals = () => eachOpen(sentWithdrawals, callOff)
