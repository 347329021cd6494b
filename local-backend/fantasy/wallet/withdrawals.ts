/*
 * Takes money out of a wallet in two steps. A request is checked and stored as created, which
 * leaves the wallet untouched; only the confirmation lowers the cash and books the transaction. In
 * between, the player may add a payout account or cancel. These later steps all go through own,
 * which accepts nothing but the caller's own withdrawal in status created, so a confirmed or
 * canceled one can't change again. A player has at most one open withdrawal at a time.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area} from '../../Backend'
import {playerOf} from '../../http/bearer'
import {originOf} from '../../http/origin'
import {notFound, Refusal} from '../../http/Refusal'
import {read} from '../../http/read'
import {nextId} from '../fantasyWorld'
import {walletOf} from '../player'
import {WholeCents} from './amounts'
import {balanceOf, book} from './wallet'

export type Withdrawal = {
  _id: string
  userId: string
  status: 'created' | 'confirmed' | 'canceled'
  method: 'paypal' | 'interchecks' | 'moneyline' | 'fullyRefunded'
  /**
   * The whole sum that leaves the wallet: withdrawalAmount plus what is refunded to a card.
   */
  totalAmount: number
  withdrawalAmount: number
  refunds: Record<'creditCards' | 'paypal' | 'achs' | 'venmos', unknown[]>
  account?: {emailAddress?: string; paymentMethodId?: string}
}

/**
 * In cents, like the amounts it is compared with.
 */
const MINIMUM = 1000

const Wanted = v.object({
  amount: WholeCents,
  method: v.picklist(['paypal', 'interchecks', 'moneyline', 'fullyRefunded']),
})
const PayoutAccount = v.object({
  emailAddress: v.optional(v.string()),
  paymentMethodId: v.optional(v.string()),
})

/**
 * Descriptions for the booked transaction. The Record type demands a name for each method.
 */
const NAMES: Record<Withdrawal['method'], string> = {
  paypal: 'PayPal Withdrawal',
  interchecks: 'Direct Deposit Withdrawal',
  moneyline: 'Bank Withdrawal',
  fullyRefunded: 'Card Refund',
}

type ById = {Params: {id: string}}

export const withdrawals: Area = (app, backend) => {
  const own = (request: FastifyRequest) => {
    const player = playerOf(backend, request)
    const {id} = request.params as {id: string}
    const withdrawal = backend.world.fantasy.withdrawals.get(id)
    // Somebody else's withdrawal gets the same answer as one that doesn't exist, so the reply
    // doesn't reveal which ids are taken.
    if (!withdrawal || withdrawal.userId !== player.id) {
      throw notFound('Withdrawal', 'payments.61')
    }
    if (withdrawal.status !== 'created') {
      throw new Refusal(400, 'payments.61', 'This withdrawal is finished')
    }
    return {withdrawal, wallet: walletOf(backend, player.id)}
  }

  app.post('/api/v2/withdrawals', async request => {
    const player = playerOf(backend, request)
    const {amount, method} = read(Wanted, request.body)
    const {fantasy} = backend.world
    if (!player.verification.verified) {
      throw new Refusal(400, 'payments.62', 'Verify your identity first')
    }
    if (amount < MINIMUM) {
      throw new Refusal(400, 'payments.61', 'Below the minimum withdrawal')
    }
    const wallet = walletOf(backend, player.id)
    // Unplayed deposits and bonus don't count. Asking for exactly the withdrawable balance is
    // allowed.
    if (amount > balanceOf(wallet).withdrawableBalance) {
      throw new Refusal(400, 'wallet.9', 'Insufficient funds')
    }
    const isWaiting = ({userId, status}: Withdrawal) =>
      userId === player.id && status === 'created'
    // Confirmed and canceled withdrawals stay in the map but don't block a new one.
    if ([...fantasy.withdrawals.values()].some(isWaiting)) {
      throw new Refusal(400, 'payments.23', 'Another withdrawal is open')
    }
    const _id = nextId(fantasy, 'withdrawal')
    // The refund is capped at the amount. With a cardRefund of 3000, asking for 5000 sends 3000 to
    // the card and 2000 to the chosen method, while asking for 2000 refunds it all and turns the
    // method into fullyRefunded.
    const refund = Math.min(fantasy.outcomes.cardRefund, amount)
    // Refunds go to the first card; without any card this is undefined and the list stays empty.
    const [card] = wallet.cards
    const creditCards =
      refund && card
        ? [
            {
              paymentMethodId: card._id,
              amount: refund,
              lastDigits: card.lastDigits,
            },
          ]
        : []
    const withdrawal: Withdrawal = {
      _id,
      userId: player.id,
      status: 'created',
      method: refund === amount ? 'fullyRefunded' : method,
      totalAmount: amount,
      withdrawalAmount: amount - refund,
      refunds: {creditCards, paypal: [], achs: [], venmos: []},
    }
    fantasy.withdrawals.set(_id, withdrawal)
    // The extra fields follow the method that was asked for, not the stored one, which may have
    // become fullyRefunded. A condition that is false spreads to nothing.
    return {
      ...withdrawal,
      ...(method === 'interchecks' && {
        interchecksPaymentUIUrl: `${originOf(request)}/pages/interchecks`,
        interchecksSuccessUIUrl: '/pages/interchecks-done',
      }),
      ...(method === 'moneyline' && {smartToken: _id}),
    }
  })

  app.patch<ById>('/api/v2/withdrawals/:id/account', async request => {
    const {withdrawal} = own(request)
    // Replaces the whole account, so a field left out of the body is gone afterwards.
    withdrawal.account = read(PayoutAccount, request.body)
    return withdrawal
  })

  app.post<ById>('/api/v2/withdrawals/:id', async request => {
    const {withdrawal, wallet} = own(request)
    const {totalAmount, method, _id} = withdrawal
    // Another withdrawal or an entry may have taken the money meanwhile.
    if (totalAmount > balanceOf(wallet).withdrawableBalance) {
      throw new Refusal(400, 'wallet.9', 'Insufficient funds')
    }
    // Nothing is awaited between the check above and the booking, so no other request can spend
    // the money in between.
    withdrawal.status = 'confirmed'
    // Unplayed stays as it is: the check made sure that the remaining cash still covers it.
    // Confirming 14,500 of 22,500 leaves 8000 cash beside 8000 unplayed.
    wallet.cash -= totalAmount
    book(wallet, {
      id: `transaction-${_id}`,
      amount: -totalAmount,
      date: backend.now(),
      description: NAMES[method],
    })
    return withdrawal
  })

  app.delete<ById>('/api/v1/withdrawals/:id', async request => {
    // There is no money to give back, since none was taken before the confirmation.
    own(request).withdrawal.status = 'canceled'
    return {}
  })
}
