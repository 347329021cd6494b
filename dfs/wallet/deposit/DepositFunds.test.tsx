/*
 * Drives the deposit screen and the functions beneath it against a local backend, and checks what
 * the player reads, what the server was asked and what was booked. Before each test the player is
 * signed in, the timers are faked and Root is mounted with a bare page. Time then moves only
 * through pass, on which until and over are built. Faults, the outcomes of the fantasy world and
 * the desk's answers decide how server and device reply. Some tests leave out the screen and call
 * placeDeposit, openPage and followDeposits themselves, with sentDeposits as the list they share.
 */
import {SavedCreditCards} from '@dfs/components/PaymentCards/SavedCreditCards'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {en} from '@dfs/i18n/en'
import {NagAlert} from '@dfs/modals/nagAlert/NagAlert'
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {services} from '@dfs/services'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {clock} from '@platform/clock'
import {Navigation, type RegisteredComponent} from '@platform/navigation'
import {display} from '@platform/navigation/navigator'
import {Root} from '@platform/navigation/view/Root'
import {network} from '@platform/network'
import {permissions} from '@platform/permissions'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {storage} from '@platform/storage'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {DepositModalMoneyline} from '../moneyline/DepositModalMoneyline'
import {PaymentProcessing} from '../moneyline/PaymentProcessing'
import {newestMovements} from '../movements'
import {PayPal} from '../paypal/PayPal'
import {DepositFunds} from './DepositFunds'
import {followDeposits, lookAtEarlier} from './followDeposits'
import {openPage, placeDeposit} from './placeDeposit'
import {sentDeposits} from './sentDeposits'

const {DEPOSIT_FUNDS} = NAVIGATION_SCREENS.WALLET
/**
 * In milliseconds. The until helper looks at its condition once after each such step.
 */
const STEP = 50
const server = withLocalBackend()
const fantasy = () => server.backend.world.fantasy
const wallet = () => fantasy().wallets.get('player-1')!
/**
 * Amounts in cents. Movements with "earlier" in their id are left out, so that a test sees only
 * what it has added itself.
 */
const booked = () =>
  wallet()
    .transactions.filter(({id}) => !id.includes('earlier'))
    .map(({amount}) => amount)

for (const page of [
  DepositFunds,
  DepositModalMoneyline,
  NagAlert,
  PaymentProcessing,
  PayPal,
]) {
  // Each page carries its own screen name, under which it is registered so that a push by that
  // name finds it.
  const screen = page as RegisteredComponent & {screenName: string}
  Navigation.registerComponent(screen.screenName, () => screen, wrapComponents)
}
// A bare page to lie under the deposit screen, so that there is something to go back to.
Navigation.registerComponent('profile', () => () => <Text>profile</Text>)
for (const part of ['@onboarding/topBarText', '@general/iconButton']) {
  Navigation.registerComponent(part, () => () => null)
}

const onSuccess = jest.fn()
/**
 * Runs the work inside an async act, so that React has applied the updates it caused before the
 * test looks at the screen.
 */
const settle = (work: () => unknown) =>
  act(async () => {
    await work()
  })

/** In milliseconds. Time stands still but for this, so a slow machine changes nothing. */
async function pass(ms: number) {
  // Goes in whole steps: 600 makes twelve rounds, and 75 would make two and so advance by 100.
  for (let left = ms; left > 0; left -= STEP) {
    await settle(async () => {
      await jest.advanceTimersByTimeAsync(STEP)
      // Requests travel meanwhile.
      await new Promise(setImmediate)
    })
  }
}
/** A press that comes sooner was meant for something else. */
const rest = () => pass(600)

/**
 * Returns as soon as the heading is there, which is too early for a press to count. Tests that
 * want their first press to count use open, which adds the rest.
 */
async function appear() {
  const passProps = {onSuccess}
  const component = {id: DEPOSIT_FUNDS, name: DEPOSIT_FUNDS, passProps}
  await settle(() => Navigation.push('profile', component))
  await reads('SELECT DEPOSIT METHOD:')
}
async function open() {
  await appear()
  await rest()
}
const leave = () => settle(() => Navigation.pop(DEPOSIT_FUNDS))
const press = (name: string) =>
  settle(() => fireEvent.press(screen.getByText(name)))
