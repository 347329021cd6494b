import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {rememberPlayer} from '@dfs/services/signedInUser'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {lookUp} from '@platform/async/lookUp'
import type {UnderWay} from '@platform/ledger'
import {eachOpen} from '@platform/ledger/eachOpen'
import {Navigation} from '@platform/navigation'
import {readBalanceSoon} from '../readBalance'
import {tellPayment} from '../tellPayment'
import {
  type DepositEnd,
  endOfDeposit,
  isOnPage,
  isRecent,
  type SentDeposit,
  sentDeposits,
} from './sentDeposits'

const {DEPOSIT_MODAL_MONEYLINE} = NAVIGATION_SCREENS.WALLET
const PENDING = 'errorMessaging.payments.0.content'
const TEXTS = 'wallet.deposit'

/** The amount is in cents. */
export function tellDeposit(end: DepositEnd, depositAmount: number): void {
  const additionalOptions = {depositAmount}
  const alerts: Record<DepositEnd, NagAlertOptions> = {
    once: {type: 'success', i18nKey: `${TEXTS}.success`, additionalOptions},
    twice: {
      type: 'warning',
      i18nKey: `${TEXTS}.twice`,
      additionalOptions,
      autoDismiss: false,
    },
    missing: {type: 'error', i18nKey: `${TEXTS}.missing`, additionalOptions},
  }
  tellPayment('deposit', alerts[end])
}

type Standing = DepositEnd | 'recent' | 'pending'

async function follow(deposit: UnderWay<SentDeposit>): Promise<Standing> {
  const {sent} = deposit
  // The page that the player is on tells of its money itself.
  if (isOnPage(deposit) && Navigation.isOpen(DEPOSIT_MODAL_MONEYLINE)) {
    return 'pending'
  }
  const isSamePlayer = rememberPlayer()
  const look = () => endOfDeposit(deposit)
  const come = await lookUp({look, pauses: [0]})
  if (!isSamePlayer()) return 'pending'
  if (typeof come === 'string') {
    if (!sent.isTold && !sent.isRefused && !isOnPage(deposit)) {
      await sentDeposits.note(deposit, {isTold: true})
      tellPayment('deposit', {type: 'error', i18nKey: PENDING})
    }
    return isRecent(deposit) ? 'recent' : 'pending'
  }
  const end = come.found
  if (end === 'missing' && isOnPage(deposit)) {
    await sentDeposits.close(deposit)
    return end
  }
  await readBalanceSoon()
  if (!isSamePlayer()) return 'pending'
  if (await sentDeposits.close(deposit)) {
    if (end !== 'missing') store.dispatch(setHasDeposited({hasDeposited: true}))
    tellDeposit(end, sent.amount)
  }
  return end
}

/** Looks once at each deposit that has no known end, and tells of those that have one now. */
export const followDeposits = () => eachOpen(sentDeposits, follow)

/**
 * What stands in the way of the next deposit. "told": the player has just learned that an
 * earlier one has come, and decides anew. "recent": one may still come.
 */
export async function lookAtEarlier(): Promise<'told' | 'recent' | undefined> {
  const open = await sentDeposits.list()
  const earlier = await followDeposits()
  // Whoever held one until it ended has told of it.
  const hasEnded = earlier.length < open.length
  if (hasEnded || earlier.includes('once') || earlier.includes('twice')) {
    return 'told'
  }
  if (earlier.includes('recent')) return 'recent'
}
