/*
 * Moves money in and out through the app's wallet: deposits by card, PayPal and bank, withdrawals,
 * the history, and the limits a player sets. Most tests disturb a payment at one point, with a
 * lost or delayed answer, a reload, a double press or a message from the provider's page, and then
 * compare two things: what the player is told, and what the back-end has booked. The books are the
 * measure of whether something was charged once, twice or not at all. Amounts are typed in dollars
 * and booked in cents. Helpers open the screens by way of the profile's menu and reach into the
 * provider's page, which is shown in an iframe.
 */
import type {Locator, Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf, openFantasy} from './fantasy'
import {
  expect,
  goOffline,
  loseAnswer,
  mayReport,
  press,
  takeAMoment,
  tapTwice,
  test,
  turnTo,
  type,
} from './journey'

/** What came into the wallet and left it since the journey began. */
const books = (backend: RunningBackend) =>
  fantasyOf(backend)
    .wallets.get('player-1')
    ?.transactions.filter(({id}) => !id.includes('earlier'))
    .map(({amount, status}) => [amount, status])

/** By the profile's menu. */
async function open(page: Page, row: string) {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  // The player's identity and money come together.
  await expect(page.getByText('Withdrawable: $145')).toBeVisible()
  // The exact text keeps "Withdraw" from also matching "Withdrawable: $145", and the filter passes
  // over rows of screens that are covered.
  await page.getByText(row, {exact: true}).filter({visible: true}).click()
}

async function openDeposits(page: Page) {
  await open(page, 'DEPOSIT')
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeVisible()
}

/**
 * The frame is looked up at each use, so this may be called before the page has opened. With
 * several frames the newest counts.
 */
const provider = (page: Page) => page.frameLocator('iframe').last()

/** Whatever a provider's page may say to the app. */
const postAsPage = (page: Page, message: object) =>
  page
    .frames()
    .at(-1)
    ?.evaluate(text => {
      // The bridge takes text alone, hence the JSON. Its name is unknown to the type of Window, so
      // the key has to be cast.
      const bridge = 'ReactNativeWebView' as keyof Window
      ;(window[bridge] as {postMessage(text: string): void}).postMessage(text)
    }, JSON.stringify(message))

/**
 * Two clicks in quick succession, for buttons where the second one must not start anything of its
 * own.
 */
const doublePress = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).last().dblclick()

/** Of the saved card; the profile below has a button of that name too. */
const depositButton = (page: Page) =>
  page
    .getByRole('button', {name: 'DEPOSIT', exact: true})
    .filter({visible: true})
    .last()

/**
 * $100 is what the deposit screen offers when nobody has typed an amount.
 */
const succeeded = (page: Page, amount = '$100') =>
  expect(
    page.getByText(`You have successfully deposited ${amount}.`),
  ).toBeVisible()

/** A browser sends a press into a frame only some time after it has drawn it there. */
async function whenDrawn(page: Page, field: Locator) {
  // Being in the document comes first and being drawn a little later. A press between the two
  // could get lost.
  await field.waitFor()
  await takeAMoment(page)
  return field
}

/** On a provider's page. */
const offered = (page: Page, role: 'link' | 'button', name: string) =>
  whenDrawn(page, provider(page).getByRole(role, {name}))

/**
 * The number decides how the charge ends: in the journey with a new card, the one ending in 0002
 * fails and the one ending in 1111 is paid.
 */
async function fillCard(page: Page, number: string) {
  const form = provider(page)
  await whenDrawn(page, form.getByLabel('NAME ON CARD'))
  await type(form.getByLabel('NAME ON CARD'), 'Jordan Birdwell')
  await type(form.getByLabel('Card number'), number)
  await type(form.getByLabel('Expiry date'), '12/30')
  await type(form.getByLabel('CVV', {exact: true}), '123')
  await type(form.getByLabel('ZIP CODE'), '15213')
}

test('a saved card is charged once, for the amount of the press', async ({
  page,
  backend,
}) => {
  await openDeposits(page)
  const amount = page.getByLabel('Amount').last()
  // $5 is below the minimum of $10. The charge has to be for the $40 typed afterwards, not for
  // this or the amount offered at first.
  await type(amount, '5')
  await expect(page.getByText('Min. deposit is $10')).toBeVisible()
  await type(amount, '40')
  await depositButton(page).dblclick()
  await succeeded(page, '$40')
  // Cents: $40 is 4000. The button was clicked twice, so a second charge would show as a second
  // row.
  expect(books(backend)).toEqual([[4000, 'COMPLETED']])
})

