/*
 * Checks how the running app keeps up with the server: live questions, a change of tournament and
 * a forced update. Most journeys first wait until the back-end sees the app listening, then change
 * the world through the `/control` addresses and look for the effect on the screen. Turning the
 * page hidden makes the app stop listening, so what happens meanwhile has to be caught up on
 * return. The order matters: an event sent before the app listens, or before it has stopped, would
 * test something else.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {openFantasy} from './fantasy'
import {
  enterFantasy,
  expect,
  followed,
  goOffline,
  hasReadAll,
  mayReport,
  openSignedIn,
  press,
  test,
  turnTo,
} from './journey'

/** Until the app hears what happens in the tournament that is on. */
async function logInAndListen(page: Page, backend: RunningBackend) {
  // Listening starts some time after the page has loaded, so the list is polled. An event fired
  // earlier could go out with nobody there to hear it.
  await openSignedIn(page)
  await expect.poll(() => followed(backend)).toContain('golf-6')
}

const banner = (page: Page) => page.getByText('New Question Available')

test('a live question is announced until it is answered', async ({
  page,
  backend,
  request,
}) => {
  await logInAndListen(page, backend)
  await expect(banner(page)).toBeHidden()
  const opened = await request.post('/control/golf/live-question')
  await expect(banner(page)).toBeInViewport({ratio: 1})
  // The browser moves it by itself: a script would run at every frame.
  const button = page.getByText('CHECK IT OUT').locator('..')
  // `getAnimations` lists CSS and Web Animations. A motion that a script drives by setting styles
  // would leave the count at 0.
  expect(await button.evaluate(it => it.getAnimations().length)).toBe(1)

  // Where it is answered, it would only be in the way.
  await page.getByRole('tab', {name: 'Play'}).click()
  await expect(banner(page)).toBeHidden()
  await page.getByRole('tab', {name: 'Rewards'}).click()
  await expect(banner(page)).toBeVisible()

  const {questionId} = await opened.json()
  await request.post('/control/golf/answer-question', {data: {questionId}})
  await expect(banner(page)).toBeHidden()
})

test('in the background the app rests, and on return it catches up', async ({
  page,
  backend,
  request,
}) => {
  await logInAndListen(page, backend)
  await turnTo(page, 'hidden')
  await expect.poll(() => followed(backend)).toEqual([])
  // What the start still reads would tell of the question, too.
  await hasReadAll(backend, '*/graphql')
  await request.post('/control/golf/live-question')
  // `toBeHidden` passes at once if there is no banner yet, so the app first gets time to read and
  // show something it shouldn't.
  await hasReadAll(backend, '*/graphql')
  await expect(banner(page)).toBeHidden()

  await turnTo(page, 'visible')
  await expect(banner(page)).toBeInViewport({ratio: 1})
  await expect.poll(() => followed(backend)).toContain('golf-6')
})

test('a question that was answered during a short look away takes no more picks', async ({
  page,
  backend,
  request,
}) => {
  // The 503 answers below may be reported as errors, which would otherwise fail the journey at its
  // end.
  mayReport('status 503')
  await logInAndListen(page, backend)
  const opened = await request.post('/control/golf/live-question')
  await page.getByRole('tab', {name: 'Play'}).click()
  const question = page.getByText('Does the leader make this putt?')
  await expect(question).toBeVisible()

  await turnTo(page, 'hidden')
  // The app must have stopped listening before the question is answered, or it would hear of the
  // answer directly and have nothing to catch up on.
  await expect.poll(() => followed(backend)).toEqual([])
  const {questionId} = await opened.json()
  await request.post('/control/golf/answer-question', {data: {questionId}})
  // A server in trouble hasn't said that all is as before.
  const trouble = {operationName: 'GetQuestions', status: 503, times: 3}
  await request.post('/control/faults', {data: trouble})
  await turnTo(page, 'visible')
  await expect(question).toBeHidden()
})

