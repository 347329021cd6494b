/*
 * Plays whole visits in a browser against a local backend: signing up, logging in, answering the
 * permission questions, reading the introduction and logging out. A journey acts through the page
 * as a player would, then often looks into the backend's accounts, requests or vendor calls for
 * what the screen can't show. Answers from outside the app, faults and held requests have to be
 * set up before the step that meets them.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {
  answered,
  expect,
  goOffline,
  openSignedIn,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

// A question for the place that nobody answers takes its time.
const place = {
  permissions: ['geolocation'],
  geolocation: {latitude: 40.44, longitude: -79.99},
}
test.use(place)

/** What the player answers outside the app, by the service that asks. */
const answering = (page: Page, answers: Record<string, unknown>) =>
  page.addInitScript(given => {
    // Runs in the browser at each page load, before the page's own scripts, so answering has to be
    // called before the page is opened. The function can't see variables of this file and gets the
    // answers as its argument.
    Object.assign(globalThis, {vendorDesk: {answers: given}})
  }, answers)

/** From the welcome screen to the ways to sign up, with the terms accepted. */
async function acceptTerms(page: Page, welcomeButton = 'SIGN UP') {
  await press(page, welcomeButton)
  await page.getByLabel('Month').selectOption('5')
  await page.getByLabel('Day').selectOption('14')
  await page.getByLabel('Year').selectOption('1990')
  await press(page, 'CONTINUE')
  // A click toggles the box, so one more click takes the consent back.
  await page.getByRole('checkbox', {name: 'Terms of Use'}).click()
}

/** It is told to the analytics service, which may take a moment. */
const expectEvent = ({backend}: RunningBackend, name: string) =>
  expect
    .poll(() => backend.vendorCalls.map(call => call.details))
    .toContainEqual({name})

test('a new player signs up with Google, and comes back with it', async ({
  page,
  backend,
  browser,
}) => {
  await page.goto('/?os=android')
  await acceptTerms(page)
  const terms = page.getByRole('checkbox', {name: 'Terms of Use'})
  // Takes back the consent that acceptTerms gave, so the sign-up must be refused until the box is
  // ticked again.
  await terms.click()
  await press(page, 'GOOGLE')
  await expect(page.getByText('You must tap the box')).toBeVisible()
  await press(page, 'OK')
  await terms.click()
  await press(page, 'GOOGLE')

  // A locator looks the field up anew at each use, so this one stays good while dialogs come and
  // go.
  const name = page.getByLabel('Select Username')
  await type(name, 'no-good')
  await expect(page.getByText('Please enter a valid username')).toBeVisible()
  // This name passes the check of its form but is already taken, which brings the second kind of
  // refusal.
  await type(name, 'BirdieHunter')
  await press(page, 'SIGN UP')
  await expect(page.getByText('Username Already Exists')).toBeVisible()
  await press(page, 'OK')
  await type(name, 'GreenReader')
  await goOffline(page)
  await press(page, 'SIGN UP')
  await expect(page.getByText('There was an issue connecting')).toBeVisible()
  await press(page, 'OK')
  await page.context().setOffline(false)
  // Nothing is typed again after the connection returns: the name must have outlasted the failed
  // attempt.
  await press(page, 'SIGN UP')
  await expect(name).toBeHidden()

  const {accounts} = backend.backend.world.accounts
  const made = [...accounts.values()].filter(
    ({username}) => username === 'GreenReader',
  )
  // The match covers the list's length, so the attempt made offline must not have left a second
  // account. Marketing is false because that box was left alone.
  expect(made).toMatchObject([
    {
      email: {address: 'google.player@example.com'},
      consent: {marketingEmail: false},
      details: {ftue: 'ftueTrueNewUserTrue'},
    },
  ])

  // A page opened from the browser has its own context and shares no storage with the first, so
  // only the backend can know this player. The relative address below needs the baseURL.
  const otherPhone = await browser.newPage({baseURL: backend.url, ...place})
  await otherPhone.goto('/?os=android')
  await otherPhone.getByText('Already have a').click()
  await press(otherPhone, 'GOOGLE')
  await expect(otherPhone.getByText('LOG IN WITH')).toBeHidden()
  await otherPhone.close()
})

test('who turns from Google to an e-mail address logs in by password', async ({
  page,
  backend,
}) => {
  await page.goto('/?os=android')
  await acceptTerms(page)
  await press(page, 'GOOGLE')
  const name = page.getByLabel('Select Username')
  // Google has to have answered before the player turns back, or there would be no identity to
  // drop.
  await expect(name).toBeVisible()
  await takeAMoment(page)
  await page.goBack()
  await press(page, 'EMAIL')
  await type(page.getByLabel('Email Address'), 'own@pelto.test')
  await type(page.getByLabel('Pick Password'), 'Eagle456!')
  await type(page.getByLabel('Confirm Password'), 'Eagle456!')
  await press(page, 'CONTINUE')
  await type(name, 'GreenReader')
  await press(page, 'SIGN UP')
  await expect(name).toBeHidden()

  const {accounts} = backend.backend.world.accounts
  // A Map keeps the order of insertion, so the last account is the newest. The empty identities
  // show that nothing of the abandoned Google sign-up went into it.
  expect([...accounts.values()].at(-1)).toMatchObject({
    email: {address: 'own@pelto.test'},
    password: 'Eagle456!',
    identities: [],
  })
})

