/*
 * Drafts squads of three players in one contest and enters them, while the milestones, the answers
 * or the wallet change behind the player's back. Helpers lead to the contest or on to the review,
 * and others change the back-end's own objects directly, with or without an event that tells the
 * page. After the steps a test reads the new entries from the back-end, because the number of
 * entries and their fee show what was really paid, whatever the screen says.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf, newEntries, openFantasy} from './fantasy'
import {
  expect,
  loseAnswer,
  mayReport,
  press,
  tapTwice,
  test,
  type,
} from './journey'

/**
 * Serves as the key of the contest on the server and as the interest under which its events are
 * published.
 */
const CONTEST = 'contest-corvana'
const QUOTE = '*/entries/thresholds'
const PLACED = 'Your entry was successfully submitted.'

/**
 * A string has to be the whole name, while a pattern may match a part of it. The last match is
 * taken when several buttons fit.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'}).last()

const player = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`${name}.* - `)})

/**
 * The contest opens with something that has to be closed before the players can be pressed.
 */
async function openSquads(page: Page) {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'More Games'}).click()
  await button(page, 'Corvana').click()
  await press(page, 'CLOSE')
}

/** Three players of two teams, who must reach 72 points at least. */
async function openReview(page: Page) {
  await openSquads(page)
  for (const name of ['Marcus Delaney', 'Theo Okafor', 'Andre Whitlock']) {
    await player(page, name).click()
  }
  await press(page, 'CONTINUE')
  await expect(page.getByText('Review Entry')).toBeInViewport()
}

/**
 * Changes the server's own object without telling the page, and hands the question back for its
 * id. An unknown contest or a question of another kind throws, so a test can't go on with
 * milestones that never moved.
 */
function expectOfDelaney(backend: RunningBackend, points: number) {
  const id = `${CONTEST}-nba-delaney-points`
  const question = fantasyOf(backend).contests.get(CONTEST)?.questions.get(id)
  if (question?.kind !== 'squad') throw new Error(`${id} is no squad question`)
  question.projection = points
  return question
}

/**
 * The projection changes before the event goes out, so a page that asks at once gets the new
 * milestones. The event carries only ids, which leaves the page to fetch the numbers.
 */
function moveMilestones(backend: RunningBackend, points: number) {
  const {id: questionId} = expectOfDelaney(backend, points)
  backend.backend.streams.publish({
    kind: 'contest',
    event: 'questionUpdated',
    data: {contestId: CONTEST, questionId},
    interest: CONTEST,
  })
}

test('a squad is drafted, changed and entered once while its milestones move', async ({
  page,
  backend,
}) => {
  // Puts the page's clock and timers under the test's control, before the app loads and starts
  // any.
  await page.clock.install()
  await openSquads(page)
  const search = page.getByLabel('Search NBA...').filter({visible: true})
  await type(search.last(), 'oka')
  await expect(player(page, 'Marcus Delaney')).toBeHidden()
  await player(page, 'Theo Okafor').click()
  await press(page, 'Clear')
  // One league and one statistic make a squad.
  await expect(button(page, 'REBOUNDS')).toBeHidden()

  await player(page, 'Marcus Delaney').click()
  // Delaney and Pruitt are of one team. The squad is refused until Whitlock takes Pruitt's place.
  await player(page, 'Jalen Pruitt').click()
  await expect(page.getByText('players from the same team')).toBeVisible()
  await expect(button(page, 'CONTINUE')).toBeHidden()
  await press(page, 'Remove PRUITT')
  await player(page, 'Andre Whitlock').click()
  await expect(page.getByText('72-82 points')).toBeVisible()

  await press(page, 'CONTINUE')
  await press(page, '$5')
  await press(page, 'Close')
  await expect(page.getByText('Review Entry')).toBeHidden()
  // The second tap hits what has taken the place of the button, and pays nothing.
  const place = button(page, /PLACE ENTRY|GETTING PAYOUTS/)
  // The second place is found by either of two names, as the button may still be getting its
  // payouts when the tap arrives.
  await tapTwice(button(page, 'CONTINUE'), place)
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()
  expect(newEntries(backend)).toEqual([])
  await expect(page.getByText('$100', {exact: true})).toBeVisible()
  moveMilestones(backend, 34)
  await expect(page.getByText('Milestones have Changed')).toBeVisible()
  // Moves again before the player has answered.
  moveMilestones(backend, 38)
  // Gives a second notice the time to appear. Without the pause, a count of one would pass before
  // it could come.
  await page.waitForTimeout(1000)
  await expect(page.getByText('Milestones have Changed')).toHaveCount(1)
  await press(page, 'OK, I UNDERSTAND')
  // Moving to 34 would give 78-89, as in the next test; the four points from 34 to 38 make it
  // 82-93. The first acceptance was for older numbers, so the player is asked once more.
  await expect(page.getByTestId('popup').getByText('82-93')).toBeVisible()
  await press(page, 'OK, I UNDERSTAND')

  await button(page, 'PLACE ENTRY').dblclick()
  await expect(page.getByText(PLACED)).toBeVisible()
  await expect(page.getByText('Review Entry')).toBeHidden()
  await expect(button(page, 'REBOUNDS')).toBeVisible()
  // The fee is in cents: 500 is the $5 chosen before the review was closed and opened again. One
  // entry came of the double click, and it starts at the 82 that was accepted last.
  expect(newEntries(backend)).toMatchObject([
    {fee: 500, thresholds: [{start: 82}, {}, {}, {}]},
  ])
})

