/*
 * Takes visitors from the welcome screen into the app by sign-up, log-in, a reset password, an
 * invite or a link. Most journeys end in `expectSignedIn`, which waits for the question about
 * notifications, and several then look into the test server's accounts, leagues and requests to
 * see what really arrived. `signUpByEmail` starts at the date of birth, so a test has to bring the
 * page there first. Links come in two ways: in the address when the page is opened, or fired as an
 * event while it is running.
 */
import type {Page} from '@playwright/test'
import {
  expect,
  fire,
  inviteToLeague,
  logIn,
  openSignedIn,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

// A question for the place that nobody answers takes its time.
test.use({
  permissions: ['geolocation'],
  geolocation: {latitude: 40.44, longitude: -79.99},
})

/**
 * The lists count months from 1 and `Date` from 0: `new Date(1990, 4, 14)` chooses 5, 14 and 1990.
 * Dates are built and read in local time, so no time zone shifts the day.
 */
async function chooseDateOfBirth(page: Page, date: Date) {
  await page.getByLabel('Month').selectOption(String(date.getMonth() + 1))
  await page.getByLabel('Day').selectOption(String(date.getDate()))
  await page.getByLabel('Year').selectOption(String(date.getFullYear()))
  await press(page, 'CONTINUE')
}

/** From the question for the date of birth to the new account, by keyboard. */
async function signUpByEmail(page: Page, email: string, username: string) {
  await chooseDateOfBirth(page, new Date(1990, 4, 14))
  await page.getByRole('checkbox', {name: 'Terms of Use'}).press('Space')
  await press(page, 'EMAIL')
  await type(page.getByLabel('Email Address'), email)
  await page.keyboard.press('Enter')
  // Typed without naming a field, so it goes to whatever has the focus. Enter must have moved on
  // to the password, and the next Enter to its repetition.
  await page.keyboard.type('Eagle456!')
  await page.keyboard.press('Enter')
  await page.keyboard.type('Eagle456!')
  await page.keyboard.press('Enter')
  await type(page.getByLabel('Select Username'), username)
  await press(page, 'SIGN UP')
}

/** The first thing in the app is the question about notifications. */
const expectSignedIn = (page: Page) =>
  expect(page.getByText('ACCEPT NOTIFICATIONS?')).toBeVisible()

test('a stranger signs up by e-mail', async ({page, backend}) => {
  await page.goto('/')
  await press(page, 'SIGN UP')
  // This username is taken. The refusal must leave the form open, so that only the name has to be
  // typed again.
  await signUpByEmail(page, 'stranger@pelto.test', 'BirdieHunter')
  await expect(page.getByText('Username Already Exists')).toBeVisible()
  await press(page, 'OK')
  await type(page.getByLabel('Select Username'), 'NewStranger')
  await page.keyboard.press('Enter')
  await expectSignedIn(page)
  await takeAMoment(page)
  await page.reload()
  await expectSignedIn(page)

  // A `Map` keeps the order of insertion, so its last value is the newest account.
  const {accounts} = backend.backend.world.accounts
  expect([...accounts.values()].at(-1)).toMatchObject({
    username: 'NewStranger',
    email: {address: 'stranger@pelto.test'},
    password: 'Eagle456!',
    consent: {marketingEmail: false},
  })
})

test('on a phone turned sideways a question scrolls to its last answer', async ({
  page,
}) => {
  await page.setViewportSize({width: 844, height: 390})
  // Empty settings leave the question about notifications unanswered, so it comes up.
  await openSignedIn(page, '/', {settings: {}})
  await expectSignedIn(page)
  // The wheel turns what lies under the pointer, here the middle of the width: 844 / 2 = 422.
  await page.mouse.move(422, 200)
  await page.mouse.wheel(0, 1000)
  await expect(page.getByText('NO THANKS')).toBeInViewport({ratio: 1})
})

test('one day short of 18, nobody comes further', async ({page}) => {
  await page.goto('/')
  // The second tap lands where the next screen has its own button.
  await page.getByRole('button', {name: 'SIGN UP'}).dblclick()
  await expect(page.getByLabel('Month')).toBeVisible()
  const incomplete = page.getByText('Please select all date fields')
  // Had the second tap reached the next screen's button, the complaint about empty fields would
  // show already. The press below proves that it can.
  await expect(incomplete).toBeHidden()
  await press(page, 'CONTINUE')
  await expect(incomplete).toBeVisible()

  // Not before the double tap: it changes the times of presses, too.
  await page.clock.install({time: new Date(2026, 4, 14, 12)})
  // The clock stands at 14 May 2026. Somebody born on 15 May 2008 turns 18 tomorrow and is
  // refused, while 14 May 2008, tried next, makes 18 today and passes.
  await chooseDateOfBirth(page, new Date(2008, 4, 15))
  await expect(
    page.getByText('You must be at least 18 years old'),
  ).toBeVisible()
  await chooseDateOfBirth(page, new Date(2008, 4, 14))
  await expect(page.getByText('SIGN UP WITH', {exact: true})).toBeVisible()
})

test('a wrong password is refused, the right one signs in', async ({page}) => {
  await page.goto('/')
  await page.getByRole('link', {name: 'Already have a'}).press('Enter')
  await press(page, 'EMAIL')
  // An address without an ending is complained about before CONTINUE is pressed.
  await type(page.getByLabel('Enter Email'), 'player@pelto')
  await type(page.getByLabel('Password', {exact: true}), 'Birdie123?')
  await expect(
    page.getByText('Please enter a valid email address'),
  ).toBeVisible()
  // Now only the password is wrong, by its last character, so the refusal that follows can only be
  // about that.
  await type(page.getByLabel('Enter Email'), 'player@pelto.test')
  await press(page, 'CONTINUE')
  await expect(page.getByText('Please enter a valid password.')).toBeVisible()
  await press(page, 'OK')
  await type(page.getByLabel('Password', {exact: true}), 'Birdie123!')
  await page.getByLabel('Password', {exact: true}).press('Enter')
  await expectSignedIn(page)
})

test('a forgotten password is replaced by the link of an e-mail', async ({
  page,
  backend,
  request,
}) => {
  const email = 'player@pelto.test'
  await page.goto('/')
  await page.getByText('Already have a').click()
  await press(page, 'EMAIL')
  await type(page.getByLabel('Enter Email'), email)
  await page.getByText('Forgot Password?').click()
  await press(page, 'CONTINUE')
  await expect(page.getByText('Submitted Reset Password')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByText('Already have a')).toBeVisible()

  // The test server hands out the code that the e-mail would carry.
  const sent = await request.get(`/control/reset-code?email=${email}`)
  const {code} = await sent.json()
  // `%2B` stands for the plus sign, since a bare `+` in a query is read as a space.
  await page.goto(
    `/?%2Bclicked_branch_link=true&emailAddress=${email}&code=${code}`,
  )
  // Whose account it is, since anybody can send such a link.
  await expect(page.getByText(email)).toBeVisible()
  await type(page.getByLabel('Pick Password'), 'Eagle456!')
  await type(page.getByLabel('Confirm Password'), 'Eagle457!')
  await press(page, 'CONTINUE')
  await expect(page.getByText('Invalid Password')).toBeVisible()
  await press(page, 'OK')
  await type(page.getByLabel('Confirm Password'), 'Eagle456!')
  // Pressed again while the answer is on its way, which the code wouldn't survive.
  const answer = backend.backend.faults.hold({method: 'PATCH'})
  // The wait begins before the key is pressed, or a quick request could be missed.
  const isSent = page.waitForRequest(sent => sent.method() === 'PATCH')
  await page.keyboard.press('Enter')
  await isSent
  // The first answer is still held here, so this press meets a form that is waiting. The count
  // below shows that it sent nothing.
  await page.keyboard.press('Enter')
  answer()
  await expectSignedIn(page)
  expect(backend.backend.requests.find({method: 'PATCH'})).toHaveLength(1)

  const {accounts} = backend.backend.world.accounts
  expect(accounts.get('player-1')?.password).toBe('Eagle456!')
})

test('an invite leads into its league, also in the middle of a sign-up', async ({
  page,
  backend,
}) => {
  const {league, inviteId} = inviteToLeague(backend)

  await page.goto('/')
  await press(page, 'SIGN UP')
  await expect(page.getByLabel('Month')).toBeVisible()
  const params = {
    data: {inviteId, groupName: 'The **Sunday** Swingers'},
    referredBy: 'ace-1',
    '~campaign': 'friends',
  }
  // The invite arrives while the date of birth is being asked for. After ENTER the sign-up goes on
  // at that same question, where `signUpByEmail` begins.
  await fire(page, 'branch.link', {error: null, params})
  await expect(page.getByText('The **Sunday** Swingers')).toBeVisible()
  await press(page, 'ENTER')
  await signUpByEmail(page, 'friend@pelto.test', 'InvitedFriend')
  // The asterisks in the league's name must come out as they are, not as bold type.
  await expect(page.getByRole('dialog')).toContainText(
    "You've joined The **Sunday** Swingers.",
  )
  await press(page, 'OK')
  await expectSignedIn(page)

  const {accounts} = backend.backend.world.accounts
  const friend = [...accounts.values()].at(-1)
  expect(league?.members.map(({userId}) => userId)).toContain(friend?.id)
  // The sign-up carries the link's referral: `referredBy` as it came, and `campaign` from
  // `~campaign`. The link names no channel, yet `app` is sent.
  const [signUp] = backend.backend.requests.find({path: '/api/v2/users'})
  expect(signUp?.body).toMatchObject({
    eventInfo: {
      referral: {referredBy: 'ace-1', campaign: 'friends', channel: 'app'},
    },
  })
})

test('an invited player who has an account logs in, and is in the league', async ({
  page,
  backend,
}) => {
  const {league, inviteId} = inviteToLeague(backend)
  // `URLSearchParams` encodes the plus sign and the JSON, so both survive the address.
  const link = new URLSearchParams({
    '+clicked_branch_link': 'true',
    data: JSON.stringify({inviteId, groupName: 'Sunday Swingers'}),
  })
  await page.goto(`/?${link}`)
  await expect(page.getByText('Sunday Swingers')).toBeVisible()
  await takeAMoment(page)
  // The invite has to outlast a reload, since the visitor hasn't logged in yet.
  await page.reload()
  await expect(page.getByText('Sunday Swingers')).toBeVisible()
  await page.getByText('Already have a').click()
  await press(page, 'EMAIL')
  await type(page.getByLabel('Enter Email'), 'player@pelto.test')
  await type(page.getByLabel('Password', {exact: true}), 'Birdie123!')
  await press(page, 'CONTINUE')
  await expect(page.getByText("You've joined")).toBeVisible()
  expect(league?.members.map(({userId}) => userId)).toContain('player-1')
})

test('a link to a golf screen is followed once the visitor is in', async ({
  page,
  backend,
}) => {
  const link = new URLSearchParams({link: 'vaskpelto://joinLeague'})
  await page.goto(`/?${link}`)
  // The links are followed by what comes last.
  const lobby = {path: '/api/v1/graphql'}
  await expect
    .poll(() => backend.backend.requests.find(lobby).length)
    .toBeGreaterThan(0)
  await logIn(page)
  // The questions after the log-in come first, and the linked screen only once they are answered.
  await press(page, 'NO THANKS')
  await press(page, 'CONTINUE')
  await expect(page.getByText('Enter 6 Digit League Code')).toBeVisible()
})
