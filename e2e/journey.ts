import {
  test as base,
  expect,
  type Locator,
  type Page,
  type Route,
} from '@playwright/test'
import {startBackend} from '../local-backend/server'

type Backend = Awaited<ReturnType<typeof startBackend>>

/**
 * A journey opens the built app, served by a back-end of its worker's own that
 * starts each journey from the same world.
 */
export const test = base.extend<{backend: Backend}, {ownBackend: Backend}>({
  ownBackend: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
    async ({}, use) => {
      const backend = await startBackend({
        port: 0,
        webRoot: process.env.WEB_ROOT ?? 'dist/web',
      })
      await use(backend)
      await backend.close()
    },
    {scope: 'worker'},
  ],

  backend: async ({ownBackend}, use) => {
    await ownBackend.reset()
    await use(ownBackend)
  },

  baseURL: async ({backend}, use) => use(backend.url),
})

/** The uppermost button of that name: the screens below keep theirs. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).last().click()

/** Clicks into a field and types over what it holds, key by key, as a person does. */
export async function type(field: Locator, text: string) {
  await field.click()
  await expect(field).toBeFocused()
  await field.page().keyboard.press('ControlOrMeta+a')
  await field.page().keyboard.press('Delete')
  await field.page().keyboard.type(text)
}

/**
 * The app takes presses that follow each other within half a second for one, and a browser
 * whose history still follows the screens drops a reload. No player reads what came of a
 * press and goes on as fast as a journey does.
 */
export const takeAMoment = (page: Page) => page.waitForTimeout(600)

/** From the golf home screen, whose other games say PLAY NOW too. */
export const enterFantasy = (page: Page) =>
  page.getByRole('button', {name: 'PLAY NOW'}).first().click()

/** What the home screen would ask first. */
export const answered = {
  notification: {hasSeenNotificationScreen: true},
  location: {hasSeenLocationScreen: true, hasAllowedLocationAccess: true},
}

type Kept = {
  email?: string
  /** So long the session is good without being renewed. */
  accessSeconds?: number
  settings?: object
}

/** As an earlier version of the app has left the player: signed in, and asked before. */
export async function openSignedIn(
  page: Page,
  address = '/',
  {email = 'player@pelto.test', accessSeconds, settings = answered}: Kept = {},
) {
  const answer = await page.request.post('/control/session', {
    data: {email, accessSeconds},
  })
  const {accessToken, refreshToken} = await answer.json()
  await page.addInitScript(
    kept => {
      if (localStorage.length === 0) Object.assign(localStorage, kept)
    },
    {
      root: JSON.stringify({settings}),
      pelto_tarnel_first_launch_app: 'false',
      'pelto:royale:accessToken': accessToken,
      'pelto:royale:refreshToken': refreshToken,
    },
  )
  await page.goto(address)
}

/** From the welcome screen. */
export async function logIn(page: Page, email = 'player@pelto.test') {
  await page.getByText('Already have a').click()
  await press(page, 'EMAIL')
  await type(page.getByLabel('Enter Email'), email)
  await type(page.getByLabel('Password', {exact: true}), 'Birdie123!')
  await press(page, 'CONTINUE')
}

/** An outside vendor tells the app something, such as that a link has opened it. */
export const fire = (page: Page, event: string, payload: unknown) =>
  page.evaluate(
    ([name, content]) => {
      const {vendorDesk} = globalThis as unknown as {
        vendorDesk: {fire(event: string, payload: unknown): void}
      }
      vendorDesk.fire(name, content)
    },
    [event, payload] as const,
  )

/**
 * For `page.route`: the server does what is asked, and its answer is lost. Were the server to
 * break the line, the browser would send the request again by itself.
 */
export async function loseAnswer(route: Route) {
  await route.fetch()
  await route.abort()
}

/** What the app wants to hear of at this moment. */
export const followed = ({backend}: Backend) =>
  backend.streams.listening().flatMap(({interests}) => interests)

/** The prompts of the home screen are other journeys'. */
export const skipPrompts = ({backend}: Backend) =>
  backend.world.configuration.changes.push({
    defaults: {settings: {continuePlayModal: {isModalEnabled: false}}},
  })

/** As when the player changes to another app, and back. */
export const turnTo = (page: Page, visibilityState: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {
      value,
      configurable: true,
    })
    document.dispatchEvent(new Event('visibilitychange'))
  }, visibilityState)

export {expect}