test('an iPhone offers Apple, and thinking better of it is no dead end', async ({
  page,
  backend,
}) => {
  // A null account stands for a player who gives up at Facebook, which the app reports as a failed
  // sign-up.
  await answering(page, {'facebook.account': null})
  await page.goto('/?os=ios')
  await acceptTerms(page)
  await page.getByRole('checkbox', {name: 'marketing'}).click()
  await press(page, 'FACEBOOK')
  await expect(page.getByText('Facebook Signup Failed')).toBeVisible()
  await press(page, 'OK')
  // The terms aren't accepted again: the failed attempt must leave the player where another
  // service can be chosen.
  await press(page, 'SIGN UP WITH APPLE')
  await type(page.getByLabel('Select Username'), 'CoreShot')
  await press(page, 'SIGN UP')
  await expect(page.getByLabel('Select Username')).toBeHidden()

  const {accounts} = backend.backend.world.accounts
  // Marketing is true here because its box was ticked before the first attempt, so the choice has
  // to carry over to Apple.
  expect([...accounts.values()].at(-1)).toMatchObject({
    username: 'CoreShot',
    email: {address: 'apple.player@example.com'},
    consent: {marketingEmail: true},
  })
})

test('invited into a league that is full, a player may start over without it', async ({
  page,
  backend,
}) => {
  const data = {inviteId: 'invite-1', groupName: 'Sunday Swingers'}
  // The invitation is JSON inside a query parameter; URLSearchParams escapes its quotes and
  // braces.
  const link = new URLSearchParams({
    '+clicked_branch_link': 'true',
    data: JSON.stringify(data),
  })
  // The refusal is served a single time, so the second sign-up with the same name can succeed.
  backend.backend.faults.add({
    path: '/api/v2/users',
    status: 400,
    code: 'usr.61',
    times: 1,
  })
  await page.goto(`/?os=android&${link}`)
  // With the invitation the welcome button reads ENTER. After the refusal it is SIGN UP, which
  // shows that the invitation has been dropped.
  await acceptTerms(page, 'ENTER')
  await press(page, 'GOOGLE')
  const name = page.getByLabel('Select Username')
  await type(name, 'LateComer')
  await press(page, 'SIGN UP')
  await expect(page.getByText('This League is full.')).toBeVisible()
  await press(page, 'OK')

  await acceptTerms(page, 'SIGN UP')
  await press(page, 'GOOGLE')
  // The name typed for the first attempt must not come back with the new start.
  await expect(name).toHaveValue('')
  await type(name, 'LateComer')
  await press(page, 'SIGN UP')
  await expect(name).toBeHidden()
})

test('who has no account yet is told so', async ({page}) => {
  await page.goto('/?os=android')
  await page.getByText('Already have a').click()
  await press(page, 'FACEBOOK')
  await expect(page.getByText('Account Not Found')).toBeVisible()
  await press(page, 'OK')
  // The player is back at the choice of services, free to try another one.
  await expect(page.getByText('LOG IN WITH')).toBeVisible()
})

test('a slow sign-in that the player has left doesn’t replace the next one', async ({
  page,
  backend,
}) => {
  await page.goto('/')
  await page.getByText('Already have a').click()
  await press(page, 'EMAIL')
  const email = page.getByLabel('Enter Email')
  await type(email, 'player@pelto.test')
  await type(page.getByLabel('Password', {exact: true}), 'Birdie123!')
  const path = '/api/v1/sessions'
  // Holds back the answer to the sign-in until the returned function is called, so the first
  // attempt is still open when the second one finishes.
  const answer = backend.backend.faults.hold({path})
  // The wait starts before the press; started after it, a quick request could be missed.
  const isSent = page.waitForRequest(sent => sent.url().endsWith(path))
  await press(page, 'CONTINUE')
  const slow = await isSent
  await page.goBack()

  await press(page, 'EMAIL')
  await type(email, 'ace1@pelto.test')
  await press(page, 'CONTINUE')
  const firstPage = page.getByText('ACCEPT NOTIFICATIONS?')
  await expect(firstPage).toBeVisible()
  // Only now, with the second player signed in, does the first answer arrive.
  answer()
  await slow.response()
  await takeAMoment(page)
  // A reload starts from what was stored, so a late answer that had overwritten the session would
  // show up now.
  await page.reload()
  await expect(firstPage).toBeVisible()
  await expect
    .poll(() => backend.backend.requests.find().map(({sender}) => sender))
    .toContain('access ace-1')
  // Checked after the poll has seen the second player's request; on its own it would also pass if
  // nothing had been sent yet.
  expect(
    backend.backend.requests.find().map(({sender}) => sender),
  ).not.toContain('access player-1')
})