/** Not by `expect`, which takes a second to tell what it found in a screen instead. */
async function until(isSo: () => boolean) {
  // Date is faked as well, so these eight seconds belong to the test's clock, and it is pass that
  // brings their end nearer.
  for (const end = Date.now() + 8000; Date.now() < end; ) {
    await pass(STEP)
    if (isSo()) return
  }
  // A function put into text prints its source, so the message names the condition that was never
  // met.
  throw new Error(`It never came to ${isSo}`)
}
const reads = (text: RegExp | string) =>
  until(() => screen.queryAllByText(text).length > 0)
/**
 * For a press that follows a change on the screen, after which an immediate one would be ignored.
 */
async function pressAnew(name: string) {
  await rest()
  await press(name)
}
/**
 * CUSTOM stands on the deposit screen, so the screen has closed once that text is gone.
 */
const isClosed = () => until(() => !screen.queryByText('CUSTOM'))
const hasBooked = () => until(() => booked().length > 0)

const CHARGE = '*/card/charge/*'
/**
 * Counts requests and not bookings, so a refused charge is counted too.
 */
const charges = () => server.asked(CHARGE).length
const PENDING = /DO NOT RE-SUBMIT/

/**
 * Hits one request, and the next one is answered as usual. The count comes after the spread, so a
 * fault can't bring its own.
 */
const fail = (path: string, fault: object) =>
  server.backend.faults.add({path, ...fault, times: 1})

beforeAll(() => texts.load('fantasy', en))
beforeEach(async () => {
  onSuccess.mockClear()
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  // Comes before the timers are faked, so that signing in needs nobody to move the clock.
  await server.signIn()
  // Its answers carry the time of the machine.
  jest.spyOn(clock, 'learn').mockReturnValue()
  // These stay real: pass waits on setImmediate for requests to travel, and with a faked one it
  // would hang.
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  })
  render(<Root />)
  // The display is shared by the tests of this file, so an overlay left over from one would still
  // be open in the next.
  for (const {key} of display.current().overlays) {
    await settle(() => Navigation.dismissOverlay(key))
  }
  const profile = {id: 'profile', name: 'profile'} as const
  await settle(() => Navigation.setRoot({stack: {children: [profile]}}))
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('whoever leaves a charge is told at once, and can’t pay again until they know how it ended', async () => {
  // Three seconds leave room to go away and come back while the charge is still without an end.
  fail(CHARGE, {delay: 3000})
  await open()
  await press('DEPOSIT')
  await until(() => charges() === 1)
  await leave()
  await reads(PENDING)
  await open()
  // Neither this press nor the one right after the success adds a booking. Only the press after
  // the rest pays again.
  await press('DEPOSIT')
  await until(() => onSuccess.mock.calls.length > 0)
  await press('DEPOSIT')
  await rest()
  expect(booked()).toEqual([10_000])

  await press('DEPOSIT')
  await isClosed()
  expect(booked()).toHaveLength(2)
})

// Each row holds a name, what goes wrong, what the player reads, whether the screen stays open and
// the number of bookings. Only the lost charge closes the screen, since nobody knows how it ended.
test.each<[string, () => unknown, RegExp, boolean, number]>([
  [
    'a charge that never arrives',
    () => fail(CHARGE, {drop: true}),
    PENDING,
    false,
    0,
  ],
  [
    'a declined card',
    () => fail(CHARGE, {status: 402, code: 'payments.6'}),
    /processing the deposit on the selected card/,
    true,
    0,
  ],
  [
    'a refusal, while nobody can tell whether money moved',
    () => {
      // The history fails along with the charge, so the refusal alone has to be enough to tell the
      // player that the card was declined.
      fail(CHARGE, {status: 402, code: 'payments.6'})
      const operationName = 'UserTransactionHistory'
      server.backend.faults.add({operationName, status: 500, times: 0})
    },
    /processing the deposit on the selected card/,
    true,
    0,
  ],
  [
    'no connection',
    () => jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: false}),
    /No internet connection/,
    true,
    0,
  ],
  [
    'no word on the place',
    () => Object.assign(desk.answers, {'xpoint.status': 'WAITING'}),
    /Unable to verify location/,
    true,
    0,
  ],
])('%s is told as what it is', async (_, happen, text, isOpen, bookings) => {
  await open()
  // Comes after the screen has opened, so that the trouble meets the deposit and not the loading
  // of the page.
  await happen()
  await press('DEPOSIT')
  await reads(text)
  if (isOpen) expect(screen.getByText('CUSTOM')).toBeTruthy()
  else await isClosed()
  expect(booked()).toHaveLength(bookings)
})

