/*
 * Sends deposits and the presses around them to Google Analytics, through one object that stays
 * the same as long as the service does.
 */
import {GAEvents} from '@dfs/enums/analytics'
import type {GoogleAnalyticsService} from '@dfs/services/GoogleAnalyticsService'
import {store} from '@dfs/store'
import {selectHasDeposited} from '@dfs/store/selectors'
import {start} from '@platform/async/start'
import {useMemo} from 'react'
import {useGoogleAnalyticsService} from '../useService'
import {type AmountChoice, logAmountChoice} from './logAmountChoice'

type Deposit = Pick<
  Parameters<GoogleAnalyticsService['logDeposit']>[0],
  'amount' | 'method'
>

export function useLogDepositEvent() {
  const analytics = useGoogleAnalyticsService()
  return useMemo(
    () => ({
      logDeposit(deposit: Deposit): void {
        // Read from the store at the moment of the call, so the deposit must be logged before the
        // flag is set. 2550 cents then give deposit and first_deposit with 25.5, later only
        // deposit.
        const isFirstDeposit = !selectHasDeposited(store.getState())
        start(analytics.logDeposit({...deposit, isFirstDeposit}))
      },
      logDepositPillButton: (choice: AmountChoice) =>
        logAmountChoice(analytics, GAEvents.DEPOSIT_PILL, choice),
      logDepositKeyboardInput: () =>
        start(analytics.logEvent(GAEvents.DEPOSIT_KEYBOARD_INPUT)),
    }),
    [analytics],
  )
}
