/*
 * Joins set-up, limits, cards and payment into what the deposit screen shows and calls. A press is
 * caught as a snapshot, passes the identity check and the player's own limit, and then runs under
 * one lock that card removal shares. A new card takes a shorter way: it goes under the lock at
 * once and opens its form with the current amount. isBusy and hasSettled tell the screen when its
 * buttons can be relied on.
 */
import type {SavedCard} from '@dfs/components/PaymentCards/SavedCreditCard'
import {PaymentMethod} from '@dfs/enums/payments'
import {offlineError} from '@dfs/errors/offlineError'
import type {Amount} from '@dfs/formats/decimals'
import {validateDeposits} from '@dfs/formats/money'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectHasDeposited, selectUserBalance} from '@dfs/store/selectors'
import {useLogDepositEvent} from '@dfs/useCases/attribution/useLogDepositEvent'
import {useVerification} from '@dfs/useCases/verification/useVerification'
import {start} from '@platform/async/start'
import {useHasSettled} from '@platform/async/useHasSettled'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePressGuard} from '@platform/async/usePressGuard'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import Decimal from 'decimal.js'
import {useFreshBalance} from '../useFreshBalance'
import {depositMethods, type OfferedMethod} from './depositMethods'
import {useDeposit} from './useDeposit'
import type {DepositCallbacks} from './useDepositEnd'
import {useDepositSetUp} from './useDepositSetUp'

const {ACH, EXISTING_CARD, NEW_CARD, PAYPAL, VENMO} = PaymentMethod

/** Within it, a further press belongs to the first one. */
const PRESS_MS = 500

export type DepositFundsProps = DepositCallbacks & {
  /** In cents. */
  customAmountOverride?: Amount
}

type Method = OfferedMethod | typeof EXISTING_CARD

/** What a player pressed, as it was at that moment. The card form asks for the rest. */
type Press = {
  method: Exclude<Method, typeof NEW_CARD>
  amount: Decimal
  isAboveOwnLimit: boolean
  card?: SavedCard
}

export function useDepositFunds({
  customAmountOverride,
  ...callbacks
}: DepositFundsProps) {
  const {pop} = useNavigation()
  useFreshBalance()
  const deposit = useDeposit(callbacks)
  const screen = useDepositSetUp({
    wantedAmount: customAmountOverride,
    // Being offline explains a failed set-up better than the error that followed from it, so it
    // wins. The screen can't work without its set-up and closes after the message.
    async onFailure(error) {
      // Nothing was paid, so nothing may sound like it.
      const failure = (await offlineError()) ?? error
      deposit.fail(failure, 'errorMessaging.default.content')
      await pop()
    },
  })
  const {setUp, amount, cards, selectedCard, selectCard} = screen
  const {isBusy, run} = useOneAtATime()
  // A press may have been meant for money that comes just now, of a deposit that was left.
  const balance = useStoreSelector(selectUserBalance)?.currentBalance
  // The promotion comes with it and moves all the buttons, as another list of cards does.
  const hasDeposited = useStoreSelector(selectHasDeposited)
  // One string compares by value, where a new array on each render would always count as changed.
  // A change in any of the four parts gives another string.
  const hasSettled = useHasSettled(
    JSON.stringify([!!setUp && !isBusy, balance, hasDeposited, cards.length]),
  )
  const {logDepositKeyboardInput, logDepositPillButton} = useLogDepositEvent()
  // One guard serves all the methods, so quick presses on two different buttons count as one as
  // well.
  const oncePerPress = usePressGuard(PRESS_MS)

  // Until the set-up has come both limits are 0, and form is undefined.
  const limits = setUp?.restrictions.generalDepositLimits ?? {min: 0, max: 0}
  const check = validateDeposits({
    depositAmount: amount,
    ...limits,
    userDepositLimit: setUp?.restrictions.userDepositLimit,
  })

  // The amount is that of the press and hides the screen's own, which may have changed while the
  // player was being verified.
  const pay = ({method, amount, card}: Press): Promise<void> => {
    switch (method) {
      case ACH:
      case VENMO:
        return deposit.payByBank(amount, method)
      case PAYPAL:
        return deposit.payByPayPal(amount)
      case EXISTING_CARD:
        return deposit.payBySavedCard(amount, card)
    }
  }
  // Whoever leaves the identity form reports nothing, so the lock comes after it.
  const {verification} = useVerification<Press>({
    onSuccess(press) {
      // The limit was judged at the press but is told only here, after the identity check; such a
      // press never takes the lock.
      if (!press.isAboveOwnLimit) return run(() => pay(press))
      const i18nKey = 'wallet.deposit.amount.error.overUserLimit'
      showNagAlert({type: 'error', i18nKey})
    },
  })

  const {token: paySafeToken, environment: paySafeEnv} = setUp?.paysafe ?? {}
  const payByNewCard = () => {
    // hasCardForm below rests on the same two values, so the offer and this check agree.
    if (!setUp || !paySafeToken || !paySafeEnv) return
    const cardLimit = setUp.config.userWalletCardsLimit
    // With a limit of 5, a fifth saved card already stops the form and a fourth doesn't. No
    // configured limit means no bound.
    if (cards.length >= (cardLimit ?? Number.POSITIVE_INFINITY)) {
      showNagAlert({
        type: 'warning',
        i18nKey: 'wallet.paymentMethod.reachedCardLimit.content',
        additionalOptions: {cardLimit},
      })
      return
    }
    return deposit.payByNewCard(amount, {
      depositAmount: amount,
      paySafeToken,
      paySafeEnv,
      acceptedPaymentCardTypes: setUp.config.acceptedCards ?? [],
    })
  }

  return {
    form: setUp && {
      limits,
      defaultAmounts: setUp.config.defaultDepositAmounts,
      acceptedCards: setUp.config.acceptedCards ?? [],
      additionalCVVInputRequired: setUp.config.additionalCVVInputRequired,
    },
    methods: depositMethods({
      availability: screen.availability,
      display: setUp?.config.depositMethodDisplay,
      hasCardForm: !!paySafeToken && !!paySafeEnv,
    }),
    retry: screen.retry,
    amount,
    check,
    cards,
    selectedCard,
    isBusy,
    hasSettled,

    setAmount: screen.setAmount,
    pickAmount(cents: number) {
      screen.setAmount(new Decimal(cents))
      logDepositPillButton({amount: cents})
    },
    logCustomAmount: () => logDepositPillButton({custom: true}),
    logKeyboardInput: logDepositKeyboardInput,

    // Pressing the selected card again deselects it; paying by saved card then fails for want of a
    // card.
    toggleCard: (card: SavedCard) =>
      selectCard(card._id === selectedCard?._id ? undefined : card),
    // Works on the selection as it is at that moment and copies the card; with none selected it
    // stays that way.
    addSecurityCode: (cvv: string) =>
      selectCard(card => card && {...card, cvv}),
    // Goes through the lock of the payments, so that a card isn't removed while a charge runs.
    removeCard: (card: SavedCard) => start(run(() => screen.removeCard(card))),

    press: (method: Method) =>
      oncePerPress(() => {
        keyboard.dismiss()
        if (method === NEW_CARD) {
          start(run(payByNewCard))
          return
        }
        // Taken now, together with amount and card, because verification may last long enough for
        // the screen to change.
        const isAboveOwnLimit = check.isAmountAboveUserLimit
        start(() =>
          verification({method, amount, isAboveOwnLimit, card: selectedCard}),
        )
      }),
  }
}
