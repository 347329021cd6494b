/*
 * Takes picks from the Pick 'Em list through the review to an entry, and checks both what the page
 * shows and what the backend has booked. Tests change the backend's contests, wallets or outcomes
 * in place, or make requests fail, wait or lose their answers, and the page has to cope. Money is
 * in cents in the backend and in dollars on the page, so 2000 stands for $20. Order matters: a
 * wait for a request or response starts before the step that causes it.
 */
import type {Page} from '@playwright/test'
import sumBy from 'lodash/sumBy'
import type {RunningBackend} from '../local-backend/server'
import {fantasyOf, newEntries, openFantasy} from './fantasy'
import {
  enterFantasy,
  expect,
  followed,
  goOffline,
  hasReadAll,
  loseAnswer,
  mayReport,
  press,
  takeAMoment,
  tapTwice,
  test,
  turnTo,
  type,
} from './journey'

const CONTEST = 'contest-pick-em'
/**
 * Anchored only at the start, as a button's name may go on after the word Points. Side and line
 * belong to it, so UNDER or 29.5 needs another pattern.
 */
const DELANEY = /^Marcus Delaney OVER 27.5 Points/
const WHITLOCK = /^Andre Whitlock UNDER 24.5 Points/
const HOLT = /^Darius Holt OVER 29.5 Points/

const GONE = 'A question in your entry is no longer available.'
const ENTRIES = '**/v5/contests/*/entries'
const PLACED = 'Your entry was successfully submitted.'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'}).last()

/**
 * Opens the lobby itself, so whatever the backend should do differently from the outset is set up
 * before the call. Being visible would not be enough at the end, as that also holds for a sheet
 * outside the screen.
 */
async function openReview(page: Page, ...picks: RegExp[]) {
  await openFantasy(page)
  for (const name of picks) await button(page, name).click()
  await page.getByText('View Entry').click()
  await expect(page.getByText('REVIEW ENTRY')).toBeInViewport()
}

/**
 * The event names the contest and carries none of its data, so the page has to read the list again
 * to learn what changed.
 */
const tellContest = ({backend}: RunningBackend) =>
  backend.streams.publish({
    kind: 'clientBackend',
    event: 'cbeContestUpdated',
    data: {contestId: CONTEST},
  })

/**
 * Hands out the backend's own object, so setting a status or multiplier on it changes later
 * answers. For 'nba-holt-points' the key is 'contest-pick-em-nba-holt-points'. A missing contest
 * or question gives undefined and throws here too, instead of letting a test go on with nothing
 * changed.
 */
const questionIn = (backend: RunningBackend, id: string) => {
  const question = fantasyOf(backend)
    .contests.get(CONTEST)
    ?.questions.get(`${CONTEST}-${id}`)
  if (question?.kind !== 'line') throw new Error(`${id} is no line question`)
  return question
}

test('picks are found, changed and entered once, however often one presses', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  const search = page.getByLabel('Search NBA...').last()
  await type(search, 'nobody')
  await expect(page.getByText('Results were not found')).toBeVisible()
  // As long as a hand takes.
  await button(page, 'Clear').click({delay: 90})
  await type(search, 'HOLT ')
  await expect(button(page, DELANEY)).toBeHidden()
  await button(page, HOLT).click()
  await expect(page.getByText('Make at least 1 more pick')).toBeVisible()
  await press(page, 'Clear')

  await page.getByText('HAR @ RID').click()
  await expect(button(page, HOLT)).toBeHidden()
  await button(page, WHITLOCK).click()
  // A payout needs two picks, so this shows that Holt's still counts, though the search was
  // cleared and the game filter hides his row.
  await expect(page.getByText('$10 pays $34.70')).toBeVisible()

  // On another line, which the list then shows.
  await button(page, DELANEY).click()
  await page
    .getByRole('button', {name: 'Alternate projections'})
    .first()
    .dblclick()
  await button(page, /^Marcus Delaney OVER 29.5 Points/).click()
  await expect(page.getByText('Alternate Projections')).toBeHidden()
  await expect(
    button(page, /^Marcus Delaney OVER 29.5 Points/),
  ).toHaveAttribute('aria-pressed', 'true')

  await page.getByText('View Entry').click()
  await page.getByRole('radio', {name: /Coverage/}).click()
  await press(page, '$20')
  await button(page, 'PLACE ENTRY').dblclick()
  await expect(page.getByText(PLACED)).toBeVisible()
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await expect(page.getByText('View Entry')).toBeHidden()
  await expect(page.getByText('$230').first()).toBeVisible()
  // An array is matched at its full length, so a second entry from the double press would fail
  // here. The $20 is booked as 2000 cents, and the Coverage choice as flex.
  expect(newEntries(backend)).toMatchObject([{fee: 2000, prizeType: 'flex'}])

  // Who has cleared the field has searched for nothing.
  const searches = backend.backend.vendorCalls.filter(
    ({operation}) => operation === 'logSearch',
  )
  expect(searches.map(({details}) => details)).toEqual([
    {search_term: 'nba-fullGame-HOLT '},
  ])
})

