/*
 * Makes wagers in the browser and compares what the page says with what the backend holds. Before
 * each test the player is signed in and on the Play tab; from there the usual path is to open a
 * list, choose, submit and confirm the outcome. Several tests count the wagers before and after,
 * so a double tap, a refusal or a lost answer shows in the number. Others move the round on, close
 * questions or hold back entries while a pick is open.
 */
import type {Locator, Page} from '@playwright/test'
import {tellContest} from '../local-backend/golf/live'
import type {RunningBackend} from '../local-backend/server'
import {
  expect,
  holdEntries,
  loseAnswer,
  openSignedIn,
  press,
  skipPrompts,
  takeAMoment,
  test,
  type,
} from './journey'

const WAGERS = '/api/*/contests/*/entries*'

/**
 * Returns the entry's own list, not a copy: a change to a wager reaches the backend, and a count
 * from before must be kept as a number. Without an entry the list is empty.
 */
const wagersOf = ({backend}: RunningBackend) => {
  const {golf} = backend.world
  const entry = [...golf.entries.values()].find(
    ({userId, contestId, type}) =>
      userId === 'player-1' && contestId === 'golf-6' && type === 'wagering',
  )
  return entry?.wagers ?? []
}

const openTab = (page: Page) => page.getByRole('tab', {name: 'Play'}).click()

/** Into one of the round's lists. */
async function openList(page: Page, kind: 'WINNER' | 'MATCHUPS' | 'PROPS') {
  await press(page, kind)
  await page
    .getByRole('button', {name: /PICK NOW/})
    .last()
    .click()
}

const choices = (page: Page): Locator =>
  page.getByRole('button', {name: /To Win/})
const submit = (page: Page) =>
  page.getByRole('button', {name: 'SUBMIT', exact: true})

/**
 * The message has to be wholly on the screen. Waiting for it to go matters where the same text is
 * expected twice, as the second check could otherwise pass on the first message.
 */
async function expectOutcome(page: Page, text: string) {
  await expect(page.getByText(text)).toBeInViewport({ratio: 1})
  await press(page, 'OK')
  await expect(page.getByText(text)).toBeHidden()
}

test.beforeEach(async ({page, backend}) => {
  skipPrompts(backend)
  await openSignedIn(page)
  await openTab(page)
})

test('a player wagers on each kind of question', async ({page, backend}) => {
  const before = wagersOf(backend).length
  for (const kind of ['WINNER', 'MATCHUPS', 'PROPS'] as const) {
    await openList(page, kind)
    await choices(page).first().click()
    await press(page, 'More')
    await expect(page.getByText('Amount: $200', {exact: true})).toBeVisible()
    // The second tap of an impatient finger places nothing more.
    await submit(page).dblclick()
    await expectOutcome(page, 'Your pick is in!')
    await expect(submit(page)).toBeHidden()
    // After the third one the sponsor has a word.
    if (kind === 'PROPS') await press(page, 'Close')
    await press(page, 'Back')
    await takeAMoment(page)
    await press(page, 'Back')
  }
  const placed = wagersOf(backend).slice(before)
  // Amounts are in cents, so the $200 on the page is 20,000 here. Three wagers, not six, show that
  // the double taps placed nothing extra.
  expect(placed.map(({amountRisked}) => amountRisked)).toEqual([
    20_000, 20_000, 20_000,
  ])
})

test.describe('on a small phone', () => {
  test.use({viewport: {width: 360, height: 740}})

  test('long amounts leave each line its place', async ({page, backend}) => {
    // 123,456,700 cents are $1,234,567, long enough to crowd a small screen. The page has to be
    // loaded again to read it.
    for (const wager of wagersOf(backend)) wager.amountRisked = 123_456_700
    await page.reload()
    await openTab(page)
    // Gives the upper and lower edge in pixels; the balance may start where the pending line ends,
    // but not above it.
    const placeOf = async (line: Locator) => {
      const box = await line.first().boundingBox()
      return {top: box?.y ?? 0, bottom: (box?.y ?? 0) + (box?.height ?? 0)}
    }
    const pending = await placeOf(page.getByText(/^-\$[\d,]{7,} \/ \$/))
    const balance = await placeOf(page.getByText(/^-?\$[\d,]+$/).nth(2))
    expect(balance.top).toBeGreaterThanOrEqual(pending.bottom)
    await expect(page.getByText(/^ \(\d\/\d\)$/).first()).toBeInViewport({
      ratio: 1,
    })

    await openList(page, 'WINNER')
    const back = page.getByRole('button', {name: 'Back'}).last()
    expect((await back.boundingBox())?.width).toBeGreaterThan(40)
  })
})

