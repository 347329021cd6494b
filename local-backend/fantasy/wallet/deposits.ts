/*
 * Takes money into wallets by card, PayPal or bank, and reads single transactions back. A card is
 * charged at once, while the other two ways first store an order and book the deposit when that
 * order is paid. All of them end in deposit(), which books a pending transaction and leaves the
 * balance to a later booking. The balance therefore grows only when bookWhatIsDue runs after the
 * settling time.
 */
import type {FastifyRequest} from 'fastify'
import * as v from 'valibot'
import type {Area, Backend} from '../../Backend'
import {ownerOf, playerOf} from '../../http/bearer'
import {originOf, streamUrlOf} from '../../http/origin'
import {notFound, Refusal} from '../../http/Refusal'
import {read} from '../../http/read'
import {bookLater, nextId} from '../fantasyWorld'
import {playerForMoney, walletOf} from '../player'
import {WholeCents} from './amounts'
import {book, type Transaction, type Wallet} from './wallet'

/**
 * In cents, both ends allowed: from 10.00 to 2,500.00.
 */
export const DEPOSIT_LIMIT = {min: 1000, max: 250_000}
/**
 * Limits the saved cards, not the payments: with five cards a new one is still charged but no
 * longer kept.
 */
export const CARDS_LIMIT = 5

const CODES = {verify: 'payments.32', locate: 'payments.34'}

const Amount = v.object({amount: WholeCents})
const NewCard = v.object({
  amount: WholeCents,
  cardToken: v.pipe(v.string(), v.minLength(1)),
  holderName: v.optional(v.string()),
})

/**
 * The remaining fields pass through as they are, so a field added to Transaction reaches the app
 * without a change here.
 */
const transactionRecord = ({id, amount, date, ...rest}: Transaction) => ({
  ...rest,
  _id: id,
  amount,
  date: date.toISOString(),
})

function checkAmount(backend: Backend, wallet: Wallet, amount: number): void {
  if (amount < DEPOSIT_LIMIT.min) {
    throw new Refusal(400, 'payments.111', 'Below the minimum deposit')
  }
  if (amount > DEPOSIT_LIMIT.max) {
    throw new Refusal(400, 'payments.112', 'Above the maximum deposit')
  }
  const {monthlyDeposits} = wallet.limits
  if (monthlyDeposits === null) return
  // The calendar month in UTC, such as 2031-04. The transactions' dates are cut from the same ISO
  // form, so both sides agree about where a month begins.
  const month = backend.now().toISOString().slice(0, 7)
  // Pending deposits count too, or two quick ones could pass the limit together: with a limit of
  // 50,000 and 30,000 still pending, another 30,000 is refused. Failed and denied ones leave their
  // room free again.
  const deposited = wallet.transactions
    .filter(({date, description, status}) => {
      // Deposits are known by the end of their description. A new way to pay needs a description
      // that ends in Deposit, or it will not count towards the limit.
      const isDeposit = description.endsWith('Deposit')
      const isBooked = status === 'COMPLETED' || status === 'PENDING'
      return isDeposit && isBooked && date.toISOString().startsWith(month)
    })
    .reduce((sum, transaction) => sum + transaction.amount, 0)
  // Reaching the limit exactly is allowed: 30,000 and 20,000 fit into 50,000.
  if (deposited + amount > monthlyDeposits) {
    throw new Refusal(400, 'payments.25', 'Above the monthly limit')
  }
}

/** The money arrives a moment after the answer. */
export function deposit(
  backend: Backend,
  wallet: Wallet,
  amount: number,
  description: string,
  paymentId?: string,
): Transaction {
  // Orders were checked when they were made, but other deposits may have used up the month since
  // then.
  checkAmount(backend, wallet, amount)
  const {fantasy} = backend.world
  const transaction = book(wallet, {
    id: nextId(fantasy, 'transaction'),
    amount,
    date: backend.now(),
    description,
    status: 'PENDING',
    paymentId,
  })
  // The outcome is read when the booking falls due, so changing it still affects deposits under
  // way. Anything but COMPLETED leaves the balance alone. With PENDING the transaction stays
  // pending for good, because a booking runs only once.
  bookLater(fantasy, backend.now(), () => {
    transaction.status = fantasy.outcomes.deposits
    if (transaction.status !== 'COMPLETED') return
    wallet.cash += amount
    wallet.unplayed += amount
    wallet.hasDeposited = true
  })
  return transaction
}

