/*
 * Walks through the app by messages, links, reloads, keys and the browser's back, and checks after
 * each step which screen is on top or what has the focus. `tapMessage` turns a content object into
 * a notification, and `expectOnTop` looks the wanted screen up in `screens`. Most journeys that
 * need fantasy enter by `openFantasy`, while golf's own begin with `openSignedIn`. Where a step
 * depends on the browser's history, `historySteps` has to settle first, because the history lags
 * behind the screens.
 */
import type {Locator, Page} from '@playwright/test'
import {openFantasy} from './fantasy'
import {expect, fire, openSignedIn, press, takeAMoment, test} from './journey'

/**
 * A string matches any part of a tab's name, whatever its case. The click fails if two tabs match,
 * so the name has to fit just one.
 */
const openTab = (page: Page, name: string) =>
  page.getByRole('tab', {name}).click()

/** By what a player knows each screen. */
const screens = {
  'More Games': page => page.getByRole('button', {name: 'Score Six'}),
  Rondel: page => page.getByRole('button', {name: 'How to play'}),
  Corvana: page => page.getByText('Draft a roster of 3 players'),
  'Deposit Funds': page => page.getByRole('heading', {name: 'Deposit Funds'}),
  Entry: page => page.getByRole('heading', {name: '2 Picks'}),
} satisfies Record<string, (page: Page) => Locator>

/** Nothing lies over it: a finger would reach it. */
const expectOnTop = (page: Page, name: keyof typeof screens) =>
  screens[name](page).last().click({trial: true})

/** The lobby follows messages and links. */
async function openLobby(page: Page) {
  await openTab(page, 'More Games')
  await expectOnTop(page, 'More Games')
}

/**
 * Gives each message an id of its own, `message-1`, then `message-2`. It isn't reset between tests
 * that run in the same worker.
 */
let messages = 0

/** The player taps a notification. */
const tapMessage = (page: Page, content: object) => {
  messages += 1
  return fire(page, 'push.opened', {
    messageId: `message-${messages}`,
    data: {action: 'deepLink', data: JSON.stringify(content)},
  })
}

const expectGolf = (page: Page) =>
  page.getByText('PLAY NOW', {exact: true}).last().click({trial: true})

/** The browser's history follows the screens within a second, and drops a reload meanwhile. */
const historySteps = (page: Page) =>
  expect.poll(() => page.evaluate(() => history.state?.steps ?? 0))

const question = (page: Page) =>
  page.getByText('Are you sure you want to leave Daily Fantasy?')

/**
 * The content of a message: `path` says where it leads, and `tapMessage` packs the whole object as
 * a JSON string.
 */
const entry = {
  path: 'pastEntries',
  entryId: 'entry-earlier-2',
  contestId: 'contest-pick-em',
}
const wheels = {
  path: 'contest',
  contestId: 'contest-rondel',
  renderType: 'wheels',
}

test('each way back leads one step back', async ({page}) => {
  await openFantasy(page)
  await openLobby(page)
  await openTab(page, 'Entries')

  // Three messages pile up a contest, the deposits and an entry. They are then taken off in
  // reverse, by the browser's back and by the screen's own button in turn.
  await tapMessage(page, wheels)
  await expectOnTop(page, 'Rondel')
  await expect(page.getByRole('tab', {name: 'Entries'})).toHaveCount(0)
  await tapMessage(page, {path: 'deposits'})
  await expectOnTop(page, 'Deposit Funds')
  await tapMessage(page, entry)
  await expectOnTop(page, 'Entry')

  await page.goBack()
  await expectOnTop(page, 'Deposit Funds')
  await press(page, 'Back')
  await expectOnTop(page, 'Rondel')
  // Entries was the open tab when the first message came, yet the way back from the contest ends
  // in the lobby.
  await page.goBack()
  await expectOnTop(page, 'More Games')
  // The section's own arrow asks too.
  await page.goBack()
  await press(page, 'Yes')
  await expectGolf(page)
})

test('the fantasy section is left through its question, from however deep', async ({
  page,
}) => {
  await openFantasy(page)
  await openLobby(page)
  await openTab(page, "Pick 'Em")
  await press(page, 'Back')
  await expect(question(page)).toBeVisible()

  // What opens now lies under the question, which still wants its answer.
  await tapMessage(page, entry)
  await expect(question(page)).toBeVisible()
  // This step only takes the question away. The entry that had opened beneath it stays, and needs
  // a step of its own.
  await page.goBack()
  await expect(question(page)).toBeHidden()
  await expectOnTop(page, 'Entry')
  await page.goBack()

  // Now the question is answered with yes while the entry lies beneath it, and that must leave the
  // whole section, not only its top screen.
  await press(page, 'Back')
  await tapMessage(page, entry)
  await press(page, 'Yes')
  await expectGolf(page)
})

/**
 * Opens a provider's page in a frame, moves it on by one page and closes it. A single step back
 * must then leave the deposits, however many entries the frame has added to the browser's history.
 */