test('too little money leads to the deposits, and nothing is entered', async ({
  page,
  backend,
}) => {
  // Cash of 500 cents is $5, and with nothing else in the wallet a $50 entry is $45 short, which
  // is the amount the deposit form has to come up with.
  const wallet = fantasyOf(backend).wallets.get('player-1')
  Object.assign(wallet ?? {}, {cash: 500, unplayed: 0, bonus: 0})
  await openReview(page, DELANEY, WHITLOCK)
  await press(page, '$50')
  await press(page, 'PLACE ENTRY')
  await press(page, 'DEPOSIT FUNDS')
  await expect(page.getByText('SELECT DEPOSIT METHOD')).toBeVisible()
  await expect(page.getByLabel('Amount').last()).toHaveValue(/45/)
  expect(newEntries(backend)).toEqual([])
})

test('an entry whose answer is lost counts once and isn’t asked for again', async ({
  page,
  backend,
}) => {
  fantasyOf(backend).outcomes.entries = 'pending'
  // The server has booked it; only its answer gets lost.
  await page.route(ENTRIES, loseAnswer)
  await openReview(page, DELANEY, WHITLOCK)
  await press(page, '$10')
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('DO NOT RE-SUBMIT')).toBeVisible()
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await expect(page.getByText('View Entry')).toBeHidden()
  expect(newEntries(backend)).toHaveLength(1)
})

test('an entry without an answer stays open, and the player decides on another one', async ({
  page,
  backend,
}) => {
  mayReport('Something went wrong')
  backend.backend.world.configuration.changes.push({
    defaults: {settings: {polling: {entries: [100, 300]}}},
  })
  // Only the first request is cut off, and before it reaches the backend, so nothing is booked
  // that the page could find. The second one, after PLACE ANOTHER, goes through.
  await page.route(ENTRIES, route => route.abort('connectionreset'), {times: 1})
  await openReview(page, DELANEY, WHITLOCK)
  await press(page, '$10')
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('Your entry isn’t confirmed yet.')).toBeVisible()
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()

  await page.getByText('View Entry').click()
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('Place Another Entry?')).toBeVisible()
  expect(newEntries(backend)).toHaveLength(0)
  await press(page, 'PLACE ANOTHER')
  await expect(page.getByText(PLACED)).toBeVisible()
  expect(newEntries(backend)).toHaveLength(1)
})

test('picks made while an entry is on its way stay, and wait for its answer', async ({
  page,
  backend,
}) => {
  const path = '*/v5/contests/*/entries'
  const answer = backend.backend.faults.hold({path})
  await openReview(page, DELANEY, WHITLOCK)
  await press(page, '$10')
  // Listening starts before the press, or the request could be gone already. Waiting for it makes
  // sure that the review is closed while the entry is truly under way.
  const sent = page.waitForRequest(ENTRIES)
  await press(page, 'PLACE ENTRY')
  await sent
  await press(page, 'Close')
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await button(page, HOLT).click()
  await page.getByText('View Entry').click()
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('still being placed')).toBeVisible()

  answer()
  await expect(page.getByText(PLACED)).toBeVisible()
  await press(page, 'ADD A PICK')
  // Three picks less the two entered leave Holt's alone, hence one more to make.
  await expect(page.getByText('Make at least 1 more pick')).toBeVisible()
  expect(newEntries(backend)).toHaveLength(1)
})

