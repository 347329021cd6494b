/*
 * Drives the wheel contest in a browser against a local backend and compares what the page tells
 * with the entries that backend holds. The spinning tests go through openReview, which leaves two
 * picks and a fee chosen, and those that check a payout fix the server's next number with draw
 * before pressing the spin button. Faults, routes and changes to the backend's world then bring
 * about lost answers, locked questions or short funds. Amounts in that world are cents, while the
 * page shows dollars. The last three tests spin nothing and follow the list of recent wins.
 */
import type {Page} from '@playwright/test'
import type {RunningBackend} from '../local-backend/server'
import {choice, fantasyOf, newEntries, openFantasy, pickTwo} from './fantasy'
import {
  expect,
  loseAnswer,
  mayReport,
  press,
  takeAMoment,
  test,
  type,
} from './journey'

/**
 * Serves as the key of the contest and as the prefix of its question ids. The route that rewrites
 * the contest spells the id out by itself, so the two have to change together.
 */
const CONTEST = 'contest-rondel'

/** Draws that pay 1.5, 6 and 30 times the fee. */
const LOW = 100
const GOOD = 9000
const HIGH = 9950

/**
 * The leading ** spans scheme and host, and the single * stands for one path segment, the
 * contest's id.
 */
const entries = '**/v5/contests/*/entries'

/**
 * Has to run before the press it is meant for, since the number is read from the backend's state
 * and not sent along by the page. Tests that check no payout leave it out.
 */
const draw = (backend: RunningBackend, number: number) => {
  fantasyOf(backend).outcomes.nextDraw = number
}

/** By the tab of recent wins, with two picks made and an amount chosen. */
async function openReview(
  page: Page,
  backend: RunningBackend,
  {fee = '$5', seconds: duration = 0.2} = {},
) {
  // Pushed before the page opens, so that the configuration it loads already holds the duration.
  // The short default keeps spins quick; tests that act on a turning wheel pass 5 or 60 seconds
  // instead.
  backend.backend.world.configuration.changes.push({
    defaults: {wheels: {duration}},
  })
  await openFantasy(page)
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  await press(page, 'PLAY & SPIN UP TO 450X')
  await pickTwo(page)
  // It opens by itself once no further pick fits in.
  await page.getByRole('radio', {name: `${fee} Win up to`}).click()
}

/**
 * A locator looks the button up anew at each use, so the same call serves for clicking it and for
 * expecting it to be gone.
 */
const spinButton = (page: Page) =>
  page.getByRole('button', {name: 'PLACE ENTRY & SPIN'})

/**
 * Takes the payout as a whole text, so '$30' isn't met by '$300', and the multiplier without its
 * brackets: '6x' looks for '(6x)'. Several visible matches would make the expectation throw, hence
 * the first of them.
 */
const pays = async (page: Page, payout: string, multiplier: string) => {
  // The tab of entries, which lies below, tells it too.
  const told = page.getByText(payout, {exact: true}).filter({visible: true})
  await expect(told.first()).toBeVisible()
  await expect(page.getByText(`(${multiplier})`)).toBeVisible()
}

/** Hidden tabs tell it too. */
const balance = (page: Page, amount: string) =>
  page.getByText(`Balance: ${amount}`).filter({visible: true})

/**
 * Returns the expectation's promise, so a caller that doesn't await it checks nothing.
 */
const submitted = (page: Page) =>
  expect(page.getByText('Your entry was successfully submitted.')).toBeVisible()

