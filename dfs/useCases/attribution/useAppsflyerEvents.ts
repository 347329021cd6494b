/*
 * Reports deposits and entries to AppsFlyer, telling a first deposit from later ones by the
 * store's flag.
 */
import type {Amount} from '@dfs/formats/decimals'
import {centsToDollars} from '@dfs/formats/money'
import type {AppsflyerService} from '@dfs/services/AppsflyerService'
import {store} from '@dfs/store'
import {selectHasDeposited} from '@dfs/store/selectors'
import {useCallback} from 'react'
import {useAppsflyerService} from '../useService'

type EntryEvent = Parameters<AppsflyerService['countEntry']>[0]

export function useAppsflyerEvents() {
  const appsflyerService = useAppsflyerService()

  // The flag is read when the call is made, so this must run before the store learns of the
  // deposit, or a first deposit is logged as a later one. Amounts come in cents: 2550 is sent as
  // 25.5.
  const sendDepositEvent = useCallback(
    async (cents: Amount): Promise<void> => {
      const dollars = centsToDollars(cents)
      await (selectHasDeposited(store.getState())
        ? appsflyerService.logDeposit(dollars)
        : appsflyerService.logFirstDeposit(dollars))
    },
    [appsflyerService],
  )

  const sendEntryEvent = useCallback(
    (entry: EntryEvent) => appsflyerService.countEntry(entry),
    [appsflyerService],
  )
  return {sendDepositEvent, sendEntryEvent}
}
