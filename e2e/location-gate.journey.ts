/*
 * Checks that deposits and entries wait until the player's location is permitted and confirmed.
 * Each journey changes what the page's `vendorDesk` answers, tries the payment or entry, and
 * compares the message on the screen with the requests the back-end has noted. After a refusal the
 * answer turns favourable, and the same deposit or entry has to go through without being sent
 * twice.
 */
import type {Page} from '@playwright/test'
import {newEntries, openFantasy, pickTwo} from './fantasy'
import {expect, press, takeAMoment, test, turnTo} from './journey'

type Answers = {
  'permissions.location'?: 'granted' | 'denied' | 'blocked'
  'xpoint.status'?: 'ALLOWED' | 'DENIED' | 'WAITING'
}

/** What the phone and the outside check say from now on. */
const answer = (page: Page, answers: Answers) =>
  page.evaluate(given => {
    // The desk belongs to the loaded page, so the app has to be open first. Answers that aren't
    // named keep their value, and a reload would lose the changes.
    const {vendorDesk} = globalThis as unknown as {
      vendorDesk: {answers: Answers}
    }
    Object.assign(vendorDesk.answers, given)
  }, answers)

/** By a saved card. */
async function deposit(page: Page) {
  // Hidden screens may hold a button of this name too, so they are filtered out before the last
  // one is taken. The same press first opens the choice of methods and there makes the deposit.
  await page
    .getByRole('button', {name: 'DEPOSIT', exact: true})
    .filter({visible: true})
    .last()
    .click()
}

async function openDeposits(page: Page) {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await expect(page.getByText('Withdrawable: $145')).toBeVisible()
  await deposit(page)
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeVisible()
}

test('no money moves until the player may be located, by asking or by the settings', async ({
  page,
  backend,
}) => {
  const charges = () =>
    backend.backend.requests.find({path: '*/card/charge/*'}).length
  await openDeposits(page)

  await answer(page, {'permissions.location': 'denied'})
  const question = page.getByText('Allow Location Access')
  await deposit(page)
  await page.getByRole('link', {name: 'NO THANKS'}).click()
  await expect(question).toBeHidden()

  // `denied` still lets the app ask, while `blocked` leaves just the way through the phone's
  // settings.
  await answer(page, {'permissions.location': 'blocked'})
  const wayToSettings = page.getByText('Grant Location Access')
  await deposit(page)
  await press(page, 'TRY AGAIN')
  await expect(wayToSettings).toBeVisible()
  await turnTo(page, 'hidden')
  // Back from the settings with nothing changed: the hint has to stay. The next round grants the
  // permission while the page is hidden, and then it has to go.
  await turnTo(page, 'visible')
  await expect(wayToSettings).toBeVisible()
  await turnTo(page, 'hidden')
  await answer(page, {'permissions.location': 'granted'})
  await turnTo(page, 'visible')
  await expect(wayToSettings).toBeHidden()
  expect(charges()).toBe(0)

  await answer(page, {'permissions.location': 'denied'})
  await deposit(page)
  await expect(question).toBeVisible()
  // Set before the press, so that ALLOW finds the permission granted. The deposit then goes on
  // without another press on DEPOSIT.
  await answer(page, {'permissions.location': 'granted'})
  await press(page, 'ALLOW')
  await expect(
    page.getByText('You have successfully deposited $100.'),
  ).toBeVisible()
  expect(charges()).toBe(1)
})

test('what the player approved at PayPal waits until the place is known', async ({
  page,
  backend,
}) => {
  await openDeposits(page)
  await press(page, 'PayPal')
  const approve = page
    .frameLocator('iframe')
    .getByRole('link', {name: 'Approve'})
  await approve.waitFor()
  await takeAMoment(page)
  // Changed once PayPal's frame is open, so that opening it isn't held up and the approval is what
  // meets the unknown place.
  await answer(page, {'xpoint.status': 'WAITING'})
  await approve.click()
  await expect(page.getByText('Unable to verify location')).toBeVisible()

  await answer(page, {'xpoint.status': 'ALLOWED'})
  await press(page, 'PayPal')
  await expect(
    page.getByText('You have successfully deposited $100.'),
  ).toBeVisible()
  const orders = backend.backend.requests.find({path: '*/paypal/order'})
  // PayPal was pressed twice, yet there is one order: the second press goes on with what was
  // approved and asks for no new approval.
  expect(orders).toHaveLength(1)
})

test('where paid games aren’t allowed or nobody knows, an entry stays unsent, with its picks', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  await pickTwo(page)
  await page.getByText('View Entry').click()
  await press(page, '$10')

  await answer(page, {'xpoint.status': 'WAITING'})
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('Unable to verify location')).toBeVisible()
  // Without the pause the app would take the next PLACE ENTRY for the same press and not check
  // again.
  await takeAMoment(page)

  await answer(page, {'xpoint.status': 'DENIED'})
  await press(page, 'PLACE ENTRY')
  const refusal = page.getByText('Pelto is Unavailable')
  await expect(refusal).toBeVisible()
  await press(page, 'OK')
  await expect(refusal).toBeHidden()
  expect(newEntries(backend)).toEqual([])

  await answer(page, {'xpoint.status': 'ALLOWED'})
  await press(page, 'PLACE ENTRY')
  await expect(
    page.getByText('Your entry was successfully submitted.'),
  ).toBeVisible()
  // Neither the two picks nor the $10 were entered again, so the entry that goes out is the one
  // kept through both refusals.
  expect(newEntries(backend)).toHaveLength(1)
})
