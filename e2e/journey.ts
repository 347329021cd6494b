import {
  type BrowserContext,
  test as base,
  expect,
  type Locator,
  type Page,
  type Route,
} from '@playwright/test'
import {makeInvite} from '../local-backend/accounts/invites'
import {MADE_TO_FAIL} from '../local-backend/control/Faults'
import type {VendorCall} from '../local-backend/control/vendorCalls'
import {startBackend} from '../local-backend/server'
import {seeds} from '../platform/testing/dice'

type Backend = Awaited<ReturnType<typeof startBackend>>

const MAY_REPORT = 'may report'

/** Errors with these words are no fault of the app: the journey brings them about. */
export const mayReport = (...words: string[]) =>
  test
    .info()
    .annotations.push(
      ...words.map(description => ({type: MAY_REPORT, description})),
    )

type Desk = {calls: VendorCall[]; fire(event: string, payload: unknown): void}

/** What the app has told its vendors, also in the last moments, which no server knows of yet. */
const callsOf = (page: Page) =>
  page
    .evaluate(() => (globalThis as {vendorDesk?: Desk}).vendorDesk?.calls)
    .then(calls => calls ?? [])
    .catch(() => [])

const textOf = ({message, stack = ''}: Pick<Error, 'message' | 'stack'>) =>
  stack.includes(message) ? stack : `${message}\n${stack}`

/**
 * A journey opens the built app, served by a back-end of its worker's own that
 * starts each journey from the same world. It fails when a page throws or the app reports
 * an error, unless the journey has said that it `mayReport` it.
 */
export const test = base.extend<
  {backend: Backend; errors: undefined},
  {ownBackend: Backend}
>({
  ownBackend: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the pattern
    async ({}, use) => {
      const backend = await startBackend({
        port: 0,
        webRoot: process.env.WEB_ROOT ?? 'dist/web',
      })
      await use(backend)
      backend.backend.faults.clear()
      await backend.close()
    },
    {scope: 'worker'},
  ],

  backend: async ({ownBackend}, use, {title}) => {
    ownBackend.reset()
    const {LATE_SCRIPTS: scripts = 0, LATE_ANSWERS: answers = 0} = process.env
    if (scripts || answers) {
      const [seed = 0] = seeds(1)
      const delays = {scripts: Number(scripts), answers: Number(answers), seed}
      console.info(`SEED=${seed} ${title}`)
      ownBackend.backend.lateness.set(delays)
    }
    await use(ownBackend)
  },

  baseURL: async ({backend}, use) => use(backend.url),

  errors: [
    async ({browser, context, backend}, use, {annotations}) => {
      const errors: Error[] = []
      const contexts: BrowserContext[] = []
      const follow = (one: BrowserContext) => {
        contexts.push(one)
        one.on('weberror', thrown => errors.push(thrown.error()))
      }
      follow(context)
      browser.on('context', follow)
      await use(undefined)
      browser.off('context', follow)

      const pages = contexts.flatMap(one => one.pages())
      const calls = [
        ...backend.backend.vendorCalls,
        ...(await Promise.all(pages.map(callsOf))).flat(),
      ]
      for (const {operation, details} of calls) {
        if (operation === 'recordError') errors.push(details as Error)
      }
      const expected = [
        {type: MAY_REPORT, description: MADE_TO_FAIL},
        ...annotations.filter(({type}) => type === MAY_REPORT),
      ]
      const others = [...new Set(errors.map(textOf))].filter(
        text =>
          !expected.some(({description = ''}) => text.includes(description)),
      )
      expect(others, 'errors that the journey hasn’t caused').toEqual([])
    },
    {auto: true},
  ],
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

/**
 * Two quick taps on one place, where the second hits what the first has brought up. The page's
 * time goes on only until that is there: on a busy machine a hand would come too late. The
 * journey installs the page's clock before it opens the app.
 */
export async function tapTwice(first: Locator, second = first): Promise<void> {
  const {clock} = first.page()
  await clock.pauseAt(await first.evaluate(() => Date.now() + 1000))
  await first.click()
  await expect(async () => {
    await clock.runFor(20)
    await expect(second).toBeInViewport({ratio: 1, timeout: 1})
  }).toPass({intervals: [0]})
  const hit = await second.elementHandle()
  await hit?.waitForElementState('stable')
  await hit?.click({force: true})
  await clock.resume()
}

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
      // A frame without an origin of its own may keep nothing.
      if (origin === 'null') return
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

/** Another player's invite into a league that still gathers players. */
export function inviteToLeague({backend}: Backend) {
  const league = [...backend.world.golf.groups.values()].find(
    ({status, registration}) =>
      status === 'registration' && registration.joinable,
  )
  const groupId = league?.id ?? ''
  const invite = makeInvite(backend, 'ace-1', {type: 'public', groupId})
  return {league, inviteId: invite._id}
}

/** An outside vendor tells the app something, such as that a link has opened it. */
export const fire = (page: Page, event: string, payload: unknown) =>
  page.evaluate(
    ([name, content]) => {
      const {vendorDesk} = globalThis as unknown as {vendorDesk: Desk}
      vendorDesk.fire(name, content)
    },
    [event, payload] as const,
  )

/**
 * For `page.route`: the server does what is asked, and its answer is lost. Were the server to
 * break the line, the browser would send the request again by itself.
 */
export async function loseAnswer(route: Route) {
  mayReport('Something went wrong')
  await route.fetch()
  await route.abort()
}

/** Nobody's entries in the tournaments are told until the returned function is called. */
export function holdEntries({backend}: Backend): () => void {
  const path = '/api/*/contests/*/entries/*'
  const releases = Array.from({length: 12}, () => backend.faults.hold({path}))
  return () => {
    for (const release of releases) release()
  }
}

/** What the app wants to hear of at this moment. */
export const followed = ({backend}: Backend) =>
  backend.streams.listening().flatMap(({interests}) => interests)

/** Until the app asks for nothing more there. */
export async function hasReadAll({backend}: Backend, path: string) {
  const reads = () => backend.requests.find({path})
  await expect(async () => {
    const before = reads().length
    await new Promise(resolve => setTimeout(resolve, 1500))
    expect(reads()).toHaveLength(before)
    expect(reads().filter(({status}) => !status)).toEqual([])
  }).toPass()
}

/** The prompts of the home screen are other journeys'. */
export const skipPrompts = ({backend}: Backend) =>
  backend.world.configuration.changes.push({
    defaults: {settings: {continuePlayModal: {isModalEnabled: false}}},
  })

/** As in a tunnel: what is asked for there gets lost. */
export async function goOffline(page: Page): Promise<void> {
  mayReport(
    'Network Error',
    'Failed to fetch',
    'Something went wrong',
    'be loaded',
  )
  await page.context().setOffline(true)
}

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
