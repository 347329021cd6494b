/*
 * These tests follow entries from the picks to the result, and check that a lost answer, a double
 * tap or a reload neither loses picks nor books them twice. The backend's control route moves the
 * games on through play, and its faults refuse or drop chosen requests. What the screen says is
 * compared with newEntries, the entries that the backend has booked. A fault is set just before
 * the action it should hit, since one with a count of 1 is used up by the first matching request.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf, newEntries, openFantasy} from './fantasy'
import {
  enterFantasy,
  expect,
  fire,
  hasReadAll,
  mayReport,
  press,
  takeAMoment,
  test,
  turnTo,
  type,
} from './journey'

/**
 * The request goes straight to the backend, past the app, which has to learn of the change by
 * itself.
 */
const play = (page: Page, name: string) =>
  page.request.post('/control/scenario', {data: {name}})

const openTab = (page: Page, name: string) =>
  page.getByRole('tab', {name}).click()

async function openContest(page: Page, name: string) {
  await openTab(page, 'More Games')
  await press(page, name)
}

/** As a message about a finished entry does. */
const followLink = (page: Page, entry: {id: string; contest: {_id: string}}) =>
  fire(page, 'branch.link', {
    error: null,
    params: {
      $deeplink_path: 'pastEntries',
      '+clicked_branch_link': true,
      entryId: entry.id,
      contestId: entry.contest._id,
    },
  })

/**
 * Throws when there is no entry and also when there are two, so a double tap or a repeated request
 * that books twice is caught here.
 */
const onlyEntry = (backend: RunningBackend) => {
  const [entry, ...others] = newEntries(backend)
  if (!entry || others.length > 0) throw new Error('Not entered once')
  return entry
}

test('an entry goes from open to won before the player’s eyes', async ({
  page,
}) => {
  await openFantasy(page)
  const tab = page.getByRole('tab', {name: /Entries/}).last()
  await expect(tab).toContainText('2')
  await tab.click()
  // The refused request below can bring up this message.
  mayReport('Something went wrong')
  // What the list holds can be shown though its first answer gets lost.
  await page.request.post('/control/faults', {
    data: {path: '*/entry/*', status: 503, times: 1},
  })
  await page.getByText('3 Picks (5.73x)').click()
  await expect(page.getByText('PAYOUT').last()).toBeVisible()
  await expect(page.getByText('Over 27.5 Points')).toBeVisible()

  await play(page, 'entriesWin')
  await expect(page.getByText('WIN', {exact: true}).last()).toBeVisible()
  await expect(page.getByText('Final').last()).toBeVisible()
  await press(page, 'Close')
  await expect(page.getByText('No Open Entries')).toBeVisible()
  await expect(tab).not.toContainText('2')
  await page.getByText('ENTRIES HISTORY').click()
  // The closed entry can be read until it has slid away.
  const tile = page.getByRole('button', {name: /^3 Picks \(5.73x\)/})
  await expect(tile).toBeVisible()
})

test('entries that ended while the player was elsewhere are open no more', async ({
  page,
}) => {
  await openFantasy(page)
  const tab = page.getByRole('tab', {name: /Entries/}).last()
  await expect(tab).toContainText('2')
  // The player leaves the fantasy section before the games end, so the count of 2 from the first
  // visit must be replaced when they come back.
  await press(page, 'Back')
  await press(page, 'Yes')
  await play(page, 'entriesWin')
  await enterFantasy(page)
  await expect(tab).not.toContainText('2')
  await tab.click()
  await expect(page.getByText('No Open Entries')).toBeVisible()
})

test('scores are entered once, changed and ranked at the end', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  await openContest(page, 'Score Six')
  const more = page.getByRole('button', {name: /^More for/})
  // Two taps raise the first score from 0 to 2, and that has to outlast the reload. The booked
  // scores below hold one 2 and five zeros.
  await more.first().click()
  await more.first().click()
  await page.reload()
  // The server books it, but its answer gets lost.
  backend.backend.faults.add({
    path: '/api/v5/*/entries',
    afterWork: true,
    drop: true,
    times: 1,
  })
  // Two things could book twice here: the second click, and the app's new attempt after the lost
  // answer. onlyEntry throws if either does.
  await page.getByRole('button', {name: 'SUBMIT PICKS'}).dblclick()
  await expect(page.getByText('Your picks are in!')).toBeVisible()
  const entry = onlyEntry(backend)
  // The answers are objects within an object, so {a: {x: 2, y: 0}, b: {x: 0, y: 0}} gives [2, 0,
  // 0, 0]. It is a function because the scores are read again after the change.
  const scores = () => Object.values(entry.answers).flatMap(Object.values)
  expect(scores().sort()).toEqual([0, 0, 0, 0, 0, 2])

  // On another phone the app knows nothing of the entry yet.
  await page.evaluate(() => {
    // Object.keys makes its list before the loop starts, so removing items doesn't make the loop
    // skip others.
    for (const key of Object.keys(localStorage)) {
      const saved = localStorage.getItem(key) ?? ''
      if (saved.includes('gameScoreSelections')) localStorage.removeItem(key)
    }
  })
  await press(page, 'Score Six')
  await expect(page.getByText('You are editing')).toBeVisible()
  await more.last().click()
  await press(page, 'SUBMIT PICKS')
  await expect(page.getByText('Your picks are updated!')).toBeVisible()
  // The new tap adds the 1. The 2 is still there although the saved picks were removed from the
  // phone, so the form was filled from the booked entry.
  expect(scores().sort()).toEqual([0, 0, 0, 0, 1, 2])

  await play(page, 'freeContestsEnd')
  // Goes by the id of the entry booked above, as the contest has ended.
  await followLink(page, entry)
  await expect(page.getByText('My Score: ')).toBeVisible()
  await expect(page.getByText('MY PICK').first()).toBeVisible()
  await page.getByRole('button', {name: /EagleEyeEva/}).click()
  await press(page, 'EagleEyeEva')
  await expect(page.getByText('POINTS', {exact: true})).toBeVisible()
})