async function leavePaymentPage(page: Page) {
  await openFantasy(page)
  await press(page, 'DEPOSIT')
  await press(page, 'PayPal')
  const provider = page.frameLocator('iframe').last()
  await provider.getByText('PayPal').first().waitFor()
  // It has several pages of its own.
  const frame = page.frames().at(-1)
  // `assign` adds an entry to the history that the frame shares with the page, where `replace`
  // would add none. Without that entry there would be nothing to clear away.
  await frame?.evaluate(() => location.assign(`${location.href}&next`))
  await frame?.waitForURL(/&next$/)
  await press(page, 'Close')
  await expectOnTop(page, 'Deposit Funds')
  // Going back before the count has come down to 2 could land on an entry the frame left behind.
  await historySteps(page).toBe(2)
  await page.goBack()
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeHidden()
}

test('a payment page leaves nothing in the way back', ({page}) =>
  leavePaymentPage(page))

test('nor does it where the browser can’t tell whose an entry is', async ({
  page,
}) => {
  // As Safari up to 26.1.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'navigation', {value: undefined}),
  )
  // The script above runs ahead of the page's own code at each load, so it has to be added before
  // this call opens the app.
  await leavePaymentPage(page)
})

test('messages and marketing links lead to their places', async ({
  page,
  baseURL,
}) => {
  await openFantasy(page)
  await openLobby(page)

  const squad = {renderType: 'squad', league: 'NFL', statistic: 'YARDS'}
  await tapMessage(page, {
    path: 'contest',
    contestId: 'contest-corvana',
    ...squad,
  })
  await expectOnTop(page, 'Corvana')

  const webViewData = {source: `${baseURL}/pages/terms`}
  await tapMessage(page, {path: 'openWebView', webViewData})
  await expect(page.locator('iframe')).toBeInViewport()
  await press(page, 'Close')
  await expect(page.locator('iframe')).toBeHidden()

  await fire(page, 'branch.link', {
    params: {'+clicked_branch_link': true, $deeplink_path: 'deposits'},
  })
  await expectOnTop(page, 'Deposit Funds')

  // The tabs are a modal too, and a message that names a tab closes all modals.
  const toTab = {path: 'toTab', destinationTabNumber: 1, currentTabIndex: 1}
  await tapMessage(page, toTab)
  await expectGolf(page)
})

/**
 * Bound to the start only, so a button still matches when its name goes on after the line.
 */
const DELANEY = /^Marcus Delaney OVER 27.5 Points/
const WHITLOCK = /^Andre Whitlock UNDER 24.5 Points/

test('a reload shows the same contest with its picks, and no token can be read in the storage', async ({
  page,
}) => {
  await openFantasy(page)
  await openLobby(page)
  await press(page, 'Rondel')
  // A locator looks its button up anew at each use, so the same one serves after the reload.
  const pick = page.getByRole('button', {name: WHITLOCK}).last()
  await pick.click()
  await page.reload()
  await expect(pick).toHaveAttribute('aria-pressed', 'true')

  const stored = await page.evaluate(() =>
    JSON.stringify({...localStorage, ...sessionStorage}),
  )
  // Shows that something is stored at all. With empty storages the check for tokens would pass
  // without proving anything.
  expect(stored).toContain('root')
  // Each token begins so.
  expect(stored).not.toContain('eyJ')

  await page.goBack()
  await expectOnTop(page, 'More Games')
  await page.goBack()
  await press(page, 'Yes')
  // Leaving the section has to reach the history first, or the reload could meet the old state.
  await historySteps(page).toBe(0)
  await page.reload()
  await expectGolf(page)
})

test('a reload on a slow line waits in the section, and the player may go back to golf', async ({
  page,
}) => {
  await openFantasy(page)
  await takeAMoment(page)
  // The section's code doesn't come.
  await page.route(/\/screens-/, () => {})
  // By default a reload waits for the load event, which a request that never gets an answer can
  // hold up. With `commit` it returns as soon as the new document starts to arrive.
  await page.reload({waitUntil: 'commit'})
  await expect(page.getByRole('tab', {name: 'More Games'})).toBeVisible()
  await expect(page.getByRole('button', {name: 'PLAY NOW'})).toHaveCount(0)
  await page.goBack()
  await expectGolf(page)
})

/**
 * Retries until the tab says it is selected, so it also serves as a wait.
 */
const isSelected = (page: Page, name: string) =>
  expect(page.getByRole('tab', {name})).toHaveAttribute('aria-selected', 'true')

test('golf goes back through its menus and tabs, before a reload and after it', async ({
  page,
}) => {
  await openSignedIn(page)
  await openTab(page, 'Play')
  await press(page, 'WINNER')
  const lists = page.getByRole('button', {name: 'PICK NOW'})
  await lists.first().click()
  await expect(page.getByLabel('Search Golfer...')).toBeVisible()
  await page.goBack()
  await lists.first().click()
  // Two quick presses may lead back by one level only. Were both counted, the menu with WINNER
  // would show instead of the lists.
  await page.getByRole('button', {name: 'Back'}).dblclick()
  await expect(lists.first()).toBeVisible()
  await page.reload()
  await isSelected(page, 'Play')
  await expect(lists.first()).toBeVisible()
  // The reload has kept the levels: one step leads from the lists to the menu, the next from Play
  // to Home.
  await page.goBack()
  await expect(page.getByRole('button', {name: 'WINNER'})).toBeVisible()
  await page.goBack()
  await isSelected(page, 'Home')
})