test('next week’s tournament comes with the connection, and nobody is sent home', async ({
  page,
  backend,
  request,
}) => {
  await logInAndListen(page, backend)
  const rewards = page.getByRole('tab', {name: 'Rewards'})
  await rewards.click()
  await turnTo(page, 'hidden')
  await goOffline(page)
  // `request` has a connection apart from the page's, so this reaches the back-end although the
  // browser context is offline.
  await request.post('/control/golf/close-contest')
  await turnTo(page, 'visible')
  // Visible but without a connection for four seconds, so what the app tries on its return fails.
  // It still has to find `golf-7` when the line is back.
  await page.waitForTimeout(4000)
  await page.context().setOffline(false)
  await expect.poll(() => followed(backend)).toContain('golf-7')
  await expect(rewards).toHaveAttribute('aria-selected', 'true')
})

test('a clock that is two hours fast hides no question and renews no session again and again', async ({
  page,
  backend,
  request,
}) => {
  // The page's clock runs 2 × 3,600,000 ms, that is 7,200,000 ms, ahead of the back-end's. It is
  // installed before the app opens, so the first look at the session's age already sees the wrong
  // time.
  await page.clock.install({time: Date.now() + 2 * 3_600_000})
  await logInAndListen(page, backend)
  await request.post('/control/golf/live-question')
  await expect(banner(page)).toBeInViewport({ratio: 1})
  await turnTo(page, 'hidden')
  await turnTo(page, 'visible')
  await expect.poll(() => followed(backend)).toContain('golf-6')
  await hasReadAll(backend, '/api/*')
  const sessions = backend.backend.requests.find({path: '/api/v1/sessions'})
  // One renewal is accepted. Coming back to the page must not add a second, and the wait above
  // lets a late one arrive before the count.
  expect(sessions).toHaveLength(1)
})

test('a forced update reaches a running app, wherever the player is', async ({
  page,
  backend,
  request,
}) => {
  await logInAndListen(page, backend)
  await enterFantasy(page)
  await expect(page.getByRole('tab', {name: "Pick 'Em"})).toBeVisible()
  await turnTo(page, 'hidden')
  await request.post('/control/scenario', {data: {name: 'tooOldBuild'}})
  await turnTo(page, 'visible')
  await expect(page.getByText('UPDATE REQUIRED')).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('a forced update lets a payment come to its end', async ({
  page,
  request,
}) => {
  await openFantasy(page)
  await press(page, 'DEPOSIT')
  await press(page, 'PayPal')
  const approve = page
    .frameLocator('iframe')
    .getByRole('link', {name: 'Approve'})
  await approve.waitFor()
  await turnTo(page, 'hidden')
  await request.post('/control/scenario', {data: {name: 'tooOldBuild'}})
  await turnTo(page, 'visible')
  // Gives the app time to learn of the update while the payment is open. The frame must still be
  // there to be approved.
  await page.waitForTimeout(2000)
  await approve.click()
  await expect(page.getByText('successfully deposited')).toBeVisible()
  await expect(page.getByText('UPDATE REQUIRED')).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('windows side by side all hear what happens, and none keeps another waiting', async ({
  page,
  context,
  backend,
  request,
}) => {
  await logInAndListen(page, backend)
  const windows = [page]
  const open = () => backend.backend.streams.listening().length
  await expect.poll(open).toBe(2)
  // Each window holds two streams, so three windows make six. Over HTTP/1.1 browsers commonly
  // allow six connections to one host, which would leave none for reading the question.
  for (const streams of [4, 6]) {
    // The new window needs no log-in of its own: pages of one context share the local storage that
    // holds the tokens.
    const next = await context.newPage()
    await next.goto('/')
    await expect.poll(open).toBe(streams)
    windows.push(next)
  }
  // Each window reads the question before it announces it.
  await request.post('/control/golf/live-question')
  for (const window of windows) {
    await expect(banner(window)).toBeInViewport({ratio: 1})
  }
})
