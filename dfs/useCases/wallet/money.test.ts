/*
 * Takes the wallet hooks through deposits, withdrawals, balance and history against the local
 * back-end. Most tests look at both sides: what the hook resolves to or the store holds, and what
 * the back-end's own wallet has booked. Faults added to the back-end make an answer fail, come
 * late or get lost a set number of times, which shows whether a request is repeated and whether
 * money moves twice.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {moneylinePage} from '@dfs/wallet/moneylinePage'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {act, waitFor} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useBootstrapDeposits} from './useBootstrapDeposits'
import {useCheckSufficientFunds} from './useCheckSufficientFunds'
import {useFetchWalletBalance} from './useFetchWalletBalance'
import {useMoneyline} from './useMoneyline'
import {usePaymentCard} from './usePaymentCard'
import {usePayPal} from './usePayPal'
import {useTransaction} from './useTransaction'
import {useTransactionHistory} from './useTransactionHistory'
import {useWithdrawal} from './useWithdrawal'

const server = withLocalBackend()
const wallet = () => server.backend.world.fantasy.wallets.get('player-1')!
/**
 * Leaves out the transactions whose ids mark them as earlier ones, so that what remains was booked
 * by the test itself.
 */
const booked = () =>
  wallet()
    .transactions.filter(({id}) => !id.includes('earlier'))
    .map(({amount, status}) => [amount, status])

const renderMoney = () =>
  renderUseCase(() => ({
    ...useBootstrapDeposits(),
    ...useFetchWalletBalance(),
    ...useMoneyline(),
    ...usePaymentCard(),
    ...usePayPal(),
    ...useTransaction(),
    ...useWithdrawal(),
  }))

const amount = new Decimal(2500)
const xpointToken = 'here'
/**
 * Waits in real time until the back-end has moved a charge from PENDING to COMPLETED.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 310))

test('a card is charged once, whatever becomes of the answer', async () => {
  await server.signIn()
  const {result} = renderMoney()
  const {wallet: cards} = (await act(() =>
    result.current.bootstrapDeposits(),
  )) as {wallet: {_id: string}[]}
  const charge = () =>
    act(() =>
      result.current.chargeCard({
        method: 'walletCard',
        cardId: cards[0]!._id,
        amount,
        xpointToken,
      }),
    )
  const path = '*/card/charge/*'

  // This 401 comes before any work is done, so the charge may be sent again: two requests, one
  // booking.
  server.backend.faults.add({path, status: 401, code: 'core.1', times: 1})
  const charged = (await charge()) as {_id: string}
  expect(booked()).toEqual([[2500, 'PENDING']])
  await settled()
  const transactionId = charged._id
  const read = await act(() => result.current.getTransaction({transactionId}))
  expect(read).toMatchObject({status: 'COMPLETED', amount: 2500})

  // Here the work is done and then the answer is dropped. Sending the charge again could book it
  // twice, so the caller gets an error instead.
  server.backend.faults.add({path, afterWork: true, drop: true, times: 1})
  expect(await charge()).toMatchObject({error: {errorCode: 2}})
  expect(booked()).toHaveLength(2)
  // Two requests for the first charge and one for the second; a third booking or a fourth request
  // would mean that the lost one was repeated.
  expect(server.asked(path)).toHaveLength(3)
})

test('PayPal is asked, approved and captured', async () => {
  await server.signIn()
  const {result} = renderMoney()
  const order = await act(() =>
    result.current.createPayPalOrder({amount, xpointToken}),
  )
  // Nobody visits the approval page: the order id is taken from the token in its address and
  // captured directly.
  const {approvalURL} = order as {approvalURL: string}
  const orderId = new URL(approvalURL).searchParams.get('token')!
  await act(() => result.current.capturePayPalOrder({orderId, xpointToken}))
  expect(booked()).toEqual([[2500, 'PENDING']])
})

test('the payments page carries the order, and no value can become code', async () => {
  await server.signIn()
  const {result} = renderMoney()
  const order = {method: 'venmo', amount, xpointToken} as const
  const html = await act(() => result.current.createDepositOrder(order))
  const [orderId] = [...server.backend.world.fantasy.orders.keys()]
  expect(html).toContain(`"order_token":"${orderId}"`)

  const page = {
    script: 'https://pay.test/a.js',
    method: 'ach',
    token: '</script><script>steal()</script>',
    purpose: 'pay',
  } as const
  // The one match is the closing tag of the page itself. A second would mean that the token had
  // ended the script early and its text had become markup.
  expect(moneylinePage(page).match(/<\/script>/g)).toHaveLength(1)
  // Plain http and a javascript: address have to throw, while the https address above makes a
  // page.
  for (const script of ['', 'http://pay.test/a.js', 'javascript:steal()']) {
    expect(() => moneylinePage({...page, script})).toThrow()
  }
})

/**
 * Counts the withdrawal events on the recorder's desk, which is emptied before each test. Other
 * calls may carry no details at all.
 */
const logged = () =>
  desk.calls.filter(
    ({details}) => (details as {name?: string})?.name === 'withdrawal',
  ).length

