/*
 * Runs axe-core on one screen after another, for a visitor, a golf player and a fantasy player.
 * Each journey moves by the names and roles of buttons and tabs, so a control without them already
 * stops it. `expectOpenToAll` judges the screen on show and notes what it finds under the given
 * name, while the journey goes on to the next.
 */
import type {Page} from '@playwright/test'
import type {AxeResults, RunOptions} from 'axe-core'
import {openFantasy, pickTwo} from './fantasy'
import {expect, openSignedIn, press, test, type} from './journey'

/**
 * The path of the library's built script, which is put into the page itself because it has to read
 * the live document.
 */
const axe = require.resolve('axe-core/axe.min.js')

/**
 * A name matches in part, so `More` also finds `More Games`. `last()` settles on one where a click
 * would otherwise fail.
 */
const openTab = (page: Page, name: string) =>
  page.getByRole('tab', {name}).last().click()

/** The colours are the brand's own; their contrasts aren't judged here. */
const options: RunOptions = {
  resultTypes: ['violations'],
  rules: {'color-contrast': {enabled: false}},
}

/** Nothing on the screen keeps somebody out who hears it or uses keys. */
async function expectOpenToAll(page: Page, screen: string): Promise<void> {
  // What slides or fades in is judged once it is there.
  await page.waitForTimeout(600)
  // Added at each call, since a newly loaded document has lost the script.
  await page.addScriptTag({path: axe})
  // The function runs in the page and sees nothing of this module, so the options are handed over
  // as an argument.
  const {violations} = await page.evaluate(
    given =>
      (
        globalThis as unknown as {
          axe: {run(options: RunOptions): Promise<AxeResults>}
        }
      ).axe.run(given),
    options,
  )
  // Lesser findings are passed over. Each element gets a line of its own, such as `button-name:
  // <button>`.
  const grave = violations
    .filter(({impact}) => impact === 'critical' || impact === 'serious')
    .flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`))
  // A `div` without a role may stop the Tab key only if it can scroll. With `overflowY` at
  // `visible` it can't, so keyboard users would halt there for nothing.
  const stops = await page
    .locator('div[tabindex="0"]:not([role])')
    .evaluateAll(all =>
      all
        .filter(stop => getComputedStyle(stop).overflowY === 'visible')
        .map(({outerHTML}) => `nothing to press or to scroll: ${outerHTML}`),
    )
  // A soft check fails the test but lets it run on, so one run tells about all its screens.
  expect.soft([...grave, ...stops], screen).toEqual([])
}

test('whoever comes in finds the way by ear and by keys', async ({page}) => {
  await page.goto('/')
  await page.getByText('Already have a').waitFor()
  await expectOpenToAll(page, 'welcome')
  await page.getByText('Already have a').click()
  await press(page, 'EMAIL')
  await expectOpenToAll(page, 'log-in')
})

test('so does who plays golf', async ({page}) => {
  await openSignedIn(page)
  await page.getByRole('button', {name: 'Profile'}).waitFor()
  await expectOpenToAll(page, 'home')
  await page.getByRole('button', {name: 'Information'}).first().click()
  await expect(page.getByRole('dialog', {name: 'Information'})).toBeVisible()
  await page.getByRole('button', {name: 'Close'}).first().click()

  await openTab(page, 'Play')
  await expectOpenToAll(page, 'play')
  await press(page, 'WINNER')
  await page
    .getByRole('button', {name: /PICK NOW/})
    .first()
    .click()
  await page
    .getByRole('button', {name: /To Win/})
    .first()
    .click()
  await expectOpenToAll(page, 'a wager')
  await press(page, 'SUBMIT')
  await expect(
    page.getByRole('dialog', {name: 'Your pick is in!'}),
  ).toBeVisible()
  await expectOpenToAll(page, 'its outcome')
  await press(page, 'OK')

  for (const tab of ['Rewards', 'Picks', 'Leaderboard']) {
    await openTab(page, tab)
    await expectOpenToAll(page, tab)
  }
  await press(page, 'Profile')
  await expectOpenToAll(page, 'profile')

  // Loads the app anew at this address instead of pressing through to it, which also leaves the
  // profile behind.
  await page.goto('/createLeague')
  await type(page.getByLabel('Enter League Name'), 'Open Cup')
  await press(page, 'Continue')
  await press(page, '6 Players')
  await page.getByRole('button', {name: /^Full Season/}).click()
  await expectOpenToAll(page, 'the schedule of a new league')
})

test('so does who plays fantasy', async ({page}) => {
  await openFantasy(page)
  await pickTwo(page)
  await expectOpenToAll(page, 'picks')
  await page
    .getByRole('button', {name: 'Alternate projections'})
    .first()
    .click()
  await expectOpenToAll(page, 'other lines')
  await press(page, 'Close')
  await page.getByText('View Entry').click()
  await expectOpenToAll(page, 'the review')
  await press(page, 'Close')

  for (const tab of ['More Games', 'Entries', 'Recent Wins', 'More']) {
    await openTab(page, tab)
    await expectOpenToAll(page, tab)
  }
  await press(page, 'Transaction History')
  await expectOpenToAll(page, 'transactions')
  await press(page, 'Back')
  await press(page, 'DEPOSIT')
  await page.getByText('SELECT DEPOSIT METHOD').waitFor()
  await expectOpenToAll(page, 'deposits')
  await press(page, 'Back')

  await openTab(page, 'More Games')
  await press(page, 'Corvana')
  await press(page, 'CLOSE')
  await expectOpenToAll(page, 'a squad')
})