test('a charge whose answer is lost is looked for, not asked for again', async ({
  page,
  backend,
}) => {
  // The charge reaches the server and is booked there; the page just never hears of it.
  await page.route('**/card/charge/*', loseAnswer)
  await openDeposits(page)
  await depositButton(page).click()
  await succeeded(page)
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeHidden()
  expect(books(backend)).toHaveLength(1)
})

test('whoever leaves a charge learns how it stands, and sees the money come', async ({
  page,
  backend,
}) => {
  const path = '*/card/charge/*'
  // Leaves the screen while the charge is under way, and lets the server answer only after the
  // warning has appeared. What the player learns then comes to somebody who has already left.
  const leaveCharge = async (answer: () => void) => {
    // Listening starts before the click, as a quick request could otherwise be missed. Waiting for
    // it makes sure that the charge has been sent before Back is pressed.
    const asked = page.waitForRequest('**/card/charge/*')
    await depositButton(page).click()
    await asked
    await page.getByLabel('Back').filter({visible: true}).last().click()
    await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
    answer()
  }
  const {faults} = backend.backend
  await openDeposits(page)
  // The argument is worked out first, so the fault is in place before leaveCharge presses the
  // button.
  await leaveCharge(faults.hold({path, status: 402, code: 'payments.6'}))
  await expect(page.getByText('on the selected card')).toBeVisible()
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeHidden()

  const answer = faults.hold({path})
  // After leaving, the visible button of this name is the profile's, which opens the deposits
  // again. The press inside leaveCharge is the one that pays.
  await depositButton(page).click()
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeVisible()
  await leaveCharge(answer)
  await succeeded(page)
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeHidden()
  await expect(page.getByText('Balance: $350')).toBeVisible()
  // The refused charge has left no row, and the one that was held back has left exactly one.
  expect(books(backend)).toEqual([[10_000, 'COMPLETED']])
})

test('whoever reloads while money moves learns how it stands', async ({
  page,
  backend,
}) => {
  const reloadDuring = async (path: string, button: Locator) => {
    const answer = backend.backend.faults.hold({path, method: 'POST'})
    const asked = page.waitForRequest(`*${path}`)
    await button.click()
    await asked
    await takeAMoment(page)
    // The banner may be there before the last picture is.
    await page.reload({waitUntil: 'commit'})
    // Let go only after the new page has begun to load, so the old one can't receive the answer.
    // The new page has to find out for itself what became of the payment.
    answer()
  }
  /** It looks again and again, at longer and longer intervals. */
  const reads = (text: string) => expect(page.getByText(text)).toBeVisible()
  await openDeposits(page)
  await reloadDuring('*/card/charge/*', depositButton(page))
  await reads('You have successfully deposited $100.')
  await expect(page.getByText('Balance: $350')).toBeVisible()

  await takeAMoment(page)
  await page.getByText('Withdraw', {exact: true}).last().click()
  await type(page.getByLabel('Amount').last(), '20')
  await press(page, 'PayPal')
  await type(page.getByLabel('PAYPAL EMAIL'), 'birdie@pay.test')
  await press(page, 'REVIEW WITHDRAWAL')
  const confirm = page.getByRole('button', {name: 'CONFIRM WITHDRAWAL'})
  await reloadDuring('*/api/v2/withdrawals/*', confirm)
  await reads('Your withdrawal of $20 is confirmed.')
  // The $100 had brought the balance to $350, and the $20 now leave it at $330.
  await expect(page.getByText('Balance: $330')).toBeVisible()
  // The newest comes first, and money that leaves the wallet is negative.
  expect(books(backend)).toEqual([
    [-2000, 'COMPLETED'],
    [10_000, 'COMPLETED'],
  ])
})

test('money that came while nobody looked is told, though the browser drops the page', async ({
  page,
}) => {
  await openDeposits(page)
  await depositButton(page).click()
  // The charge succeeds while the page is hidden, so the message is drawn with nobody there to see
  // it. That is why it has to come once more after the reload.
  await turnTo(page, 'hidden')
  await succeeded(page)
  await page.reload({waitUntil: 'commit'})
  await succeeded(page)
})

