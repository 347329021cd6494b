/*
 * Plays three journeys at a desktop width with touch switched off, so everything is done by mouse.
 * The first two pull a row sideways through `drag`, and the first also turns the wheel. The third
 * holds back a server answer to compare a list before and during a second reading.
 */
import type {Locator, Page} from '@playwright/test'
import {openFantasy} from './fantasy'
import {answered, expect, openSignedIn, test} from './journey'

test.use({viewport: {width: 1280, height: 800}, hasTouch: false})

/**
 * The pull starts at the middle of `from`, where the hover leaves the pointer. A negative `way`
 * pulls to the left.
 */
async function drag(page: Page, from: Locator, way: number): Promise<void> {
  await from.hover()
  await page.mouse.down()
  // Read after the hover, which may have scrolled the button into view.
  const box = await from.boundingBox()
  const [x = 0, y = 0] = box
    ? [box.x + box.width / 2, box.y + box.height / 2]
    : []
  // Five moves instead of one jump. A middle at x 250 and a `way` of -120 end at 130.
  await page.mouse.move(x + way, y, {steps: 5})
  await page.mouse.up()
}

test('rows of cards are turned by dragging and by their dots, and the wheel works beside the column', async ({
  page,
}) => {
  await openSignedIn(page)
  const first = page.getByText('Moving Day Trifecta')
  const second = page.getByText('Sunday Trifecta')
  // By a button, which must not take the end of the way for a press.
  await drag(page, page.getByRole('button', {name: 'EDIT PICKS'}), -120)
  await expect(second).toBeInViewport({ratio: 1})
  await expect(first).not.toBeInViewport()
  const dots = page.getByRole('button', {name: 'Card 1 of 3'})
  await expect(dots).toHaveCount(2)
  await dots.first().click()
  await expect(first).toBeInViewport({ratio: 1})

  await expect(dots.last()).not.toBeInViewport()
  // The wheel acts where the pointer is, here near the left edge.
  await page.mouse.move(50, 400)
  await page.mouse.wheel(0, 600)
  await expect(dots.last()).toBeInViewport()
})

test('the columns of the standings are reached', async ({page}) => {
  const redirect = {redirect: 'LeagueHome'}
  await openSignedIn(page, '/', {settings: {...answered, redirect}})
  const score = page.getByRole('button', {name: 'Score', exact: true})
  await expect(score).not.toBeInViewport()
  await drag(page, page.getByRole('button', {name: 'W/L/T'}), -400)
  await expect(score).toBeInViewport()
})

test('a list that is read again leaves its rows under the pointer', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  const entries = page.getByRole('tab', {name: /Entries/}).last()
  await entries.click()
  const row = page.getByText('3 Picks (5.73x)')
  await expect(row).toBeVisible()
  const reading = page.getByRole('progressbar').filter({visible: true})
  await expect(reading).toHaveCount(0)
  const place = await row.boundingBox()
  await page.getByRole('tab', {name: "Pick 'Em"}).click()
  const path = '/api/v1/entries/user/*/live'
  // Held before the click, so that this reading can't finish before the row is measured.
  const answer = backend.backend.faults.hold({path})
  await entries.click()
  await expect(reading).toHaveCount(1)
  expect(await row.boundingBox()).toEqual(place)
  answer()
  await expect(reading).toHaveCount(0)
})
