/*
 * Tests the ways from the home screen into play: reserving or entering a royale, a zip code in
 * place of a location, links from outside, and the offers on the Rewards tab. Where the first
 * screen depends on the backend's world, that is prepared before signing in. Several tests turn on
 * timing, so answers are held back or made to fail at a chosen moment, and the page is checked
 * before and after.
 */
import type {Page} from '@playwright/test'
import {enterRoyale} from '../local-backend/golf/wagers/entries'
import type {RunningBackend} from '../local-backend/server'
import {
  answered,
  expect,
  fire,
  holdEntries,
  mayReport,
  openSignedIn,
  press,
  skipPrompts,
  test,
  type,
} from './journey'

const home = (page: Page) => page.getByRole('tab', {name: 'Home'})

/** The home card of that name. */
const card = (page: Page, name: string) =>
  page.getByText(name, {exact: true}).locator('../..')

/**
 * Reads what the app keeps in the browser's storage. With nothing stored it gives undefined
 * instead of failing to parse.
 */
const savedSettings = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('root') ?? '{}').settings)

test('a place in a royale is reserved, also after a refusal and with a lost answer', async ({
  page,
  request,
}) => {
  await openSignedIn(page)
  const royale = card(page, 'Weekend Royale')
  await expect(royale.getByLabel('0 players')).toBeVisible()
  // The header's, and one in each row of cards.
  const sponsors = page.getByRole('link', {name: 'Sponsor'})
  await expect(sponsors.filter({visible: true})).toHaveCount(3)

  // This refusal comes before a place is taken, so the same button can be pressed again.
  const operationName = 'registerForPeltoRoyaleGroups'
  const data = {operationName, status: 400, code: 'contest.17'}
  await request.post('/control/faults', {data})
  await royale.getByRole('button', {name: 'RESERVE NOW'}).click()
  await expect(page.getByText('No more registrations allowed.')).toBeVisible()
  await press(page, 'OK')

  // Here the place is taken and just the answer is lost. The app must still find out that the
  // player is in, and the count goes from 0 to 1, not further.
  const lost = {operationName, status: 502, afterWork: true}
  await request.post('/control/faults', {data: lost})
  await royale.getByRole('button', {name: 'RESERVE NOW'}).click()
  await expect(page.getByRole('dialog', {name: "You're in!"})).toBeVisible()
  await press(page, 'OK')
  await expect(royale.getByRole('button', {name: 'RESERVED'})).toBeVisible()
  await expect(royale.getByLabel('1 player')).toBeVisible()
})

/**
 * Puts the player back to before the royale by deleting the entry from the live world. Removing
 * the current item while looping over a Map is allowed and skips none of the rest.
 */
function leaveRoyale({backend}: RunningBackend, groupId: string): void {
  const {entries} = backend.world.golf
  for (const {id, userId, groupIds} of entries.values()) {
    if (userId === 'player-1' && groupIds.includes(groupId)) entries.delete(id)
  }
}

test('who plays only a royale, and has little left there, reads just that', async ({
  page,
  backend,
}) => {
  skipPrompts(backend)
  const {golf} = backend.backend.world
  const contest = golf.contests.get('golf-6')!
  const question = [...contest.questions.values()].findLast(
    ({label}) => label === 'singleRoundMatchups',
  )!
  // Amounts are in cents: of the $1,000 a royale starts with, 95,000 is $950, which leaves the $50
  // expected at the end.
  enterRoyale(golf, contest, 'ace-28', 'royale-6-1').wagers.push({
    id: 'most of it',
    questionId: question.id,
    choiceId: question.choices[0]!.id,
    amountRisked: 95_000,
    odds: {num: 1, denom: 1},
    placedAt: new Date(),
    placedAfterPass: 0,
  })
  // Held from before the first load, so the app runs for a while without knowing what was entered.
  // That has to look like loading, neither like having nothing to play nor like the full $1,000.
  const tellEntries = holdEntries(backend)
  await openSignedIn(page, '/', {email: 'ace28@pelto.test'})
  const royale = card(page, 'Pelto Royale')
  await expect(royale).toBeVisible()
  await page.getByRole('tab', {name: 'Play'}).click()
  await expect(page.getByLabel('Loading').last()).toBeVisible()
  await expect(page.getByText('Check the Home tab')).toBeHidden()

  await page.getByRole('tab', {name: 'Home'}).click()
  await royale.getByRole('button', {name: 'PLAY NOW'}).click()
  await expect(page.getByText('Balance:')).toBeVisible()
  await expect(page.getByText('$1,000', {exact: true})).toBeHidden()
  tellEntries()
  await expect(page.getByText('$50', {exact: true})).toBeVisible()
})

