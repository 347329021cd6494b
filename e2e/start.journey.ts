import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {answered, enterFantasy, expect, press, test} from './journey'

const ask = (backend: RunningBackend, path: string, body: object) =>
  fetch(backend.url + path, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  })

/** As an earlier version of the app has left the player's session. */
async function signedIn(page: Page, backend: RunningBackend) {
  const email = 'player@pelto.test'
  const session = await (await ask(backend, '/control/session', {email})).json()
  await page.addInitScript(
    ({accessToken, refreshToken, settings}) => {
      if (localStorage.length > 0) return
      localStorage.setItem('root', JSON.stringify({settings}))
      localStorage.setItem('pelto_tarnel_first_launch_app', 'false')
      localStorage.setItem('pelto:royale:accessToken', accessToken)
      localStorage.setItem('pelto:royale:refreshToken', refreshToken)
    },
    {...session, settings: answered},
  )
}

const welcome = (page: Page) => page.getByRole('button', {name: 'SIGN UP'})

test('while the back-end is down the player is told, and gets in once it is back', async ({
  page,
  backend,
}) => {
  await ask(backend, '/control/faults', {path: '/api/*', status: 503, times: 0})
  await page.goto('/')
  const retry = page.getByRole('button', {name: 'Try again'})
  await retry.click()
  await expect(retry).toBeEnabled()
  await fetch(`${backend.url}/control/faults`, {method: 'DELETE'})
  await expect(welcome(page)).toBeVisible()
})

test('a build that is too old leads nowhere but to the store', async ({
  page,
  backend,
}) => {
  await signedIn(page, backend)
  const minimumVersions = {platformSpecific: {ios: 2}}
  await ask(backend, '/control/change', {
    path: 'configuration.changes',
    value: [{defaults: {minimumVersions}}],
  })
  await page.goto('/?os=ios')
  await expect(page.getByText('UPDATE REQUIRED')).toBeVisible()
})

test('golf comes back once the fantasy configuration does', async ({
  page,
  backend,
}) => {
  await signedIn(page, backend)
  const configure = (value: object[]) =>
    ask(backend, '/control/change', {path: 'configuration.changes', value})
  const configurations = () =>
    backend.backend.requests.find({path: '/api/v3/configuration/*'}).length
  await configure([{defaults: {urls: {payment: null}}}])
  await page.goto('/')
  // The fantasy side starts last.
  await expect(page.getByText('Temporarily Unable to Load')).toBeVisible({
    timeout: 30_000,
  })
  const before = configurations()
  await press(page, 'TRY TO RELOAD')
  await expect.poll(configurations).toBeGreaterThan(before)

  await configure([])
  await press(page, 'TRY TO RELOAD')
  await enterFantasy(page)
  await expect(page.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
})

const keptSessions = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage).filter(key => /(access|refresh)Token/.test(key)),
  )

test('a player who logs out leaves nothing for the next launch', async ({
  page,
  backend,
}) => {
  await signedIn(page, backend)
  await page.goto('/')
  await press(page, 'Profile')
  await press(page, 'Settings')
  await press(page, 'LOGOUT')
  await expect(welcome(page)).toBeVisible()
  expect(await keptSessions(page)).toEqual([])

  const {requests} = backend.backend
  const since = requests.find().at(-1)?.number
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  // The fantasy library comes last, and has kept tokens of its own.
  const fromNow = () => requests.find({since}).map(({sender}) => sender)
  const lobby = {path: '/api/v1/graphql', since}
  await expect.poll(() => requests.find(lobby).length).toBeGreaterThan(0)
  expect(fromNow().filter(sender => sender.startsWith('access'))).toEqual([])
})

test('a session that the server has ended leaves no token behind', async ({
  page,
  backend,
}) => {
  await signedIn(page, backend)
  await page.goto('/')
  await expect
    .poll(() => keptSessions(page))
    .toContain('encrypted:pelto:royale:accessToken')
  await expect(welcome(page)).toBeHidden()

  await ask(backend, '/control/expire-tokens', {})
  await ask(backend, '/control/faults', {
    path: '/api/v1/sessions',
    status: 401,
    times: 0,
  })
  await page.reload()
  await expect(welcome(page)).toBeVisible()
  expect(await keptSessions(page)).toEqual([])
})

test('an internal link picks the configuration and starts afresh', async ({
  page,
  backend,
}) => {
  await signedIn(page, backend)
  const link = 'vaskpelto://steerablebuilds/?configId=pelto-quick-season'
  await page.goto(`/?${new URLSearchParams({link})}`)
  await expect(
    page.getByText(
      'You are using config id pelto-quick-season for production.',
    ),
  ).toBeVisible()
  await page.getByRole('button', {name: 'OK'}).click()
  await expect(welcome(page)).toBeVisible()
})

/** In thousands of bytes. An empty app of this toolkit has 720. */
const LARGEST_FIRST_LOAD = 1800

test('the first screen doesn’t wait for the code of all others', async ({
  backend,
}) => {
  const html = await (await fetch(backend.url)).text()
  const scripts = [...html.matchAll(/<script src="([^"]+)"/g)]
  expect(scripts.length).toBeGreaterThan(0)
  const sizes = await Promise.all(
    scripts.map(async ([, path]) => {
      const script = await fetch(backend.url + path)
      return [path, (await script.arrayBuffer()).byteLength / 1000] as const
    }),
  )
  const total = sizes.reduce((sum, [, size]) => sum + size, 0)
  const advice = `${sizes.map(([path, size]) => `${size.toFixed()} kB ${path}`).join('\n')}
"npx expo export -p web --dump-sourcemap" writes beside each script which modules it has. "index" has what index.ts leads to without an import(), "__common" what several import()s share.`
  expect(total, advice).toBeLessThan(LARGEST_FIRST_LOAD)
})
