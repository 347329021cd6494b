/*
 * Breaks the connection, the tokens or single answers of the test server and checks what the
 * player sees meanwhile and afterwards. Faults are set before the app opens, so that its first
 * requests already meet them, and `faults.clear()` ends the outage where recovery is part of the
 * journey. Checks that something is absent come after a wait for something present, since they
 * would pass at once on an empty screen.
 */
import type {Page} from '@playwright/test'
import {
  expect,
  followed,
  goOffline,
  hasReadAll,
  mayReport,
  openSignedIn,
  test,
} from './journey'

const home = (page: Page) =>
  page.getByRole('button', {name: 'PLAY NOW'}).first()

test('a session about to end is renewed once, though its token is good for one use', async ({
  page,
  backend,
}) => {
  await page.request.post('/control/change', {
    data: {path: 'accounts.takesRefreshTokensOnce', value: true},
  })
  await openSignedIn(page, '/', {accessSeconds: 20})
  await expect(home(page)).toBeVisible()
  await expect.poll(() => followed(backend)).toContain('league-fairway')

  // Else it might renew the session at that very moment, and the reload lose the answer.
  await page.goto('about:blank')
  // An empty list shows that the server has noticed the page is gone. Only then are the tokens
  // made to expire.
  await expect.poll(() => followed(backend)).toEqual([])
  await page.request.post('/control/expire-tokens')
  await page.goto('/')
  await expect.poll(() => followed(backend)).toContain('league-fairway')
  await hasReadAll(backend, '/api/*')
  // Two requests over both launches, each with status 200. A needless renewal would add a third,
  // and a token used twice could show as another status.
  const sessions = backend.backend.requests.find({path: '/api/v1/sessions'})
  expect(sessions.map(({status}) => status)).toEqual([200, 200])
})

test('what fails at the launch is loaded as soon as the server is well', async ({
  page,
  backend,
}) => {
  mayReport('Something went wrong', 'status 503')
  // Both faults last until `faults.clear()`, so trying again by itself doesn't help the app before
  // that.
  for (const path of ['/api/*/users/*', '/api/*/groups*']) {
    await page.request.post('/control/faults', {
      data: {path, method: 'GET', status: 503, times: 0},
    })
  }
  await openSignedIn(page)
  // Until then nobody knows that there would be nothing to play.
  for (const name of ['Play', 'Picks', 'Leaderboard']) {
    await page.getByRole('tab', {name, exact: true}).click()
    await expect(page.getByLabel('Loading').last()).toBeVisible()
  }
  backend.backend.faults.clear()
  // In the league's standings, and in the week's match above them.
  await expect(page.getByText('ChipShotCleo').first()).toBeVisible()
  await expect.poll(() => followed(backend)).toContain('league-fairway')
})

test('a league whose matchups can’t be read isn’t said to pause', async ({
  page,
  backend,
}) => {
  mayReport('status 503')
  const operationName = 'GetMatchupsForGroupAndContest'
  await page.request.post('/control/faults', {
    data: {operationName, status: 503, times: 0},
  })
  await openSignedIn(page)
  await page.getByRole('tab', {name: 'Play'}).click()
  await expect(page.getByText('Fairway Club')).toBeVisible()
  // Gives a wrong message half a second to replace the loading sign, which must still be there
  // afterwards.
  await page.waitForTimeout(500)
  await expect(page.getByLabel('Loading').last()).toBeVisible()
  backend.backend.faults.clear()
  await expect(page.getByText('ChipShotCleo')).toBeVisible()
})

test('counts and balances that nobody has told yet aren’t 0', async ({
  page,
  backend,
}) => {
  mayReport('status 503')
  for (const fault of [
    {path: '/api/*/contests/*/entriesCounts'},
    {path: '/api/*/contests/*/groups/entries/*'},
    {operationName: 'TrifectaEntryCounts'},
  ]) {
    await page.request.post('/control/faults', {
      data: {...fault, status: 503, times: 0},
    })
  }
  await openSignedIn(page)
  // The contest has to be on show first, for the count of 0 below would also hold before anything
  // is drawn.
  await expect(page.getByText('Pelto Royale').first()).toBeVisible()
  await expect(page.getByLabel('0 players')).toHaveCount(0)
  await page.getByRole('tab', {name: 'Play'}).click()
  await expect(page.getByText('ChipShotCleo')).toBeVisible()
  await expect(page.getByText('$0')).toHaveCount(0)
  backend.backend.faults.clear()
  await expect(page.getByText('$366')).toBeVisible()
})

test('what was opened without a connection comes with it', async ({page}) => {
  await openSignedIn(page)
  await page.getByRole('tab', {name: 'Play'}).click()
  await expect(page.getByText('ChipShotCleo')).toBeVisible()
  await goOffline(page)
  await page.getByRole('tab', {name: 'Leaderboard'}).click()
  await expect(page.getByRole('button', {name: 'Try again'})).toBeVisible()
  // Nobody presses "Try again": the list has to come by itself once the connection is back.
  await page.context().setOffline(false)
  await expect(page.getByText('FairwayFinn')).toBeVisible()
})

test('golf goes on when the fantasy configuration is lost', async ({
  page,
  backend,
}) => {
  const {faults, requests} = backend.backend
  const path = '/api/v3/configuration/*'
  // Golf's own comes first, and arrives.
  faults.add({path, times: 1})
  // The order of the two counts: the first is used up by one request, and this one meets those
  // that follow.
  faults.add({path, status: 502, body: '<html>Bad gateway</html>', times: 0})
  await openSignedIn(page)
  // A second request means that the failing answer has been asked for. Before it, the checks below
  // would prove nothing.
  await expect.poll(() => requests.find({path}).length).toBeGreaterThan(1)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText('Temporarily Unable to Load')).toBeHidden()
})