test('whoever has made trifecta picks is led to the royale, once', async ({
  page,
  backend,
}) => {
  leaveRoyale(backend, 'royale-6-1')
  await openSignedIn(page)
  await expect(page.getByText('Your Trifecta Picks are in!')).toBeVisible()
  await press(page, 'PLAY NOW')
  await expect(page.getByRole('tab', {name: 'Play'})).toHaveAttribute(
    'aria-selected',
    'true',
  )
  await expect
    .poll(async () => (await savedSettings(page)).continuePlay?.groupId)
    .toBe('royale-6-1')

  await page.reload()
  await page.getByRole('tab', {name: 'Home'}).click()
  await expect(card(page, 'Pelto Royale')).toBeVisible()
  // A check for something hidden passes at once, so the prompt first gets a second to turn up.
  await page.waitForTimeout(1000)
  await expect(page.getByText('Your Trifecta Picks are in!')).toBeHidden()
})

test('who goes elsewhere while a royale is being entered isn’t called back', async ({
  page,
  backend,
}) => {
  leaveRoyale(backend, 'royale-6-1')
  skipPrompts(backend)
  await openSignedIn(page)
  const operationName = 'registerForPeltoRoyaleGroups'
  // The hold and the wait for the response are both set before the press, or the request could
  // slip past them. The half second after the answer leaves the app time to jump back if it were
  // going to.
  const answer = backend.backend.faults.hold({operationName})
  const entered = page.waitForResponse(
    response =>
      response.request().postDataJSON()?.operationName === operationName,
  )
  await card(page, 'Pelto Royale')
    .getByRole('button', {name: 'PLAY NOW'})
    .click()
  const picks = page.getByRole('tab', {name: 'Picks'})
  await picks.click()
  answer()
  await entered
  await page.waitForTimeout(500)
  await expect(picks).toHaveAttribute('aria-selected', 'true')
})

test('who keeps the location private gives a zip code instead', async ({
  page,
  backend,
}) => {
  // Changes just the location among the settled answers, so what remains is the question of the
  // zip code.
  const location = {...answered.location, hasAllowedLocationAccess: false}
  await openSignedIn(page, '/', {settings: {...answered, location}})
  const input = page.getByLabel('Zip Code', {exact: true})
  await expect(input).toBeVisible()
  // The live game's clock doesn't wait for the answer.
  const url = 'vaskpelto://elimination-game/contest-mirell'
  await fire(page, 'links.url', {url})
  await expect(input).toBeHidden()
  await page.goBack()
  // Four digits are too few and leave the button disabled; the fifth makes 90210, which can be
  // sent.
  await type(input, '9021')
  await expect(page.getByRole('button', {name: 'SUBMIT'})).toBeDisabled()
  await type(input, '90210')
  await press(page, 'SUBMIT')
  await expect(input).toBeHidden()
  const {accounts} = backend.backend.world.accounts
  await expect
    .poll(() => accounts.get('player-1')?.details.onboarding)
    .toMatchObject({zipCode: '90210'})
})

test('links lead on while somebody plays, also for who hasn’t been home', async ({
  page,
  backend,
}) => {
  // The link is encoded into the first address, so play opens before the home screen has been
  // visited.
  await openSignedIn(
    page,
    `/?${new URLSearchParams({link: 'vaskpelto://play'})}`,
  )
  await expect(page.getByRole('button', {name: 'WINNER'})).toBeVisible()
  const {invites} = backend.backend.world.accounts
  const [invite] = [...invites.values()].filter(({groupId}) => groupId)
  const params = {data: {inviteId: invite?._id}}
  await fire(page, 'branch.link', {error: null, params})
  await expect(page.getByRole('dialog')).toBeVisible()
  await press(page, 'OK')
  await expect(home(page)).toBeVisible()

  // Adds one answer to those the page already has; replacing the whole object would drop the
  // others. The link fired next names no screen of the app, and the destination stands in this
  // answer.
  await page.evaluate(() => {
    const {vendorDesk} = globalThis as unknown as {
      vendorDesk: {answers?: Record<string, unknown>}
    }
    const destination = 'vaskpelto://dfsLobby'
    vendorDesk.answers = {
      ...vendorDesk.answers,
      'kochava.deeplink': {destination},
    }
  })
  await fire(page, 'links.url', {url: 'https://ads.test/summer'})
  await expect(home(page)).toBeHidden()
})

test('offers that couldn’t be read are there when the player comes back to them', async ({
  page,
  backend,
}) => {
  mayReport('status 503')
  const {faults} = backend.backend
  await openSignedIn(page)
  // The fault lasts until it is cleared, so a repeated reading meets it too.
  faults.add({operationName: 'rewardPlacements', status: 503, times: 0})
  await page.getByRole('tab', {name: 'Rewards'}).click()
  await expect(page.getByText('could not be loaded')).toBeVisible()
  await home(page).click()
  // Until the tab that was left rests.
  await page.waitForTimeout(1500)
  faults.clear()
  await page.getByRole('tab', {name: 'Rewards'}).click()
  await expect(page.getByText('Rewards & Offers')).toBeVisible()
})
