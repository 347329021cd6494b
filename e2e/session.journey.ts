/*
 * Plays the beginnings and ends of sessions in a browser: log-ins, log-outs, renewals, a session
 * that the server refuses, and self-exclusion. The steps go through the page, while the local
 * back-end is set up to refuse, delay or revoke and keeps a record of the requests. Where it
 * matters whose token was used, a test notes the number of the latest request and later looks at
 * the senders from there on, so the note has to be taken after the old session's work and before
 * the new one's. Tests with two windows open both in one browser context, which makes them share
 * their storage.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {choice, openFantasy} from './fantasy'
import {
  answered,
  enterFantasy,
  expect,
  hasReadAll,
  logIn,
  openSignedIn,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

const welcome = (page: Page) => page.getByRole('button', {name: 'SIGN UP'})
const home = (page: Page) =>
  page.getByRole('button', {name: 'PLAY NOW'}).first()

/**
 * Needs a screen that shows the Profile button, and returns after the last press without waiting
 * for the result. Callers look for the welcome button themselves.
 */
async function logOut(page: Page) {
  await press(page, 'Profile')
  await press(page, 'Settings')
  await press(page, 'LOGOUT')
}

/** Who has asked since that request, as the server knows them. */
const senders = ({backend}: RunningBackend, since: number) =>
  new Set(
    backend.requests
      .find({since})
      .map(({sender}) => sender)
      .filter(sender => sender.startsWith('access')),
  )
/**
 * Gives 0 while nothing is recorded, so that a search from there still has a number to start with.
 */
const lastRequest = ({backend}: RunningBackend) =>
  backend.requests.find().at(-1)?.number ?? 0

test('a session that ends at a deposit ends everywhere, and the next player has nothing of it', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  const pick = choice(page, 'Marcus Delaney OVER 27.5 Points')
  await pick.click()
  await press(page, 'DEPOSIT')
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeVisible()
  // The fault stays until it is cleared below, so however often the app repeats the deposit, it
  // meets the same 401.
  backend.backend.faults.add({
    path: '/api/v1/deposit/*',
    status: 401,
    code: 'core.11',
    times: 0,
  })
  await page
    .getByRole('button', {name: /^DEPOSIT/})
    .last()
    .click()
  await expect(page.getByText('You were signed out')).toBeVisible()
  // The refused deposit must not add an error of its own to the notice about the session.
  await expect(page.getByRole('alert')).toBeHidden()
  backend.backend.faults.clear()
  await press(page, 'OK')
  // No tab is left, so the fantasy section has closed together with the session.
  await expect(page.getByRole('tab')).toHaveCount(0)

  // Taken after the sign-out, so that the first player's requests don't count in the check at the
  // end.
  const since = lastRequest(backend)
  await logIn(page, 'rookie@pelto.test')
  await enterFantasy(page)
  // A locator is looked up anew at each use. This is the choice that the first player had pressed,
  // as it is drawn for the second.
  await expect(pick).toHaveAttribute('aria-pressed', 'false')
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await expect(page.getByText('Balance: $0')).toBeVisible()
  await page.reload()
  await expect(home(page)).toBeVisible()
  // A single request with the former player's token, before or after the reload, would put a
  // second member into the set.
  expect(senders(backend, since)).toEqual(new Set(['access player-2']))
})

test('who logs in to the fantasy section is signed in to golf, and out of both', async ({
  page,
  backend,
}) => {
  // Runs in the browser before the page's own scripts, at each load. Without the look for "root",
  // the later visits would overwrite what the app has stored meanwhile. The settings come as an
  // argument because the function can't see this module's variables there.
  await page.addInitScript(settings => {
    const isNew = !localStorage.getItem('root')
    if (isNew) localStorage.setItem('root', JSON.stringify({settings}))
  }, answered)
  const link = new URLSearchParams({link: 'vaskpelto://dfsLobby'})
  await page.goto(`/?${link}`)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await press(page, 'LOG IN')
  await page.getByRole('tab', {name: 'EMAIL ADDRESS'}).last().click()
  const field = (name: string) => page.getByRole('textbox', {name}).last()
  await type(field('YOUR EMAIL'), 'ace1@pelto.test')
  await type(field('YOUR PASSWORD'), 'Birdie123!')
  await page.getByTestId('onboarding.logIn.submitButton').click()
  await expect(
    page.getByText('FairwayFinn').filter({visible: true}),
  ).toBeVisible()

  const since = lastRequest(backend)
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  // Polled, since the home screen may be there before a request with the token is recorded. An
  // empty set doesn't pass.
  await expect
    .poll(() => senders(backend, since))
    .toEqual(new Set(['access ace-1']))
  await logOut(page)
  await expect(welcome(page)).toBeVisible()
  await takeAMoment(page)
  await page.goto(`/?${link}`)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await expect(page.getByText('LOG IN').last()).toBeVisible()
})

