import type {Page} from '@playwright/test'
import {rankingOf} from '../local-backend/golf/wagers/entries'
import type {RunningBackend} from '../local-backend/server'
import {expect, logIn, press, test} from './journey'

const tab = (page: Page, name: string) =>
  page.getByRole('tab', {name, exact: true}).last()

/** The innermost box that holds both texts, such as a player's row. */
const boxWith = (page: Page, one: string, other: string) =>
  page
    .locator('div')
    .filter({has: page.getByText(one, {exact: true})})
    .filter({has: page.getByText(other)})
    .last()

async function chooseLeague(page: Page, from: string, to: string) {
  await page.getByRole('button', {name: from, exact: true}).last().click()
  await page.getByRole('radio', {name: to, exact: true}).click()
}

test.beforeEach(async ({page, backend}) => {
  // The prompts of the home screen are another journey's.
  backend.backend.world.configuration.changes.push({
    defaults: {settings: {continuePlayModal: {isModalEnabled: false}}},
  })
  await logIn(page)
})

test('a pick is followed from pending to won while the contest moves on', async ({
  page,
  request,
}) => {
  await tab(page, 'Leaderboard').click()
  const mine = boxWith(page, 'BirdieHunter', 'Balance:')
  await expect(mine).toContainText('+$70')

  const title = 'Does the putt drop?'
  const asked = await request.post('/control/golf/live-question', {
    data: {title},
  })
  const {questionId} = await asked.json()
  await tab(page, 'Play').click()
  await page.getByRole('button', {name: /Yes/}).first().click()
  await press(page, 'SUBMIT')
  await press(page, 'OK')

  await tab(page, 'Picks').click()
  const card = boxWith(page, title, 'Amount:')
  await expect(card).toContainText('To Win: +$150')
  await request.post('/control/golf/answer-question', {data: {questionId}})
  await expect(card).toContainText('Won: +$150')

  await tab(page, 'Leaderboard').click()
  await expect(mine).toContainText('+$220')
})

/** Who is last in a league, and so on the last page. */
function lastOf({backend}: RunningBackend, groupId: string): string {
  const {golf, accounts} = backend.world
  const contest = golf.contests.get('golf-6')
  const last = contest && rankingOf(golf, contest, groupId, 1).at(-1)
  return accounts.accounts.get(last?.entry.userId ?? '')?.username ?? ''
}

test('a long leaderboard comes by pages, also after refusals', async ({
  page,
  request,
  backend,
}) => {
  await tab(page, 'Leaderboard').click()
  const rows = page.getByText(/^Balance:/)
  await expect(rows).toHaveCount(6)
  const refuseNext = () =>
    request.post('/control/faults', {
      data: {path: '/api/v4/contests/*/leaderboards/*', status: 500},
    })

  await refuseNext()
  await chooseLeague(page, 'Fairway Club', 'Big Green')
  await press(page, 'Try again')
  await expect(rows.first()).toBeVisible()

  await refuseNext()
  await rows.first().hover()
  await page.mouse.wheel(0, 5000)
  await press(page, 'Try again')
  const last = page.getByText(lastOf(backend, 'league-green'), {exact: true})
  await last.scrollIntoViewIfNeeded()
  await expect(last).toBeInViewport()
})