test('nobody is charged who leaves while the place is looked up', async () => {
  const {xpoint} =
    require('@platform/xpoint') as typeof import('@platform/xpoint')
  // A real verdict is fetched before the lookup is mocked, to be handed out later.
  const verdict = await xpoint.checkResult()
  let answer = () => {}
  jest.spyOn(xpoint, 'liteCheck').mockReturnValue(
    new Promise(resolve => {
      // A promise runs this function at once, so answer is set as soon as the mock is made, and
      // the test decides when the lookup ends.
      answer = () => resolve(verdict)
    }),
  )
  await open()
  await press('DEPOSIT')
  await until(() => jest.mocked(xpoint.liteCheck).mock.calls.length > 0)
  await leave()
  // The verdict comes only after the screen has been left, and no charge may follow it.
  await settle(answer)
  await pass(100)
  expect(server.asked(CHARGE)).toEqual([])
})

const pages = () => screen.UNSAFE_queryAllByType('WebView' as never)

/** As the player does on PayPal's page. */
async function approve() {
  await until(() => pages().length > 0)
  const [page] = pages()
  // The page's address carries where to return and the token of the order. The address of the
  // approval is built from both and reported as a navigation, upon which the app closes the page.
  const {searchParams} = new URL(page?.props.source.uri)
  const url = `${searchParams.get('back')}/pages/paypal-approved?token=${searchParams.get('token')}`
  await settle(() => fireEvent(page!, 'navigationStateChange', {url}))
  await until(() => pages().length === 0)
}

test('what was approved at PayPal is paid once, and for no other amount', async () => {
  await open()
  await press('PayPal')
  await until(() => fantasy().orders.size === 1)
  // The player approves the order but can't be located, so it stays approved and unpaid.
  desk.answers['xpoint.status'] = 'WAITING'
  await approve()
  await reads(/Unable to verify location/)
  expect(booked()).toEqual([])

  delete desk.answers['xpoint.status']
  // The amount is now 2500 cents, so the approval of the first order doesn't fit. The count of
  // orders has to reach 2 instead of the old one being paid.
  await pressAnew('+$25')
  await pressAnew('PayPal')
  await until(() => fantasy().orders.size === 2)
  fail('*/paypal/order/*', {status: 402, code: 'payments.6'})
  await approve()
  await reads(/processing the deposit/)

  await pressAnew('PayPal')
  await approve()
  await isClosed()
  // Three approvals were given in all, and one booking came of them.
  expect(booked()).toEqual([2500])
})

/** Resolves to the bank's number of the payment. */
async function payByBank(page = 0): Promise<string> {
  // Orders stay in the sequence in which they were made, so 0 is the page opened first and 1 the
  // second.
  const order = [...fantasy().orders.keys()][page]
  const url = `${services.paymentService.baseURL}/pages/moneyline/${order}`
  // Sent past the app, as a bank's page does it. The app learns of the payment from a message or
  // by asking the server.
  const paying = fetch(url, {method: 'POST'}).then(answer => answer.json())
  return ((await over(paying)) as {paymentId: string}).paymentId
}
const say = (message: object) =>
  settle(() => {
    const nativeEvent = {data: JSON.stringify(message), url: 'about:blank'}
    fireEvent(pages()[0]!, 'message', {nativeEvent})
  })

/** Resolves to how each open deposit stands. */
const look = async () =>
  (await over(followDeposits())).map(settled => settled?.is)

test('a payment on a bank’s page is followed by its own number, and told by that page alone', async () => {
  await open()
  await press('Venmo')
  await until(() => pages().length > 0)
  const paymentId = await payByBank()
  await pass(400)
  // The app looks for the deposit before the page has said a word. That look mustn't tell of it,
  // or onSuccess would come twice.
  await over(followDeposits())
  const payment = {pnm_payment_identifier: paymentId}
  await say({status: 'complete', payment})
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(server.asked(`*/transactionId/${paymentId}`)).not.toEqual([])
})

test('who has paid on a bank’s page reads that the money isn’t there yet, and that it won’t come', async () => {
  // The page will report that it is complete, yet the deposit ends as denied. The player reads
  // first that it is pending, then that it failed.
  fantasy().outcomes.deposits = 'DENIED'
  await open()
  await press('Venmo')
  await until(() => pages().length > 0)
  const payment = {pnm_payment_identifier: await payByBank()}
  await say({status: 'complete', payment})
  await reads(PENDING)
  await reads(/did not go through/)
})

