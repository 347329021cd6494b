/*
 * Logs how a player chooses an entry fee, by a suggested amount or the keyboard, through an object
 * that stays the same while the analytics service does.
 */
import {GAEvents} from '@dfs/enums/analytics'
import {start} from '@platform/async/start'
import {useMemo} from 'react'
import {useGoogleAnalyticsService} from '../useService'
import {type AmountChoice, logAmountChoice} from './logAmountChoice'

export function useSendGAEntryFeeEvents() {
  const analytics = useGoogleAnalyticsService()
  return useMemo(
    () => ({
      sendEntryFeePillEvent: (choice: AmountChoice) =>
        logAmountChoice(analytics, GAEvents.ENTRY_FEE_PILL, choice),
      sendEntryFeeKeyboardInputEvent: () =>
        start(analytics.logEvent(GAEvents.ENTRY_FEE_KEYBOARD_INPUT)),
    }),
    [analytics],
  )
}