test('a withdrawal leaves once and is counted only when it was confirmed', async () => {
  await server.signIn()
  const {result} = renderMoney()
  const made = await act(() =>
    result.current.withdrawalCreate({amount, method: 'paypal'}),
  )
  const {_id: withdrawalRequestId} = made as {_id: string}
  const account = await act(() =>
    result.current.withdrawalSetPaypalAccount({withdrawalRequestId, email: ''}),
  )
  expect(account).toMatchObject({
    account: {emailAddress: 'player@pelto.test'},
  })
  const confirm = () =>
    act(() =>
      result.current.withdrawalConfirm({
        withdrawalMethod: 'paypal',
        withdrawalRequestId,
      }),
    )
  const path = `/api/v2/withdrawals/${withdrawalRequestId}`
  // Fails the first confirmation once. Neither the event nor the mark in the store may come from
  // it; the second confirmation brings both.
  server.backend.faults.add({path, status: 500, times: 1})
  await confirm()
  expect([logged(), store.getState().settings.hasRequestedWithdrawal]).toEqual([
    0,
    null,
  ])
  await confirm()
  expect(logged()).toBe(1)
  expect(store.getState().settings.hasRequestedWithdrawal).toBeTruthy()
  // The withdrawal is already confirmed, so the server refuses a third try, and the wallet still
  // shows a single booking of -2500.
  expect(await confirm()).toMatchObject({error: {errorCode: 'payments.61'}})
  expect(booked()).toEqual([[-2500, 'COMPLETED']])
})

test('a balance that is asked for while another is on its way comes after that', async () => {
  await server.signIn()
  // Collects the resolvers, so that the test decides when each balance arrives and what it is.
  const answers: ((currentBalance: number) => void)[] = []
  const read = jest
    .spyOn(services.clientBackendService, 'getUserBalance')
    .mockImplementation(
      () =>
        new Promise(resolve =>
          answers.push(currentBalance =>
            resolve({
              balance: {
                currentBalance,
                bonusBalance: 0,
                withdrawableBalance: 0,
              },
            }),
          ),
        ),
    )
  const {result} = renderMoney()
  await act(async () => {
    const before = result.current.fetchWalletBalance()
    // The first read has to be on its way before the second is asked for, or the two wouldn't
    // overlap.
    await waitFor(() => expect(answers).toHaveLength(1))
    const after = result.current.fetchWalletBalance()
    answers[0]?.(5000)
    await before
    // A second request has to go out: the 5000 may be older than the second question, so that
    // caller can't make do with it. The 4000 is what must stand in the end.
    await waitFor(() => expect(answers).toHaveLength(2))
    answers[1]?.(4000)
    await after
  })
  read.mockRestore()
  expect(store.getState().user.wallet?.currentBalance).toBe(4000)
})

test('who adds funds for a fee is offered what the wallet lacks', async () => {
  await server.signIn()
  const {result} = renderUseCase(() => ({
    ...useCheckSufficientFunds(),
    ...useFetchWalletBalance(),
  }))
  await act(() => result.current.fetchWalletBalance())
  const library = LibrarySetup.getInstance()
  const popup = jest.spyOn(library, 'showPopup').mockReturnValue(null)
  const goToDeposits = jest.fn()
  // Until mockReturnValue takes effect the spy calls through, so the navigation spread here is the
  // real one with just goToDeposits replaced.
  jest
    .spyOn(library, 'navigation')
    .mockReturnValue({...library.navigation(), goToDeposits})
  result.current.showInsufficientFundsPopUp({entryFee: 30_000})
  // The popup is mocked and never shows, so the test presses its last button itself.
  popup.mock.lastCall?.[0].buttons?.at(-1)?.onPress?.()
  jest.restoreAllMocks()
  // What is missing of the fee: 30,000 less a balance of 25,000.
  const customAmountOverride = new Decimal(5000)
  expect(goToDeposits).toHaveBeenCalledWith({customAmountOverride})
})

test('the balance of a player who has signed out is dropped', async () => {
  await server.signIn()
  const {result} = renderMoney()
  // The delay keeps the balance under way long enough for the sign-out to overtake it; the late
  // answer must then leave the store without a wallet.
  server.backend.faults.add({operationName: 'UserBalance', delay: 50, times: 1})
  await act(async () => {
    const fetching = result.current.fetchWalletBalance()
    await session.end()
    await fetching
  })
  expect(store.getState().user.wallet).toBeFalsy()
})

test('a page of the history comes, though the token had run out and its renewal got lost', async () => {
  await server.signIn()
  const {result} = renderUseCase(() => useTransactionHistory({count: 5}))
  const count = () => result.current.transactions.length
  await waitFor(() => expect(count()).toBe(5))
  // As when a token has run out and its renewal gets lost.
  const operationName = 'UserTransactionHistory'
  server.backend.faults.add({operationName, status: 401, times: 1})
  // Together with the 401 above, this makes the first try for the second page fail: the page is
  // turned down, and so is the renewal that would have let it through.
  server.backend.faults.add({path: '*/sessions', status: 500, times: 1})
  act(() => result.current.readMore())
  // The failure shows while the five transactions already read stay in the list.
  await waitFor(() => expect(result.current.error).toBeTruthy())
  expect(count()).toBe(5)
  // Nobody calls readMore again. Both faults are used up after one time, so the page comes when it
  // is asked for again by itself.
  await waitFor(() => expect(count()).toBe(10))
  expect(result.current).toMatchObject({error: null, hasMoreResults: true})
  // Compares ids in order with the wallet's first ten, which rules out a gap or a repeat where the
  // two pages of five meet.
  expect(result.current.transactions.map(({_id}) => _id)).toEqual(
    wallet()
      .transactions.slice(0, 10)
      .map(({id}) => id),
  )
})
