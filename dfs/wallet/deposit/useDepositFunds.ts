import type {SavedCard} from '@dfs/components/PaymentCards/SavedCreditCard'
import {PaymentMethod} from '@dfs/enums/payments'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import type {Amount} from '@dfs/formats/decimals'
import {validateDeposits} from '@dfs/formats/money'
import {showNagAlert} from '@dfs/navigation/messages'
import {useLogDepositEvent} from '@dfs/useCases/attribution/useLogDepositEvent'
import {useVerification} from '@dfs/useCases/verification/useVerification'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePressGuard} from '@platform/async/usePressGuard'
import {keyboard} from '@platform/keyboard'
import Decimal from 'decimal.js'
import {type DepositMethod, depositMethods} from './depositMethods'
import {type DepositCallbacks, useDeposit} from './useDeposit'
import {useDepositSetUp} from './useDepositSetUp'

const {ACH, EXISTING_CARD, NEW_CARD, PAYPAL, VENMO} = PaymentMethod

/** Within it, a further press belongs to the first one. */
const PRESS_MS = 500

export type DepositFundsProps = DepositCallbacks & {
  /** In cents. */
  customAmountOverride?: Amount
}

/** What a player pressed, as it was at that moment. */
type Press = {
  method: DepositMethod | typeof EXISTING_CARD
  amount: Decimal
  isAboveOwnLimit: boolean
  card?: SavedCard
}

const NO_CARD = new NetworkingError({
  name: 'input error',
  message: 'invalid payment card inputs',
  errorCode: 'localErrors.invalidPaymentCardInputs',
})

export function useDepositFunds({
  customAmountOverride,
  ...callbacks
}: DepositFundsProps) {
  const deposit = useDeposit(callbacks)
  const screen = useDepositSetUp({
    wantedAmount: customAmountOverride,
    onFailure: error => start(deposit.fail({error, exitDepositScreen: true})),
  })
  const {setUp, amount, cards, selectedCard, selectCard} = screen
  const {isBusy, run} = useOneAtATime()
  const {logDepositKeyboardInput, logDepositPillButton} = useLogDepositEvent()
  const oncePerPress = usePressGuard(PRESS_MS)

  const limits = setUp?.restrictions.generalDepositLimits ?? {min: 0, max: 0}
  const check = validateDeposits({
    depositAmount: amount,
    ...limits,
    userDepositLimit: setUp?.restrictions.userDepositLimit,
  })

  const pay = (press: Press) => {
    if (press.isAboveOwnLimit) {
      const i18nKey = 'wallet.deposit.amount.error.overUserLimit'
      showNagAlert({type: 'error', i18nKey})
      return
    }
    const {method, card} = press
    if (method === PAYPAL) return deposit.payByPayPal(press.amount)
    if (method === ACH || method === VENMO) {
      return deposit.payByBank(press.amount, method)
    }
    if (!card) return deposit.fail({error: NO_CARD})
    const charge = {method: EXISTING_CARD, cardId: card._id, cvv: card.cvv}
    return deposit.pay(charge, press.amount)
  }
  // Whoever leaves the identity form reports nothing, so the lock comes after it.
  const {verification} = useVerification<Press>({
    onSuccess: press => run(() => pay(press)),
  })

  const payByNewCard = () => {
    if (!setUp) return
    const cardLimit = setUp.config.userWalletCardsLimit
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
      paySafeToken: setUp.paysafe.token,
      paySafeEnv: setUp.paysafe.environment,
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
      hasCardForm: !!setUp?.paysafe.token,
    }),
    retry: screen.retry,
    amount,
    check,
    cards,
    selectedCard,
    isBusy,

    setAmount: screen.setAmount,
    pickAmount(cents: number) {
      screen.setAmount(new Decimal(cents))
      logDepositPillButton({amount: cents})
    },
    logCustomAmount: () => logDepositPillButton({custom: true}),
    logKeyboardInput: logDepositKeyboardInput,

    toggleCard: (card: SavedCard) =>
      selectCard(card._id === selectedCard?._id ? undefined : card),
    addSecurityCode: (cvv: string) =>
      selectCard(card => card && {...card, cvv}),
    removeCard: (card: SavedCard) => start(run(() => screen.removeCard(card))),

    press: (method: Press['method']) =>
      oncePerPress(() => {
        keyboard.dismiss()
        if (method === NEW_CARD) {
          start(run(payByNewCard))
          return
        }
        const isAboveOwnLimit = check.isAmountAboveUserLimit
        verification({method, amount, isAboveOwnLimit, card: selectedCard})
      }),
  }
}
