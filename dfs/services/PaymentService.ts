/*
 * Sends the requests for deposits, saved cards, deposit limits, transactions and withdrawals.
 * Addresses are baseURL plus a path from Endpoints, so setBaseURL has to run before the first
 * request. A withdrawal takes several calls tied together by its id: withdrawalCreate yields the
 * id, withdrawalSetAccount says where to pay, and withdrawalConfirm or withdrawalCancel acts on
 * it. The answers are returned as they come, and this class keeps nothing but the base.
 */
import {
  PaymentMethod,
  type PaymentTransactionStatuses,
  type WithdrawalMethods,
} from '@dfs/enums/payments'
import {TransactionDescriptions} from '@dfs/enums/wallet'
import {networkingService} from '@dfs/networking'
import {store} from '@dfs/store'
import {textIn} from '@dfs/wallet/pageMessage'
import {path} from '@platform/http/path'
import type Decimal from 'decimal.js'
import {centsText} from './centsText'
import {getUserId} from './signedInUser'

/** Amounts in answers are whole cents. */
type DepositTransaction = {
  _id: string
  amount: number
  status?: PaymentTransactionStatuses
}

export type PayPalOrder = {
  approvalURL: string
  successURL: string
  cancelURL: string
}

/** What goes back to where earlier deposits came from. */
export type WithdrawalRefunds = {
  creditCards?: {paymentMethodId: string; amount: number; lastDigits: string}[]
  paypal?: {amount: number}[]
  achs?: {amount: number}[]
  venmos?: {amount: number}[]
}

export type WithdrawalRequest = {
  _id: string
  /** The route that the server chose. */
  method: WithdrawalMethods
  /**
   * For example, a total of 5000 with 3000 going back as refunds leaves a withdrawalAmount of
   * 2000.
   */
  totalAmount: number
  /** What the refunds leave of it. */
  withdrawalAmount?: number
  refunds?: WithdrawalRefunds
  interchecksPaymentUIUrl?: string
  interchecksSuccessUIUrl?: string
  smartToken?: string
}

export type RailAvailability = {
  enabled?: boolean
  depositEnabled: boolean
  withdrawalEnabled: boolean
}

export type PaymentMethodsAvailability = {
  paysafe: RailAvailability
  paypal: RailAvailability
  interchecks: RailAvailability
  /**
   * Two rails with separate switches, so one can be open for deposits while the other is closed.
   */
  moneyline: {ach: RailAvailability; venmo: RailAvailability}
}

/**
 * The method decides which other fields exist: a new card brings a token, a saved one its id.
 * chargeCard relies on this to narrow the type.
 */
type CardCharge = {
  /** Cents. */
  amount: Decimal.Value
  xpointToken?: string
} & (
  | {
      method: typeof PaymentMethod.NEW_CARD
      cardToken: string
      holderName?: string
    }
  | {method: typeof PaymentMethod.EXISTING_CARD; cardId: string; cvv?: string}
)

/**
 * The amount is already a text and is sent unchanged, whereas chargeCard formats its own amount
 * with centsText.
 */
type Order = {amount: string; xpointToken?: string}

/**
 * Gives an empty object for a missing or empty token, so the xpoint header is left out and not
 * sent blank.
 */
const locationHeader = (xpointToken?: string): Record<string, string> =>
  xpointToken ? {xpoint: xpointToken} : {}

