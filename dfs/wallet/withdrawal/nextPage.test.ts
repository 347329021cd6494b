/*
 * Checks which page nextPage opens for a server's answer and how much goes to the chosen method.
 * Each row overrides a few fields of one PayPal request, and the helper cuts the resulting page
 * down to a short name and a number.
 */
import type {WithdrawalMethods} from '@dfs/enums/payments'
import type {WithdrawalRequest} from '@dfs/services/PaymentService'
import {nextPage} from './nextPage'

const callbacks = {onSuccess: async () => {}, onError: () => {}}
const request = {_id: 'w-1', method: 'paypal', totalAmount: 2050} as const
/**
 * Its sign is dropped when refunds are added up: 2050 less 500 gives the 1550 expected below.
 */
const card = {paymentMethodId: 'a', amount: -500, lastDigits: '4242'}

/** The page's own name and what goes to the chosen method. */
function opened(
  answer: Partial<WithdrawalRequest>,
  pressed: WithdrawalMethods = 'ach',
) {
  // Fields of the answer win over the base request, also when they are explicitly undefined.
  // Without a page the helper returns undefined, not an empty pair.
  const page = nextPage({...request, ...answer}, pressed, callbacks)
  const {withdrawalAmount} = (page?.passProps ?? {}) as {
    withdrawalAmount?: unknown
  }
  return page && [page.name.split('/').at(-1), Number(withdrawalAmount)]
}

test.each<[string, Partial<WithdrawalRequest>, unknown]>([
  ['all amounts', {withdrawalAmount: 1550}, ['paypal', 1550]],
  [
    'no amount after refunds',
    {refunds: {creditCards: [card]}},
    ['paypal', 1550],
  ],
  [
    'no refunds either',
    {withdrawalAmount: undefined, refunds: undefined},
    ['paypal', 2050],
  ],
  [
    'everything refunded',
    {method: 'fullyRefunded', withdrawalAmount: 0},
    ['refund', 0],
  ],
  [
    'a bank’s token',
    {method: 'moneyline', smartToken: 't'},
    ['withdrawModalMoneyline', 2050],
  ],
  ['no bank’s token', {method: 'moneyline'}, undefined],
  ['no payout page', {method: 'interchecks'}, undefined],
  ['an unknown method', {method: 'cheque' as never}, undefined],
])('a withdrawal answered with %s', (_, answer, page) => {
  expect(opened(answer)).toEqual(page)
})

test('a bank’s token opens no page for another way to be paid', () => {
  const answer = {method: 'moneyline', smartToken: 't'} as const
  expect(opened(answer, 'paypal')).toBeUndefined()
})
