/*
 * Checks that the controls a player needs stay within the visible part of the screen when it is
 * low, narrow or turned while the app is open. The tests change the viewport and measure how much
 * of a button can be seen; being in the document isn't enough. The longer journey goes through
 * three kinds of entry and looks at the picks and the next button in each.
 */
import type {Locator, Page} from '@playwright/test'
import {choice, openFantasy} from './fantasy'
import {expect, openSignedIn, press, test} from './journey'

// Wide and low, like a phone on its side. It holds for each test here until the test sets another
// size.
test.use({viewport: {width: 844, height: 390}})

/**
 * Looks at the last match when several parts have the name, and lets a hundredth of it be out of
 * view.
 */
const inSight = (part: Locator) =>
  expect(part.last()).toBeInViewport({ratio: 0.99})

/** The list draws its rows as they come near. */
async function pick(page: Page): Promise<void> {
  await choice(page, 'Marcus Delaney OVER 27.5 Points').click()
  const last = choice(page, 'Andre Whitlock UNDER 24.5 Points')
  // The wheel scrolls what is under the mouse, so the mouse first goes over the list: 422 is half
  // of the width of 844.
  await page.mouse.move(422, 250)
  // Each try scrolls by 100 pixels and gives the row 50 ms to be drawn. Being attached is enough,
  // as the click below scrolls to the row itself.
  await expect(async () => {
    await page.mouse.wheel(0, 100)
    await expect(last).toBeAttached({timeout: 50})
  }).toPass({intervals: [50]})
  await last.click()
}

test('a phone that is turned, or a window made narrow, still shows all', async ({
  page,
}) => {
  await openFantasy(page)
  for (const viewport of [
    {width: 390, height: 844},
    {width: 320, height: 568},
  ]) {
    await page.setViewportSize(viewport)
    await inSight(page.getByRole('button', {name: 'DEPOSIT'}))
    await inSight(choice(page, 'Trey Bannister UNDER'))
  }
})

test('on a phone turned sideways, the picks stay in sight beside their price', async ({
  page,
}) => {
  await openFantasy(page)
  await pick(page)
  await page.getByText('View Entry').click()
  const remove = page.getByRole('button', {name: 'Remove pick'}).first()
  await inSight(remove)
  await inSight(page.getByRole('button', {name: 'PLACE ENTRY'}))
  await press(page, 'Close')

  await page.getByRole('tab', {name: 'More Games'}).click()
  await press(page, 'Rondel')
  await pick(page)
  await inSight(remove)
  await inSight(page.getByRole('button', {name: 'CHOOSE AMOUNT'}))
  await press(page, 'Close')
  await press(page, 'Back')

  await press(page, 'Corvana')
  await press(page, 'CLOSE')
  const player = (name: string) =>
    page.getByRole('button', {name: new RegExp(`${name}.* - `)})
  for (const name of ['Marcus Delaney', 'Theo Okafor', 'Andre Whitlock']) {
    await player(name).click()
  }
  await inSight(player('Andre Whitlock'))
  await press(page, 'CONTINUE')
  await expect(page.getByText('Review Entry')).toBeInViewport()
})

test('once a phone is turned, its pages still close and the stake goes where it is put', async ({
  page,
}) => {
  // Opened upright and turned only after the first screen is drawn, so the layout has to follow a
  // change of size.
  await page.setViewportSize({width: 390, height: 844})
  await openSignedIn(page)
  const info = page.getByRole('button', {name: 'Information'}).first()
  await info.waitFor()
  await page.setViewportSize({width: 844, height: 390})
  await info.click()
  const close = page.getByRole('button', {name: 'Close'}).first()
  await inSight(close)
  await close.click()

  await page.getByRole('tab', {name: 'Play'}).click()
  await press(page, 'WINNER')
  await page.getByRole('button', {name: 'PICK NOW'}).first().click()
  const choices = page.getByRole('button', {name: /To Win/})
  await choices.first().click()
  const stake = page.getByRole('slider')
  // In its middle.
  await stake.click()
  // The middle of the slider stands for $1,100. A slider that still reckoned with its upright
  // width would take the same press for another amount.
  await expect(stake).toHaveAttribute('aria-valuetext', '$1,100')
})
