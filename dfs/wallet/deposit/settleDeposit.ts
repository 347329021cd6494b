import {getUserId} from '@dfs/services/signedInUser'
import {
  type Found,
  find,
  type News,
  noteNews,
  type Standing,
} from '@platform/ledger/settle'
import {readBalanceSoon} from '../readBalance'
import {lookForDeposit} from './lookForDeposit'
import {type DepositUnderWay, sentDeposits} from './sentDeposits'

export type SettledDeposit = Found<number> & {
  deposit: DepositUnderWay
  /** What the player still has to read of it, whom the caller tells at once. */
  news: readonly News[]
  isBalanceNew: boolean
}

/**
 * The one way to find out how a deposit stands, for a press as for every later look. Whoever
 * calls it has the deposit's turn. Resolves to nothing once the player has left.
 */
export async function settleDeposit(
  deposit: DepositUnderWay,
  {
    pauses,
    refusal,
    isPress = false,
  }: {
    /** In milliseconds, before each look. */
    pauses: readonly number[]
    /** What the server has answered. */
    refusal?: Error
    /** Then a denial that comes after the answer still counts as pending; a later look tells it. */
    isPress?: boolean
  },
): Promise<SettledDeposit | undefined> {
  const isSamePlayer = () => getUserId() === deposit.userId
  const look = async (): Promise<Standing<number>> => {
    const standing = await lookForDeposit(deposit)
    return isPress && standing.is === 'undone' && !refusal
      ? {is: 'pending', thing: deposit.sent.amount}
      : standing
  }
  const found = await find({look, pauses, refusal, isWanted: isSamePlayer})
  if (!found) return
  const isBalanceNew = found.is === 'done' && (await readBalanceSoon())
  if (!isSamePlayer()) return
  const news = await noteNews(sentDeposits, deposit, found)
  return {...found, deposit, news, isBalanceNew}
}
