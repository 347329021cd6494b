/*
 * Follows players who come in by a link or through the fantasy log-in, and checks that what they
 * brought along is still there at the end: a referral, an invite, a paid spin. The journeys put a
 * detour in between, such as a step back, an ended session or a script that arrives late. The
 * outcome is then read from the screen, from the requests the back-end has noted or from its
 * world.
 */
import type {Page} from '@playwright/test'
import {pickTwo} from './fantasy'
import {
  expect,
  inviteToLeague,
  logIn,
  mayReport,
  openSignedIn,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

const field = (page: Page, label: string) =>
  page.getByRole('textbox', {name: label, exact: true}).last()

/** A marketing link opens the app. */
const linked = (parameters: Record<string, string>) =>
  `/?${new URLSearchParams({'+clicked_branch_link': 'true', ...parameters})}`

test('who signs up by phone was brought by the friend whose link opened the app', async ({
  page,
  backend,
}) => {
  await page.goto(linked({referredBy: 'ace-1', '~campaign': 'friends'}))
  await page.getByText('Already have a').click()
  await press(page, 'PHONE NUMBER')
  await expect(field(page, 'YOUR PHONE NUMBER')).toBeVisible()
  // The press that opened this screen must be half a second old, or the app would take Back for
  // part of it.
  await takeAMoment(page)
  await press(page, 'Back')
  // One step back is still inside the fantasy section, with a phone number field of its own. The
  // sign-up goes on from here, so the referral has to survive the detour.
  await expect(page.getByRole('button', {name: 'VIEW LOBBY'})).toBeVisible()
  await type(field(page, 'YOUR PHONE NUMBER'), '4125550177')
  await press(page, 'SIGN UP')
  await expect(field(page, 'CODE')).toBeVisible()
  const {phoneCodes} = backend.backend.world.accounts
  await type(field(page, 'CODE'), phoneCodes.get('4125550177')?.code ?? '')
  await type(field(page, 'YOUR USERNAME'), 'FriendBirdie')
  await press(page, 'Continue')
  await press(page, 'Skip')
  await expect(page.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
  // The body may hold more than this; `toMatchObject` compares just the fields that are named.
  const [signUp] = backend.backend.requests.find({path: '/api/v2/users'})
  expect(signUp?.body).toMatchObject({
    eventInfo: {
      referral: {referredBy: 'ace-1', campaign: 'friends', channel: 'app'},
    },
  })
})

test('back from the fantasy log-in golf is there at once, whatever the server does', async ({
  page,
  backend,
}) => {
  await page.goto('/')
  await page.getByText('Already have a').click()
  await press(page, 'PHONE NUMBER')
  await expect(field(page, 'YOUR PHONE NUMBER')).toBeVisible()
  const path = '/api/v3/configuration/*'
  // Added once the log-in screen is up, so that the way back meets the 503 and not the opening of
  // the app.
  backend.backend.faults.add({path, status: 503, times: 0})
  await takeAMoment(page)
  await press(page, 'Back')
  await expect(page.getByRole('button', {name: 'VIEW LOBBY'})).toBeVisible()
  await takeAMoment(page)
  await press(page, 'Back')
  await expect(page.getByText('Already have a')).toBeVisible()
})

test('an invite outlives the session that the server has ended', async ({
  page,
  backend,
}) => {
  const {league, inviteId} = inviteToLeague(backend)
  // What was asked for at that moment is refused, too.
  mayReport('status 401')
  // With `accessSeconds: 0` the session has to be renewed at the start, and this refuses the
  // renewal. `times: 1` leaves later requests to the path alone.
  backend.backend.faults.add({
    path: '/api/v1/sessions',
    status: 401,
    times: 1,
  })
  const data = JSON.stringify({inviteId, groupName: 'Sunday Swingers'})
  await openSignedIn(page, linked({data}), {accessSeconds: 0})
  await expect(page.getByText('You were signed out')).toBeVisible()
  await press(page, 'OK')
  await logIn(page)
  await expect(page.getByText("You've joined")).toBeVisible()
  expect(league?.members.map(({userId}) => userId)).toContain('player-1')
})

test('golf that comes late behind the fantasy section forgets no paid spin', async ({
  page,
  backend,
}) => {
  const geolocation = {latitude: 40.44, longitude: -79.99}
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation(geolocation)
  await page.addInitScript(() => {
    const answers = {'permissions.location': 'granted'}
    Object.assign(globalThis, {vendorDesk: {answers}})
  })
  backend.backend.world.configuration.changes.push({
    defaults: {wheels: {duration: 60}},
  })
  // A stand-by until the promise below puts its own `resolve` here. That happens at once, before
  // the route can use it.
  let release = () => {}
  const isDue = new Promise<void>(resolve => {
    release = resolve
  })
  // Holds back golf's script until `release` is called. The promise stays resolved after that, so
  // the request made by the reload passes without a wait.
  await page.route(/RootStack-/, async route => {
    await isDue
    await route.continue()
  })
  // By default `goto` waits for the load event, which the held script could keep from coming.
  await page.goto('/', {waitUntil: 'commit'})
  await page.getByText('Already have a').click()
  await press(page, 'PHONE NUMBER')
  await page.getByRole('tab', {name: 'EMAIL ADDRESS'}).last().click()
  await type(field(page, 'YOUR EMAIL'), 'player@pelto.test')
  await page.keyboard.press('Tab')
  await page.keyboard.type('Birdie123!')
  await page.keyboard.press('Enter')
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  await press(page, 'PLAY & SPIN UP TO 450X')
  await pickTwo(page)
  await page.getByRole('radio', {name: '$5 Win up to'}).click()
  await press(page, 'PLACE ENTRY & SPIN')
  await expect(page.getByText('MULTIPLIER', {exact: true})).toBeVisible()
  // The wait begins before the release, or the response could be over before anyone looks for it.
  const golf = page.waitForResponse(/RootStack-/)
  release()
  await golf
  await takeAMoment(page)
  await page.reload()
  await expect(page.getByText('successfully submitted')).toBeVisible()
})
