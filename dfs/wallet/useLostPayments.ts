/*
 * Warns a signed-in player of each payment that openPayments still lists as sent, then has the
 * balance and the entries read again. The list is emptied before the first alert, so a second run
 * finds nothing to tell.
 */
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import type {SentPayment} from '@dfs/store/slices/settings'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent} from 'react'
import {keepOpen, openPayments, readLate} from './openPayments'

/**
 * The Record type demands a text for each kind of SentPayment, so a new kind won't compile without
 * one.
 */
const TEXTS: Record<SentPayment, string> = {
  deposit: 'errorMessaging.payments.0.content',
  entry: 'errorMessaging.localErrors.entryUnconfirmed.title',
  withdrawal: 'wallet.withdrawals.errors.unconfirmed',
}

/** Tells of what was on its way when the app ended or its page was reloaded. */
export function useLostPayments(): void {
  const userId = useStoreSelector(selectUserId)
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {fetchEntries} = useFetchEntries()

  // As an effect event it sees the current fetch functions without being a dependency, so the
  // effect runs again only for another user id.
  const tell = useEffectEvent(() => {
    const {sent = []} = openPayments()
    if (sent.length === 0) return
    keepOpen({sent: []})
    for (const payment of sent) {
      const i18nKey = TEXTS[payment]
      showNagAlert({type: 'warning', i18nKey, autoDismiss: false})
    }
    start(readLate(() => Promise.all([fetchWalletBalance(), fetchEntries()])))
  })
  // Without a user id nothing is told and the list stays as it is, ready for the next sign-in.
  useEffect(() => {
    if (userId) tell()
  }, [userId])
}
