/*
 * Follows golf wagers after they are made: the player's picks, the leaderboards of leagues and
 * royales, and the end of a tournament. Each test starts signed in with the prompts skipped, then
 * moves the game on from outside the page, by requests to the control routes or by changing the
 * backend's world. Locators are looked up anew at each use, so one like mine can be kept while
 * tabs and amounts change. A wanted failure is planted before the tap that meets it.
 */
import type {Page} from '@playwright/test'
import {rankingOf} from '../local-backend/golf/wagers/entries'
import type {RunningBackend} from '../local-backend/server'
import {
  expect,
  mayReport,
  openSignedIn,
  press,
  skipPrompts,
  takeAMoment,
  test,
} from './journey'

const tab = (page: Page, name: string) =>
  page.getByRole('tab', {name, exact: true}).last()

/** The tournament that is on when a journey begins. */
const LAST = 'Harbor Links Open'

/** The innermost box that holds both texts, such as a player's row. */
const boxWith = (page: Page, one: string, other: string) =>
  page
    .locator('div')
    .filter({has: page.getByText(one, {exact: true})})
    .filter({has: page.getByText(other)})
    .last()

/**
 * The button bears the name of the league now shown, so the caller has to know where it starts.
 * Exact names keep 'Pelto Royale' and 'Pelto Royale!' apart.
 */
async function chooseLeague(page: Page, from: string, to: string) {
  await page.getByRole('button', {name: from, exact: true}).last().click()
  await page.getByRole('radio', {name: to, exact: true}).click()
}

test.beforeEach(async ({page, backend}) => {
  skipPrompts(backend)
  await openSignedIn(page)
})

test('a pick is followed from pending to won while the contest moves on', async ({
  page,
  request,
}) => {
  mayReport('status 400')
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

  // After a refusal nothing is asked again by itself, while the player goes for the button.
  const data = {path: '*/createdSincePass/*', status: 400, times: 0}
  await request.post('/control/faults', {data})
  await tab(page, 'Picks').click()
  await expect(page.getByText('Your newest picks')).toBeVisible()
  // Lifted before the retry, which would otherwise be refused like the first reading.
  await request.delete('/control/faults')
  await press(page, 'Try again')
  const card = boxWith(page, title, 'Amount:')
  await expect(card).toContainText('To Win: +$150')
  await request.post('/control/golf/answer-question', {data: {questionId}})
  await expect(card).toContainText('Won: +$150')
  await tab(page, 'MATCHUP').click()
  await expect(boxWith(page, 'ChipShotCleo', 'Amount:')).toBeVisible()

  await tab(page, 'Leaderboard').click()
  // The result has reached the board: +$70 before the pick and $150 won make +$220.
  await expect(mine).toContainText('+$220')
})

/** Who is last in a league, and so on the last page. */
function lastOf({backend}: RunningBackend, groupId: string): string {
  // Uses the backend's own ranking and takes its final place, so the test needs no fixed name.
  // With no contest or an empty ranking it gives an empty string.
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
  mayReport('status 400')
  await tab(page, 'Leaderboard').click()
  const rows = page.getByText(/^Balance:/)
  await expect(rows).toHaveCount(6)
  const refuseNext = () =>
    request.post('/control/faults', {
      data: {path: '/api/v4/contests/*/leaderboards/*', status: 400},
    })

  // Planted before the switch, so the refusal meets the new league's rows. The six counted above
  // tell old from new: more than six can't be left over from Fairway Club.
  await refuseNext()
  await chooseLeague(page, 'Fairway Club', 'Big Green')
  await press(page, 'Try again')
  // Until then it is the first league's rows, or the failure.
  await expect.poll(() => rows.count()).toBeGreaterThan(6)

  await refuseNext()
  // The wheel acts on what lies under the pointer, so the pointer is put on the list first.
  await rows.first().hover()
  await page.mouse.wheel(0, 5000)
  await press(page, 'Try again')
  const last = page.getByText(lastOf(backend, 'league-green'), {exact: true})
  await last.scrollIntoViewIfNeeded()
  await expect(last).toBeInViewport()
})

test('who comes after the end of a tournament finds how it ended', async ({
  page,
  request,
}) => {
  await request.post('/control/golf/close-contest')
  await page.reload()
  await tab(page, 'Leaderboard').click()
  await expect(page.getByRole('heading', {name: LAST})).toBeVisible()
  const mine = boxWith(page, 'BirdieHunter', 'Balance:')
  await expect(mine).toContainText('No Pending Picks')
})

test('a royale’s board that is open at its end stays until the player leaves', async ({
  page,
  request,
}) => {
  await tab(page, 'Leaderboard').click()
  await chooseLeague(page, 'Fairway Club', 'Pelto Royale!')
  await expect(page.getByText('See Prize')).toBeVisible()
  await request.post('/control/golf/close-contest')
  await expect(page.getByRole('heading', {name: LAST})).toBeVisible()
  // Gives the app time to leave the board if it were going to; without the pause the next check
  // could pass too early.
  await takeAMoment(page)
  const chosen = (name: string) =>
    page.getByRole('button', {name, exact: true}).last()
  await expect(chosen('Pelto Royale')).toBeVisible()
  await tab(page, 'Picks').click()
  await expect(chosen('Fairway Club')).toBeVisible()
})

test('between two tournaments nothing is said to have failed', async ({
  page,
  backend,
}) => {
  // Written straight into the world with no message sent from here, so the reload below makes the
  // app read the closed contests.
  for (const contest of backend.backend.world.golf.contests.values()) {
    contest.status = 'closed'
  }
  await expect(tab(page, 'Picks')).toBeVisible()
  await page.reload()
  await expect(page.getByText('EDIT PICKS')).toBeVisible()
  await expect(page.getByLabel('Loading')).toHaveCount(0)
  await tab(page, 'Picks').click()
  await press(page, 'PAST RESULTS')
  await press(page, 'Back')
  await press(page, 'View Picks')
  await expect(page.getByText('OPEN ENTRIES')).toBeVisible()
})
