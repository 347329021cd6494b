import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {expect, openSignedIn, test} from './journey'

const tell = async (backend: RunningBackend, path: string, body: object) => {
  const answer = await fetch(`${backend.url}/control/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  })
  return answer.json()
}

const home = (page: Page) =>
  page.getByRole('button', {name: 'PLAY NOW'}).first()

/** The app follows the events of each league that it knows. */
const followed = ({backend}: RunningBackend) =>
  backend.streams.listening().flatMap(({interests}) => interests)

test('a session about to end is renewed once, though its token is good for one use', async ({
  page,
  backend,
}) => {
  await tell(backend, 'change', {
    path: 'accounts.takesRefreshTokensOnce',
    value: true,
  })
  await openSignedIn(page, '/', {accessSeconds: 20})
  await expect(home(page)).toBeVisible()
  await expect.poll(() => followed(backend)).toContain('league-fairway')

  await tell(backend, 'expire-tokens', {})
  await page.reload()
  await expect(home(page)).toBeVisible()
  await page.waitForTimeout(1500)
  const sessions = backend.backend.requests.find({path: '/api/v1/sessions'})
  expect(sessions.map(({status}) => status)).toEqual([200, 200])
})

test('what fails at the launch is loaded as soon as the server is well', async ({
  page,
  backend,
}) => {
  for (const path of ['/api/*/users/*', '/api/*/groups*']) {
    await tell(backend, 'faults', {path, method: 'GET', status: 503, times: 3})
  }
  await openSignedIn(page)
  await expect
    .poll(() => followed(backend), {timeout: 20_000})
    .toContain('league-fairway')
})

test('golf goes on when the fantasy configuration is lost', async ({
  page,
  backend,
}) => {
  const configurations = () =>
    backend.backend.requests.find({path: '/api/v3/configuration/*'}).length
  const opening = openSignedIn(page)
  await expect.poll(configurations, {intervals: [5]}).toBe(1)
  await tell(backend, 'faults', {
    path: '/api/v3/configuration/*',
    body: '<html>Bad gateway</html>',
    status: 502,
    times: 0,
  })
  await opening
  await expect.poll(configurations).toBeGreaterThan(1)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText('Temporarily Unable to Load')).toBeHidden()
})
