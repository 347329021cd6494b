import {PaymentMethod} from '@dfs/enums/payments'
import type {DepositConfig} from '@dfs/services/clientBackend/documents/wallet'
import type {RailAvailability} from '@dfs/services/PaymentService'

const {ACH, NEW_CARD, PAYPAL, VENMO} = PaymentMethod

/** The buttons of the deposit screen. */
export type OfferedMethod =
  typeof ACH | typeof NEW_CARD | typeof PAYPAL | typeof VENMO

type Rail = Partial<RailAvailability>

/** The server may leave out what it doesn't offer. */
export type Availability = {
  paysafe?: Rail
  paypal?: Rail
  interchecks?: Rail
  moneyline?: {ach?: Rail; venmo?: Rail}
}

/** The open ways to pay in, the ones that the server favours first. */
export function depositMethods({
  availability,
  display = {},
  hasCardForm,
}: {
  availability?: Availability
  display?: DepositConfig['depositMethodDisplay']
  /** Nobody can add a card without the processor's key. */
  hasCardForm: boolean
}): {method: OfferedMethod; isFeatured: boolean}[] {
  const {moneyline, paysafe, paypal} = availability ?? {}
  const all = [
    // The server shows the bank under the name of an earlier provider.
    {method: ACH, rail: moneyline?.ach, shown: display.interchecks},
    {
      method: NEW_CARD,
      rail: hasCardForm ? paysafe : null,
      shown: display.paysafe,
    },
    {method: PAYPAL, rail: paypal, shown: display.paypal},
    {method: VENMO, rail: moneyline?.venmo, shown: display.venmo},
  ]
  return all
    .filter(({rail}) => rail?.depositEnabled)
    .map(({method, shown}) => ({
      method,
      isFeatured: shown?.isFeatured ?? false,
      priority: shown?.depositPriority ?? 0,
    }))
    .sort((one, other) => other.priority - one.priority)
    .map(({method, isFeatured}) => ({method, isFeatured}))
}
