import {services} from '@dfs/services'
import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {getUserId} from '@dfs/services/signedInUser'
import {inTime} from '@platform/async/inTime'
import map from 'lodash/map'
import takeWhile from 'lodash/takeWhile'

/** In milliseconds: what is about to be paid waits no longer for it. */
const LONGEST_READ = 2000
/** In milliseconds: so far apart the server's clocks may lie. */
const CLOCK_TOLERANCE = 5000
/** To know which others are newer. */
const ENOUGH_MOVEMENTS = 5
/** More than anybody has while a payment is under way. */
const MOST_MOVEMENTS = 100

/** The newest movements of a wallet; nothing when they couldn't be read. */
export type KnownMovements = readonly string[] | undefined

/** What each player's wallet held when it was read last. */
const lastKnown = new Map<string, KnownMovements>()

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
export async function newestMovements(): Promise<KnownMovements> {
  const userId = getUserId() ?? ''
  const reading = readMovements(userId, ENOUGH_MOVEMENTS).catch(() => {})
  await inTime(reading, LONGEST_READ, undefined)
  return lastKnown.get(userId)
}

/**
 * What the server has booked for a payment, or for others of the same time. Rejects when it
 * doesn't tell.
 */
export async function movementsSince({
  userId,
  known,
  from,
  until,
}: {
  userId: string
  known: KnownMovements
  /** By the server's clock, in milliseconds, as the other one. */
  from: number
  until: number
}): Promise<WalletTransaction[]> {
  const newest = await readMovements(userId, MOST_MOVEMENTS)
  return takeWhile(newest, ({_id}) => !known?.includes(_id)).filter(
    ({date}) => {
      const time = Date.parse(date)
      const isEarlier = time < from - CLOCK_TOLERANCE
      const isLater = time > until + CLOCK_TOLERANCE
      return !isEarlier && !isLater
    },
  )
}