test('a refusal and a deposit that doesn’t come are told as they are', async ({
  page,
  backend,
}) => {
  const path = '*/card/charge/*'
  backend.backend.faults.add({path, status: 400, code: 'payments.6', times: 1})
  await openDeposits(page)
  await depositButton(page).click()
  await expect(page.getByText('on the selected card')).toBeVisible()
  expect(books(backend)).toEqual([])

  // The server takes this charge but denies the deposit, which therefore has a row in the books,
  // unlike the refusal above. The player is warned against paying again instead of being asked to
  // correct the card.
  fantasyOf(backend).outcomes.deposits = 'DENIED'
  await takeAMoment(page)
  await depositButton(page).click()
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeHidden()
  expect(books(backend)).toEqual([[10_000, 'DENIED']])
})

test('a new card is charged for a press, never for what its page says', async ({
  page,
  backend,
}) => {
  await openDeposits(page)
  const newCard = page.getByRole('button', {name: 'Credit / Debit Card'}).last()
  await newCard.dblclick()
  await fillCard(page, '4000000000000002')
  const value = {token: 'stolen', holderName: 'Nobody'}
  // The page offers a token before anybody has pressed DEPOSIT. It must not lead to a charge.
  await postAsPage(page, {type: 'tokenSuccess', value})
  await press(page, 'DEPOSIT $100')
  await expect(page.getByText('Error', {exact: true})).toBeVisible()
  expect(books(backend)).toEqual([])
  // The page was opened with a double click. A second frame from the other click would still be
  // here.
  await expect(page.locator('iframe')).toHaveCount(0)

  await newCard.click()
  await fillCard(page, '4111111111111111')
  await doublePress(page, 'DEPOSIT $100')
  await succeeded(page)
  expect(books(backend)).toEqual([[10_000, 'COMPLETED']])
})

test('PayPal is charged once the player has approved', async ({
  page,
  backend,
}) => {
  await openDeposits(page)
  await doublePress(page, 'PayPal')
  // The inner await waits until the link is drawn in the frame, and the outer one is for the
  // click.
  await (await offered(page, 'link', 'Cancel')).click()
  await expect(page.locator('iframe')).toHaveCount(0)
  expect(books(backend)).toEqual([])

  await press(page, 'PayPal')
  await (await offered(page, 'link', 'Approve')).click()
  await succeeded(page)
  expect(books(backend)).toEqual([[10_000, 'COMPLETED']])
  // The first visit was double-clicked and canceled, the second approved. Together they leave a
  // single order.
  expect(fantasyOf(backend).orders.size).toBe(1)
})

test('a bank pays on its page, and only that page can say so', async ({
  page,
  backend,
}) => {
  await openDeposits(page)
  await press(page, 'Venmo')
  const cancel = await offered(page, 'button', 'Cancel')
  await page
    .frames()
    .at(-1)
    ?.evaluate(() => {
      // Claims a finished payment, with an identifier that the bank never gave out.
      const payment = {pnm_payment_identifier: 'forged'}
      const text = JSON.stringify({status: 'complete', payment})
      // Goes straight to the parent window, past the bridge that postAsPage uses. The app has to
      // ignore it, so the Cancel button is still there to be pressed.
      parent.postMessage({webPage: 'message', text, key: ''}, '*')
    })
  await cancel.click()
  await expect(page.locator('iframe')).toHaveCount(0)
  await expect(page.getByText('Almost There')).toBeHidden()

  await press(page, 'Online Banking')
  await (await offered(page, 'button', 'Pay by ach')).dblclick()
  await expect(page.getByText('Almost There')).toBeVisible()
  // The player leaves by the browser's Back before the payment is through, and still has to hear
  // of its success.
  await page.goBack()
  await succeeded(page)
  expect(books(backend)).toEqual([[10_000, 'COMPLETED']])
})

test('a payment that its page refuses or nobody can follow is told as such', async ({
  page,
}) => {
  await openDeposits(page)
  const openBank = async () => {
    await takeAMoment(page)
    await press(page, 'Online Banking')
    // A message can be sent in the bank's name only when its page is in the frame.
    await provider(page).getByRole('button', {name: 'Pay by ach'}).waitFor()
  }
  await openBank()
  await postAsPage(page, {status: 'error'})
  await expect(
    page.getByText('error processing your transaction'),
  ).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)

  await openBank()
  // Says that it is complete but names no payment, so the app has nothing to look for. It can't
  // promise success, nor may it invite the player to pay again.
  await postAsPage(page, {status: 'complete'})
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)
  // Longer than a banner takes to leave.
  await page.waitForTimeout(600)
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
})