test('each press spins once, and the wheel stops where the server says', async ({
  page,
  backend,
}) => {
  await openReview(page, backend)
  draw(backend, LOW)
  // The second click comes while the first one's spin is under way. That it pays nothing shows in
  // the balance and in the count of entries further down.
  await spinButton(page).dblclick()
  await pays(page, '$7.50', '1.5x')
  await expect(balance(page, '$245')).toBeVisible()

  draw(backend, HIGH)
  await page.getByRole('button', {name: 'SPIN AGAIN FOR $5'}).dblclick()
  await pays(page, '$150', '30x')
  // Only the fee moves the balance here: $245 less $5 is $240, although the spins have won $7.50
  // and $150.
  await expect(balance(page, '$240')).toBeVisible()
  expect(newEntries(backend).map(({fee}) => fee)).toEqual([500, 500])

  await press(page, 'CHOOSE DIFFERENT AMOUNT')
  // The second tap leaves the new field its focus.
  await page.getByRole('radio', {name: 'Other'}).dblclick()
  await expect(page.getByRole('textbox', {name: 'Entry fee'})).toBeFocused()
  await page.keyboard.type('7.5')
  // The highest multiplier applied to the typed fee: 7.5 × 450 = 3,375.
  await expect(page.getByText('Payout: Win up to $3,375')).toBeVisible()
  draw(backend, GOOD)
  // A handle keeps the array alive in the page, so jsonValue can read later what the listener has
  // added; a plain evaluate would copy it while still empty. The listener starts after the typing,
  // so the test's own focus isn't counted, and focusin is used because focus doesn't bubble.
  const entered = await page.evaluateHandle(() => {
    const fields: unknown[] = []
    addEventListener('focusin', ({target}) => {
      if (target instanceof HTMLInputElement) fields.push(target.value)
    })
    return fields
  })
  await spinButton(page).click()
  await pays(page, '$45', '6x')
  // A phone's keyboard would cover the wheel.
  expect(await entered.jsonValue()).toEqual([])
  await press(page, 'CLOSE')
  await expect(page.getByText('POTENTIAL PAYOUT')).toBeHidden()
  await expect(page.getByText('Review Entry')).toBeHidden()
})

test('with too little money left, a deposit leads to the next spin', async ({
  page,
  backend,
}) => {
  const wallet = fantasyOf(backend).wallets.get('player-1')
  // $7 pays for one spin and leaves $2, too little for a second; the deposit of $40 then makes the
  // $42 expected below. Were the wallet missing, the values would go to a throwaway object and the
  // test would fail only later.
  Object.assign(wallet ?? {}, {cash: 700, unplayed: 0, bonus: 0})
  await openReview(page, backend)
  draw(backend, LOW)
  await spinButton(page).click()
  await press(page, 'SPIN AGAIN FOR $5')
  await press(page, 'ADD MORE FUNDS')
  const amount = page.getByRole('textbox', {name: 'Amount'})
  await type(amount, '40')
  await page
    .getByRole('button', {name: 'DEPOSIT', exact: true})
    .filter({visible: true})
    .last()
    .click()
  await expect(balance(page, '$42')).toBeVisible()

  draw(backend, GOOD)
  await press(page, 'SPIN AGAIN FOR $5')
  await pays(page, '$30', '6x')
  // Two and not three: the press that led to the deposit placed no entry.
  expect(newEntries(backend)).toHaveLength(2)
})

test('an entry whose answer is lost is spun once it has been found', async ({
  page,
  backend,
}) => {
  await page.route(entries, loseAnswer)
  await openReview(page, backend)
  draw(backend, GOOD)
  await spinButton(page).click()
  await pays(page, '$30', '6x')
  // The backend took the entry although the page never got its answer. A page that simply sent it
  // again would leave two here.
  expect(newEntries(backend)).toHaveLength(1)
})