test('a refused entry keeps its picks and its fee', async ({page, backend}) => {
  fantasyOf(backend).outcomes.entries = 'rejected'
  await openReview(page, DELANEY, WHITLOCK)
  await press(page, '$10')
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('Unable to create entry.')).toBeVisible()
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()
  await expect(page.getByText('PAYOUT:', {exact: true})).toBeVisible()
})

test('a question that locks leaves the picks, and a new payout is shown', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  for (const name of [DELANEY, WHITLOCK, HOLT]) await button(page, name).click()
  await expect(page.getByText('3 Picks · 6.21x')).toBeVisible()

  const {lines, primaryLine} = questionIn(backend, 'nba-whitlock-points')
  // Both sides of the line get the 3, so the UNDER that was picked is among them. The 5.37x
  // expected after the lock is 3 × 1.79, with 1.79 left for Delaney's pick.
  for (const choice of lines[primaryLine]?.choices ?? []) choice.multiplier = 3
  questionIn(backend, 'nba-holt-points').status = 'locked'
  // The contest's stream may still be opening.
  await expect(async () => {
    // Each round publishes anew and waits at most 3 seconds for the text, so an event sent before
    // the page listens costs one round and not the test.
    tellContest(backend)
    await expect(page.getByText(GONE)).toBeVisible({timeout: 3000})
  }).toPass()
  await expect(page.getByText('2 Picks · 5.37x')).toBeVisible()
})

test('when players above lock, the one in sight stays under the finger', async ({
  page,
  backend,
}) => {
  await openFantasy(page)
  await expect(button(page, DELANEY)).toBeVisible()
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 2000)
  const inSight = button(page, HOLT)
  await expect(inSight).toBeInViewport()
  await takeAMoment(page)
  // Without a box the place is NaN, and so is each difference from it. NaN is not less than 5, so
  // a lost row fails the check instead of slipping through.
  const place = (await inSight.boundingBox())?.y ?? Number.NaN

  // Players lock in two rounds, but the place is measured once, before both. A shift of 3 pixels
  // the same way in each round would add up to 6 and fail.
  for (const above of [/ramsey/, /delaney|okafor|pruitt|whitlock/]) {
    const {questions} = fantasyOf(backend).contests.get(CONTEST)!
    for (const question of questions.values()) {
      if (above.test(question.id)) question.status = 'locked'
    }
    const answer = page.waitForResponse(`**/multiLine/${CONTEST}?*`)
    await turnTo(page, 'hidden')
    await turnTo(page, 'visible')
    await answer
    await takeAMoment(page)
    // A slow browser draws the rows anew in several steps.
    await expect
      .poll(async () => {
        const now = (await inSight.boundingBox())?.y ?? Number.NaN
        return Math.abs(now - place)
      })
      .toBeLessThan(5)
  }
})

test('a quote that fails is told as that, and the entry waits for one', async ({
  page,
  backend,
}) => {
  // Has to come before the page loads, so that the app's timers run on the replaced clock. Each
  // test here that calls tapTwice starts this way.
  await page.clock.install()
  const path = '*/entries/prizes'
  await openFantasy(page)
  // What the server refuses is not asked for again without a press.
  backend.backend.faults.add({path, status: 400, times: 0})
  await button(page, DELANEY).click()
  await button(page, WHITLOCK).click()
  await page.getByText('Unable to load prize').click()
  await expect(page.getByText('Error Loading Entry')).toBeVisible()
  backend.backend.faults.clear()
  await press(page, 'RETRY')
  await press(page, '$10')
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()

  // The second tap hits what has taken the place of the button, and pays nothing.
  backend.backend.faults.add({path, status: 400, times: 1})
  // Turning OVER into UNDER changes the picks and asks for a new quote, which meets the single 400
  // and puts RETRY in the button's place.
  await button(page, /^Marcus Delaney UNDER 27.5 Points/).click()
  await tapTwice(button(page, 'RETRY'), button(page, 'PLACE ENTRY'))
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()
  expect(newEntries(backend)).toEqual([])

  // Picks that have changed are not entered for the payout of the former ones.
  const answer = backend.backend.faults.hold({path})
  await button(page, DELANEY).click()
  await expect(button(page, 'GETTING PAYOUTS ...')).toBeDisabled()
  await press(page, '$20')
  answer()
  await expect(page.getByText('2 Correct = 3.47x')).toBeVisible()
  await expect(page.getByLabel('Entry fee')).toHaveValue('20')
  await expect(button(page, 'PLACE ENTRY')).toBeEnabled()
})

