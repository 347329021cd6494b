import {MoneylineStatus} from '@dfs/enums/payments'
import {pageMessage, textIn} from '../pageMessage'

export type MoneylineEvent = {
  status: MoneylineStatus
  /** By which a deposit is followed. */
  paymentIdentifier?: string
  /** The account that a withdrawal goes to. */
  paymentMethodId?: string
}

const STATUSES: readonly unknown[] = Object.values(MoneylineStatus)

/** What the payments page tells; nothing for what isn't meant for the app. */
export function moneylineEvent(text: string): MoneylineEvent | undefined {
  const message = pageMessage(text)
  if (!message || !STATUSES.includes(message.status)) return undefined
  return {
    status: message.status as MoneylineStatus,
    paymentIdentifier: textIn(message.payment, 'pnm_payment_identifier'),
    paymentMethodId: textIn(
      message.payment_method,
      'payment_method_identifier',
    ),
  }
}
