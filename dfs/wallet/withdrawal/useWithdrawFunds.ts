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
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useHasLeft} from '@platform/async/useHasLeft'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Navigation, useDidAppear, useNavigation} from '@platform/navigation'
import {useEffect, useEffectEvent, useState} from 'react'
import type {Availability} from '../deposit/depositMethods'
import {useFreshBalance} from '../useFreshBalance'
import {
  isWithdrawalBelowLimit,
  MINIMUM_WITHDRAWAL,
  withdrawalProblem,
} from './amountCheck'
import {nextPage, type WithdrawalCallbacks} from './nextPage'
import {useOpenWithdrawal} from './useOpenWithdrawal'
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
  const {create, callOff} = useOpenWithdrawal()
  const withdrawable = useStoreSelector(selectUserBalance)?.withdrawableBalance
  const isVerified = useStoreSelector(selectIdentityVerificationStatus)
  const latest = useLatest()
  const hasLeft = useHasLeft()
  const {isBusy, run} = useOneAtATime()
  const [availability, setAvailability] = useState<
    Availability | 'loading' | 'failed'
  >('loading')
  const [text, setText] = useState('0')
  const [isWrong, setIsWrong] = useState(false)

  const load = async () => {
    setAvailability('loading')
    start(fetchWalletBalance())
    const answer = await latest(getPaymentMethodsStatuses)
    if (answer) setAvailability(answer.error ? 'failed' : answer)
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => start(loadFirst()), [])

  // All pages of a withdrawal lie over this one: whoever sees it again has left them.
  useDidAppear(() => start(callOff()))
  useEffect(() => () => start(callOff()), [callOff])

  const rails = typeof availability === 'string' ? undefined : availability

  const callbacks: WithdrawalCallbacks = {
    async onSuccess(componentId) {
      showNagAlert({type: 'success', i18nKey: `${TEXTS}.success`})
      await fetchWalletBalance()
      await (componentId ? Navigation.popToRoot(componentId) : popToRoot())
    },
    onError: error => tellError(error, `${TEXTS}.errors.contactSupport`),
  }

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
    if (!railOf(rails, method)?.enabled) {
      const i18nKey = `${TEXTS}.errors.methodUnavailable`
      showNagAlert({type: 'error', i18nKey})
      return
    }
    const rail = getWithdrawalMethod(method)
    const request = await create({amount, method: rail})
    // Leaving has called it off.
    if (hasLeft()) return
    if (request.error) {
      tellError(request.error)
      return
    }
    const page = nextPage(request, method, callbacks)
    if (page) return push(page)
    await callOff()
    callbacks.onError()
  }

  return {
    isLoading: isFetching || availability === 'loading',
    hasFailed: availability === 'failed',
    retry: () => start(load()),
    withdrawable,
    text,
    isWrong,
    isBusy,
    methods: withdrawalMethods(rails, {isVerified}),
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
