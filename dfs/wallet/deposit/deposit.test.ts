/*
 * Checks which amount the screen starts with and which methods it offers in what order. The amount
 * cases share one set of server values, and the fee cases run missingAmount first and pass its
 * result to startAmount.
 */
import {missingAmount} from '../missingAmount'
import {depositMethods} from './depositMethods'
import {startAmount} from './startAmount'

const server = {defaults: [2500, 5000], min: 1000}

// Here 2510 goes up to the next full hundred, 2600, while 500 is lifted to the minimum of 1000.
test.each([
  ['nothing wanted', undefined, 10_000, 10_000],
  ['an unreadable setting', undefined, 'much', 2500],
  ['less than the minimum', 500, 10_000, 1000],
  ['broken dollars', 2510, 10_000, 2600],
  ['whole dollars', 3000, 10_000, 3000],
])('the first amount for %s', (_, wanted, configured, amount) => {
  expect(startAmount({wanted, configured, ...server}).toNumber()).toBe(amount)
})

// The first fee lacks 1450, which becomes 1500. Without a balance the whole fee is missing.
test.each([
  ['a little', 10_000, 8550, 1500],
  ['less than can be deposited', 1000, 900, 1000],
  ['all', 2500, undefined, 2500],
])(
  'for a fee of which %s is missing just that is offered',
  (_, fee, balance, amount) => {
    const wanted = missingAmount(fee, balance)
    const configured = 10_000
    expect(startAmount({wanted, configured, ...server}).toNumber()).toBe(amount)
  },
)

test('methods stand in the server’s order, without what is closed', () => {
  const open = {depositEnabled: true}
  const availability = {
    paysafe: open,
    paypal: {depositEnabled: false},
    moneyline: {ach: open, venmo: open},
  }
  const names = (options: Partial<Parameters<typeof depositMethods>[0]>) =>
    depositMethods({availability, hasCardForm: true, ...options}).map(
      ({method}) => method,
    )
  expect(names({})).toEqual(['ach', 'newCard', 'venmo'])
  expect(names({hasCardForm: false})).toEqual(['ach', 'venmo'])
  expect(names({availability: undefined})).toEqual([])
  const display = {venmo: {depositPriority: 2, isFeatured: true}}
  // Only venmo has a priority; the others tie at 0 and keep their listed order because the sort is
  // stable.
  expect(names({display})).toEqual(['venmo', 'ach', 'newCard'])
})
