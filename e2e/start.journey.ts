/*
 * Covers what happens between opening the page and the first usable screen, mostly when something
 * is wrong: a back-end that is down, blocked storage, an old build, a missing setting, or scripts
 * that are absent or damaged. Faults are put in place before the page loads, either at the
 * back-end or by answering the browser's requests here, and are then lifted to see whether the
 * player gets on. Other tests make sure that an ended session leaves no tokens in storage and
 * causes no calls at the next launch. The last one needs no page and only adds up the sizes of the
 * first scripts.
 */
import type {Page} from '@playwright/test'
import {
  enterFantasy,
  expect,
  hasReadAll,
  mayReport,
  openSignedIn,
  press,
  test,
} from './journey'

const welcome = (page: Page) => page.getByRole('button', {name: 'SIGN UP'})

test('while the back-end is down the player is told, and gets in once it is back', async ({
  page,
}) => {
  // Set before the page opens, and in force until the DELETE below.
  await page.request.post('/control/faults', {
    data: {path: '/api/*', status: 503, times: 0},
  })
  await page.goto('/')
  const retry = page.getByRole('button', {name: 'Try again'})
  // A try while the back-end is still down. The button has to become usable again, or the player
  // would be stuck.
  await retry.click()
  await expect(retry).toBeEnabled()
  await page.request.delete('/control/faults')
  // Nobody presses after the fault is gone, so the app has to get here by itself.
  await expect(welcome(page)).toBeVisible()
})

test('a browser that blocks site data is named as the reason', async ({
  page,
}) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      // Merely reading window.localStorage throws, before any method of it is called. A guard
      // around getItem alone would come too late.
      get() {
        throw new DOMException('Denied', 'SecurityError')
      },
    }),
  )
  await page.goto('/')
  await expect(page.getByRole('alert')).toContainText('Site Data Is Blocked')
})

test('a build that is too old leads nowhere but to the store', async ({
  page,
}) => {
  const minimumVersions = {platformSpecific: {ios: 2}}
  await page.request.post('/control/change', {
    data: {
      path: 'configuration.changes',
      value: [{defaults: {minimumVersions}}],
    },
  })
  // The query makes the page count as the iOS app, for which the configuration above demands
  // version 2.
  await openSignedIn(page, '/?os=ios')
  await expect(page.getByText('UPDATE REQUIRED')).toBeVisible()
  const store = page.getByRole('button', {name: 'GO TO APP STORE'})
  await expect(store).toBeVisible()
})

test('golf goes on without the fantasy configuration, and the section comes with it', async ({
  page,
  backend,
}) => {
  mayReport('No base URL found')
  // Each call replaces the whole list of changes, so an empty list brings the original
  // configuration back.
  const configure = (value: object[]) =>
    page.request.post('/control/change', {
      data: {path: 'configuration.changes', value},
    })
  const configurations = () =>
    backend.backend.requests.find({path: '/api/v3/configuration/*'}).length
  // Only the address for payments is taken away. Golf has to open without it, while the fantasy
  // section can't.
  await configure([{defaults: {urls: {payment: null}}}])
  await openSignedIn(page)
  await enterFantasy(page)
  const failure = page.getByText('Temporarily Unable to Load')
  await expect(failure).toBeVisible()
  await press(page, 'Back')
  await expect(failure).toBeHidden()

  // Presses within a second open the section once.
  await page.waitForTimeout(1000)
  await enterFantasy(page)
  // Counted before the press: only a higher number shows that the button asked the server again
  // and didn't just draw the same failure anew.
  const before = configurations()
  await press(page, 'TRY TO RELOAD')
  await expect.poll(configurations).toBeGreaterThan(before)
  await expect(failure).toBeVisible()
  await configure([])
  await press(page, 'TRY TO RELOAD')
  await expect(page.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
})

test('a window from before an update takes over the new version', async ({
  page,
}) => {
  mayReport('be loaded')
  let pages = 0
  // The code of the screens is missing until the page itself has been opened a second time, as if
  // an update had replaced the files. Trying the same file again can't help.
  await page.route(/\/screens-/, route =>
    pages > 1 ? route.continue() : route.fulfill({status: 404}),
  )
  await page.route(/:\d+\/$/, async route => {
    // Opening the page is counted and let through unchanged. The other requests for this address
    // come from the running app, which looks for a newer version.
    if (route.request().isNavigationRequest()) {
      pages += 1
      return route.continue()
    }
    const response = await route.fetch()
    // Another script name is enough to make the fetched page look like a new build. It is never
    // opened, so no script of that name has to exist.
    const body = (await response.text()).replace('/index-', '/newer-')
    return route.fulfill({response, body})
  })
  await openSignedIn(page)
  await page.getByRole('tab', {name: 'Play', exact: true}).click()
  // Has to load the page anew: that raises the count to two and lets the screens' code through.
  await press(page, 'Try again')
  await expect(page.getByRole('button', {name: 'WINNER'})).toBeVisible()
})

/**
 * What a network that wants a log-in may send in place of a script: a page of HTML with a status
 * of success. The browser reports no failed download, only code that it can't read.
 */
const wifiLogIn = {contentType: 'text/html', body: '<html>Log in</html>'}

test('a file of the page that comes wrong once is fetched by another try', async ({
  page,
}) => {
  mayReport('Unexpected token', 'valid rootTag')
  // This file doesn't arrive at all, once. The page's own script below does arrive, but with the
  // wrong content.
  await page.route(/__common-/, route => route.abort(), {times: 1})
  await openSignedIn(page)
  await press(page, 'Try again')
  await expect(page.getByRole('tab', {name: 'Play'})).toBeVisible()

  // The names of parts that come later begin like the page's own.
  const own = page.locator('body > script[src*="/index-"]')
  // The attribute holds a path that the two stars complete with whatever origin stands before it.
  const file = `**${await own.getAttribute('src')}`
  await page.route(file, route => route.fulfill(wifiLogIn), {times: 1})
  await page.reload()
  await press(page, 'Try again')
  await expect(page.getByRole('tab', {name: 'Play'})).toBeVisible()
})

test('a section whose code came wrong is opened by another try', async ({
  page,
}) => {
  mayReport('Unexpected token', 'Requiring unknown module')
  await page.route(/\/screens-/, route => route.fulfill(wifiLogIn))
  await openSignedIn(page)
  await page.getByRole('tab', {name: 'Play', exact: true}).click()
  const again = page.getByRole('button', {name: 'Try again'})
  await expect(again).toBeVisible()
  // The wrong answer has no limit of times, so it has to be taken away before the next try.
  await page.unroute(/\/screens-/)
  await again.click()
  await expect(page.getByRole('button', {name: 'WINNER'})).toBeVisible()
})

/**
 * Gives the names of the stored entries for access or refresh tokens, not their values.
 */
const keptSessions = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage).filter(key => /(access|refresh)Token/.test(key)),
  )

