/*
 * Runs the withdraw page: it gathers the balance, the verification status and the payment methods,
 * keeps the typed amount, and takes a pressed method through to the next page. A press passes the
 * amount check, the connection, the funds and the method's availability before createWithdrawal
 * asks the server. The first check that fails tells the player and ends the attempt. The callbacks
 * travel on to the later pages, which use them to report how the withdrawal ended.
 */
import {userRead} from '@dfs/account/userRead'
import {answered} from '@dfs/errors/answered'
import {offlineError} from '@dfs/errors/offlineError'
import {tellError} from '@dfs/errors/tellError'
import {currencyStringToCents} from '@dfs/formats/money'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {
  selectIdentityVerificationStatus,
  selectUserBalance,
} from '@dfs/store/selectors'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {useGetPaymentMethodsStatuses} from '@dfs/useCases/wallet/useGetPaymentMethodsStatuses'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {start} from '@platform/async/start'
import {useHasSettled} from '@platform/async/useHasSettled'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Navigation, useHasLeft, useNavigation} from '@platform/navigation'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useState} from 'react'
import type {Availability} from '../deposit/depositMethods'
import {readBalanceSoon} from '../readBalance'
import {useFreshBalance} from '../useFreshBalance'
import {
  isWithdrawalBelowLimit,
  MINIMUM_WITHDRAWAL,
  withdrawalProblem,
} from './amountCheck'
import {nextPage, type WithdrawalCallbacks} from './nextPage'
import {createWithdrawal} from './requestWithdrawal'
import {
  getWithdrawalMethod,
  type OfferedMethod,
  railOf,
  withdrawalMethods,
} from './withdrawalMethods'

const TEXTS = 'wallet.withdrawals'

export function useWithdrawFunds() {
  const {push, popToRoot} = useNavigation()
  const {fetchWalletBalance, isLoading: isFetching} = useFetchWalletBalance()
  const {getPaymentMethodsStatuses} = useGetPaymentMethodsStatuses()
  const {checkSufficientFunds} = useCheckSufficientFunds()
  useFreshBalance()
  const {withdrawalCreate} = useWithdrawal()
  // In cents. While it is undefined, withdrawalProblem answers "aboveLimit" for whatever is typed.
  const withdrawable = useStoreSelector(selectUserBalance)?.withdrawableBalance
  const isVerified = useStoreSelector(selectIdentityVerificationStatus)
  // Until it is there, a verified player looks like any other.
  const {isLoading: isUserLoading} = useRead({...userRead(), joins: true})
  const hasLeft = useHasLeft()
  const {isBusy, run} = useOneAtATime()
  const {
    answer: rails,
    isLoading,
    hasFailed,
    readNow,
  } = useRead({
    key: ['fantasy', 'payment methods'],
    ask: async (): Promise<Availability> =>
      answered(await getPaymentMethodsStatuses()),
  })
  const methods = withdrawalMethods(rails, {isVerified})
  // The joined string has the same value whenever the methods are the same, even if the array is a
  // new one.
  const hasSettled = useHasSettled(methods.join())
  useEffect(() => start(fetchWalletBalance()), [fetchWalletBalance])
  // Bare text in dollars. "0" stands in for an empty field: focusing clears it, and leaving the
  // field empty brings it back.
  const [text, setText] = useState('0')
  const [isWrong, setIsWrong] = useState(false)

  // The balance is read before the pages close, so the player returns after that read has ended. A
  // later page passes its own componentId to pop from there; without one, this screen's navigation
  // is used.
  const callbacks: WithdrawalCallbacks = {
    async onSuccess(componentId) {
      showNagAlert({type: 'success', i18nKey: `${TEXTS}.success`})
      await readBalanceSoon()
      await (componentId ? Navigation.popToRoot(componentId) : popToRoot())
    },
    onError: error => tellError(error, `${TEXTS}.errors.contactSupport`),
  }

  // With 5000 withdrawable, "60" is 6000 cents and above the limit, while "5" is 500 and below the
  // minimum of 1000. The upper limit is checked first, so with 800 withdrawable "9" counts as
  // above it.
  const isAmountFine = () => {
    const problem = withdrawalProblem(text, withdrawable)
    setIsWrong(!!problem)
    if (!problem) return true
    showNagAlert({
      type: 'error',
      i18nKey: `${TEXTS}.errors.${problem}`,
      additionalOptions: {max: withdrawable, min: MINIMUM_WITHDRAWAL},
    })
    return false
  }

  const withdraw = async (method: OfferedMethod) => {
    if (!isAmountFine()) return
    const offline = await offlineError()
    if (offline) return tellError(offline)
    const amount = currencyStringToCents(text)
    const funds = await checkSufficientFunds({
      amount,
      includeBonusFunds: false,
    })
    // The checks before this take time; a player who has left meanwhile gets no message and no
    // withdrawal.
    if (hasLeft()) return
    if (funds.error) {
      tellError(funds.error)
      return
    }
    if (!funds.sufficientFunds) {
      showNagAlert({
        type: 'warning',
        i18nKey: `${TEXTS}.insufficientFunds`,
        additionalOptions: {amount},
      })
      return
    }
    // Covers three cases at once: no answer about the methods, no rail for this one, or a rail
    // that is switched off.
    if (!railOf(rails, method)?.enabled) {
      const i18nKey = `${TEXTS}.errors.methodUnavailable`
      showNagAlert({type: 'error', i18nKey})
      return
    }
    const rail = getWithdrawalMethod(method)
    // The ledger gets the amount as a number, the server as a Decimal, both in cents. Through
    // onCreated the ledger learns the withdrawal's number, which is needed to call it off.
    const request = await createWithdrawal(amount.toNumber(), onCreated =>
      withdrawalCreate({amount, method: rail, onCreated}),
    )
    // If the player left after it was created, it stays in the ledger, and the next
    // createWithdrawal calls it off first.
    if (!request || hasLeft()) return
    if (request.error) {
      tellError(request.error)
      return
    }
    // No page means that the answer names an unknown method or lacks what its page needs. The
    // player is then sent to support, as no error is at hand.
    const page = nextPage(request, method, callbacks)
    if (page) return push(page)
    callbacks.onError()
  }

  return {
    isLoading: isFetching || isLoading || isUserLoading,
    hasFailed: hasFailed && !rails,
    retry: readNow,
    withdrawable,
    text,
    isWrong,
    isBusy,
    methods,
    /** No further way to withdraw has just come between the others. */
    hasSettled,
    // Typing can clear the mark but not set it. Only the minimum is looked at here; the upper
    // limit is checked again on the next press.
    changeText(typed: string) {
      setText(typed)
      if (!isWithdrawalBelowLimit(typed, MINIMUM_WITHDRAWAL)) setIsWrong(false)
    },
    beginTyping: () => setText(now => (now === '0' ? '' : now)),
    endTyping: () => setText(now => now || '0'),
    press(method: OfferedMethod) {
      keyboard.dismiss()
      start(run(() => withdraw(method)))
    },
  }
}