export class PaymentService {
  static readonly Endpoints = {
    chargeNewCard: '/api/v1/deposit/card/charge',
    chargeCard: (cardId: string) => path`/api/v1/deposit/card/charge/${cardId}`,
    card: (cardId: string) => path`/api/v1/accounts/card/${cardId}`,
    payPalOrder: '/api/v1/deposit/paypal/order',
    capturePayPalOrder: (orderId: string) =>
      path`/api/v1/deposit/paypal/order/${orderId}`,
    moneylineOrder: '/api/v1/deposit/moneyline/create',
    monthlyDepositLimit: (userId: string | null | undefined) =>
      path`/api/v1/restrictions/users/${userId}/monthly-deposit-limit`,
    transaction: (userId: string, transactionId: string) =>
      path`/api/v1/transactions/${userId}/${transactionId}`,
    transactionByPayment: (userId: string, paymentId: string) =>
      path`/api/v1/transactions/${userId}/transactionId/${paymentId}`,
    withdrawals: '/api/v2/withdrawals',
    withdrawalAccount: (withdrawalId: string) =>
      path`/api/v2/withdrawals/${withdrawalId}/account`,
    // The same address without the account suffix serves to confirm a withdrawal, while cancelling
    // goes to v1.
    withdrawal: (withdrawalId: string) =>
      path`/api/v2/withdrawals/${withdrawalId}`,
    cancelWithdrawal: (withdrawalId: string) =>
      path`/api/v1/withdrawals/${withdrawalId}`,
    availability: '/api/v1/payments/monitor',
  }

  /**
   * Read anew for each request, so a change affects the requests that follow.
   */
  baseURL = ''
  private readonly networkingService = networkingService

