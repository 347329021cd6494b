/*
 * Checks what popups over the fantasy lobby do: which links in their text may open, what is shown
 * when a mail link fails, and how often a double press acts. Two tests rewrite the question asked
 * on leaving, and have to do so before the page loads its texts.
 */
import type {Page} from '@playwright/test'
import {enterFantasy, expect, openSignedIn, press, test} from './journey'

async function openFantasy(page: Page) {
  await openSignedIn(page)
  await enterFantasy(page)
  await page.getByRole('tab', {name: "Pick 'Em"}).click()
}

const popup = (page: Page) => page.getByTestId('popup')

/** The server's texts, with the question before leaving said in other words. */
const askWith = (page: Page, message: string) =>
  page.route(/\/en\/[^/]+\.json/, async route => {
    const answer = await route.fetch()
    const texts = await answer.json()
    // Text files without this entry pass through with their texts unchanged.
    if (texts.lobby?.exitApp) texts.lobby.exitApp.message = message
    await route.fulfill({response: answer, json: texts})
  })

test('a text’s links lead to web pages and nowhere else', async ({
  page,
  baseURL,
  context,
}) => {
  await askWith(
    page,
    [
      '@@javascript:alert(1);external;Free money@@',
      '@@javascript:alert(1);internal;Free picks@@',
      '@@data:text/html,stolen;internal;Free spins@@',
      `@@${baseURL}/pages/terms;internal;Terms@@`,
    ].join(' '),
  )
  // Playwright closes dialogs by itself only as long as nobody listens; with a listener each has
  // to be dismissed, or the page would hang. An alert run by a link would be recorded here.
  const dialogs: string[] = []
  page.on('dialog', dialog => {
    dialogs.push(dialog.message())
    return dialog.dismiss()
  })
  await openFantasy(page)
  await press(page, 'Back')

  const link = (name: string) => popup(page).getByRole('link', {name})
  for (const name of ['Free money', 'Free picks', 'Free spins']) {
    await link(name).click()
  }
  await link('Terms').click()
  await press(page, 'No')
  await expect(popup(page)).toBeHidden()

  // Had another one opened, it would have been the first.
  await expect(page.locator('iframe')).toHaveCount(1)
  await expect(
    page.frameLocator('iframe').getByRole('heading', {name: 'Terms of Use'}),
  ).toBeVisible()
  await press(page, 'Close')
  await expect(page.locator('iframe')).toHaveCount(0)
  // A link opened in a tab of its own would count as a second page.
  expect(context.pages()).toHaveLength(1)
  expect(dialogs).toEqual([])
})

test('a banner tells what the phone can’t open, and leaves by itself', async ({
  page,
}) => {
  await askWith(page, 'Ask help@pelto.test first.')
  // Put in before the app's own code runs, so the mail link meets the failing version.
  await page.addInitScript(() => {
    window.open = () => {
      throw new Error('no mail app')
    }
  })
  await openFantasy(page)
  await press(page, 'Back')
  await popup(page).getByRole('link', {name: 'help@pelto.test'}).click()

  const banner = page.getByText('Support can be reached at')
  await expect(banner).toBeInViewport()
  await press(page, 'No')
  await expect(banner).toBeHidden()
})

test('a double press runs a popup’s action once', async ({page}) => {
  await page.addInitScript(() => {
    // Kept on the window so the test can read them back; each write leaves an entry here instead
    // of going to the real clipboard.
    const copies: string[] = []
    Object.assign(window, {copies})
    navigator.clipboard.writeText = async text => {
      copies.push(text)
    }
  })
  await openFantasy(page)
  const logo = page.locator('svg[viewBox="0 0 82 43"]:visible').last()
  // Five clicks and then a long hold bring up the popup, so the mouse button is released only once
  // it shows.
  for (let tap = 0; tap < 5; tap++) await logo.click()
  await logo.hover()
  await page.mouse.down()
  await expect(popup(page)).toBeVisible()
  await page.mouse.up()

  await popup(page).getByRole('button', {name: 'Copy'}).dblclick()
  await expect(popup(page)).toBeHidden()
  const copies = await page.evaluate(
    () => (window as unknown as {copies: string[]}).copies,
  )
  expect(copies).toEqual([expect.stringContaining('Device Id')])
})
