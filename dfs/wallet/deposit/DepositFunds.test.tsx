import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {en} from '@dfs/i18n/en'
import {NagAlert} from '@dfs/modals/nagAlert/NagAlert'
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {services} from '@dfs/services'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {Navigation, type RegisteredComponent} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {network} from '@platform/network'
import {permissions} from '@platform/permissions'
import {desk} from '@platform/recorder'
import {storage} from '@platform/storage'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {PayPal} from '../paypal/PayPal'
import {DepositFunds} from './DepositFunds'
import {followDeposits, lookAtEarlier} from './followDeposits'
import {placeDeposit} from './placeDeposit'
import {sentDeposits} from './sentDeposits'

// What is followed after a test would hold up the end of them all.
jest.mock('@platform/async/timing', () => {
  const timing = jest.requireActual('@platform/async/timing')
  const sleep = (ms: number) => timing.sleep(Math.min(ms, 1000))
  return {...timing, sleep}
})

const {DEPOSIT_FUNDS} = NAVIGATION_SCREENS.WALLET
const server = withLocalBackend()
const fantasy = () => server.backend.world.fantasy
const wallet = () => fantasy().wallets.get('player-1')!
const booked = () =>
  wallet()
    .transactions.filter(({id}) => !id.includes('earlier'))
    .map(({amount}) => amount)

for (const page of [DepositFunds, NagAlert, PayPal]) {
  const screen = page as RegisteredComponent & {screenName: string}
  Navigation.registerComponent(screen.screenName, () => screen, wrapComponents)
}
Navigation.registerComponent('profile', () => () => <Text>profile</Text>)
for (const part of ['@onboarding/topBarText', '@general/iconButton']) {
  Navigation.registerComponent(part, () => () => null)
}

const onSuccess = jest.fn()
const settle = (work: () => unknown) =>
  act(async () => {
    await work()
  })

/** A press that comes sooner was meant for something else. */
const rest = () => settle(() => sleep(600))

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
  for (const end = Date.now() + 4000; Date.now() < end; ) {
    await settle(() => sleep(20))
    if (isSo()) return
  }
  throw new Error(`It never came to ${isSo}`)
}
const reads = (text: RegExp | string) =>
  until(() => screen.queryAllByText(text).length > 0)
const isClosed = () => until(() => !screen.queryByText('CUSTOM'))
const hasBooked = () => until(() => booked().length > 0)

const CHARGE = '*/card/charge/*'
const charges = () => server.asked(CHARGE).length
const PENDING = /DO NOT RE-SUBMIT/

const fail = (path: string, fault: object) =>
  server.backend.faults.add({path, ...fault, times: 1})

beforeAll(() => texts.load('fantasy', en))
beforeEach(async () => {
  onSuccess.mockClear()
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  jest
    .spyOn(services.configService, 'getAndValidateValue')
    .mockReturnValue([200, 200])
  await server.signIn()
  render(<Root />)
  await settle(Navigation.dismissAllOverlays)
  const profile = {id: 'profile', name: 'profile'} as const
  await settle(() => Navigation.setRoot({stack: {children: [profile]}}))
})
afterEach(() => jest.restoreAllMocks())

test('whoever leaves a charge is told at once, and can’t pay again meanwhile', async () => {
  fail(CHARGE, {delay: 3000})
  await open()
  await press('DEPOSIT')
  await until(() => charges() === 1)
  await leave()
  await reads(PENDING)
  await open()
  await press('DEPOSIT')
  await hasBooked()
  expect(booked()).toEqual([10_000])
  expect(charges()).toBe(1)

  await until(() => {
    fireEvent.press(screen.getByText('DEPOSIT'))
    return charges() === 2
  })
  await isClosed()
})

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
      fail(CHARGE, {status: 402, code: 'payments.6'})
      const operationName = 'UserTransactionHistory'
      server.backend.faults.add({operationName, status: 500, times: 0})
    },
    PENDING,
    false,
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
  const verdict = await xpoint.checkResult()
  let answer = () => {}
  jest.spyOn(xpoint, 'liteCheck').mockReturnValue(
    new Promise(resolve => {
      answer = () => resolve(verdict)
    }),
  )
  await open()
  await press('DEPOSIT')
  await until(() => jest.mocked(xpoint.liteCheck).mock.calls.length > 0)
  await leave()
  await settle(answer)
  await settle(() => sleep(100))
  expect(server.asked(CHARGE)).toEqual([])
})

/** As the player does on PayPal's page. */
async function approve() {
  const pages = () => screen.UNSAFE_queryAllByType('WebView' as never)
  await until(() => pages().length > 0)
  const [page] = pages()
  const {searchParams} = new URL(page?.props.source.uri)
  const url = `${searchParams.get('back')}/pages/paypal-approved?token=${searchParams.get('token')}`
  await settle(() => fireEvent(page!, 'navigationStateChange', {url}))
  await until(() => pages().length === 0)
}