test('Escape goes back, and the keyboard goes on where it was', async ({
  page,
}) => {
  await openFantasy(page)
  for (const name of [DELANEY, WHITLOCK]) {
    const pick = page.getByRole('button', {name}).last()
    await pick.focus()
    await page.keyboard.press('Enter')
    await expect(pick).toHaveAttribute('aria-pressed', 'true')
  }

  const lines = page
    .getByRole('button', {name: 'Alternate projections'})
    .first()
  await lines.focus()
  await page.keyboard.press('Enter')
  const drawer = page.getByRole('dialog', {name: 'Alternate Projections'})
  await expect(drawer).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(drawer).toBeHidden()
  // Closing the drawer hands the focus back to the button that opened it, so Tab goes on from
  // there.
  await expect(lines).toBeFocused()

  const entry = page.getByRole('button', {name: 'View Entry'}).last()
  await entry.focus()
  await page.keyboard.press('Enter')
  const fee = page.getByLabel('Entry fee').last()
  await fee.click()
  // First the field is left, as a phone's keyboard is.
  await page.keyboard.press('Escape')
  await expect(fee).not.toBeFocused()
  await page.keyboard.press('Escape')
  await expect(fee).toBeHidden()
  await expect(entry).toBeFocused()

  // The field and the review are closed by now, so this Escape asks to leave the section. The next
  // one takes the question away again, and the focus returns to the button it came from.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('alertdialog')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(question(page)).toBeHidden()
  await expect(entry).toBeFocused()
})

test('arrow keys lead along tabs and set the stake', async ({page}) => {
  await openFantasy(page)
  const firstLeague = page.getByRole('tab', {name: 'NBA', exact: true})
  // The tabs have to be there before Tab is pressed, or the focus would go past their place to
  // something else.
  await firstLeague.waitFor()
  await page.getByRole('button', {name: 'DEPOSIT'}).focus()
  await page.keyboard.press('Tab')
  await expect(firstLeague).toBeFocused()
  // The browser's own, for the way back.
  await page.keyboard.press('Alt+ArrowRight')
  await expect(firstLeague).toBeFocused()
  // The arrow moves the focus from NBA to the next tab, and Space presses what has the focus.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await isSelected(page, 'NFL')

  await press(page, 'Back')
  await press(page, 'Yes')
  await openTab(page, 'Play')
  await press(page, 'WINNER')
  await page.getByRole('button', {name: 'PICK NOW'}).first().click()
  await page
    .getByRole('button', {name: /To Win/})
    .first()
    .click()
  const stake = page.getByRole('slider')
  await stake.focus()
  // One key is one step of $100: right leads to $200, and left back to $100.
  await page.keyboard.press('ArrowRight')
  await expect(stake).toHaveAttribute('aria-valuetext', '$200')
  await page.keyboard.press('ArrowLeft')
  await expect(stake).toHaveAttribute('aria-valuetext', '$100')
})

test('no key leads to a page beside the one on show', async ({page}) => {
  await openSignedIn(page)
  await openTab(page, 'Leaderboard')
  // Makes sure that the first page has its rows before the other is chosen. Otherwise Tab would
  // have nothing there to stray into.
  await page.getByRole('button', {name: /^ChipShotCleo/}).waitFor()
  const golfers = page.getByRole('tab', {name: 'PGA'})
  await golfers.click()
  await page.getByText('C. Thackeray').waitFor()
  await page.keyboard.press('Tab')
  await expect(page.locator(':focus')).toContainText('C. Thackeray')
})

test('golf’s pages give the focus back', async ({page}) => {
  await openSignedIn(page)
  await press(page, 'Profile')
  const settings = page.getByRole('button', {name: 'Settings'})
  await settings.focus()
  await page.keyboard.press('Enter')
  await expect(settings).toBeHidden()
  await press(page, 'Back')
  await expect(settings).toBeFocused()
})

test('Play’s menus take the focus, on the way in and back', async ({page}) => {
  await openSignedIn(page)
  await openTab(page, 'Play')
  // Evaluated at each check, so it follows the focus from screen to screen.
  const focus = page.locator(':focus')
  await page.getByRole('button', {name: 'WINNER'}).press('Enter')
  await expect(focus).toContainText('PICK NOW')
  await page.getByRole('button', {name: 'PICK NOW'}).first().press('Enter')
  await expect(focus).toContainText('To Win')
  // Two levels were entered, so two Escapes lead from the wager over the lists to the menu.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(focus).toContainText('WINNER')
})
