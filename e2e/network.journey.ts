import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {answered, expect, test} from './journey'

const tell = async (backend: RunningBackend, path: string, body: object) => {
  const answer = await fetch(`${backend.url}/control/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  })
  return answer.json()
}

async function signedIn(
  page: Page,
  backend: RunningBackend,
  accessSeconds = 3600,
) {
  const email = 'player@pelto.test'
  const session = await tell(backend, 'session', {email, accessSeconds})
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
  await signedIn(page, backend, 20)
  await page.goto('/')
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
  await signedIn(page, backend)
  for (const path of ['/api/*/users/*', '/api/*/groups*']) {
    await tell(backend, 'faults', {path, method: 'GET', status: 503, times: 3})
  }
  await page.goto('/')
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
  await signedIn(page, backend)
  await page.goto('/', {waitUntil: 'commit'})
  await expect.poll(configurations, {intervals: [5]}).toBe(1)
  await tell(backend, 'faults', {
    path: '/api/v3/configuration/*',
    body: '<html>Bad gateway</html>',
    status: 502,
    times: 0,
  })
  await expect.poll(configurations).toBeGreaterThan(1)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText('Temporarily Unable to Load')).toBeHidden()
})
