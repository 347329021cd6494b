import type {Locator, Page} from '@playwright/test'
import {openFantasy} from './fantasy'
import {enterFantasy, expect, press, test} from './journey'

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

const tell = (page: Page, event: string, payload: object) =>
  page.evaluate(
    ([name, content]) => {
      const {vendorDesk} = globalThis as unknown as {
        vendorDesk: {fire(event: string, payload: unknown): void}
      }
      vendorDesk.fire(name, content)
    },
    [event, payload] as const,
  )

let messages = 0

/** The player taps a notification. */
const tapMessage = (page: Page, content: object) => {
  messages += 1
  return tell(page, 'push.opened', {
    messageId: `message-${messages}`,
    data: {action: 'deepLink', data: JSON.stringify(content)},
  })
}

const expectGolf = (page: Page) =>
  page.getByText('PLAY NOW', {exact: true}).last().click({trial: true})

const question = (page: Page) =>
  page.getByText('Are you sure you want to leave Daily Fantasy?')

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
  await page.goBack()
  await expectOnTop(page, 'More Games')
  await page.goBack()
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
  await page.goBack()
  await expect(question(page)).toBeVisible()
  await press(page, 'No')
  await expect(question(page)).toBeHidden()
  await expectOnTop(page, 'Entry')
  await page.goBack()

  await press(page, 'Back')
  await tapMessage(page, entry)
  await press(page, 'Yes')
  await expectGolf(page)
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

  await tell(page, 'branch.link', {
    params: {'+clicked_branch_link': true, $deeplink_path: 'deposits'},
  })
  await expectOnTop(page, 'Deposit Funds')

  // The tabs are a modal too, and a message that names a tab closes all modals.
  const toTab = {path: 'toTab', destinationTabNumber: 1, currentTabIndex: 1}
  await tapMessage(page, toTab)
  await expectGolf(page)
})

test('a reload keeps the session, and no token can be read in the storage', async ({
  page,
}) => {
  await openFantasy(page)
  await openLobby(page)
  await page.reload()
  await expectGolf(page)
  await enterFantasy(page)
  await openLobby(page)

  const stored = await page.evaluate(() => JSON.stringify({...localStorage}))
  expect(stored).toContain('root')
  // Each token begins so.
  expect(stored).not.toContain('eyJ')
})