test('each window follows what another one does', async ({page, backend}) => {
  await openSignedIn(page)
  await expect(home(page)).toBeVisible()
  const other = await page.context().newPage()
  await other.goto('/')
  await expect(home(other)).toBeVisible()

  await logOut(other)
  await expect(welcome(other)).toBeVisible()
  // Nothing was pressed in this window; it has to notice the other's log-out by itself.
  await expect(welcome(page)).toBeVisible()

  await logIn(page, 'ace1@pelto.test')
  await expect(home(page)).toBeVisible()
  await expect(home(other)).toBeVisible()
  await takeAMoment(page)
  // Counting starts once both windows show the player's home, so the reloads tell which token each
  // of them uses.
  const since = lastRequest(backend)
  for (const window of [page, other]) {
    await window.reload()
    await expect(home(window)).toBeVisible()
  }
  await expect
    .poll(() => senders(backend, since))
    .toEqual(new Set(['access ace-1']))
})

test('a sign-up that is under way ends when its player logs in elsewhere', async ({
  page,
}) => {
  const link = new URLSearchParams({link: 'vaskpelto://dfsLobby'})
  await page.goto(`/?${link}`)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await press(page, 'SIGN UP')
  await expect(page.getByText('YOUR PHONE NUMBER')).toBeVisible()
  const other = await page.context().newPage()
  await other.goto('/')
  await logIn(other, 'ace1@pelto.test')
  await expect(
    page.getByText('FairwayFinn').filter({visible: true}),
  ).toBeVisible()
})

test('a session is renewed once for all windows, though its token is good for one use', async ({
  page,
  backend,
}) => {
  // Two windows that each renewed with the same refresh token could not both succeed from here on.
  backend.backend.world.accounts.takesRefreshTokensOnce = true
  await openSignedIn(page)
  await expect(home(page)).toBeVisible()
  const other = await page.context().newPage()
  await other.goto('/')
  await expect(home(other)).toBeVisible()

  const since = lastRequest(backend)
  // The second round shows that the refresh token which came with the first renewal is good for
  // another.
  for (const _ of [1, 2]) {
    // The moment of revocation is in whole milliseconds. The pause keeps it from falling into the
    // same one as the step before.
    await page.waitForTimeout(5)
    backend.backend.world.accounts.accessRevokedAt = Date.now()
    await Promise.all([enterFantasy(page), enterFantasy(other)])
    for (const window of [page, other]) {
      await expect(window.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
    }
    // Leaving a page breaks off what it still has under way, so the answers are waited for first.
    await hasReadAll(backend, '/api/*')
    for (const window of [page, other]) await window.goto('/')
  }
  const sessions = backend.backend.requests.find({
    path: '/api/v1/sessions',
    since,
  })
  // One renewal for each of the two rounds. A window that renewed on its own would add an entry or
  // get a refusal.
  expect(sessions.map(({status}) => status)).toEqual([200, 200])
  await expect(home(page)).toBeVisible()
})

test('who excludes themselves is signed out everywhere and told for how long', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await press(page, 'Responsible Gaming')
  await page.getByRole('tab', {name: 'EXCLUSION'}).last().click()
  await page.getByLabel('Self-Exclusion: LENGTH').selectOption('2 Years')
  await press(page, 'SAVE: Self-Exclusion')
  const word = page.getByTestId('responsibleGaming.confirmExclusion')
  await type(word, 'EXCLUDE')
  // One PATCH of the user takes 60,000 ms to answer, so the sign-out is tried while that call is
  // slow.
  backend.backend.faults.add({
    path: '/api/v1/users/*',
    delay: 60_000,
    times: 1,
    method: 'PATCH',
  })
  await press(page, 'CONFIRM SELF-EXCLUSION')
  await expect(page.getByText('for 2 years')).toBeVisible()
  await press(page, 'OK')
  await takeAMoment(page)
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  // The page was reloaded, so this refusal comes from what the server knows of the exclusion.
  await logIn(page, 'player@pelto.test')
  await expect(page.getByText('You are not able to login.')).toBeVisible()
})