/**
 * The amount is typed as text in dollars, so cents and values below the minimum can be tried as
 * well.
 */
async function openWithdrawals(page: Page, amount: string) {
  await open(page, 'Withdraw')
  await page.getByText('SELECT WITHDRAWAL METHOD').waitFor()
  await type(page.getByLabel('Amount').last(), amount)
}

/**
 * Gives status, whole amount, amount paid out and destination, with amounts in cents. The
 * destination is the payment method's id or else an e-mail address, and undefined while none is
 * chosen. A map keeps the order of insertion, so the oldest comes first, unlike in the books.
 */
const withdrawals = (backend: RunningBackend) =>
  [...fantasyOf(backend).withdrawals.values()].map(
    ({status, totalAmount, withdrawalAmount, account}) => [
      status,
      totalAmount,
      withdrawalAmount,
      account?.paymentMethodId ?? account?.emailAddress,
    ],
  )

test('a withdrawal goes where the player says, after refunds', async ({
  page,
  backend,
}) => {
  await page.clock.install()
  // $5 of the withdrawal go back to the card that the player once paid with, and only the rest
  // goes to PayPal.
  fantasyOf(backend).outcomes.cardRefund = 500
  await openWithdrawals(page, '9.99')
  await press(page, 'PayPal')
  await expect(page.getByText('below minimum withdrawal')).toBeVisible()

  await type(page.getByLabel('Amount').last(), '20.50')
  await doublePress(page, 'PayPal')
  await type(page.getByLabel('PAYPAL EMAIL'), 'birdie@pay.test')
  // The second tap hits what has taken the place of the button.
  await tapTwice(
    page.getByRole('button', {name: 'REVIEW WITHDRAWAL'}),
    page.getByRole('button', {name: 'CONFIRM WITHDRAWAL'}),
  )
  await expect(page.getByText('Refund to Card 4242:')).toBeVisible()
  // $20.50 less the refund of $5.00.
  await expect(page.getByText('$15.50')).toBeVisible()
  // The browser's Back must not lose the withdrawal: the button to confirm it is still there for
  // the next step.
  await page.goBack()
  await doublePress(page, 'CONFIRM WITHDRAWAL')
  await expect(page.getByText('request is confirmed')).toBeVisible()
  // 2050 leave the wallet and 1550 go to the PayPal address; the difference of 500 is the refund.
  expect(withdrawals(backend)).toEqual([
    ['confirmed', 2050, 1550, 'birdie@pay.test'],
  ])
  expect(books(backend)).toEqual([[-2050, 'COMPLETED']])
})

test('a withdrawal whose confirmation got lost is looked for, not asked for again', async ({
  page,
  backend,
}) => {
  // Matches the confirmation, whose path has one more part at its end, and not the request that
  // creates the withdrawal.
  await page.route('**/api/v2/withdrawals/*', loseAnswer)
  await openWithdrawals(page, '20')
  await press(page, 'PayPal')
  await type(page.getByLabel('PAYPAL EMAIL'), 'birdie@pay.test')
  await press(page, 'REVIEW WITHDRAWAL')
  await press(page, 'CONFIRM WITHDRAWAL')
  await expect(page.getByText('request is confirmed')).toBeVisible()
  expect(books(backend)).toEqual([[-2000, 'COMPLETED']])
  const {requests} = backend.backend
  expect(requests.find({path: '*/api/v1/withdrawals/*'})).toEqual([])
})

test('a withdrawal that a player leaves while it is made stays in no one’s way', async ({
  page,
  backend,
}) => {
  await openWithdrawals(page, '20')
  const path = '*/api/v2/withdrawals'
  // The path ends at the collection, so this delays the making of a withdrawal, by four seconds.
  // The player is gone before the page learns which one it was.
  backend.backend.faults.add({path, delay: 4000, times: 1})
  const asked = page.waitForRequest('**/api/v2/withdrawals')
  await press(page, 'PayPal')
  await asked
  await page.getByLabel('Back').filter({visible: true}).last().click()

  await takeAMoment(page)
  await page.getByRole('button', {name: 'Withdraw', exact: true}).click()
  await type(page.getByLabel('Amount').last(), '30')
  await press(page, 'PayPal')
  await expect(page.getByText('Withdrawing: $30')).toBeVisible()
  // The first was made on the server although its player had left, so it has to be canceled once
  // its answer arrives. Neither has a destination yet, hence the undefined.
  expect(withdrawals(backend)).toEqual([
    ['canceled', 2000, 2000, undefined],
    ['created', 3000, 3000, undefined],
  ])
})

