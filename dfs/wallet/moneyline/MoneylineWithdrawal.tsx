/*
 * Fetches the provider's page once on mount, shows it, and turns the event that ends it into the
 * next step: leaving, reporting an error, or saving the account and going on to the confirmation.
 * Both server calls run through `latest`, and the page's events through `outcome`.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {MoneylineStatus} from '@dfs/enums/payments'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useMoneyline} from '@dfs/useCases/wallet/useMoneyline'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {useOutcome} from '@platform/webView/useOutcome'
import {useEffect, useEffectEvent, useState} from 'react'
import {View} from 'react-native'
import type {MoneylineMethod} from '../moneylinePage'
import {walletStyles} from '../styles'
import {callOffWithdrawals} from '../withdrawal/callOffWithdrawals'
import {
  confirmationPage,
  type WithdrawalCallbacks,
} from '../withdrawal/nextPage'
import {MoneylinePage} from './MoneylinePage'
import type {MoneylineEvent} from './messages'

/** Where a player names the bank or Venmo account that a withdrawal goes to. */
export function MoneylineWithdrawal({
  withdrawalRequestId,
  method,
  smartToken,
  onSuccess,
  onError,
}: WithdrawalCallbacks & {
  withdrawalRequestId: string
  method: MoneylineMethod
  smartToken: string
}) {
  const {push, pop} = useNavigation()
  const {addWithdrawalMethod} = useMoneyline()
  const {withdrawalSetMoneylineAccount} = useWithdrawal()
  const latest = useLatest()
  const outcome = useOutcome()
  const [html, setHtml] = useState('')
  const [isSaving, setIsSaving] = useState(false)

  // An effect event reads the props of the moment, so the effect below can keep its empty
  // dependency list and ask for the page just once.
  const build = useEffectEvent(async () => {
    const page = await latest(() => addWithdrawalMethod({smartToken, method}))
    // A text is the page itself; an object carries the error, and then this screen closes.
    if (typeof page === 'string') setHtml(page)
    else if (page) fail(page.error)
  })
  useEffect(() => start(build()), [])

  const fail = (error?: unknown) => {
    onError(error)
    start(pop())
  }

  const save = async (paymentMethodId: string) => {
    setIsSaving(true)
    const request = await latest(() =>
      withdrawalSetMoneylineAccount({withdrawalRequestId, paymentMethodId}),
    )
    // Nothing came back, so neither the state nor a callback is touched.
    if (!request) return
    setIsSaving(false)
    if (!request.error) {
      const callbacks = {onSuccess, onError}
      return push(confirmationPage(request, callbacks, method))
    }
    onError(request.error)
    // The player stays on the page, so its next event has to count again. `fail` needs no such
    // step, because it leaves the screen.
    outcome.reopen()
  }

  const end = ({status, paymentMethodId}: MoneylineEvent) => {
    // The withdrawal was requested before this screen opened, so leaving has to call it off as
    // well. Neither callback hears of it.
    if (status === MoneylineStatus.EXIT) {
      keyboard.dismiss()
      start(callOffWithdrawals())
      start(pop())
    } else if (status === MoneylineStatus.ERROR) {
      fail()
    } else if (paymentMethodId) {
      start(save(paymentMethodId))
    } else {
      // Nothing can be saved without an account. An empty identifier ends here too, since `textIn`
      // turns it into undefined.
      onError()
      outcome.reopen()
    }
  }

  return (
    <View style={walletStyles.screen}>
      {!!html && (
        <MoneylinePage
          html={html}
          onEvent={event => outcome.end(() => end(event))}
        />
      )}
      <LoadingSpinner loading={isSaving} container={walletStyles.busy} />
    </View>
  )
}

MoneylineWithdrawal.screenName =
  NAVIGATION_SCREENS.WALLET.WITHDRAW_MODAL_MONEYLINE
MoneylineWithdrawal.options = pageOptions('wallet.withdrawals.title')