test('who pays on a bank’s page that ends too soon hears of the money, and only of it', async () => {
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  await open()
  for (const button of ['Venmo', 'Online Banking']) {
    await pressAnew(button)
    await until(() => pages().length > 0)
    await say({status: 'exit'})
    await until(() => pages().length === 0)
  }
  await pressAnew('DEPOSIT')
  await isClosed()
  expect(booked()).toEqual([10_000])
  // Both pages that were left are still open deposits. The charge has the same amount as theirs
  // but isn't taken for their money.
  expect(await look()).toEqual(['unknown', 'unknown'])
  expect(alert).not.toHaveBeenCalled()

  jest.setSystemTime(Date.now() + 2 * LONGEST_BOOKING)
  // Pays the page that was opened first, so the first entry ends as done while the second stays
  // unknown, even this long after both were left.
  await payByBank()
  await pass(400)
  expect(await look()).toEqual(['done', 'unknown'])
  await reads(/successfully deposited \$100/)
})

test('what the server leaves out closes nothing else', async () => {
  const {clientBackendService} = services
  const {walletCards = []} = await clientBackendService.getDepositDataForUser({
    userId: 'player-1',
  })
  const [card] = walletCards
  // One card lacks its expiry and another its digits, so only the complete one is listed. Without
  // the processor's settings no new card can be typed, while PayPal and the saved card still work.
  jest.spyOn(clientBackendService, 'getDepositDataForUser').mockResolvedValue({
    depositConfig: {depositLimit: undefined},
    paysafeConfig: undefined,
    walletCards: [
      {...card!, _id: 'a', cardExpiry: undefined as never},
      {...card!, _id: 'b', lastDigits: undefined as never},
      card!,
    ],
  })
  await open()
  expect(screen.getAllByText(/VISA/)).toHaveLength(1)
  expect(screen.queryByText('Credit / Debit Card')).toBeNull()
  expect(screen.getByText('PayPal')).toBeTruthy()
  await press('DEPOSIT')
  await hasBooked()
  expect(booked()).toEqual([10_000])
  await isClosed()
})

test('nothing is sent above the player’s own limit', async () => {
  // In cents, and just below the $100 that the screen starts with, so each of the three buttons
  // runs into the limit.
  wallet().limits.monthlyDeposits = 9900
  await open()
  for (const button of ['DEPOSIT', 'PayPal', 'Venmo']) {
    await press(button)
    await reads(/exceeds your monthly limit/)
  }
  expect(server.asked('*/deposit/*')).toEqual([])
})

test('less than the minimum is told and can’t be sent', async () => {
  await open()
  fireEvent.changeText(screen.getByLabelText('AMOUNT:'), '9')
  await reads(/Min. deposit is \$10/)
  for (const button of ['DEPOSIT', 'PayPal']) await press(button)
  // Gives a request time to show up before the test says that there was none.
  await pass(100)
  expect(server.asked('*/deposit/*')).toEqual([])
  expect(charges()).toBe(0)
})

test('cents that are typed never become dollars', async () => {
  await open()
  const field = screen.getByLabelText('AMOUNT:')
  // Starts once from an empty field and once from 12, then types a point, 5 and 0, each behind
  // what the field shows by then. The booking has to stay at 1200 cents.
  for (const start of ['', '12']) {
    fireEvent.changeText(field, start)
    for (const key of '.50') {
      fireEvent.changeText(field, field.props.value + key)
    }
  }
  await press('DEPOSIT')
  await hasBooked()
  expect(booked()).toEqual([1200])
  await isClosed()
})

test('whoever has as many cards as can be kept removes one first', async () => {
  const {cards} = wallet()
  // Copies the first card under new ids until there are five, at which no further card can be
  // added.
  while (cards.length < 5) cards.push({...cards[0]!, _id: `${cards.length}`})
  await open()
  await press('Credit / Debit Card')
  await reads(/only have up to 5 cards/)
})

