import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {expect, logIn, test, turnTo} from './journey'

const followed = ({backend}: RunningBackend) =>
  backend.streams.listening().flatMap(({interests}) => interests)

/** Until the app hears what happens in the tournament that is on. */
async function logInAndListen(page: Page, backend: RunningBackend) {
  await logIn(page)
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
  await request.post('/control/golf/live-question')
  await expect(banner(page)).toBeHidden()

  await turnTo(page, 'visible')
  await expect(banner(page)).toBeInViewport({ratio: 1})
  await expect.poll(() => followed(backend)).toContain('golf-6')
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
  for (const streams of [4, 6]) {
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
