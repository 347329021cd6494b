/*
 * Browser tests drive the administrators' screens and then compare the outcome with the backend's
 * own data. Each test goes in through openDashboard, acts by the labels on the buttons and reads
 * the contests or overrides that fantasyOf gives for the running backend. Test data must be in
 * place before the page opens, so the set-up comes first in a test.
 */
import type {Page} from '@playwright/test'
import {addResolvedQuestions} from '../local-backend/fantasy/contests/resolved'
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf} from './fantasy'
import {
  enterFantasy,
  expect,
  openSignedIn,
  press,
  takeAMoment,
  test,
} from './journey'

async function openDashboard(page: Page) {
  await openSignedIn(page, '/', {email: 'admin@pelto.test'})
  await enterFantasy(page)
  // The dashboard shows what the lobby has loaded.
  await page.getByRole('tab', {name: 'More Games'}).click()
  // Leaving this tab before the contest has appeared could open the dashboard while the lobby is
  // still loading.
  await expect(page.getByRole('button', {name: 'Corvana'})).toBeVisible()
  await page.getByRole('tab', {name: 'More', exact: true}).click()
  await press(page, 'Admin')
}

const player = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`${name}.* - `)})

/**
 * Question keys begin with their contest's, so 'contest-corvana' and 'nba-okafor-points' look up
 * 'contest-corvana-nba-okafor-points'. An unknown contest or question gives undefined.
 */
const questionIn = (backend: RunningBackend, contestId: string, id: string) =>
  fantasyOf(backend)
    .contests.get(contestId)
    ?.questions.get(`${contestId}-${id}`)

test('administrators verify a result and cancel another', async ({
  page,
  backend,
}) => {
  addResolvedQuestions(fantasyOf(backend).contests)
  await openDashboard(page)
  await press(page, "Pick 'Em")
  await press(page, 'Question Verification')
  const waiting = page.getByRole('button', {name: 'VERIFY'})
  await expect(waiting).toHaveCount(4)

  // Declining the confirmation must leave all four waiting.
  await waiting.first().click()
  await press(page, 'NOT NOW')
  await expect(waiting).toHaveCount(4)
  await takeAMoment(page)
  // The second click of the pair must not reach the next question: the count goes from 4 to 3, not
  // to 2.
  await waiting.first().dblclick()
  await press(page, 'CONFIRM')
  await expect(page.getByText('Successfully updated status')).toBeVisible()
  await expect(waiting).toHaveCount(3)
  await takeAMoment(page)
  await page.getByRole('button', {name: 'CANCEL'}).first().click()
  await press(page, 'CONFIRM')
  await expect(waiting).toHaveCount(2)

  // Questions without a trackingStatus fall out through the empty array, which leaves the two
  // judged here. Sorting makes their order in the contest irrelevant.
  const {questions} = fantasyOf(backend).contests.get('contest-pick-em') ?? {}
  const judged = [...(questions?.values() ?? [])].flatMap(
    ({trackingStatus}) => trackingStatus ?? [],
  )
  expect(judged.sort()).toEqual(['readyToCancel', 'readyToVerify'])
})

test('administrators hide a player and lock another, where players pick', async ({
  page,
  backend,
}) => {
  const delaney = questionIn(backend, 'contest-corvana', 'nba-delaney-points')
  const okafor = questionIn(backend, 'contest-corvana', 'nba-okafor-points')
  if (!delaney || !okafor) throw new Error('The contest lacks its players')
  // Whoever locks with others can't be locked alone.
  okafor.groupId = ''
  await openDashboard(page)
  await press(page, 'Show Admin Features')
  await page.getByRole('button', {name: 'Back'}).last().click()
  await page.getByRole('tab', {name: 'More Games'}).click()
  await press(page, 'Corvana')
  await press(page, 'CLOSE')

  // The first button belongs to Delaney. Once he is hidden, the first LOCK QUESTION is Okafor's,
  // as the statuses at the end confirm.
  await page.getByRole('button', {name: 'HIDE QUESTION'}).first().click()
  await press(page, 'CONFIRM')
  await expect(player(page, 'Marcus Delaney')).toBeHidden()
  await page.getByRole('button', {name: 'LOCK QUESTION'}).first().click()
  await press(page, 'CONFIRM')
  await expect(player(page, 'Theo Okafor')).toBeHidden()
  // Both objects were looked up before the page opened, so this relies on the backend changing
  // them in place.
  expect([delaney.status, okafor.status]).toEqual(['suspended', 'locked'])
})

test('administrators stop a league’s updates once and let them run again', async ({
  page,
  backend,
}) => {
  await openDashboard(page)
  await press(page, 'Sportsbook Refresh Tasks')
  await page
    .getByRole('button', {name: 'Disable NBA Sportsbook Updates'})
    .dblclick()
  await expect(page.getByText('Created RefreshOverride')).toBeVisible()
  // toMatchObject also compares the array's length, so a second override from the double click
  // would fail here.
  expect([...fantasyOf(backend).overrides.values()]).toMatchObject([
    {league: 'nba', type: 'suppress'},
  ])

  // Opening the screen anew shows that the override is read back, since the league's button now
  // offers to activate.
  await page.getByRole('button', {name: 'Back'}).last().click()
  await press(page, 'Sportsbook Refresh Tasks')
  await press(page, 'Activate NBA Sportsbook Updates')
  await expect(page.getByText('Removed refresh override')).toBeVisible()
  expect(fantasyOf(backend).overrides.size).toBe(0)
})