// The last number serves both checks. If the server did the work and only its answer got lost,
// there is no alert and no card; if the request was lost, there is one of each.
test.each([
  ['got lost on its way back', {afterWork: true, drop: true}, 0],
  ['never arrived', {drop: true}, 1],
])(
  'a removal that %s is told only if the card is still there',
  async (_, fault, times) => {
    const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    server.backend.faults.add({path: '*/accounts/card/*', ...fault, times: 0})
    await open()
    const [card] = wallet().cards
    const {props} = screen.UNSAFE_getByType(SavedCreditCards)
    await settle(() => props.onCardDelete(card))
    await until(() => !screen.queryByLabelText('Loading'))
    expect(alert).toHaveBeenCalledTimes(times)
    expect(screen.queryAllByText(/VISA/)).toHaveLength(times)
  },
)

test('a deposit that comes is told, though one look at it fails', async () => {
  fail('*/transactions/*', {status: 500})
  await open()
  await press('DEPOSIT')
  await isClosed()
  // The amount is told in cents and as a text, unlike the numbers in the bookings.
  expect(onSuccess.mock.calls).toEqual([
    [{amount: '10000', balanceUpdateFailure: false}],
  ])
  expect(booked()).toEqual([10_000])
})

test('a charge whose answer gets lost is looked for, and told as what it is', async () => {
  // The server books the charge before its answer is dropped, so money has moved although the
  // request fails.
  fail(CHARGE, {afterWork: true, drop: true})
  await open()
  await press('DEPOSIT')
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(booked()).toEqual([10_000])
})

const CARD = {method: 'walletCard', amount: 10_000} as const
/**
 * Goes straight to the payment service. A test that wants the app to know of the deposit opens an
 * entry in sentDeposits itself.
 */
const charge = () =>
  services.paymentService.chargeCard({
    ...CARD,
    cardId: 'card-visa',
    xpointToken: 'here',
  })

/** Time passes until the work is done. */
async function over<Result>(work: Promise<Result>) {
  let isOver = false
  const end = () => {
    isOver = true
  }
  // Handles both ends, so that a failure isn't reported as unhandled while the clock is moved. The
  // caller still gets it, since the work itself is returned.
  work.then(end, end)
  await until(() => isOver)
  return work
}

test('a press that comes while the app finds an earlier deposit pays nothing', async () => {
  await sentDeposits.open({...CARD, others: []})
  await over(charge())
  await pass(400)
  // Started without waiting, so that the question after it comes while the search is under way.
  start(followDeposits())
  expect(await over(lookAtEarlier())).toBe('told')
})

const place = (others: readonly string[]) =>
  placeDeposit(
    {...CARD, others},
    async () => ({_id: (await charge())?._id, error: null}),
    [400],
  )

test('two deposits of one amount right after each other have each come once, though a look fails', async () => {
  // What is already in the history is handed over as others, so the first deposit isn't taken for
  // a repeat of the second.
  const deposit = async () => place(await newestMovements())
  expect(await over(deposit())).toMatchObject({is: 'done', isTwice: false})
  fail('*', {operationName: 'UserTransactionHistory', status: 500})
  expect(await over(deposit())).toMatchObject({is: 'done', isTwice: false})
})

test('money that has come is told though the history hangs, which holds up no other deposit and tells later that it came twice', async () => {
  await over(newestMovements())
  const operationName = 'UserTransactionHistory'
  // A minute is far longer than the eight seconds of until, so both deposits have to be told
  // without the history.
  server.backend.faults.add({operationName, delay: 60_000, times: 0})
  await open()
  await press('DEPOSIT')
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(1)
  await open()
  await press('DEPOSIT')
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(2)

  // A third charge of the same amount that the screen knows nothing of; it is what makes a deposit
  // count as having come twice.
  await over(charge())
  await pass(400)
  server.backend.faults.clear()
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  // A look may leave entries open, so it is repeated until the list is empty. One alert has to
  // come of all the rounds.
  while ((await sentDeposits.list()).length) await over(followDeposits())
  const i18nKey = 'wallet.deposit.twice'
  expect(alert.mock.calls).toEqual([[expect.objectContaining({i18nKey})]])
})

test('what has no known end holds up the next one for a while, and before a card is typed', async () => {
  await sentDeposits.open({...CARD, others: [], transactionId: 'unknown'})
  await open()
  await press('Credit / Debit Card')
  await reads(PENDING)

  // From this age on the open entry no longer holds up another deposit, though its end is still
  // unknown.
  jest.setSystemTime(Date.now() + LONGEST_BOOKING)
  await pressAnew('DEPOSIT')
  await hasBooked()
  await isClosed()
})

