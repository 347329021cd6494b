/*
 * Gathers what a deposit screen needs through two separate requests: the statuses of the payment
 * methods, asked on mount, and the deposit bootstrap, asked when the screen first appears. The
 * bootstrap fills the set-up, the cards, the selected card and the amount together; later
 * appearances and card removals go through a refresh that renews only restrictions and cards.
 * Bootstrap and refresh share one "latest" guard, while the availability check has its own. The
 * caller gets no set-up while a check is running, even if the bootstrap has already answered.
 */
import type {SavedCard} from '@dfs/components/PaymentCards/SavedCreditCard'
import {tellError} from '@dfs/errors/tellError'
import type {Amount} from '@dfs/formats/decimals'
import {useConfigService} from '@dfs/useCases/useService'
import {useBootstrapDeposits} from '@dfs/useCases/wallet/useBootstrapDeposits'
import {useGetPaymentMethodsStatuses} from '@dfs/useCases/wallet/useGetPaymentMethodsStatuses'
import {usePaymentCard} from '@dfs/useCases/wallet/usePaymentCard'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useDidAppear} from '@platform/navigation'
import Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Availability} from './depositMethods'
import {startAmount} from './startAmount'

type Answer = Awaited<
  ReturnType<ReturnType<typeof useBootstrapDeposits>['bootstrapDeposits']>
>
type SetUp = Extract<Answer, {error: null}>

/** What the server says about the player's deposits, and what the player chose of it. */
export function useDepositSetUp({
  wantedAmount,
  onFailure,
}: {
  wantedAmount?: Amount
  onFailure: (error: unknown) => Promise<void>
}) {
  const configService = useConfigService()
  const {getPaymentMethodsStatuses} = useGetPaymentMethodsStatuses()
  const {bootstrapDeposits, refreshWallet} = useBootstrapDeposits()
  const {removeCard} = usePaymentCard()
  const latestSetUp = useLatest()
  const latestAvailability = useLatest()
  const hasAppeared = useRef(false)

  const [setUp, setSetUp] = useState<SetUp>()
  const [availability, setAvailability] = useState<Availability>()
  const [isChecking, setIsChecking] = useState(true)
  const [amount, setAmount] = useState(new Decimal(0))
  const [cards, setCards] = useState<readonly SavedCard[]>([])
  const [selectedCard, selectCard] = useState<SavedCard>()

  // An empty answer returns before the flag is cleared, so isChecking stays true and the set-up
  // stays hidden. An error does clear it: availability is then still undefined after a first
  // check, and that is what makes retry appear.
  const checkAvailability = async () => {
    setIsChecking(true)
    const answer = await latestAvailability(getPaymentMethodsStatuses)
    if (!answer) return
    if (answer.error) {
      tellError(answer.error)
    } else {
      setAvailability(answer)
    }
    setIsChecking(false)
  }
  const checkFirst = useEffectEvent(checkAvailability)
  useEffect(() => start(checkFirst()), [])

  // Within this hook only begin sets the amount, so a refresh leaves the player's figure alone. An
  // empty wallet leaves no card selected, and a failure goes to onFailure with no state filled.
  const begin = async () => {
    const answer = await latestSetUp(bootstrapDeposits)
    if (!answer) return
    if (answer.error) return onFailure(answer.error)
    setSetUp(answer)
    setCards(answer.wallet)
    selectCard(answer.wallet[0])
    setAmount(
      startAmount({
        wanted: wantedAmount,
        configured: configService.getValue(
          'defaults.deposit.defaultDepositAmount',
          10_000,
        ),
        defaults: answer.config.defaultDepositAmounts,
        min: answer.restrictions.generalDepositLimits.min,
      }),
    )
  }

  /** The player may have changed both elsewhere. Resolves to the cards, if they came. */
  const refresh = async () => {
    const answer = await latestSetUp(refreshWallet)
    if (!answer || answer.error) return undefined
    const {wallet, restrictions} = answer
    // The merge is shallow: a fresh restriction replaces the old one under its key, and keys the
    // answer lacks keep their old value. Without a set-up there is nothing to merge into, so it
    // stays undefined.
    setSetUp(
      now =>
        now && {...now, restrictions: {...now.restrictions, ...restrictions}},
    )
    setCards(wallet)
    selectCard(card =>
      wallet.some(({_id}) => _id === card?._id) ? card : undefined,
    )
    return wallet
  }
  useDidAppear(() => {
    if (setUp) start(refresh())
    if (hasAppeared.current) return
    hasAppeared.current = true
    start(begin())
  })

  const remove = async ({_id}: SavedCard) => {
    // A failed refresh gives undefined, which proves nothing about the card, so the error is told
    // then as well.
    const {error} = await removeCard(_id)
    if (error) {
      // It may have been removed all the same.
      const left = await refresh()
      if (left && !left.some(card => card._id === _id)) return
      return tellError(error, 'errorMessaging.payments.default.content')
    }
    selectCard(selected => (selected?._id === _id ? undefined : selected))
    setCards(left => left.filter(card => card._id !== _id))
    // An answer that was asked for before would bring it back.
    start(refresh())
  }

  return {
    setUp: isChecking ? undefined : setUp,
    availability,
    /** Only while nobody knows the open ways to pay. */
    retry: availability ? undefined : () => start(checkAvailability()),
    amount,
    setAmount,
    cards,
    selectedCard,
    selectCard,
    removeCard: remove,
  }
}