test('a withdrawal that a player leaves on its way is called off before the next', async ({
  page,
  backend,
}) => {
  await openWithdrawals(page, '20')
  const leave = () =>
    page.getByLabel('Back').filter({visible: true}).last().click()
  const path = '*/api/v1/withdrawals/*'
  // The first attempt to call a withdrawal off fails. It must be canceled in the end all the same.
  backend.backend.faults.add({path, status: 503, times: 1})
  await press(page, 'PayPal')
  // The address is asked for once the withdrawal exists. Leaving now is different from leaving
  // while it is still being made.
  await page.getByLabel('PAYPAL EMAIL').waitFor()
  await leave()

  await press(page, 'Direct Deposit')
  await provider(page).getByRole('link', {name: 'Use this account'}).waitFor()
  await leave()

  await press(page, 'Online Banking')
  await provider(page).getByRole('button', {name: 'Save'}).waitFor()
  // This one isn't left by the player but ended by an error from the bank's page, and has to be
  // called off just the same.
  await postAsPage(page, {status: 'error'})
  await expect(page.locator('iframe')).toHaveCount(0)

  await press(page, 'PayPal')
  await page.getByLabel('PAYPAL EMAIL').waitFor()
  // A phone may close the app by itself.
  await takeAMoment(page)
  await page.reload()
  await page.getByText('Withdraw', {exact: true}).last().click()
  await type(page.getByLabel('Amount').last(), '20')
  await press(page, 'PayPal')
  await page.getByLabel('PAYPAL EMAIL').waitFor()
  // In the order they were made: PayPal, Direct Deposit, Online Banking, PayPal before the reload,
  // and PayPal after it. Only the last may still be open.
  expect(withdrawals(backend).map(([status]) => status)).toEqual([
    'canceled',
    'canceled',
    'canceled',
    'canceled',
    'created',
  ])
})

test('a withdrawal to a bank needs an account, and can be called off', async ({
  page,
  backend,
}) => {
  await openWithdrawals(page, '20')
  await press(page, 'Online Banking')
  await (await offered(page, 'button', 'Save this account')).dblclick()
  await expect(page.getByText('Withdrawal to Bank Account:')).toBeVisible()
  const path = '*/api/v2/withdrawals/*'
  // Refuses the confirmation once. The withdrawal still exists after that, so the player has to be
  // able to cancel it.
  backend.backend.faults.add({path, status: 400, code: 'payments.61', times: 1})
  await press(page, 'CONFIRM WITHDRAWAL')
  await expect(page.getByText('Unable to process withdrawal')).toBeVisible()
  await press(page, 'CANCEL')
  await expect(page.getByLabel('Amount')).toHaveValue('$ 0')
  // Polled, because the form may be empty again before the server has carried out the
  // cancellation.
  await expect
    .poll(() => withdrawals(backend))
    .toEqual([['canceled', 2000, 2000, 'method-withdrawal-1']])
  expect(books(backend)).toEqual([])
})

test('a direct deposit waits for the provider’s page', async ({
  page,
  backend,
}) => {
  // The whole sum that can be withdrawn, so the upper end of the range has to be accepted too.
  await openWithdrawals(page, '145')
  await press(page, 'Direct Deposit')
  await (await offered(page, 'link', 'Use this account')).click()
  await expect(page.getByText('Withdrawal by Direct Deposit:')).toBeVisible()
  await press(page, 'CONFIRM WITHDRAWAL')
  await expect(page.getByText('request is confirmed')).toBeVisible()
  expect(withdrawals(backend)).toEqual([
    ['confirmed', 14_500, 14_500, 'player@pelto.test'],
  ])
  expect(books(backend)).toEqual([[-14_500, 'COMPLETED']])
})

test('a history without transactions says whether it is empty', async ({
  page,
  backend,
}) => {
  // Empties the server's own list in place, so the wallet really has no transactions.
  fantasyOf(backend).wallets.get('player-1')?.transactions.splice(0)
  const operationName = 'UserTransactionHistory'
  // The fault goes by the name of the operation instead of a path. Two failures come first, and
  // the third request gets the empty history.
  backend.backend.faults.add({operationName, status: 500, times: 2})
  await open(page, 'Transaction History')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // It asks again by itself.
  await expect(page.getByText('No Transactions Yet')).toBeVisible()
})