test('a deposit that is denied later has ended', async () => {
  fantasy().outcomes.deposits = 'DENIED'
  const transactionId = (await over(charge()))?._id
  await sentDeposits.open({...CARD, others: [], transactionId})
  await pass(400)
  expect(await look()).toEqual(['undone'])
  // An entry whose end is known is taken off the list as well as reported.
  expect(await sentDeposits.list()).toEqual([])
})

test('a bank’s page that was left unpaid ends without a word', async () => {
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  await openPage({amount: 10_000, others: []})
  // Four days on, a page that nobody paid counts as undone and leaves the list.
  jest.setSystemTime(Date.now() + 4 * 24 * 60 * 60_000)
  expect(await look()).toEqual(['undone'])
  expect(alert).not.toHaveBeenCalled()
  expect(await sentDeposits.list()).toEqual([])
})

/**
 * Goes to the front of the wallet's list and names no order, so the app can match it only by what
 * the movement itself says. Another description turns it into a bonus.
 */
const receiveFromBank = (id = 'transfer', description = 'Bank Deposit') =>
  wallet().transactions.unshift({
    id,
    amount: 10_000,
    date: new Date(),
    description,
    status: 'COMPLETED',
  })

test('a bank’s page that was left and a history that hangs keep nobody from a deposit', async () => {
  await openPage({amount: 5000, others: []})
  await open()
  // The one history request that is caught takes a minute, longer than until waits, so the booking
  // has to come without its answer.
  fail('*', {operationName: 'UserTransactionHistory', delay: 60_000})
  await press('DEPOSIT')
  await hasBooked()
  await isClosed()
})

test('of several bank’s pages each has money of its own, in its own amount', async () => {
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  await openPage({amount: 5000, others: []})
  for (let visit = 0; visit < 2; visit++) {
    await openPage({amount: 10_000, others: []})
  }
  receiveFromBank()
  // The transfer of $100 settles the first page of that amount. The page of $50 and the second one
  // of $100 stay open.
  expect(await look()).toEqual(['unknown', 'done', 'unknown'])
  receiveFromBank('late')
  // The settled entry has left the list, so two are looked at, and the second transfer goes to the
  // other page of $100.
  expect(await look()).toEqual(['unknown', 'done'])
  expect(alert).toHaveBeenCalledTimes(2)
})

test('a bonus that matches a bank’s money doesn’t make it come twice, nor is it another page’s', async () => {
  for (let visit = 0; visit < 2; visit++) {
    await openPage({amount: 10_000, others: []})
  }
  receiveFromBank()
  receiveFromBank('bonus', 'Deposit Promotion')
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  // Sorted, since it doesn't matter which of two equal pages gets the transfer. The bonus has the
  // same amount and must settle neither.
  expect((await look()).sort()).toEqual(['done', 'unknown'])
  expect(await look()).toEqual(['unknown'])
  const i18nKey = 'wallet.deposit.success'
  expect(alert.mock.calls).toEqual([[expect.objectContaining({i18nKey})]])
})

test('a bonus for another deposit is no money of a bank’s page that was left', async () => {
  await openPage({amount: 10_000, others: []})
  // Amount and status are those of a transfer; only the description tells that it is none.
  receiveFromBank('bonus', 'Deposit Match')
  expect(await look()).toEqual(['unknown'])
})

test('the end of an earlier deposit stays whatever else opens, but not for the next player', async () => {
  await openPage({amount: 10_000, others: []})
  receiveFromBank()
  await look()
  await reads(/successfully deposited/)
  // Closes what can be closed as an overlay. The message has to outlast this and go only with the
  // session.
  await settle(Navigation.dismissAllOverlays)
  expect(screen.getByText(/successfully deposited/)).toBeTruthy()
  await settle(() => session.end())
  await pass(400)
  expect(screen.queryByText(/successfully deposited/)).toBeNull()
})

test('the money of a bank’s page that was left is told, though the player has paid on another one meanwhile', async () => {
  await open()
  await press('Venmo')
  await until(() => pages().length > 0)
  await say({status: 'exit'})
  await pressAnew('Online Banking')
  // Both are needed further on: the second order to be paid, and the open page to send its
  // message.
  await until(() => fantasy().orders.size === 2 && pages().length > 0)
  await pass(10_000)
  const payment = {pnm_payment_identifier: await payByBank(1)}
  await say({status: 'complete', payment})
  await isClosed()
  // Pays the first page's order once the deposit screen has closed, so the news has to come from
  // the search for open deposits.
  await payByBank()
  await reads(/successfully deposited/)
})