test('a player who logs out leaves nothing for the next launch', async ({
  page,
  backend,
}) => {
  await openSignedIn(page)
  await press(page, 'Profile')
  await press(page, 'Settings')
  await press(page, 'LOGOUT')
  await expect(welcome(page)).toBeVisible()
  expect(await keptSessions(page)).toEqual([])

  const {requests} = backend.backend
  // What the player asked for may still wait for a free connection.
  await hasReadAll(backend, '/api/*')
  const since = requests.find().at(-1)?.number
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  // The fantasy library comes last, and has kept tokens of its own.
  const fromNow = () => requests.find({since}).map(({sender}) => sender)
  const lobby = {path: '/api/v1/graphql', since}
  // An empty list proves something only after the fantasy library has asked for its lobby. Without
  // this wait the check could come too early.
  await expect.poll(() => requests.find(lobby).length).toBeGreaterThan(0)
  expect(fromNow().filter(sender => sender.startsWith('access'))).toEqual([])
})

test('a session that the server has ended leaves no token behind', async ({
  page,
  backend,
}) => {
  await openSignedIn(page)
  await expect(page.getByRole('button', {name: 'Profile'})).toBeVisible()
  // It was taken over from where the earlier version had kept it.
  await expect.poll(() => keptSessions(page)).toEqual([])

  // Renewal is refused before the tokens expire, so the reload finds no way to go on with the
  // session.
  await page.request.post('/control/faults', {
    data: {path: '/api/v1/sessions', status: 401, times: 0},
  })
  await page.request.post('/control/expire-tokens')
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  const {requests} = backend.backend
  const since = requests.find().at(-1)?.number
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  await hasReadAll(backend, '/api/*')
  // A second launch with a leftover refresh token would try to renew the session and show up here.
  expect(requests.find({path: '/api/v1/sessions', since})).toEqual([])
})

test('an internal link picks the configuration and starts afresh', async ({
  page,
}) => {
  // The link has a question mark and a parameter of its own. Encoding it as one value keeps them
  // from being read as the page's.
  const link = 'vaskpelto://steerablebuilds/?configId=pelto-quick-season'
  await openSignedIn(page, `/?${new URLSearchParams({link})}`)
  await expect(
    page.getByText(
      'You are using config id pelto-quick-season for production.',
    ),
  ).toBeVisible()
  await page.getByRole('button', {name: 'OK'}).click()
  // The page was opened with a player signed in, so the change of configuration has ended that
  // session too.
  await expect(welcome(page)).toBeVisible()
})

/** In thousands of bytes. An empty app of this toolkit has 720. */
const LARGEST_FIRST_LOAD = 1800

test('the first screen doesn’t wait for the code of all others', async ({
  backend,
}) => {
  const html = await (await fetch(backend.url)).text()
  const scripts = [...html.matchAll(/<script src="([^"]+)"/g)]
  // If the pattern matched nothing, the total would be 0 and the test would pass without having
  // measured anything.
  expect(scripts.length).toBeGreaterThan(0)
  const sizes = await Promise.all(
    scripts.map(async ([, path]) => {
      // fetch unpacks a compressed answer, so this is the size of the code that the browser has to
      // read, not of what travels.
      const script = await fetch(backend.url + path)
      return [path, (await script.arrayBuffer()).byteLength / 1000] as const
    }),
  )
  // Scripts of 1,100,000 and 500,000 bytes count as 1100 + 500 = 1600, which is below the limit. A
  // total of exactly 1800 fails.
  const total = sizes.reduce((sum, [, size]) => sum + size, 0)
  const advice = `${sizes.map(([path, size]) => `${size.toFixed()} kB ${path}`).join('\n')}
"npx expo export -p web --dump-sourcemap" writes beside each script which modules it has. "index" has what index.ts leads to without an import(), "__common" what several import()s share.`
  expect(total, advice).toBeLessThan(LARGEST_FIRST_LOAD)
})
