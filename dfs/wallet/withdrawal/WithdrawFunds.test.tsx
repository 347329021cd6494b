/*
 * Tests withdrawals from the choice of a method to what the player is told in the end, against a
 * local backend whose answers can be delayed, held or made to fail. Some tests render the real
 * pages and tap through them; others call the request and follow-up functions directly. What they
 * share is the registered screens, the backend and a few helpers that wait for the screen to
 * change. Each test signs in first, since the backend, the store and the session work together.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {en} from '@dfs/i18n/en'
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {services} from '@dfs/services'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setUser} from '@dfs/store/slices/user'
import {Library} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {sleep} from '@platform/async/timing'
import {Navigation, type RegisteredComponent} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {readBalance} from '../readBalance'
import {ConfirmWithdrawal} from './ConfirmWithdrawal'
import {followWithdrawals} from './followWithdrawals'
import {PaypalWithdrawal} from './PaypalWithdrawal'
import {confirmWithdrawal, createWithdrawal} from './requestWithdrawal'
import {isPaidOut, sentWithdrawals} from './sentWithdrawals'
import {WithdrawFunds} from './WithdrawFunds'

const {WITHDRAWALS} = NAVIGATION_SCREENS.WALLET
const server = withLocalBackend()

// The real pages are registered under their own names, so a push made by the code under test opens
// the page a player would see.
for (const page of [WithdrawFunds, PaypalWithdrawal, ConfirmWithdrawal]) {
  const screen = page as RegisteredComponent & {screenName: string}
  Navigation.registerComponent(screen.screenName, () => screen, wrapComponents)
}
// The header text and the alert are registered as components that draw nothing, so their texts
// can't be mistaken for those of a page.
for (const part of [
  '@onboarding/topBarText',
  NAVIGATION_SCREENS.GENERAL.NAG_ALERT,
]) {
  Navigation.registerComponent(part, () => () => null)
}
// Its single word is how a test can tell that the player has landed on the profile again.
Navigation.registerComponent('profile', () => () => <Text>profile</Text>)

/**
 * Running the work inside act lets React apply the state updates it causes before the test goes
 * on.
 */
const settle = (work: () => unknown) =>
  act(async () => {
    await work()
  })
/**
 * Looks every 20 ms for up to 8 seconds. The error contains the source of the condition, which
 * shows what was being waited for.
 */
async function until(isSo: () => boolean) {
  for (const end = Date.now() + 8000; Date.now() < end; ) {
    await settle(() => sleep(20))
    if (isSo()) return
  }
  throw new Error(`It never came to ${isSo}`)
}
/**
 * queryByText gives null for a missing text where getByText would throw, so the wait can go on.
 */
const reads = (text: string) => until(() => !!screen.queryByText(text))
const press = async (text: string) => {
  await reads(text)
  // What a tap may still have been meant for.
  await settle(() => sleep(600))
  await settle(() => fireEvent.press(screen.getByText(text)))
}

// The first record is merely held back, the second fails with a 500. PayPal has to appear in both
// cases, Venmo only where the record could be read.
test.each([
  ['comes late', {}, true],
  ['can’t be read', {status: 500}, false],
])(
  'whose record %s sees no ways to withdraw before',
  async (_, fault, isKnown) => {
    texts.load('fantasy', en)
    await server.signIn()
    // Without a stored user, the screen has to wait for the record that is held back below.
    store.dispatch(setUser(undefined))
    // The request stays unanswered until the returned function is called.
    const answer = server.backend.faults.hold({
      ...fault,
      path: '/api/v1/users/*',
    })
    render(
      <Library>
        <WithdrawFunds />
      </Library>,
    )
    // Half a second gives a premature list of methods time to show up before its absence is
    // checked.
    await settle(() => sleep(500))
    expect(screen.queryByText('PayPal')).toBeNull()
    answer()
    await reads('PayPal')
    expect(!!screen.queryByText('Venmo')).toBe(isKnown)
  },
)