test('payouts come by themselves once the connection is back', async ({
  page,
  context,
}) => {
  mayReport('Something went wrong')
  const offline = page.getByText('No internet connection.')
  await openFantasy(page)
  await button(page, DELANEY).click()
  // The banner's code comes a little after the lobby.
  await expect(async () => {
    // Each round goes back online first, as being offline already would bring no change for a late
    // banner to notice.
    await context.setOffline(false)
    await takeAMoment(page)
    await goOffline(page)
    await expect(offline).toBeVisible({timeout: 5000})
  }).toPass()
  await button(page, WHITLOCK).click()
  await page.getByText('Unable to load prize').click()
  await expect(page.getByText('Error Loading Entry')).toBeVisible()
  await expect(offline).toBeVisible()
  await press(page, 'Close')
  await expect(page.getByText('Error Loading Entry')).toBeHidden()
  await expect(offline).toBeVisible()

  await context.setOffline(false)
  await expect(page.getByText('$10 pays $34.70')).toBeVisible()
  await expect(offline).toBeHidden()
})

test('an amount counts as it is typed, and a press pays only what was seen', async ({
  page,
  backend,
}) => {
  await page.clock.install()
  const contest = fantasyOf(backend).contests.get(CONTEST)
  Object.assign(contest ?? {}, {minEntryFee: 500})
  await openReview(page, DELANEY, WHITLOCK)
  const fee = page.getByLabel('Entry fee')
  const enter = async (keys: string) => {
    // The typed keys must replace what is there: after $10, typing 15,5 gives 15.5 and not a
    // longer number, with the comma taken as a point.
    await fee.click()
    await page.keyboard.type(keys, {delay: 50})
  }
  await press(page, '$10')
  await enter('15,5')
  await expect(fee).toHaveValue('15.5')

  await press(page, 'Close')
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await page.getByText('View Entry').click()
  await expect(fee).toHaveValue('15.5')

  for (const [typed, allowed] of [
    ['700', '100'],
    ['2', '5.00'],
  ] as const) {
    // The first tap only corrects an amount out of range: 2 becomes 5.00, from the minimum of 500
    // cents. The player can't have seen that yet when the second tap falls, so neither may pay. A
    // press of its own does, after the loop, and books 500.
    await enter(typed)
    await tapTwice(button(page, 'PLACE ENTRY'))
    await expect(fee).toHaveValue(allowed)
    await takeAMoment(page)
  }
  expect(newEntries(backend)).toEqual([])
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText(PLACED)).toBeVisible()
  expect(newEntries(backend)).toMatchObject([{fee: 500}])
})

test('picks that moved or went unheard are read again when their entry is refused', async ({
  page,
  backend,
}) => {
  mayReport('The odds have moved', 'Locked question')
  await openReview(page, DELANEY, WHITLOCK, HOLT)
  await press(page, '$20')
  // Or the review would be the first to see the new odds, and the entry be placed with them.
  await hasReadAll(backend, '/api/*/contests/*')
  const {lines, primaryLine} = questionIn(backend, 'nba-whitlock-points')
  for (const choice of lines[primaryLine]?.choices ?? []) choice.multiplier = 3
  const list = page.waitForResponse('**/contests/multiLine/**')
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('as a result of odds movement')).toBeVisible()
  // With the new 3, two picks make 5.37 (3 × 1.79), and Holt's 1.79 brings that to 9.61. Once he
  // is locked, 5.37 remains.
  await expect(page.getByText('3 Correct = 9.61x')).toBeVisible()
  // The refusal has the list read again, which would find the lock before the next press.
  await list
  await hasReadAll(backend, '/api/*/contests/*')

  questionIn(backend, 'nba-holt-points').status = 'locked'
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText(GONE)).toBeVisible()
  await expect(page.getByText('2 Correct = 5.37x')).toBeVisible()
  expect(newEntries(backend)).toEqual([])
  await takeAMoment(page)
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText(PLACED)).toBeVisible()
  expect(newEntries(backend)).toMatchObject([{fee: 2000}])
})

