/*
 * Answers questions about a player's wallet, over REST and GraphQL, without changing it. The REST
 * routes tell whether a sum is covered and which payment services are up. Each GraphQL operation
 * first passes through own, which finds the caller, settles whose wallet is meant and refuses a
 * stranger's, and then shapes balance, history, cards or limits for the client. The history is
 * filtered before it is cut into pages.
 */
import * as v from 'valibot'
import type {Area} from '../../Backend'
import type {GraphQLRequest} from '../../graphql/operations'
import {bearerOf, ownerOf, playerOf} from '../../http/bearer'
import {pageFrom} from '../../http/paging'
import {Refusal} from '../../http/Refusal'
import {pageOf, read} from '../../http/read'
import {walletOf} from '../player'
import {CARDS_LIMIT, DEPOSIT_LIMIT} from './deposits'
import {balanceOf} from './wallet'

/**
 * The cents are signed: a charge comes as a negative number. Without deductTypeOnly the bonus and
 * unplayed deposits count as available.
 */
const Funds = v.object({
  deductTypeOnly: v.optional(v.boolean(), false),
  valueMap: v.object({cents: v.pipe(v.number(), v.integer())}),
})

const up = {enabled: true, depositEnabled: true, withdrawalEnabled: true}

export const walletRoutes: Area = (app, backend) => {
  app.post('/api/v1/wallet/sufficientFunds/:userId', async request => {
    const {id} = ownerOf(backend, request)
    const {deductTypeOnly, valueMap} = read(Funds, request.body)
    const balance = balanceOf(walletOf(backend, id))
    const available = deductTypeOnly
      ? balance.withdrawableBalance
      : balance.currentBalance
    // For -20,000 the seeded wallet suffices with its current balance of 25,000, but not with the
    // 14,500 that can be withdrawn. A sum that leaves exactly zero is still covered.
    return {sufficientFunds: available + valueMap.cents >= 0}
  })

  app.get('/api/v1/payments/monitor', async request => {
    // The result is dropped, since the reply doesn't depend on who asks.
    bearerOf(backend, request)
    return {
      paysafe: up,
      paypal: up,
      interchecks: up,
      moneyline: {ach: up, venmo: up},
    }
  })

  /** Only administrators see the wallet of another player. */
  const own = ({request, variables}: GraphQLRequest) => {
    const {id, roles} = playerOf(backend, request)
    // A missing or empty userId means the caller's own wallet.
    const asked = String(variables.userId || id)
    if (asked !== id && !roles.includes('admin')) {
      throw new Refusal(403, 'wallet.1', 'That is another wallet')
    }
    return walletOf(backend, asked)
  }

  backend.operations.add({
    UserBalance: asked => ({balance: balanceOf(own(asked))}),

    // A withdrawal is listed because its amount is negative, whatever its status. A deposit of
    // 2500 is listed only when COMPLETED.
    UserTransactionHistory: asked => {
      // Money that hasn't come, or never will, is no movement.
      const moved = own(asked).transactions.filter(
        ({amount, status}) => amount < 0 || status === 'COMPLETED',
      )
      // The variables may be numbers, while the paging helper is given text here. Without them it
      // is page 1 with 10 transactions.
      const text = {
        page: String(asked.variables.page ?? 1),
        count: String(asked.variables.count ?? 10),
      }
      const wanted = pageOf(text, 10)
      // Paging runs on the filtered list. Cutting pages first would leave gaps where hidden
      // deposits were, and could make hasMoreResults promise an empty page.
      const {items, hasMoreResults} = pageFrom(moved, wanted)
      return {
        transactionHistory: {
          _metaData: {hasMoreResults, ...wanted},
          transactions: items.map(({id, amount, date, description}) => ({
            _id: id,
            amount,
            date: date.toISOString(),
            description,
          })),
        },
      }
    },

    DepositFundsQuery: asked => {
      const {cards, limits} = own(asked)
      // A method isn't featured unless the call says so, which here only paysafe does.
      const shown = (depositPriority: number, isFeatured = false) => ({
        depositPriority,
        isFeatured,
      })
      return {
        depositConfig: {
          defaultDepositAmounts: [2500, 5000, 10_000],
          depositLimit: DEPOSIT_LIMIT,
          userWalletCardsLimit: CARDS_LIMIT,
          depositMethodDisplay: {
            paysafe: shown(4, true),
            paypal: shown(3),
            interchecks: shown(2),
            venmo: shown(1),
          },
        },
        paysafeConfig: {
          paysafeToken: 'development-card-form',
          paysafeEnv: 'TEST',
          acceptedCards: ['VI', 'MC', 'AM', 'DI'],
          additionalCVVInputRequired: [],
        },
        userDepositRestrictions: {limit: limits.monthlyDeposits},
        walletCards: cards,
      }
    },

    UserWalletQuery: asked => {
      const {cards, limits} = own(asked)
      // The same two fields as in DepositFundsQuery, read from the same wallet, so both answers
      // must keep the same shape.
      return {
        userDepositRestrictions: {limit: limits.monthlyDeposits},
        walletCards: cards,
      }
    },

    ResponsibleGaming: asked => {
      // All three limits may be null, and are passed on as such.
      const {limits} = own(asked)
      return {
        userDepositRestrictions: {limit: limits.monthlyDeposits},
        userContestRestrictions: {
          entryFeeLimit: limits.entryFee,
          weeklyEntriesLimit: limits.weeklyEntries,
        },
      }
    },
  })
}