test('a tap on PayPal that hits a way to withdraw which has just come does nothing', async () => {
  texts.load('fantasy', en)
  await server.signIn()
  await readBalance()
  store.dispatch(setUser(undefined))
  // Only the first read of the record fails, so PayPal stands alone until a later read brings the
  // other methods.
  server.backend.faults.add({path: '/api/v1/users/*', status: 500, times: 1})
  render(
    <Library>
      <WithdrawFunds />
    </Library>,
  )
  await reads('PayPal')
  // With an amount filled in, a missing amount can't be the reason that no withdrawal is asked
  // for.
  fireEvent.changeText(screen.getByLabelText('AMOUNT:'), '$ 20')
  await reads('Online Banking')
  // Pressed directly, as the press helper would first wait 600 ms and the tap would no longer come
  // too early.
  await settle(() => fireEvent.press(screen.getByText('Online Banking')))
  await settle(() => sleep(100))
  expect(server.asked('/api/v2/withdrawals')).toEqual([])
})

test('neither a message over the page nor a balance that hangs keeps a withdrawal from its end', async () => {
  texts.load('fantasy', en)
  await server.signIn()
  await readBalance()
  render(<Root />)
  const profile = {id: 'profile', name: 'profile'} as const
  await settle(() => Navigation.setRoot({stack: {children: [profile]}}))
  const page = {id: WITHDRAWALS, name: WITHDRAWALS} as const
  await settle(() => Navigation.push('profile', page))
  await reads('PayPal')
  // The balance is on screen before its next read is made to hang.
  expect(screen.getAllByText(/\$145/)).not.toEqual([])

  const path = '/api/v2/withdrawals'
  // The delay of 700 ms leaves time for a modal to open and close while the withdrawal is still
  // being created.
  server.backend.faults.add({path, delay: 700, times: 1})
  fireEvent.changeText(screen.getByLabelText('AMOUNT:'), '$ 20')
  await press('PayPal')
  const message = {id: 'message', name: 'profile'} as const
  await settle(() => Navigation.showModal(message))
  await settle(() => Navigation.dismissModal('message'))

  await reads('REVIEW WITHDRAWAL')
  fireEvent.changeText(screen.getByLabelText('PAYPAL EMAIL'), 'birdie@pay.test')
  await press('REVIEW WITHDRAWAL')
  await reads('CONFIRM WITHDRAWAL')
  // From here on the balance never arrives, so a confirmation that waited for it would run into
  // the time limit of until.
  jest
    .spyOn(services.clientBackendService, 'getUserBalance')
    .mockReturnValue(new Promise(() => {}))
  await press('CONFIRM WITHDRAWAL')
  await until(() => !screen.queryByText('PROCESSING...'))
  expect(screen.getByText('profile')).toBeTruthy()
  // The backend's own record is checked as well, since the screen alone wouldn't prove that the
  // confirmation arrived.
  const [withdrawal] = server.backend.world.fantasy.withdrawals.values()
  expect(withdrawal?.status).toBe('confirmed')
})

test.each([403, 429])(
  'an open withdrawal blocks no other, though the server is unwilling at first (%i)',
  async status => {
    await server.signIn()
    // The second call meets the withdrawal that the first one left open. Its removal is refused
    // once with the given status, and the new request must still come through without an error.
    const create = () =>
      createWithdrawal(1000, async onCreated => {
        const wanted = {amount: '1000', method: 'paypal', onCreated} as const
        const request = await services.paymentService.withdrawalCreate(wanted)
        return {...request, error: null}
      })
    await create()
    server.backend.faults.add({method: 'DELETE', status, times: 1})
    expect(await create()).toMatchObject({error: null})
  },
)