test('a player leaves for good, even where nothing can be deleted', async ({
  page,
}) => {
  await openSignedIn(page)
  await expect(page).toHaveTitle('Pelto')
  await expect(page.getByRole('link', {name: 'Sponsor'}).first()).toBeVisible()
  // Makes every deletion from storage fail in this page, so logging out can't rely on removing
  // what was saved.
  await page.evaluate(() => {
    Storage.prototype.removeItem = () => {
      throw new Error('The disk is broken')
    }
  })
  await press(page, 'Profile')
  await press(page, 'Settings')
  await press(page, 'LOGOUT')
  await expect(page.getByText('Already have a')).toBeVisible()
  await takeAMoment(page)
  // The reload also undoes the broken removeItem, and the app starts from whatever the logout left
  // in storage. The player must still be logged out.
  await page.reload()
  await expect(page.getByText('Already have a')).toBeVisible()
})

test('published texts lie over the built-in ones', async ({page, backend}) => {
  // Replaces a single text and delays the answer, so the published text has to take its place even
  // when it comes late.
  backend.backend.faults.add({
    path: '/localization/*/translationsV2.json',
    times: 0,
    delay: 1000,
    contentType: 'application/json',
    body: JSON.stringify({onboarding: {linkFlow: {signUpButton: 'JOIN US'}}}),
  })
  await page.goto('/')
  await expect(page.getByText('JOIN US')).toBeVisible()
  // This text isn't among the published ones, so the built-in one must remain.
  await expect(page.getByText('Already have a')).toBeVisible()
})

test('a player refuses notifications and grants their place', async ({
  page,
  backend,
}) => {
  // Only the place needs an answer from outside, since NO THANKS is said in the app itself.
  await answering(page, {'permissions.location': 'granted'})
  await openSignedIn(page, '/?os=android', {settings: {}})
  await press(page, 'NO THANKS')
  await expect(page.getByText('LOCATION PERMISSIONS')).toBeVisible()
  await press(page, 'CONTINUE')
  await expect(page.getByText('LOCATION PERMISSIONS')).toBeHidden()
  // The refused question must not return once the one about the place is done.
  await expect(page.getByText('ACCEPT NOTIFICATIONS?')).toBeHidden()

  // expectEvent compares the whole details object, so an event that carried more than its name
  // wouldn't match.
  await expectEvent(backend, 'ONBOARDING_NOTIFICATION_PERMISSION_DENIED')
  await expectEvent(backend, 'LOCATION_ALLOWED')
})

test('a player grants notifications and refuses their place', async ({
  page,
  backend,
}) => {
  await answering(page, {
    'permissions.notifications': 'granted',
    'permissions.location': 'blocked',
  })
  await openSignedIn(page, '/?os=android', {settings: {}})
  await press(page, 'YES PLEASE')
  await press(page, 'CONTINUE')
  // A blocked place must not hold the player on this screen; the refusal shows only in the event
  // below.
  await expect(page.getByText('LOCATION PERMISSIONS')).toBeHidden()

  await expectEvent(backend, 'ONBOARDING_NOTIFICATION_PERMISSION_ALLOWED')
  await expectEvent(backend, 'LOCATION_DENIED')
})

test('the introduction is read to its end, once', async ({page, backend}) => {
  const redirect = {redirect: 'FTUE'}
  // The settings in answered are spread in so that the introduction comes up without the
  // permission questions before it.
  await openSignedIn(page, '/?os=android', {settings: {...answered, redirect}})
  await expect(page.getByText('Welcome to Pelto!')).toBeInViewport()
  for (const text of ['two types', 'shot-by-shot picks', 'custom schedule']) {
    await page.getByLabel('Next').click()
    // A ratio of 1 asks for the whole text in view, so the next click waits until the page has
    // slid into place.
    await expect(page.getByText(text)).toBeInViewport({ratio: 1})
  }
  await expect(page.getByLabel('Next')).toBeHidden()
  await press(page, "LET'S GO")
  await expect(page.getByText('Welcome to Pelto!')).toBeHidden()

  const {accounts} = backend.backend.world.accounts
  // A new account starts with ftueTrueNewUserTrue, as the Google sign-up shows. Reading to the end
  // turns the first part to False and leaves the second alone.
  expect(accounts.get('player-1')?.details.ftue).toBe('ftueFalseNewUserTrue')
})
