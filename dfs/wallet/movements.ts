import {services} from '@dfs/services'
import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {getUserId} from '@dfs/services/signedInUser'
import {inTime} from '@platform/async/inTime'
import map from 'lodash/map'

/** In milliseconds: what is about to be paid waits no longer for it. */
const LONGEST_READ = 2000
/** In milliseconds: so far apart the server's clocks may lie. */
const CLOCK_TOLERANCE = 5000
/** More than come within that time. */
const ENOUGH_MOVEMENTS = 25
/** More than anybody has while a payment is under way. */
const MOST_MOVEMENTS = 100

/** The newest movements of each player's wallet when it was read last. */
const lastKnown = new Map<string, readonly string[]>()

async function readMovements(
  userId: string,
  count: number,
): Promise<WalletTransaction[]> {
  const {transactionHistory} =
    await services.clientBackendService.getTransactionHistory({
      userId,
      page: 1,
      count,
    })
  const movements = transactionHistory.transactions ?? []
  lastKnown.set(userId, map(movements.slice(0, ENOUGH_MOVEMENTS), '_id'))
  return movements
}

/**
 * To be read right before money moves. What can't be read now was there at the last look, as
 * the money of a payment that has just ended.
 */
export async function newestMovements(): Promise<readonly string[]> {
  const userId = getUserId() ?? ''
  const reading = readMovements(userId, ENOUGH_MOVEMENTS).catch(() => {})
  await inTime(reading, LONGEST_READ, undefined)
  return lastKnown.get(userId) ?? []
}

/** All that may belong to a payment under way. Rejects when the server doesn't tell. */
export const readAllMovements = (userId: string) =>
  readMovements(userId, MOST_MOVEMENTS)

/** Whether it came in a payment's time, and isn't another's. */
export function isOfItsTime(
  {_id, date}: WalletTransaction,
  {
    others,
    from,
    until,
  }: {
    others: readonly string[]
    /** By the server's clock, in milliseconds, as the other one. */
    from: number
    until: number
  },
): boolean {
  const time = Date.parse(date)
  return (
    !others.includes(_id) &&
    time >= from - CLOCK_TOLERANCE &&
    time <= until + CLOCK_TOLERANCE
  )
}