test('a refusal is told only once somebody could see that no money has left', async () => {
  await server.signIn()
  const operationName = 'UserTransactionHistory'
  // While the history can't be read, a refusal might hide a payment, so the first result is
  // 'unknown'. Once it can be read and shows no payout, the same error comes back as a refusal,
  // and followWithdrawals has nothing left to tell.
  server.backend.faults.add({operationName, status: 500, times: 2})
  const error = new NetworkingError({errorCode: 'payments.61', statusCode: 400})
  const withdrawal = {withdrawalId: 'withdrawal-1', amount: 1000}
  // The list of pauses holds a single zero, which keeps the test from waiting between looks.
  const confirm = () =>
    confirmWithdrawal(withdrawal, async () => ({error}), [0])
  expect(await confirm()).toBe('unknown')
  expect(await confirm()).toEqual({refusal: error})
  const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  await followWithdrawals()
  expect(alert).not.toHaveBeenCalled()
})

/** The ages are in milliseconds, at the confirmation. */
test.each([
  [
    'is confirmed long after it was asked for',
    {age: 2 * LONGEST_BOOKING, paidAge: 0, refunded: 0},
  ],
  ['a server books whose clock is late', {age: 0, paidAge: 3000, refunded: 0}],
  ['goes back to a card in part', {age: 0, paidAge: 0, refunded: 400}],
])(
  'a withdrawal that %s counts as paid',
  async (_, {age, paidAge, refunded}) => {
    await server.signIn()
    // One moment serves all the dates, so the ages in the table hold exactly.
    const at = Date.now()
    const book = (description: string, amount: number) => ({
      ...{id: description, amount, description},
      ...{date: new Date(at - paidAge), status: 'COMPLETED' as const},
    })
    // The two bookings add up to the whole amount: with 400 refunded, PayPal shows -600 and the
    // card -400, together -1000.
    server.backend.world.fantasy.wallets
      .get('player-1')
      ?.transactions.unshift(
        book('PayPal Withdrawal', refunded - 1000),
        book('Card Refund', -refunded),
      )
    // Only sentAt moves back by the age; the confirmation itself is always dated now. The first
    // case thus has a request twice LONGEST_BOOKING old that was confirmed just now.
    const withdrawal = {
      ...{id: 'withdrawal', userId: 'player-1', kind: 'withdrawal'},
      sentAt: at - age,
      sent: {amount: 1000, confirmation: {at, known: []}},
    }
    expect(await isPaidOut(withdrawal)).toBe(true)
  },
)

test.each([
  ['on its way at first', 0, 'unconfirmed'],
  ['not paid in the end', 2 * LONGEST_BOOKING, 'notPaid'],
])(
  'a confirmed withdrawal that can’t be found is told as %s',
  async (_, age, text) => {
    await server.signIn()
    // The age is that of the confirmation here: at zero the money may still turn up, and after
    // twice LONGEST_BOOKING it counts as not paid.
    const confirmation = {at: Date.now() - age, known: []}
    await sentWithdrawals.open({amount: 1000, confirmation})
    const alert = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    await followWithdrawals()
    const i18nKey = `wallet.withdrawals.errors.${text}`
    expect(alert.mock.lastCall).toEqual([expect.objectContaining({i18nKey})])
  },
)

test('who logs out just before the confirmation leaves has confirmed nothing', async () => {
  await server.signIn()
  const operationName = 'UserTransactionHistory'
  // The history takes 500 ms and the logout comes after about 100, so the session ends while the
  // confirmation is still being prepared.
  server.backend.faults.add({operationName, delay: 500, times: 1})
  const send = jest.fn(async () => ({error: null}))
  const withdrawal = {withdrawalId: 'withdrawal-1', amount: 1000}
  const confirming = confirmWithdrawal(withdrawal, send, [0])
  await settle(() => sleep(100))
  await settle(() => session.end())
  // Awaited before the check, as otherwise send might merely not have been called yet.
  await confirming
  expect(send).not.toHaveBeenCalled()
})