export const deposits: Area = (app, backend) => {
  // Stores what is to be paid and moves no money yet. The amount is checked here already, so that
  // a refusal comes before the player is sent to the provider.
  function order(request: FastifyRequest): string {
    const {player, wallet} = playerForMoney(backend, request, CODES)
    const {amount} = read(Amount, request.body)
    checkAmount(backend, wallet, amount)
    const id = nextId(backend.world.fantasy, 'order')
    backend.world.fantasy.orders.set(id, {userId: player.id, amount})
    return id
  }

  /** An order is paid once. */
  function payOrder(id: string, description: string, payer?: string) {
    const {orders} = backend.world.fantasy
    const found = orders.get(id)
    // An order of another player is answered like one that does not exist.
    if (!found || (payer && payer !== found.userId)) {
      throw new Refusal(400, 'payments.9', 'No such order')
    }
    // Removed before the deposit, so a second payment finds nothing. An order whose deposit is
    // then refused is used up as well.
    orders.delete(id)
    const wallet = walletOf(backend, found.userId)
    // The order's id becomes the payment id, by which the app can find the transaction later.
    return deposit(backend, wallet, found.amount, description, id)
  }

  app.post('/api/v1/deposit/card/charge', async request => {
    const {wallet} = playerForMoney(backend, request, CODES)
    const {amount, holderName} = read(NewCard, request.body)
    // Charged before the card is saved, so a refused amount leaves no card behind.
    const charged = deposit(backend, wallet, amount, 'Card Deposit')
    if (wallet.cards.length < CARDS_LIMIT) {
      const _id = nextId(backend.world.fantasy, 'card')
      // The digits come from the counter that nextId has just raised: at 7 they are 1007. From
      // 9000 on the sum has five digits, and the slice keeps the last four.
      wallet.cards.push({
        _id,
        lastDigits: String(1000 + backend.world.fantasy.made).slice(-4),
        holderName: holderName ?? '',
        cardType: 'MC',
        cardExpiry: {month: 6, year: backend.now().getFullYear() + 3},
      })
    }
    return transactionRecord(charged)
  })

  app.post<{Params: {cardId: string}}>(
    '/api/v1/deposit/card/charge/:cardId',
    async request => {
      const {wallet} = playerForMoney(backend, request, CODES)
      const {amount} = read(Amount, request.body)
      const {cardId} = request.params
      // Only cards in the player's own wallet count, so the id of somebody else's card is refused
      // as unknown.
      if (!wallet.cards.some(({_id}) => _id === cardId)) {
        throw new Refusal(400, 'payments.1', 'No such card')
      }
      return transactionRecord(deposit(backend, wallet, amount, 'Card Deposit'))
    },
  )

  app.delete<{Params: {cardId: string}}>(
    '/api/v1/accounts/card/:cardId',
    async request => {
      // Removing a card moves no money, so the checks of playerForMoney for verification and
      // location are not asked for.
      const player = playerOf(backend, request)
      const wallet = backend.world.fantasy.wallets.get(player.id)
      const {cardId} = request.params
      // A player without a wallet ends at -1 as well and gets the same refusal as for an unknown
      // card.
      const place = wallet?.cards.findIndex(({_id}) => _id === cardId) ?? -1
      if (place < 0) throw new Refusal(400, 'payments.15', 'No such card')
      wallet?.cards.splice(place, 1)
      return {}
    },
  )

  app.post('/api/v1/deposit/paypal/order', async request => {
    const id = order(request)
    const origin = originOf(request)
    // The app takes the first page of another origin for the way back. Only another port makes
    // one by whatever name a browser, a phone or an emulator calls this computer.
    const provider = streamUrlOf(request, backend.streams, 'group')
    // The origin contains a colon and slashes and must be encoded to travel as one query value.
    const page = `/pages/paypal?token=${id}&back=${encodeURIComponent(origin)}`
    return {
      approvalURL: new URL(page, provider).href,
      successURL: `${origin}/pages/paypal-approved`,
      cancelURL: `${origin}/pages/paypal-cancelled`,
    }
  })

  app.post<{Params: {orderId: string}}>(
    '/api/v1/deposit/paypal/order/:orderId',
    async request => {
      const {player} = playerForMoney(backend, request, CODES)
      const {orderId} = request.params
      return transactionRecord(payOrder(orderId, 'PayPal Deposit', player.id))
    },
  )

  app.post('/api/v1/deposit/moneyline/create', async request => ({
    secure_smart_token: order(request),
  }))

  // The provider tells us that the player has paid on its page.
  app.post<{Params: {orderId: string}}>(
    '/pages/moneyline/:orderId',
    async request => {
      const {paymentId} = payOrder(request.params.orderId, 'Bank Deposit')
      return {paymentId}
    },
  )

  const transactionWith = (
    userId: string,
    isWanted: (transaction: Transaction) => boolean,
  ) => {
    const wallet = backend.world.fantasy.wallets.get(userId)
    const transaction = wallet?.transactions.find(isWanted)
    // A missing wallet and a missing transaction give the same answer.
    if (!transaction) throw notFound('Transaction', 'wallet.2')
    return transactionRecord(transaction)
  }

  app.get<{Params: {userId: string; id: string}}>(
    '/api/v1/transactions/:userId/:id',
    async request => {
      ownerOf(backend, request)
      const {userId, id: wanted} = request.params
      return transactionWith(userId, ({id}) => id === wanted)
    },
  )

  app.get<{Params: {userId: string; id: string}}>(
    '/api/v1/transactions/:userId/transactionId/:id',
    async request => {
      ownerOf(backend, request)
      const {userId, id: wanted} = request.params
      // Finds a deposit by the order it paid. Card deposits carry no payment id and are found by
      // their own id only.
      return transactionWith(userId, ({paymentId}) => paymentId === wanted)
    },
  )
}
