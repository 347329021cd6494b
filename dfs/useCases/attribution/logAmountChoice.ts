import type {GAEvents} from '@dfs/enums/analytics'
import type {Amount} from '@dfs/formats/decimals'
import {centsToDollars} from '@dfs/formats/money'
import type {GoogleAnalyticsService} from '@dfs/services/GoogleAnalyticsService'
import {start} from '@platform/async/start'

export type AmountChoice = {
  /** In cents. */
  amount?: Amount
  /** The player wants to type an amount of their own. */
  custom?: boolean
}

/** A press on one of the suggested amounts. */
export function logAmountChoice(
  analytics: GoogleAnalyticsService,
  event: GAEvents,
  {amount, custom}: AmountChoice,
): void {
  const chosen = custom ? 'custom' : centsToDollars(amount ?? 0)
  if (chosen) start(analytics.logEvent(event, {amount: chosen}))
}