test('prompts are answered, kept from a hasty way back, and changed', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  await openContest(page, 'Sunday Five')
  // The second tap doesn't answer the next question.
  await page.getByRole('radio', {name: 'Ridgeport Rams'}).dblclick()
  await expect(page.getByText('Who leads after round one?')).toBeVisible()
  // The pause keeps the next answer apart from the double tap, whose second tap must count for
  // nothing.
  await takeAMoment(page)
  await page.getByRole('radio', {name: 'The field'}).click()
  // Both answers given so far must survive, as the form has to go on with the yards.
  await page.reload()
  const yards = page.getByLabel(/passing yards/)
  await yards.click()
  // The digits arrive one by one: 2, 21 and 212 are below 600, but 2125 is not, so the last digit
  // is refused and 212 stays.
  await page.keyboard.type('2125')
  await expect(page.getByText('Must be less than 600')).toBeVisible()
  await expect(yards).toHaveValue('212')
  await yards.blur()
  await type(page.getByLabel(/strikeouts/), '7')
  await page.getByLabel(/strikeouts/).blur()
  await takeAMoment(page)
  await page.getByRole('radio', {name: 'No'}).click()

  // Going back asks first, and returning to the picks keeps them.
  await page.goBack()
  await press(page, 'RETURN TO PICKS')
  await press(page, 'CONTINUE')
  const path = '/api/v5/*/entries'
  // Unlike an answer lost after the work, this refusal books nothing. The list must be empty
  // before the second attempt, or onlyEntry would prove little.
  backend.backend.faults.add({path, status: 500, times: 1})
  await press(page, 'SUBMIT PICKS')
  await expect(page.getByText(/Please try again/).last()).toBeVisible()
  await press(page, 'Close')
  expect(newEntries(backend)).toEqual([])
  await page.getByRole('button', {name: 'SUBMIT PICKS'}).dblclick()
  await expect(page.getByText('Your picks are in!')).toBeVisible()
  const entry = onlyEntry(backend)

  // The closed contest can be read until it has slid away.
  await expect(page.getByText('SUBMIT PICKS')).toHaveCount(0)
  await press(page, 'Sunday Five')
  // In an entered contest the given answer itself is tapped to change it.
  await page.getByText('Winner at Harbor City: Ridgeport Rams').click()
  await page.getByRole('radio', {name: 'Harbor City Gulls'}).click()
  await press(page, 'CONTINUE')
  await press(page, 'SAVE PICKS')
  await expect(page.getByText('Your picks are updated!')).toBeVisible()

  await play(page, 'freeContestsEnd')
  await followLink(page, entry)
  await expect(page.getByText('20 / 50 pts')).toBeVisible()
  await page.getByText('Leader: The field', {exact: true}).click()
  await expect(page.getByText('Pierce Oakland')).toBeVisible()
})

test('another player’s entry is read from the recent wins', async ({page}) => {
  await openFantasy(page)
  await openTab(page, 'Recent Wins')
  await page.getByText("PICK 'EM WINS").last().scrollIntoViewIfNeeded()
  await page.getByText('FairwayFinn').last().click()
  // A locator is looked up anew at each use. After the click the last match is the name in the
  // opened entry, no longer the one in the list.
  const modal = page.getByText('FairwayFinn').last()
  await expect(modal).toBeInViewport()
  await expect(page.getByText('Final').last()).toBeVisible()
})

test('entries that can’t be read are not told to be none', async ({
  page,
  backend,
}) => {
  const {faults} = backend.backend
  // After a refusal nothing is asked again by itself, while the player goes for the button.
  faults.add({path: '/api/v1/entries/user/*', status: 400, times: 0})
  await openFantasy(page)
  await openTab(page, 'Entries')
  // That of the open entries, then that of the earlier ones, whose page is built with it.
  const failures = page.getByText('Something went wrong')
  await expect(failures.first()).toBeVisible()
  await page.getByText('ENTRIES HISTORY').click()
  await expect(failures.first()).toBeHidden()
  await expect(failures.last()).toBeVisible()
  // The backend does hold entries, so a screen that claimed there were none would be telling
  // something false.
  expect(fantasyOf(backend).entries.size).toBeGreaterThan(0)
  // A count of 0 keeps the refusal in force until it is cleared, which must happen before the tap
  // so that the new attempt gets through.
  faults.clear()
  await press(page, 'TRY AGAIN')
  await expect(page.getByText('4 Picks (14.16x)')).toBeVisible()
})

test('a history that can’t be read anew covers nothing that the player does', async ({
  page,
  backend,
}) => {
  mayReport('Something went wrong')
  await openFantasy(page)
  // The first reading has to be over, or the fault would hit that one and not the reading that
  // follows the player's return.
  await hasReadAll(backend, '*/history')
  backend.backend.faults.add({path: '*/history', status: 503, times: 0})
  await turnTo(page, 'hidden')
  // The waiting starts before the page turns visible, because the response could otherwise come
  // before anyone listens for it.
  const refusal = page.waitForResponse('**/history*')
  await turnTo(page, 'visible')
  await refusal
  // Gives a notice the time to appear; checked at once, the list of alerts could be empty merely
  // because it is early.
  await takeAMoment(page)
  // Later it would have gone by itself.
  expect(await page.getByRole('alert').allInnerTexts()).toEqual([])
})
