/*
 * Turns a piece of news about a deposit into a message, with one path for news that is still open
 * and one for an end. An end takes back the pending message first, then shows its own.
 */
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import type {News} from '@platform/ledger/settle'
import {tellEnd} from '../tellEnd'
import {takeBack, tellPayment} from '../tellPayment'
import type {DepositUnderWay} from './sentDeposits'

const PENDING = 'errorMessaging.payments.0.content'
const TEXTS = 'wallet.deposit'

/** The amount is in cents. */
function endOf(news: 'done' | 'twice' | 'undone', depositAmount: number) {
  const additionalOptions = {depositAmount}
  const ends = {
    done: {type: 'success', i18nKey: `${TEXTS}.success`, additionalOptions},
    twice: {
      type: 'warning',
      i18nKey: `${TEXTS}.twice`,
      additionalOptions,
      autoDismiss: false,
    },
    undone: {type: 'error', i18nKey: `${TEXTS}.missing`, additionalOptions},
  } satisfies Partial<Record<News, NagAlertOptions>>
  return ends[news]
}

/** For a deposit that no screen waits for any more. */
export function tellDeposit(deposit: DepositUnderWay, news: News): void {
  const {amount, told, isRefused} = deposit.sent
  if (news === 'pending' || news === 'unknown') {
    // An open state is told once: a deposit with an earlier word, or one the server refused, stays
    // silent until it ends.
    if (told || isRefused) return
    tellPayment('deposit', {type: 'error', i18nKey: PENDING})
    return
  }
  takeBack('deposit')
  tellEnd(deposit, endOf(news, amount))
}
