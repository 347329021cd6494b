import {services} from '@dfs/services'
import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {getUserId} from '@dfs/services/signedInUser'
import {inTime} from '@platform/async/inTime'
import map from 'lodash/map'
import takeWhile from 'lodash/takeWhile'

/** In milliseconds: what is about to be paid waits no longer for it. */
const LONGEST_READ = 2000
/** In milliseconds: so far apart the server's clocks may lie. */
const CLOCK_TOLERANCE = 5000
/** More than anybody has while a payment is under way. */
const MOST_MOVEMENTS = 100

/** The newest movements of a wallet; nothing when they couldn't be read. */
export type KnownMovements = readonly string[] | undefined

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
  return transactionHistory.transactions ?? []
}

/** To be read right before money moves. */
export async function newestMovements(): Promise<KnownMovements> {
  const newest = readMovements(getUserId() ?? '', 5).catch(() => undefined)
  const read = await inTime(newest, LONGEST_READ, undefined)
  return read && map(read, '_id')
}

/**
 * What the server has booked for a payment, or for others of the same time. Rejects when it
 * doesn't tell.
 */
export async function movementsSince({
  userId,
  known,
  from,
  sentAt = from,
}: {
  userId: string
  known: KnownMovements
  /** By the server's clock, in milliseconds, as the other one. */
  from: number
  /** When the request left. */
  sentAt?: number
}): Promise<WalletTransaction[]> {
  const newest = await readMovements(userId, MOST_MOVEMENTS)
  return takeWhile(newest, ({_id}) => !known?.includes(_id)).filter(
    ({date}) => {
      const time = Date.parse(date)
      const isEarlier = time < from - CLOCK_TOLERANCE
      const isLater = time > sentAt + LONGEST_BOOKING + CLOCK_TOLERANCE
      return !isEarlier && !isLater
    },
  )
}