test('a reload keeps the league and the wager that was being made', async ({
  page,
  backend,
}) => {
  await press(page, 'Fairway Club')
  await page.getByRole('radio', {name: 'Big Green'}).click()
  await openList(page, 'MATCHUPS')
  await choices(page).nth(2).click()
  await press(page, 'More')
  // Entries stay held over the reload, so the choices have to be drawn without them. The $200 must
  // then survive their arrival.
  const tellEntries = holdEntries(backend)
  await page.reload()
  await expect(choices(page).first()).toBeVisible()
  tellEntries()
  await expect(page.getByText('Amount: $200', {exact: true})).toBeVisible()
  await press(page, 'Back')
  await takeAMoment(page)
  await press(page, 'Back')
  await expect(page.getByRole('button', {name: 'Big Green'})).toBeVisible()
})

test('whoever waits in a round’s list gets the next round’s questions', async ({
  page,
}) => {
  await openList(page, 'PROPS')
  await expect(page.getByText('Props - Round 2')).toBeVisible()
  await page.request.post('/control/golf/finish-round')
  await expect(page.getByText('Props - Round 3')).toBeVisible()
})

test('a question that closed unheard is no longer offered once it refused a pick', async ({
  page,
}) => {
  await openList(page, 'PROPS')
  await choices(page).first().click()
  const question = page.getByText('What is the best score in Round 2?')
  await expect(question).toBeVisible()
  // The order matters: new streams are refused first, then the open one is dropped, and after that
  // the round ends. Otherwise the app could connect again and hear that the question closed before
  // the submit.
  await page.request.post('/control/faults', {
    data: {path: '/streams/*', status: 503, times: 0},
  })
  await page.request.post('/control/streams/drop')
  await page.request.post('/control/golf/finish-round')
  await submit(page).click()
  await expectOutcome(page, 'This question is no longer available.')
  await expect(question).toBeHidden()
})

test('a low window still shows which tournament is played', async ({page}) => {
  await page.setViewportSize({width: 390, height: 580})
  for (const words of ['Harbor Links Open', 'Pick a golfer, a matchup']) {
    const text = page.getByText(words).last()
    await expect(text).toBeInViewport({ratio: 0.99})
  }
})

test('a golfer is found by name', async ({page}) => {
  await openList(page, 'WINNER')
  await type(page.getByLabel('Search Golfer...'), 'nobody')
  await expect(page.getByText('No golfer has that name.')).toBeVisible()
  // Capitals and the trailing space must not matter: this still leaves one choice.
  await type(page.getByLabel('Search Golfer...'), 'LIND ')
  await expect(choices(page)).toHaveCount(1)
  await type(page.getByLabel('Search Golfer...'), '')
  await expect(choices(page).first()).toContainText('Mateo Lindgren')
})

test('whoever stakes everything is told so, and has nothing left', async ({
  page,
}) => {
  await openList(page, 'PROPS')
  await choices(page).first().click()
  const track = page.getByRole('slider', {name: 'Amount'})
  const {width = 0} = (await track.boundingBox()) ?? {}
  // Two pixels short of the right end, so the click still lands on the track and is read as the
  // full $2,170.
  await track.click({position: {x: width - 2, y: 20}})
  await expect(page.getByText('Amount: $2,170', {exact: true})).toBeVisible()
  await submit(page).click()
  await expectOutcome(page, 'Your pick is in!')
  // With nothing left, the choice itself brings the message, and no submit button follows.
  await choices(page).first().click()
  await expectOutcome(page, 'No funds available to make picks.')
  await expect(submit(page)).toBeHidden()
})

test('a refusal and a lost answer are told as they are', async ({
  page,
  backend,
}) => {
  const before = wagersOf(backend).length
  await openList(page, 'PROPS')
  await choices(page).first().click()
  // A refusal leaves the number of wagers as it was. The lost answer further down hides a wager
  // that was placed, so there the number must rise by exactly one and the player must hear of
  // success.
  await page.request.post('/control/golf/refuse-wager', {
    data: {code: 'contest.18'},
  })
  await submit(page).click()
  await expectOutcome(page, 'This question is no longer available.')
  expect(wagersOf(backend)).toHaveLength(before)

  await choices(page).first().click()
  await page.route('**/wagers', loseAnswer)
  await submit(page).click()
  await expectOutcome(page, 'Your pick is in!')
  expect(wagersOf(backend)).toHaveLength(before + 1)
})

test('a press counts though the list moves under it', async ({
  page,
  backend,
}) => {
  const before = wagersOf(backend).length
  await openList(page, 'PROPS')
  await choices(page).first().click()
  await submit(page).hover()
  // Until the list has come to rest.
  await page.waitForTimeout(500)
  // The first hover can scroll the list, so the pointer is set again once the button has stopped.
  await submit(page).hover()
  await page.mouse.down()
  await submit(page).evaluate(element => {
    // Climbs to the nearest ancestor that is scrolled and sends it to the top, so the button can
    // slide away between pressing and letting go. A plain click counts for an element when both
    // happen on it, so the press would be lost if the app relied on that.
    let list = element.parentElement
    while (list && list.scrollTop === 0) list = list.parentElement
    list?.scroll({top: 0})
  })
  await page.mouse.up()
  await expectOutcome(page, 'Your pick is in!')
  expect(wagersOf(backend)).toHaveLength(before + 1)
})