  /**
   * The base is joined by plain concatenation and the paths begin with a slash, so it should not
   * end with one.
   */
  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
  }

  /** Sends nothing for a method that is no card. */
  async chargeCard(
    charge: CardCharge,
  ): Promise<DepositTransaction | undefined> {
    const {chargeCard, chargeNewCard} = PaymentService.Endpoints
    const headers = locationHeader(charge.xpointToken)
    // Shared by both kinds of card, so the amount and the description cannot drift apart between
    // them.
    const payment = {
      amount: centsText(charge.amount),
      description: TransactionDescriptions.DEPOSIT_CARD,
    }
    if (charge.method === PaymentMethod.NEW_CARD) {
      const {cardToken, holderName} = charge
      // The token stands for the card in the body. An empty holderName is left out.
      return this.networkingService.post({
        url: this.baseURL + chargeNewCard,
        data: {cardToken, ...payment, ...(holderName && {holderName})},
        headers,
      })
    }
    if (charge.method === PaymentMethod.EXISTING_CARD) {
      const {cardId, cvv} = charge
      // The saved card is named by the address, so the body holds just the payment and, if the
      // player gave one, the cvv.
      return this.networkingService.post({
        url: this.baseURL + chargeCard(cardId),
        data: {...payment, ...(cvv && {cvv})},
        headers,
      })
    }
  }

  async removeCard({cardId}: {cardId: string}) {
    // Uses the accounts address of the card, not the deposit address that charges it.
    return this.networkingService.delete<unknown>({
      url: this.baseURL + PaymentService.Endpoints.card(cardId),
    })
  }

  async createPayPalOrder({amount, xpointToken}: Order) {
    // The answer carries the approval page's URL and the two URLs that tell success from
    // cancelling. Money is taken by a later capturePayPalOrder.
    return this.networkingService.post<PayPalOrder>({
      url: this.baseURL + PaymentService.Endpoints.payPalOrder,
      data: {amount},
      headers: locationHeader(xpointToken),
    })
  }

  async capturePayPalOrder({
    orderId,
    xpointToken,
  }: {
    orderId: string
    xpointToken?: string
  }) {
    // Has no body: the order id in the address says what to capture. The xpoint token is passed
    // again because the header of the first request does not carry over.
    return this.networkingService.post<DepositTransaction>({
      url: this.baseURL + PaymentService.Endpoints.capturePayPalOrder(orderId),
      headers: locationHeader(xpointToken),
    })
  }

  async createMoneylineOrder({amount, xpointToken}: Order) {
    return this.networkingService.post<{secure_smart_token: string}>({
      url: this.baseURL + PaymentService.Endpoints.moneylineOrder,
      data: {amount},
      headers: locationHeader(xpointToken),
    })
  }

  /** Whole cents; null lifts the limit. */
  async setMonthlyDepositRestriction({limit}: {limit: number | null}) {
    const {monthlyDepositLimit} = PaymentService.Endpoints
    // The limit is set for the signed-in user, looked up at call time. Null is sent as a value and
    // must not be dropped from the body.
    return this.networkingService.post<unknown>({
      url: this.baseURL + monthlyDepositLimit(getUserId()),
      data: {limit},
    })
  }

  async getTransaction({
    userId,
    transactionId,
    signal,
  }: {
    userId: string
    transactionId: string
    signal?: AbortSignal
  }) {
    const {transaction} = PaymentService.Endpoints
    // Looks the deposit up by transactionId. The signal lets a caller that asks repeatedly abandon
    // a request under way.
    return this.networkingService.get<DepositTransaction>({
      url: this.baseURL + transaction(userId, transactionId),
      signal,
    })
  }

  async getTransactionByTransactionId({
    userId,
    pnmPaymentIdentifier,
    signal,
  }: {
    userId: string
    pnmPaymentIdentifier: string
    signal?: AbortSignal
  }) {
    const {transactionByPayment} = PaymentService.Endpoints
    // Finds the same kind of record by the payment identifier, for a caller that does not have the
    // transaction's own id. The extra transactionId segment in the address tells the two lookups
    // apart.
    return this.networkingService.get<DepositTransaction>({
      url: this.baseURL + transactionByPayment(userId, pnmPaymentIdentifier),
      signal,
    })
  }

  async withdrawalCreate({
    amount,
    method,
    onCreated,
  }: {
    amount: string
    method: WithdrawalMethods
    /** Called even when the player has left: the server takes no other beside it. */
    onCreated?: (withdrawalId: string) => void
  }) {
    return this.networkingService.post<WithdrawalRequest>({
      url: this.baseURL + PaymentService.Endpoints.withdrawals,
      data: {amount, method},
      // Reads the id from the raw body, apart from the promise that the caller awaits. An answer
      // without a text under _id, such as a refusal, does not call onCreated.
      onAnswer: body => {
        const withdrawalId = textIn(body, '_id')
        if (withdrawalId) onCreated?.(withdrawalId)
      },
    })
  }

  /** Pays out to the player's own address unless another is given. */
  async withdrawalSetAccount({
    withdrawalId,
    email,
    paymentMethodId,
  }: {
    withdrawalId: string
    email?: string
    paymentMethodId?: string
  }) {
    // Read at call time, so it is the address in the profile now. Any link in the chain may be
    // missing, which gives undefined.
    const ownAddress = store.getState().user.profile?.email?.address
    // An empty email falls back to the own address too, because of the || operator. If both are
    // missing, emailAddress is undefined. paymentMethodId is sent only when given.
    return this.networkingService.patch<WithdrawalRequest>({
      url:
        this.baseURL + PaymentService.Endpoints.withdrawalAccount(withdrawalId),
      data: {
        emailAddress: email || ownAddress,
        ...(paymentMethodId && {paymentMethodId}),
      },
    })
  }

  async withdrawalConfirm({withdrawalId}: {withdrawalId: string}) {
    // A post without a body; the amount and the account were settled by the earlier calls.
    return this.networkingService.post<WithdrawalRequest>({
      url: this.baseURL + PaymentService.Endpoints.withdrawal(withdrawalId),
    })
  }

  async withdrawalCancel(withdrawalId: string) {
    const {cancelWithdrawal} = PaymentService.Endpoints
    // Takes the bare id, unlike its siblings, which take an object.
    return this.networkingService.delete<unknown>({
      url: this.baseURL + cancelWithdrawal(withdrawalId),
    })
  }

  async getPaymentsMethodsAvailability() {
    return this.networkingService.get<PaymentMethodsAvailability>({
      url: this.baseURL + PaymentService.Endpoints.availability,
    })
  }
}