test('without a connection nothing sounds like a payment, and the limits come later', async ({
  page,
  context,
}) => {
  mayReport('Something went wrong')
  await open(page, 'Contact Customer Support')
  await press(page, 'Close')
  await goOffline(page)
  // The screen closes by itself, perhaps before anybody could look at it.
  const opened = page.waitForRequest('**/payments/monitor')
  await depositButton(page).click()
  await opened
  await expect(page.getByText('Deposit Funds')).toBeHidden()
  await expect(page.getByText('No internet connection').last()).toBeVisible()
  // No payment was begun, so no message may speak of a transaction that failed or might have gone
  // through.
  await expect(page.getByText('your transaction')).toHaveCount(0)

  await page.getByText('Responsible Gaming').last().click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // Nothing is pressed after this; the limits have to load by themselves once the connection is
  // back.
  await context.setOffline(false)
  await expect(page.getByText('Monthly Deposit Limits')).toBeVisible()
})

test('a player sets a limit, then stays away for two years', async ({
  page,
  backend,
}) => {
  const wallet = fantasyOf(backend).wallets.get('player-1')
  // Not one that the app offers.
  Object.assign(wallet?.limits ?? {}, {weeklyEntries: 7})
  await open(page, 'Responsible Gaming')
  const entries = page.getByLabel('Contest Entry Limits: ')
  // A limit that isn't among the offered ones still has to be shown as the chosen one, or the
  // player would see a wrong value.
  await expect(entries.locator('option:checked')).toHaveText('7')

  // The server sets the limit but its answer never arrives, so the app has to find out by other
  // means that it worked.
  await page.route('**/global-entry-fee-limit', loseAnswer)
  await page.getByLabel('Entry Fee Limits: ').selectOption('$20')
  await press(page, 'SAVE: Entry Fee Limits')
  // However low the screen is, the text scrolls above the buttons.
  const warning = page.getByText('will not be able to increase')
  await expect(warning).toBeInViewport({ratio: 1})
  // At a height of 220 the text no longer fits, yet the button below has to stay within reach of
  // the next press.
  await page.setViewportSize({width: 390, height: 220})
  await expect(warning).not.toBeInViewport({ratio: 1})
  await page.setViewportSize({width: 390, height: 844})
  await press(page, "DON'T SAVE")
  await press(page, 'SAVE: Entry Fee Limits')
  await press(page, 'SAVE')
  await expect(page.getByText('successfully set to $20')).toBeVisible()
  // The wallet is the back-end's own object, so this reads what has really been stored: $20 in
  // cents.
  expect(wallet?.limits.entryFee).toBe(2000)

  await page.getByRole('tab', {name: 'EXCLUSION'}).last().click()
  await page.getByLabel('Self-Exclusion: LENGTH').selectOption('2 Years')
  await press(page, 'SAVE: Self-Exclusion')
  const word = page.getByTestId('responsibleGaming.confirmExclusion')
  const confirm = page.getByRole('button', {name: 'CONFIRM SELF-EXCLUSION'})
  // The word counts only in capitals, so small letters leave the button disabled.
  await type(word, 'exclude')
  await expect(confirm).toBeDisabled()
  await type(word, 'EXCLUDE')
  // The request is broken off in the browser and never reaches the back-end. The app can't tell
  // that from a lost answer, so its message leaves open whether the exclusion has begun.
  await page.route('**/self-exclude', route => route.abort(), {times: 1})
  await confirm.click()
  await expect(page.getByText('may or may not have begun')).toBeVisible()
  await confirm.dblclick()
  await expect(confirm).toBeHidden()
  await expect(page.getByRole('tab', {name: 'EXCLUSION'})).toBeHidden()
  const {requests, world} = backend.backend
  // The aborted try isn't recorded there, so the one entry comes from the double click, whose
  // second half must send nothing.
  expect(requests.find({path: '*/self-exclude'})).toHaveLength(1)
  // Compares calendar years, as in 2032 - 2030 = 2. Without a date, 0 less the present year gives
  // a large negative number, and the check fails.
  const years =
    (world.accounts.accounts.get('player-1')?.excludedUntil?.getFullYear() ??
      0) - new Date().getFullYear()
  expect(years).toBe(2)
})