test('a live question is answered, also when it locks meanwhile', async ({
  page,
  backend,
}) => {
  const ask = async (title: string) => {
    const asked = await page.request.post('/control/golf/live-question', {
      data: {title, seconds: 60},
    })
    return asked.json()
  }
  const pickYes = () => page.getByRole('button', {name: /Yes/}).first().click()

  await ask('Does the putt drop?')
  await pickYes()
  await submit(page).click()
  await expectOutcome(page, 'Your pick is in!')
  await expect(page.getByText('Does the putt drop?')).toBeHidden()
  await expect(page.getByText('Live questions occur')).toBeVisible()

  // The answer comes when the question and its panel have gone.
  const {contestId, questionId} = await ask('Is it a birdie?')
  await pickYes()
  // The hold has to be in place before the submit. The lock time is then moved to two seconds from
  // now, and the pick, let through after that, is refused.
  const answer = backend.backend.faults.hold({method: 'POST', path: WAGERS})
  await submit(page).click()
  const {contests} = backend.backend.world.golf
  const question = contests.get(contestId)?.questions.get(questionId)
  if (question) question.lockTime = new Date(Date.now() + 2000)
  tellContest(backend.backend, 'questionUpdated', contestId, {questionId})
  await expect(page.getByText('Is it a birdie?')).toBeHidden()
  answer()
  await expectOutcome(page, 'This question is no longer available.')
})

test('after a restart an answered live question is neither announced nor open', async ({
  page,
  backend,
}) => {
  const title = 'Does the putt drop?'
  // Five minutes keep the question open over the reload, so it could still be announced if the app
  // forgot the answer.
  const data = {title, seconds: 300}
  await page.request.post('/control/golf/live-question', {data})
  await page.getByRole('button', {name: /Yes/}).first().click()
  await submit(page).click()
  await expectOutcome(page, 'Your pick is in!')

  // With entries held, the app has to know from what it kept itself that the question is answered.
  const tellEntries = holdEntries(backend)
  await page.reload()
  // A reload brings back what was chosen.
  await expect(page.getByText('Answer: Yes')).toBeVisible()
  await expect(submit(page)).toBeHidden()
  await page.getByRole('tab', {name: 'Rewards'}).click()
  await expect(page.getByText('New Question Available')).toBeHidden()
  await openTab(page)
  tellEntries()
  await expect(page.getByText('Live questions occur')).toBeVisible()
})

test('among 500 questions a tapped choice opens at once', async ({page}) => {
  await page.route('**/graphql', async route => {
    const {operationName} = route.request().postDataJSON() ?? {}
    // Other requests pass on unchanged; this one is really fetched, and its contest is then filled
    // with copies.
    if (operationName !== 'GetQuestions') return route.fallback()
    const response = await route.fetch()
    const body = await response.json()
    const [contest] = body.data.contests
    const [question] = contest.questions
    // Questions are numbered many-0 to many-499 and the choices get the same index, because equal
    // ids would make the copies hard to tell apart.
    contest.questions = Array.from({length: 500}, (_, index) => ({
      ...question,
      _id: `many-${index}`,
      choices: question?.choices.map((choice: {_id: string}) => ({
        ...choice,
        _id: `${choice._id}-${index}`,
      })),
    }))
    await route.fulfill({response, json: body})
  })
  await openList(page, 'PROPS')
  await expect(choices(page).first()).toBeVisible()
  const milliseconds = await choices(page)
    .first()
    .evaluate(async element => {
      const isDrawn = () =>
        [...document.querySelectorAll('[role=button]')].some(
          ({textContent}) => textContent === 'SUBMIT',
        )
      // Runs inside the page, so the time leaves out the traffic between test and browser. It
      // looks once a frame until the SUBMIT button is there or gone.
      const tapUntil = async (isOpen: boolean) => {
        const start = performance.now()
        ;(element as HTMLElement).click()
        while (isDrawn() !== isOpen) await new Promise(requestAnimationFrame)
        return performance.now() - start
      }
      const times: number[] = []
      // Other work of the machine may hold up one of them.
      for (let tap = 0; tap < 3; tap++) {
        // The opening is timed, while the closing just resets the page. The fastest of three
        // counts: 90, 240 and 85 ms would give 85.
        times.push(await tapUntil(true))
        await tapUntil(false)
      }
      return Math.min(...times)
    })
  console.info(`A choice among 500 questions opened in ${milliseconds} ms`)
  expect(milliseconds).toBeLessThan(200)
})