test('picks are checked when the player comes back to them', async ({
  page,
  backend,
}) => {
  await openReview(page, DELANEY, WHITLOCK, HOLT)
  await press(page, '$20')
  await turnTo(page, 'hidden')
  questionIn(backend, 'nba-holt-points').status = 'locked'
  await turnTo(page, 'visible')
  await expect(page.getByText(GONE)).toBeVisible()
  await expect(page.getByLabel('Entry fee')).toHaveValue('20')

  await press(page, 'Close')
  await expect(page.getByText(GONE)).toBeHidden()
  await press(page, 'Close')
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await press(page, 'Back')
  await press(page, 'Yes')
  await expect(page.getByText('View Entry')).toHaveCount(0)
  // A second lock falls while the lobby is closed. Of the three picks only Delaney's is left, one
  // short of an entry.
  questionIn(backend, 'nba-whitlock-points').status = 'locked'
  await enterFantasy(page)
  await expect(page.getByText(GONE)).toBeVisible()
  await expect(page.getByText('Make at least 1 more pick')).toBeVisible()
})

test('who has staked all that is allowed reads it on the button', async ({
  page,
  backend,
}) => {
  backend.backend.faults.add({
    path: '*/max-entry-fee',
    body: '{"maxEntryFee":0}',
    contentType: 'application/json',
    times: 0,
  })
  await openReview(page, DELANEY, WHITLOCK)
  await type(page.getByLabel('Entry fee'), '5')
  await expect(button(page, 'MAX REACHED FOR THESE PICKS')).toBeDisabled()
})

test('at the most picks the review opens by itself, and never twice', async ({
  page,
  backend,
}) => {
  await page.clock.install()
  const {maxLegs} = fantasyOf(backend).contests.get(CONTEST) ?? {}
  // Three picks stay below the general limit of 4, so the review doesn't open on the third. With
  // Coverage the limit is 3, and they are at it.
  Object.assign(maxLegs ?? {}, {default: 4, flex: 3})
  await openFantasy(page)
  for (const name of [DELANEY, WHITLOCK, HOLT]) await button(page, name).click()
  await expect(page.getByText('3 Picks ·')).toBeVisible()
  await page.getByText('View Entry').click()
  // Three are the most of this kind.
  await page.getByRole('radio', {name: /Coverage/}).click()
  await press(page, 'Close')
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await page.reload()
  // The picks outlast the reload and are still at the limit, yet the review stays shut: it is
  // reaching the limit that opens it, not being there. Below, going from 3 picks to 2 and back to
  // 3 does so.
  await expect(page.getByText('View Entry')).toBeVisible()
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()

  await button(page, DELANEY).click()
  await expect(page.getByText('3 Picks ·')).toBeHidden()
  await button(page, DELANEY).click()
  await expect(page.getByText('REVIEW ENTRY')).toBeInViewport()
  // The second tap doesn't take back the pick that has moved up.
  const crosses = page.getByRole('button', {name: 'Remove pick'})
  await tapTwice(crosses.first())
  await expect(crosses).toHaveCount(2)
  await press(page, 'Clear all')
  await expect(page.getByText('REVIEW ENTRY')).toBeHidden()
  await expect(page.getByText('View Entry')).toBeHidden()
})