test('milestones that moved unseen are accepted before anything is paid', async ({
  page,
  backend,
}) => {
  mayReport('The thresholds have changed')
  await openReview(page)
  await press(page, '$10')
  // No event is published here, so the page still shows the old milestones when the entry is
  // pressed.
  expectOfDelaney(backend, 34)
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('Milestones have Changed')).toHaveCount(1)
  // The press that met moved milestones must not have booked anything.
  expect(newEntries(backend)).toEqual([])
  await press(page, 'OK, I UNDERSTAND')
  await expect(page.getByText('78-89 points').last()).toBeVisible()
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText(PLACED)).toBeVisible()
  expect(newEntries(backend)).toMatchObject([{fee: 1000}])
})

test('a squad whose answer is lost counts once and isn’t asked for again', async ({
  page,
  backend,
}) => {
  fantasyOf(backend).outcomes.entries = 'pending'
  await openReview(page)
  await press(page, '$10')
  // The server has booked it; only its answer gets lost.
  await page.route('**/v5/contests/*/entries', loseAnswer)
  await press(page, 'PLACE ENTRY')
  // Waits for the booking before the milestones move, so that the event comes while the page still
  // lacks its answer.
  await expect.poll(() => newEntries(backend).length).toBe(1)
  moveMilestones(backend, 34)
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
  await expect(page.getByText('Review Entry')).toBeHidden()
  // The entry is already booked, so there is nothing left for the player to accept.
  await expect(page.getByText('Milestones have Changed')).toBeHidden()
  await expect(page.getByText('YOUR POINTS SQUAD')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(1)
})

test('without milestones nothing can be entered, until they are there again', async ({
  page,
  backend,
}) => {
  const {faults} = backend.backend
  // What the server refuses is not asked for again without a press.
  const refusal = {path: QUOTE, status: 400, times: 1}
  await openSquads(page)
  await player(page, 'Marcus Delaney').click()
  await player(page, 'Theo Okafor').click()
  // The fault serves for one request. It is added just before the third player completes the
  // squad, which is when milestones are asked for.
  faults.add(refusal)
  await player(page, 'Andre Whitlock').click()
  await expect(button(page, 'CONTINUE')).toBeHidden()
  await press(page, 'TRY AGAIN')

  await expect(button(page, 'CONTINUE')).toBeEnabled()
  // Used once more for the review, which asks for milestones of its own.
  faults.add(refusal)
  await press(page, 'CONTINUE')
  await press(page, '$10')
  await expect(button(page, 'PLACE ENTRY')).toBeHidden()
  await press(page, 'TRY AGAIN')
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()
})

test('too little money leads to the deposits, and the same squad has one maximum', async ({
  page,
  backend,
}) => {
  const wallet = fantasyOf(backend).wallets.get('player-1')
  // This is the server's own wallet, changed in place. In cents, 500 leaves $5, too little for the
  // stake of $20.
  Object.assign(wallet ?? {}, {cash: 500, unplayed: 0, bonus: 0})
  await openReview(page)
  await press(page, '$20')
  await press(page, 'PLACE ENTRY')
  await expect(button(page, 'DEPOSIT FUNDS')).toBeVisible()
  await press(page, 'CANCEL')
  expect(newEntries(backend)).toEqual([])

  // Raises the cash to $500, so that the next press gets past the wallet and meets the refusal
  // below.
  Object.assign(wallet ?? {}, {cash: 50_000})
  backend.backend.faults.add({
    path: '*/v5/contests/*/entries',
    status: 400,
    code: 'contest.165',
    times: 1,
  })
  await press(page, 'PLACE ENTRY')
  await press(page, 'CLEAR & ADD NEW PICKS')
  await expect(page.getByText('Review Entry')).toBeHidden()
  await expect(page.getByText('YOUR POINTS SQUAD')).toBeHidden()
})
