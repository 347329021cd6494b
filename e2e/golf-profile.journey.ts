/*
 * Plays a signed-in player's visits to the profile: a closed league's results, a changed picture
 * and team name, and the request to close the account. Each journey changes or opens something on
 * one screen and then looks for its effect on another. Failures are brought about on purpose, by a
 * fault at the back-end or a route in the browser, and the same step is then tried again. Locators
 * often take the last match, because screens beneath the current one stay in the page.
 */
import type {Page} from '@playwright/test'
import {openFantasy} from './fantasy'
import {expect, openSignedIn, press, test, type} from './journey'

const AVATAR = 'assets/images/avatar_md.png'

const openProfile = (page: Page) => press(page, 'Profile')

/** The uppermost button on the card of a finished game. */
const seeResults = (page: Page, game: string) =>
  page
    .getByText(game, {exact: true})
    .last()
    .locator('../..')
    .getByRole('button', {name: 'SEE FULL RESULTS'})
    .click()

/** Notes what the app opens outside, in place of opening it. */
const noteOpened = (page: Page) =>
  page.addInitScript(() => {
    // An init script runs anew in each document, so the list starts empty after a reload. It has
    // to be registered before the page is opened.
    const opened: string[] = []
    Object.assign(window, {
      opened,
      // Returns nothing, so the app gets no window handle back. It keeps plain strings, since
      // `evaluate` must serialise the list to hand it over.
      open: (url: string) => void opened.push(String(url)),
    })
  })

const opened = (page: Page) =>
  page.evaluate(() => (window as unknown as {opened: string[]}).opened)

async function choosePicture(page: Page): Promise<void> {
  // Not awaited yet: the listener has to be in place before the press, or the chooser could open
  // unnoticed and the wait would time out.
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Change picture')
  await (await chooser).setFiles(AVATAR)
}

test('a finished league opens, and a running one is a press away', async ({
  page,
  request,
  backend,
}) => {
  const league = backend.backend.world.golf.groups.get('league-winter')
  // A launch leaves closed leagues out.
  if (league) league.status = 'closed'
  await openSignedIn(page)
  await openProfile(page)
  await press(page, 'PAST RESULTS')

  // The first try meets this 404 and ends in a message closed with OK; the second has to get
  // through to the standings.
  const data = {path: '/api/v2/groups/league-winter', status: 404}
  await request.post('/control/faults', {data})
  await seeResults(page, 'Winter Cup')
  await press(page, 'OK')
  await seeResults(page, 'Winter Cup')
  await expect(page.getByText('STANDINGS')).toBeVisible()

  await press(page, 'Winter Cup')
  await page.getByRole('radio', {name: 'Fairway Club'}).click()
  await expect(page.getByRole('button', {name: 'Fairway Club'})).toBeVisible()
  await press(page, 'Back')

  await seeResults(page, 'Pelto Royale')
  await page.getByRole('tab', {name: 'Leaderboard'}).last().click()
  await press(page, 'See Prize')
  await expect(page.getByText('Prize', {exact: true})).toBeVisible()
})

test('a new picture and team name show wherever the player does', async ({
  page,
}) => {
  await openSignedIn(page)
  await openProfile(page)
  // Just the first upload is cut off in the browser; `times: 1` lets the second one go on to the
  // server.
  await page.route('**/images/profile', route => route.abort(), {times: 1})
  await choosePicture(page)
  await expect(page.getByText('There was a problem uploading')).toBeVisible()
  await press(page, 'OK')
  await choosePicture(page)
  const picture = page.locator('img[src*="/profiles/"]')
  await expect(picture.last()).toBeVisible()

  await press(page, 'PAST RESULTS')
  await seeResults(page, 'Winter Cup')
  await press(page, 'Winter Cup')
  await page.getByRole('radio', {name: 'Fairway Club'}).click()
  await expect(picture.last()).toBeVisible()
  await press(page, 'Settings')
  await press(page, 'EDIT TEAM NAME')
  await type(page.getByLabel('Enter Team Name'), 'Eagle Eye')
  await press(page, 'Continue')
  await expect(page.getByLabel('Enter Team Name')).toBeHidden()
  await press(page, 'Back')
  // An open table of standings keeps its rows as they are.
  await page.getByRole('tab', {name: 'SCHEDULE'}).click()
  await page.getByRole('tab', {name: 'STANDINGS'}).click()
  await expect(page.getByText('Eagle Eye')).toBeVisible()
})

test('a new name from the fantasy section is in the e-mail that closes the account', async ({
  page,
}) => {
  await noteOpened(page)
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await press(page, 'Change Your Username')
  await type(page.getByRole('textbox', {name: 'YOUR USERNAME'}), 'EagleHunter')
  await press(page, 'SAVE & CLOSE')
  await page.getByRole('tab', {name: "Pick 'Em"}).click()
  await press(page, 'Back')
  await press(page, 'Yes')

  await openProfile(page)
  await press(page, 'Settings')
  await press(page, 'REQUEST ACCOUNT CLOSEOUT')
  await press(page, 'No')
  await expect(page.getByRole('dialog')).toBeHidden()

  await press(page, 'REQUEST ACCOUNT CLOSEOUT')
  await press(page, 'Yes')
  await press(page, 'Close Account')
  // Polled, as the address may reach the list a little after the press. The name saved in the
  // fantasy section has to stand in the subject.
  await expect
    .poll(() => opened(page))
    .toEqual([
      'mailto:support@pelto.test?subject=Close%20Out%20Pelto%20Account%20-%20EagleHunter&body=',
    ])
  await press(page, 'LOGOUT')
  await expect(page.getByText('Already have a')).toBeVisible()
})