test('a bank’s money that comes with a charge makes no second charge of it', async () => {
  // It has the charge's amount and isn't among the others, so only its being a bank's transfer
  // keeps it from counting as a second charge.
  receiveFromBank()
  expect(await over(place([]))).toMatchObject({is: 'done', isTwice: false})
})

test('a charge that the browser sent twice is told as that, though one look fails', async () => {
  async function send() {
    await charge()
    const operationName = 'UserTransactionHistory'
    server.backend.faults.add({operationName, status: 500, times: 1})
    // Only the second charge's id is handed back, so the first has to be found in the history for
    // the answer to be that it came twice.
    return {_id: (await charge())?._id, error: null}
  }
  const placing = placeDeposit({...CARD, others: []}, send, [400])
  expect(await over(placing)).toMatchObject({is: 'done', isTwice: true})
})

test('a device that hangs keeps nobody from a deposit', async () => {
  // Taken before the spy is set, so that the mock can still write for real.
  const {setItem} = storage
  let hasHung = false
  jest.spyOn(storage, 'setItem').mockImplementation((key, text) => {
    // Only the first write of this key hangs; other keys and later writes go through.
    if (key !== 'money under way' || hasHung) return setItem(key, text)
    hasHung = true
    return new Promise(() => {})
  })
  const send = jest.fn(async () => ({error: null}))
  const deposit = {...CARD, others: []}
  await over(placeDeposit(deposit, send, []))
  expect(send).toHaveBeenCalledTimes(1)
})

test('a tap that was meant for what stood there before pays nothing', async () => {
  fail(CHARGE, {status: 402, code: 'payments.6'})
  // The heading has just appeared and no rest follows, so the first press comes too soon to count.
  await appear()
  await press('DEPOSIT')
  await rest()
  expect(charges()).toBe(0)
  await press('DEPOSIT')
  await reads(/on the selected card/)
  // Comes right after the error has appeared, so it is ignored and the count stays at 1.
  await press('DEPOSIT')
  await rest()
  expect(charges()).toBe(1)
})

test('a tap whose button the promotion has moved away pays nothing', async () => {
  await open()
  // This moves the button, so a press right after it has to be ignored just as on a screen that
  // has only now opened.
  await settle(() => store.dispatch(setHasDeposited({hasDeposited: true})))
  await press('DEPOSIT')
  await rest()
  expect(charges()).toBe(0)
})

test('whoever comes back finds their limit and their cards as they are now', async () => {
  wallet().limits.monthlyDeposits = 9900
  await open()
  await press('DEPOSIT')
  await reads(/exceeds your monthly limit/)

  const page = {id: 'limits', name: 'profile'} as const
  await settle(() => Navigation.push(DEPOSIT_FUNDS, page))
  // Changed while another page covers the screen, so only a fresh load on the way back can bring
  // the limit and the new card.
  wallet().limits.monthlyDeposits = null
  wallet().cards.push({...wallet().cards[0]!, _id: 'new', lastDigits: '1111'})
  await settle(() => Navigation.pop('limits'))
  await reads(/1111/)
  await rest()
  await settle(() => fireEvent.press(screen.getAllByText('DEPOSIT')[0]!))
  await isClosed()
  expect(booked()).toEqual([10_000])
})

test('a removed card stays away, though an older answer still holds it', async () => {
  await open()
  const page = {id: 'limits', name: 'profile'} as const
  await settle(() => Navigation.push(DEPOSIT_FUNDS, page))
  const {clientBackendService} = services
  // Fetched while the card still exists and handed out two seconds later, when it has been
  // removed.
  const older = await over(
    clientBackendService.getWalletAndRestrictions({userId: 'player-1'}),
  )
  jest
    .spyOn(clientBackendService, 'getWalletAndRestrictions')
    .mockReturnValueOnce(sleep(2000).then(() => older))
  await settle(() => Navigation.pop('limits'))
  const {props} = screen.UNSAFE_getByType(SavedCreditCards)
  await settle(() => props.onCardDelete(wallet().cards[0]))
  // Outlasts the 2000 of the held-back answer, so that it has arrived when the cards are counted.
  await pass(2500)
  expect(screen.queryAllByText(/VISA/)).toHaveLength(0)
})
