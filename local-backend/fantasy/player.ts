/*
 * Stands between the routes and the wallets: it finds or creates a wallet, books winnings and
 * checks who may move money. The guard throws at the first check that fails and otherwise returns
 * player and wallet together, so that its callers need not look them up again.
 */
import type {FastifyRequest} from 'fastify'
import type {Account} from '../accounts/accountsWorld'
import type {Backend} from '../Backend'
import {playerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {book, emptyWallet, type Wallet} from './wallet/wallet'

export function walletOf(backend: Backend, userId: string): Wallet {
  const {wallets} = backend.world.fantasy
  const wallet = wallets.get(userId) ?? emptyWallet()
  // Stored at once, so that later calls get the same object and changes to a new wallet last.
  wallets.set(userId, wallet)
  return wallet
}

/** Pays a prize into the winner's wallet. */
export function payPrize(
  backend: Backend,
  winner: {userId: string; id: string; winnings: number},
): void {
  const wallet = walletOf(backend, winner.userId)
  wallet.cash += winner.winnings
  book(wallet, {
    id: `transaction-${winner.id}-winnings`,
    amount: winner.winnings,
    date: backend.now(),
    description: 'Entry Winnings',
  })
}

/** Money moves only for verified players whose place is known. */
export function playerForMoney(
  backend: Backend,
  request: FastifyRequest,
  codes: {verify: string; locate: string},
): {player: Account; wallet: Wallet} {
  const player = playerOf(backend, request)
  const {excludedUntil} = player
  // An exclusion ends by itself once its date is reached. It is checked first, so an excluded
  // player hears of it even when unverified.
  if (excludedUntil && excludedUntil > backend.now()) {
    throw new Refusal(403, 'payments.77', 'This player has excluded themselves')
  }
  if (!player.verification.verified) {
    throw new Refusal(400, codes.verify, 'Verify your identity first')
  }
  // Testers are spared the location only; they still have to be verified.
  const isTester = player.roles.includes('internalTester')
  if (!request.headers.xpoint && !isTester) {
    throw new Refusal(400, codes.locate, 'Location is required')
  }
  return {player, wallet: walletOf(backend, player.id)}
}
