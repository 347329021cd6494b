import {depositMethods} from './depositMethods'
import {pollTransaction} from './pollTransaction'
import {startAmount} from './startAmount'

const server = {defaults: [2500, 5000], min: 1000}

test.each([
  ['nothing wanted', undefined, 10_000, 10_000],
  ['an unreadable setting', undefined, 'much', 2500],
  ['less than the minimum', 500, 10_000, 1000],
  ['broken dollars', 2550, 10_000, 2600],
  ['whole dollars', 3000, 10_000, 3000],
])('the first amount for %s', (_, wanted, configured, amount) => {
  expect(startAmount({wanted, configured, ...server}).toNumber()).toBe(amount)
})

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
  expect(names({display})).toEqual(['venmo', 'ach', 'newCard'])
})

test.each([
  [['PENDING', 'COMPLETED', 'PENDING'], 'completed', 2],
  [['PENDING', 'DENIED', 'FAILED'], 'pending', 3],
])('a deposit that reads %j', async (statuses, outcome, reads) => {
  const left = [...statuses]
  const read = jest.fn(async () => ({error: null, status: left.shift()}))
  const {signal} = new AbortController()
  const delays = statuses.map(() => 1)
  expect(await pollTransaction({delays, read, signal})).toBe(outcome)
  expect(read).toHaveBeenCalledTimes(reads)
})

test('nobody asks on once the player has left', async () => {
  const leaving = new AbortController()
  const read = jest.fn()
  const {signal} = leaving
  const polling = pollTransaction({delays: [60_000], read, signal})
  leaving.abort()
  expect(await polling).toBe('left')
  expect(read).not.toHaveBeenCalled()
})
