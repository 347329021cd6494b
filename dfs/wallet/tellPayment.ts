import {showNagAlert} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'

type Payment = 'deposit' | 'withdrawal'

const idOf = (payment: Payment) => `@nagAlerts/${payment}`

/** What was said of a payment before is no longer true. */
export const takeBack = (payment: Payment) =>
  start(Navigation.dismissOverlay(idOf(payment)))

export function tellPayment(payment: Payment, alert: NagAlertOptions): void {
  takeBack(payment)
  showNagAlert({
    ...alert,
    nagAlertId: idOf(payment),
    // The pages of this payment may still be closing.
    disableModalDismiss: true,
  })
}
