/** @jest-environment node */
import {startTestBackend} from '../../testing/client'

/**
 * Every test shares this one backend, which is why its state is reset before each of them.
 */
const server = startTestBackend()
afterAll(() => server.close())
beforeEach(() => server.call('POST', '/control/reset'))

async function signedIn() {
  const {accessToken: token} = await server.signIn()
  return {
    // Headers given by a test are spread last, so they can add a host or replace xpoint.
    send: (method: string, url: string, body?: object, headers?: object) =>
      server.call(method, url, {
        token,
        body,
        headers: {xpoint: 'here', ...headers},
      }),
    balance: async () => {
      const variables = {userId: 'player-1'}
      const {body} = await server.graphQL('UserBalance', variables, token)
      return body.data.balance as {
        currentBalance: number
        withdrawableBalance: number
      }
    },
    // No userId is sent, so the server takes the signed-in player. The first transaction is the
    // newest one that counts as a movement.
    lastMovement: async () => {
      const {body} = await server.graphQL('UserTransactionHistory', {}, token)
      return body.data.transactionHistory.transactions[0].amount as number
    },
  }
}

const CHARGE = '/api/v1/deposit/card/charge/card-visa'

// The seeded wallet holds 25,000 cents, 14,500 of them withdrawable. The deposit lifts the first
// figure to 27,500 and leaves the second alone, so it has to raise cash and unplayed alike.
test('a deposit arrives once it is settled and must be played first', async () => {
  const {send, balance} = await signedIn()
  const before = await balance()
  const {_id, status} = (await send('POST', CHARGE, {amount: '2500'})).body
  expect(status).toBe('PENDING')
  expect(await balance()).toEqual(before)
  server.pass(500)
  const settled = await send('GET', `/api/v1/transactions/player-1/${_id}`)
  expect(settled.body.status).toBe('COMPLETED')
  expect(await balance()).toEqual({
    ...before,
    currentBalance: before.currentBalance + 2500,
  })
})

test('a failed deposit brings nothing', async () => {
  const {send, balance, lastMovement} = await signedIn()
  const before = await balance()
  // The newest seeded movement is an entry fee of -1000, so a listed deposit of 2500 would show up
  // as a different amount.
  const last = await lastMovement()
  // Set before the charge is sent, so that it is in place when the deposit is decided.
  server.backend.world.fantasy.outcomes.deposits = 'FAILED'
  await send('POST', CHARGE, {amount: '2500'})
  server.pass(500)
  expect(await balance()).toEqual(before)
  expect(await lastMovement()).toBe(last)
})

test('the monthly limit counts what was deposited this month', async () => {
  const {send} = await signedIn()
  const limit = '/api/v1/restrictions/users/player-1/monthly-deposit-limit'
  await send('POST', limit, {limit: 15_000})
  const charge = async (amount: string) =>
    (await send('POST', CHARGE, {amount})).body.code
  // 10,000 cents went in three days ago.
  expect(await charge('5001')).toBe('payments.25')
  // 10,000 + 5000 meets the limit of 15,000 exactly and passes, while 5001 goes one cent over. The
  // refused charge doesn't count towards the month.
  expect(await charge('5000')).toBeUndefined()
  const looser = await send('POST', limit, {limit: null})
  expect(looser.body.code).toBe('payments.29')
})

test('PayPal pays an order once', async () => {
  const {send} = await signedIn()
  const order = '/api/v1/deposit/paypal/order'
  const {approvalURL} = (await send('POST', order, {amount: '2000'})).body
  // The capture needs the order's id, which is taken from the token in the approval address.
  const id = new URL(approvalURL).searchParams.get('token')
  expect((await send('POST', `${order}/${id}`)).body.amount).toBe(2000)
  expect((await send('POST', `${order}/${id}`)).body.code).toBe('payments.9')
})

test.each([
  ['a browser here', 'localhost'],
  ['a phone in the network', '192.168.1.5'],
  ['an emulator', '10.0.2.2'],
])(
  'PayPal lies on another origin than its way back for %s',
  async (_, host) => {
    const {send} = await signedIn()
    server.backend.streams.ports = {group: 8092}
    const order = '/api/v1/deposit/paypal/order'
    const headers = {host: `${host}:8090`}
    const {body} = await send('POST', order, {amount: '2000'}, headers)
    const {origin, host: asked, pathname, search} = new URL(body.approvalURL)
    // Another port is enough to make another origin.
    expect(new URL(body.successURL).origin).not.toBe(origin)

    // The page is requested under the host of the approval address, port included, as a browser
    // following the link would do.
    const page = await server.call('GET', pathname + search, {
      headers: {host: asked},
    })
    expect(page.body).toContain(`href="${body.successURL}?token=`)
  },
)

test('money leaves with the confirmation, once, and never more than there is', async () => {
  const {send, balance} = await signedIn()
  const {withdrawableBalance} = await balance()
  const ask = (amount: number) =>
    send('POST', '/api/v2/withdrawals', {amount: `${amount}`, method: 'paypal'})
  // One cent too many, 14,501 against 14,500, is refused before anything is stored, so it doesn't
  // block the next request.
  expect((await ask(withdrawableBalance + 1)).body.code).toBe('wallet.9')

  const first = await ask(withdrawableBalance)
  // 1000 meets the minimum and the balance still covers it, so this refusal comes from the open
  // withdrawal alone.
  expect((await ask(1000)).body.code).toBe('payments.23')
  expect((await balance()).withdrawableBalance).toBe(withdrawableBalance)
  const confirm = async ({body}: typeof first) =>
    (await send('POST', `/api/v2/withdrawals/${body._id}`)).body.code
  const wallet = server.backend.world.fantasy.wallets.get('player-1')!
  // With one cent gone, 14,499 no longer covers 14,500. The refused confirmation leaves the
  // withdrawal open, so it goes through once the cent is back.
  wallet.cash -= 1
  expect(await confirm(first)).toBe('wallet.9')
  wallet.cash += 1
  expect(await confirm(first)).toBeUndefined()
  expect(await confirm(first)).toBe('payments.61')
  // Cash fell from 22,500 to 8000, which is exactly the unplayed deposit.
  expect((await balance()).withdrawableBalance).toBe(0)
})