test('a spin that nobody could find is told once it is there, and can’t be paid again by mistake', async ({
  page,
  backend,
}) => {
  await page.route(entries, loseAnswer)
  await openReview(page, backend)
  draw(backend, GOOD)
  const live = '**/entries/user/*/live**'
  // With the answer lost, the live entries are where the page could still find the spin. Blocking
  // them as well keeps it unconfirmed until the route is lifted.
  await page.route(live, route => route.abort())
  await spinButton(page).click()
  await expect(page.getByText('Your entry isn’t confirmed yet.')).toBeVisible()
  await expect(spinButton(page)).toBeHidden()

  await press(page, 'Review Entry')
  await expect(spinButton(page)).toBeVisible()
  // From here the entry can be found. Nothing is pressed any more, so the page itself has to
  // notice it and take away the spin button that was on offer again.
  await page.unroute(live)
  await expect(page.getByText('was placed after all')).toBeVisible()
  await expect(spinButton(page)).toBeHidden()
  await expect(page.getByText('Review Entry')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(1)
})

test('there is no way back to the picks of a turning wheel', async ({
  page,
  backend,
}) => {
  // Five seconds leave time to go back while the wheel still turns.
  await openReview(page, backend, {seconds: 5})
  await spinButton(page).click()
  await expect(page.getByText('MULTIPLIER', {exact: true})).toBeVisible()
  await page.goBack()
  await submitted(page)
  await expect(spinButton(page)).toBeHidden()
  await expect(page.getByText('Review Entry')).toBeHidden()
})

test('a reload of a turning wheel tells of its entry, and doesn’t offer it again', async ({
  page,
  backend,
}) => {
  await openReview(page, backend, {seconds: 60})
  await spinButton(page).click()
  await expect(page.getByText('MULTIPLIER', {exact: true})).toBeVisible()
  // The banner may be there before the last picture is. It counts as read when it has gone.
  for (const _ of ['first', 'second']) {
    // Returns once the new document begins to arrive. Waiting for the load event, as is the
    // default, could outlast the banner.
    await page.reload({waitUntil: 'commit'})
    await submitted(page)
  }
  // Nor has a page told anything that goes before the banner's code is there.
  const code = '**/screens-*.js'
  // A handler that neither continues nor fulfils leaves the request hanging, which holds the page
  // at the point before this code runs.
  await page.route(code, () => {})
  // Waiting starts before the reload, or the request could pass unseen.
  const asked = page.waitForRequest(code)
  await page.reload({waitUntil: 'commit'})
  await asked
  await takeAMoment(page)
  await page.unroute(code)
  await page.reload({waitUntil: 'commit'})
  await submitted(page)
  await expect(choice(page, 'Marcus Delaney OVER')).toBeVisible()
  await expect(page.getByText('Review Entry')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(1)
})

test('who leaves while the entry is placed still hears of it', async ({
  page,
  backend,
}) => {
  await openReview(page, backend)
  const path = '*/v5/contests/*/entries'
  const answer = backend.backend.faults.hold({path})
  const sent = page.waitForRequest(entries)
  await spinButton(page).click()
  // Closing must fall between the sending and the answer, so the request is awaited first and the
  // held answer is released only after the press.
  await sent
  await press(page, 'Close')
  answer()
  await submitted(page)
  await expect(page.getByText('Review Entry')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(1)
})

test('a spin that can’t be shown is told as an entry', async ({
  page,
  backend,
}) => {
  mayReport('No winning segment')
  // Only the page sees the changed boost; the backend still draws from its own contest. The wheel
  // on the page therefore lacks the segment for the result. The route must stand before the
  // contest is loaded.
  await page.route('**/contests/multiLine/contest-rondel**', async route => {
    const answer = await route.fetch()
    const body = await answer.text()
    await route.fulfill({
      response: answer,
      body: body.replace(/"boost":0.5/g, '"boost":0.7'),
    })
  })
  await openReview(page, backend)
  draw(backend, LOW)
  await spinButton(page).click()
  await expect(page.getByText('Your entry was submitted')).toBeVisible()
  await expect(spinButton(page)).toBeHidden()
})

test('a question that locks between two spins ends them', async ({
  page,
  backend,
}) => {
  mayReport('Locked question')
  await openReview(page, backend)
  await spinButton(page).click()
  // The lock may come only after the first entry has been paid, or that one would be refused too.
  await expect(balance(page, '$245')).toBeVisible()
  const question = fantasyOf(backend)
    .contests.get(CONTEST)
    ?.questions.get(`${CONTEST}-nba-delaney-points`)
  if (question) question.status = 'locked'
  await press(page, 'SPIN AGAIN FOR $5')
  await expect(balance(page, '$245')).toBeHidden()
  await expect(page.getByRole('alert')).toBeVisible()
  expect(newEntries(backend)).toHaveLength(1)
  await expect(choice(page, 'Marcus Delaney OVER 27.5 Points')).toBeHidden()
  await expect(choice(page, 'Andre Whitlock UNDER 24.5 Points')).toBeVisible()
})

test('a laptop’s window shows what the wheel gave beside the next spin', async ({
  page,
  backend,
}) => {
  await page.setViewportSize({width: 1366, height: 625})
  await openReview(page, backend)
  draw(backend, LOW)
  await spinButton(page).click()
  const top = async (text: string) =>
    (await page.getByText(text).filter({visible: true}).boundingBox())?.y
  // Tops are measured from the window's upper edge, so a multiplier at 300 and a balance at 350
  // give 50, and a positive result means the multiplier stands higher.
  const distance = async () =>
    ((await top('Balance: $245')) ?? 0) - ((await top('(1.5x)')) ?? 0)
  await expect.poll(distance).toBeGreaterThan(30)
  // Measured once more after a pause, since a layout that is still moving could pass the poll just
  // once.
  await takeAMoment(page)
  expect(await distance()).toBeGreaterThan(30)
})

test('identical spins above the maximum lead to new picks', async ({
  page,
  backend,
}) => {
  mayReport('Identical entries above the maximum fee')
  await openReview(page, backend, {fee: '$50'})
  await spinButton(page).click()
  await press(page, 'SPIN AGAIN FOR $50')
  // Waits until the second $50 is paid, so that the next press is a third spin. That one is
  // refused, which leaves two entries.
  await expect(balance(page, '$150')).toBeVisible()
  await press(page, 'SPIN AGAIN FOR $50')
  await press(page, 'CLEAR & ADD NEW PICKS')
  await expect(page.getByText('POTENTIAL PAYOUT')).toBeHidden()
  await expect(page.getByText('Review Entry')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(2)
})

test('recent wins open by section, and each of them opens its entry', async ({
  page,
}) => {
  await openFantasy(page)
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  const tab = (name: string) => page.getByRole('tab', {name, exact: true})
  await expect(tab('BIG SPINS')).toHaveAttribute('aria-selected', 'true')
  await tab("PICK 'EM WINS").click()
  await expect(tab("PICK 'EM WINS")).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByText('FairwayFinn')).toBeInViewport()
  await tab('BIG SPINS').click()
  await page.getByText('SandTrapSam').click()
  // The name stands in the list as well, so the last match in the document is taken for the opened
  // entry.
  await expect(page.getByText('SandTrapSam').last()).toBeInViewport()
})

/** Draws a list down from its top. */
async function pullDown(page: Page) {
  // Touches are sent through the DevTools protocol, which ties this helper to Chromium.
  const finger = await page.context().newCDPSession(page)
  // The protocol wants no touch points on touchEnd, so leaving out y sends an empty list.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{x: 195, y}],
    })
  await touch('touchStart', 300)
  for (const y of [320, 360, 420, 480]) await touch('touchMove', y)
  await touch('touchEnd')
}

test('wins that couldn’t be read are not told as none', async ({
  page,
  backend,
}) => {
  const {faults} = backend.backend
  // After a refusal nothing is asked again by itself, while the player goes for the button.
  faults.add({path: '/api/v1/community/*', status: 400, times: 0})
  await openFantasy(page)
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // Cleared before the button is pressed, because that press makes the request that has to
  // succeed.
  faults.clear()
  await press(page, 'TRY AGAIN')
  await expect(page.getByText('SandTrapSam')).toBeVisible()
})

test('without any wins the tab leads to the lobby, or a pull brings them', async ({
  page,
}) => {
  // A good answer with nothing in it, which must read differently from the failed one in the test
  // before.
  const json = {entries: []}
  await page.route('**/api/v1/community/*', route => route.fulfill({json}))
  await openFantasy(page)
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  await expect(page.getByText('Check Back Soon')).toBeVisible()
  await page.getByText('VISIT THE LOBBY').click()
  await expect(page.getByLabel('Search NBA...').last()).toBeVisible()

  await page.unroute('**/api/v1/community/*')
  await page.getByRole('tab', {name: 'Recent Wins'}).click()
  await page.getByRole('tab', {name: 'BIG SPINS'}).click()
  // The list takes a moment to reach its top.
  await expect(async () => {
    // A pull made too early does nothing, so each attempt waits three seconds at most and then
    // pulls again.
    await pullDown(page)
    await expect(page.getByText('SandTrapSam')).toBeVisible({timeout: 3000})
  }).toPass()
})
