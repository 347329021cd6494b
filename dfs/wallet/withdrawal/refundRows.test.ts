/*
 * Checks how refundRows splits a withdrawal into table rows and how refundedIn adds up what goes
 * back, with signs ignored in both.
 */
import Decimal from 'decimal.js'
import {refundedIn, refundRows} from './refundRows'

const card = (paymentMethodId: string, amount: number) => ({
  paymentMethodId,
  amount,
  lastDigits: `${paymentMethodId}-digits`,
})

/**
 * Keeps the last part of the key, the card's digits and a plain number, so rows compare without
 * Decimal objects.
 */
const shown = (withdrawal: Parameters<typeof refundRows>[0]) =>
  refundRows(withdrawal).map(({text, amount}) => [
    `${text.i18nKey}`.split('.').at(-1),
    text.additionalOptions?.lastDigits,
    amount.toNumber(),
  ])

// Card a gets one row of 500 + 250 = 750, and PayPal's two refunds are summed likewise. The two
// ACH refunds stay apart, and Venmo's zero gives no row.
test('refunds are told by where they go, cards each on their own', () => {
  expect(
    shown({
      withdrawalAmount: new Decimal(-4000),
      withdrawalMethod: 'ach',
      creditCards: [card('a', 500), card('b', 100), card('a', -250)],
      paypal: [{amount: -500}, {amount: -250}],
      achs: [{amount: 300}, {amount: -200}],
      venmos: [{amount: 0}],
    }),
  ).toEqual([
    ['withdrawalACH', undefined, 4000],
    ['refundCard', 'a-digits', 750],
    ['refundCard', 'b-digits', 100],
    ['refundPaypal', undefined, 750],
    ['refundACH', undefined, 300],
    ['refundACH', undefined, 200],
  ])
})

test.each(['creditCards', 'paypal', 'achs', 'venmos'])(
  'what goes back to %s leaves less to withdraw',
  way => {
    expect(refundedIn({[way]: [{amount: -500}]}).toNumber()).toBe(500)
  },
)

test('what is refunded in full has no withdrawal row', () => {
  expect(
    shown({
      withdrawalAmount: new Decimal(0),
      withdrawalMethod: 'fullyRefunded',
      creditCards: undefined,
      venmos: [{amount: 100}],
    }),
  ).toEqual([['refundVenmo', undefined, 100]])
})
