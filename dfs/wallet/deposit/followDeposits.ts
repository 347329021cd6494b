import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {Navigation} from '@platform/navigation'
import {isOnPage, isRecent, sentDeposits} from './sentDeposits'
import {type SettledDeposit, settleDeposit} from './settleDeposit'
import {tellDeposit} from './tellDeposit'

const {DEPOSIT_MODAL_MONEYLINE} = NAVIGATION_SCREENS.WALLET

type Seen = Pick<SettledDeposit, 'is' | 'isOver' | 'news'>

/** Looks once at each deposit without a known end, and tells of those that have one. */
export const followDeposits = () =>
  sentDeposits.eachInTurn(async (deposit): Promise<Seen | undefined> => {
    // The page that the player is on tells of its money itself.
    if (isOnPage(deposit.sent) && Navigation.isOpen(DEPOSIT_MODAL_MONEYLINE)) {
      return {is: 'unknown', isOver: false, news: []}
    }
    const settled = await settleDeposit(deposit, {pauses: [0]})
    if (settled?.is === 'done') {
      store.dispatch(setHasDeposited({hasDeposited: true}))
    }
    for (const news of settled?.news ?? []) tellDeposit(deposit, news)
    return settled
  })

/**
 * What stands in the way of the next deposit. "told": the player has just learned that an
 * earlier one has come, and decides anew. "recent": one may still come.
 */
export async function lookAtEarlier(): Promise<'told' | 'recent' | undefined> {
  const open = await sentDeposits.list()
  const settled = await followDeposits()
  // Whoever held one until it ended has told of it.
  const hasEnded = settled.length < open.length
  const isNews = settled.some(
    one => one?.news.includes('done') || one?.news.includes('twice'),
  )
  if (hasEnded || isNews) return 'told'
  if ((await sentDeposits.list()).some(isRecent)) return 'recent'
}