async function pressAnew(name: string) {
  await rest()
  await press(name)
}

test('what was approved at PayPal is paid once, and for no other amount', async () => {
  await open()
  await press('PayPal')
  await until(() => fantasy().orders.size === 1)
  desk.answers['xpoint.status'] = 'WAITING'
  await approve()
  await reads(/Unable to verify location/)
  expect(booked()).toEqual([])

  delete desk.answers['xpoint.status']
  await pressAnew('+$25')
  await pressAnew('PayPal')
  await until(() => fantasy().orders.size === 2)
  fail('*/paypal/order/*', {status: 402, code: 'payments.6'})
  await approve()
  await reads(/processing the deposit/)

  await pressAnew('PayPal')
  await approve()
  await isClosed()
  expect(booked()).toEqual([2500])
})

test('what the server leaves out closes nothing else', async () => {
  const {clientBackendService} = services
  const {walletCards = []} = await clientBackendService.getDepositDataForUser({
    userId: 'player-1',
  })
  const [card] = walletCards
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
  await settle(() => sleep(100))
  expect(server.asked('*/deposit/*')).toEqual([])
  expect(charges()).toBe(0)
})

test('cents that are typed never become dollars', async () => {
  await open()
  const field = screen.getByLabelText('AMOUNT:')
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
  while (cards.length < 5) cards.push({...cards[0]!, _id: `${cards.length}`})
  await open()
  await press('Credit / Debit Card')
  await reads(/only have up to 5 cards/)
})

test('a deposit that comes is told, though one look at it fails', async () => {
  fail('*/transactions/*', {status: 500})
  await open()
  await press('DEPOSIT')
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(booked()).toEqual([10_000])
})

test('a charge whose answer gets lost is looked for, and told as what it is', async () => {
  fail(CHARGE, {afterWork: true, drop: true})
  await open()
  await press('DEPOSIT')
  await isClosed()
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(booked()).toEqual([10_000])
})

const CARD = {method: 'walletCard', amount: 10_000} as const
const charge = () =>
  services.paymentService.chargeCard({
    ...CARD,
    cardId: 'card-visa',
    xpointToken: 'here',
  })

test('a press that comes while the app finds an earlier deposit pays nothing', async () => {
  await sentDeposits.open({...CARD, known: []})
  await charge()
  await sleep(400)
  const earlier = await act(() => {
    start(followDeposits())
    return lookAtEarlier()
  })
  expect(earlier).toBe('told')
})

test('a charge that the browser sent twice is told as that, though one look fails', async () => {
  async function send() {
    await charge()
    const operationName = 'UserTransactionHistory'
    server.backend.faults.add({operationName, status: 500, times: 1})
    return {_id: (await charge())?._id, error: null}
  }
  const outcome = await placeDeposit(
    {...CARD, known: []},
    {send, pauses: [400], isSamePlayer: () => true},
  )
  expect(outcome).toMatchObject({come: 'twice'})
})

test('a device that hangs keeps nobody from a deposit', async () => {
  const {setItem} = storage
  let hasHung = false
  jest.spyOn(storage, 'setItem').mockImplementation((key, text) => {
    if (key !== 'ledger' || hasHung) return setItem(key, text)
    hasHung = true
    return new Promise(() => {})
  })
  const send = jest.fn(async () => ({error: null}))
  await placeDeposit(
    {...CARD, known: []},
    {send, pauses: [], isSamePlayer: () => true},
  )
  expect(send).toHaveBeenCalledTimes(1)
})

test('a tap that was meant for what stood there before pays nothing', async () => {
  fail(CHARGE, {status: 402, code: 'payments.6'})
  await appear()
  await press('DEPOSIT')
  await rest()
  expect(charges()).toBe(0)
  await press('DEPOSIT')
  await reads(/on the selected card/)
  await press('DEPOSIT')
  await rest()
  expect(charges()).toBe(1)
})

test('whoever comes back finds their limit and their cards as they are now', async () => {
  wallet().limits.monthlyDeposits = 9900
  await open()
  await press('DEPOSIT')
  await reads(/exceeds your monthly limit/)

  const page = {id: 'limits', name: 'profile'} as const
  await settle(() => Navigation.push(DEPOSIT_FUNDS, page))
  wallet().limits.monthlyDeposits = null
  wallet().cards.push({...wallet().cards[0]!, _id: 'new', lastDigits: '1111'})
  await settle(() => Navigation.pop('limits'))
  await reads(/1111/)
  await rest()
  await settle(() => fireEvent.press(screen.getAllByText('DEPOSIT')[0]!))
  await isClosed()
  expect(booked()).toEqual([10_000])
})