/** Players of the first one's team, with three questions each. */
function fillContest(backend: RunningBackend, count: number) {
  const {questions} = fantasyOf(backend).contests.get(CONTEST) ?? {}
  const own = [...(questions?.values() ?? [])].filter(
    question =>
      question.kind === 'line' && question.athlete.id === 'nba-delaney',
  )
  // The size is looked at once per added player, so the last one can carry the total slightly past
  // the count. Without a contest this compares count with itself, and the loop ends at once.
  for (let index = 0; (questions?.size ?? count) < count; index += 1) {
    for (const question of own) {
      if (question.kind !== 'line' || question.period !== 'fullGame') continue
      // Player, question and choice ids all get the index, so that no copy overwrites another in
      // the map or shares a choice id with it. Lines and choices are new objects; changing the
      // odds of one copy leaves the rest alone.
      const id = `${question.id}-${index}`
      const lastName = `Player ${index}`
      questions?.set(id, {
        ...question,
        id,
        athlete: {...question.athlete, id: `nba-${index}`, lastName},
        lines: question.lines.map(line => ({
          ...line,
          choices: line.choices.map(choice => ({
            ...choice,
            id: `${choice.id}-${index}`,
          })),
        })),
      })
    }
  }
}

test('with 2,000 questions a pick and a live update are drawn at once', async ({
  page,
  backend,
}) => {
  fillContest(backend, 2000)
  await openFantasy(page)
  await expect(button(page, DELANEY)).toBeVisible()

  // Counted, not timed: a slow or busy machine takes as many steps.
  const tools = await page.context().newCDPSession(page)
  await tools.send('Profiler.enable')
  await tools.send('Profiler.startPreciseCoverage', {
    callCount: true,
    detailed: true,
  })
  /** How often a function or a branch of one has run since the last look. */
  const steps = async () => {
    const {result} = await tools.send('Profiler.takePreciseCoverage')
    return sumBy(result, ({functions}) =>
      sumBy(functions, ({ranges}) => sumBy(ranges, 'count')),
    )
  }
  // An update published before the page follows the contest could go unheard. The call to steps
  // after it throws away the counts of loading, as taking the coverage sets the counters back to
  // zero.
  await expect.poll(() => followed(backend)).toContain('contestUpdates')
  await steps()
  const picks = await page.evaluate(async () => {
    const choices = [
      ...document.querySelectorAll<HTMLElement>('[aria-label*="Points"]'),
    ].slice(0, 4)
    // The choices found, four at most, are pressed in turn. With four, 40 clicks give each of them
    // ten, so picks are both added and taken back.
    let count = 0
    for (; count < 40; count += 1) {
      choices[count % choices.length]?.click()
      await new Promise(resolve => setTimeout(resolve, 30))
    }
    return count
  })
  const picking = (await steps()) / picks

  const updates: number[] = []
  while (updates.length < 3) {
    // Drops what ran in between, such as the tail of the update before. The half second after the
    // answer leaves time for drawing before the count is read.
    await steps()
    const answer = page.waitForResponse(`**/multiLine/${CONTEST}?*`)
    tellContest(backend)
    await answer
    await page.waitForTimeout(500)
    updates.push(await steps())
  }
  // The code of other screens may come during one of them.
  const updating = Math.min(...updates)

  await page.mouse.move(195, 500)
  // Not awaited yet: the frames are recorded in the page while the wheel below scrolls it, and the
  // result is collected afterwards.
  const frames = page.evaluate(
    () =>
      new Promise<number[]>(resolve => {
        const times: number[] = []
        let last = performance.now()
        const step = (now: number) => {
          times.push(now - last)
          last = now
          if (times.length < 120) requestAnimationFrame(step)
          else resolve(times.sort((a, b) => a - b))
        }
        requestAnimationFrame(step)
      }),
  )
  for (let step = 0; step < 40; step += 1) await page.mouse.wheel(0, 300)

  const scrolling = await frames
  // Of 120 sorted frame times this is the one at index 60, about the median, so a few stalls
  // hardly shift it. It is only printed, as it depends on the machine.
  const usual = scrolling[Math.floor(scrolling.length / 2)] ?? Number.NaN
  console.log(`steps for a pick, with its quote: ${picking.toFixed(0)}`)
  console.log(`steps for a live update: ${updating}`)
  console.log(`frame while scrolling: ${usual.toFixed(1)} ms`)
  // Looking at every question a few times would take more.
  expect(picking).toBeLessThan(10_000)
  // Five looks at each of the 2,000 questions would already make 10,000.
  expect(updating).toBeLessThan(10_000)
})
