/*
 * A random walk through the tabs of golf and fantasy, run once for each of three moments of a
 * tournament. Each visit opens a tab, works out from the backend's books what it should show, and
 * looks for those texts and for signs of trouble. On some visits a wager or an entry is placed,
 * after which the same tab is checked against the changed books. One seed decides both the order
 * and the wagers, and it is logged so that a failed walk can be repeated.
 */
import type {Page} from '@playwright/test'
import sortBy from 'lodash/sortBy'
import {balanceOf, emptyWallet} from '../local-backend/fantasy/wallet/wallet'
import {
  type Contest,
  isOpen,
  LEAGUE_BALANCE,
} from '../local-backend/golf/contests/contest'
import {entryFor} from '../local-backend/golf/wagers/entries'
import {scoringOf} from '../local-backend/golf/wagers/entry'
import type {RunningBackend} from '../local-backend/server'
import {dice, seeds} from '../platform/testing/dice'
import {fantasyOf, openLocated, pickTwo} from './fantasy'
import {
  enterFantasy,
  expect,
  press,
  skipPrompts,
  takeAMoment,
  test,
} from './journey'

const PLAYER = 'player-1'
/**
 * Each lap visits all ten tabs once in an order of its own, so a walk has 30 visits.
 */
const LAPS = 3

/**
 * Cents are cut off towards zero and the sign goes before the dollar: 123456 gives $1,234 and
 * -5099 gives -$50.
 */
const dollars = (cents: number) => {
  const whole = Math.floor(Math.abs(cents) / 100).toLocaleString('en-US')
  return `${cents < 0 ? '-' : ''}$${whole}`
}

const contestsOf = ({backend}: RunningBackend) => [
  ...backend.world.golf.contests.values(),
]

/** The player's entry in the server's books. Who hasn't entered yet has the whole balance. */
function booked({backend}: RunningBackend, contest: Contest | undefined) {
  const entry = contest && entryFor(backend.world.golf, contest.id, PLAYER)
  const {balance, maxFutureGain, maxFutureLoss} = entry
    ? scoringOf(contest, entry)
    : {balance: LEAGUE_BALANCE, maxFutureGain: 0, maxFutureLoss: 0}
  // The stake stays in cents and is undefined before the first wager, while the others are ready
  // to compare. The loss is negated, so a possible loss of 5000 reads -$50.
  return {
    lastStake: entry?.wagers.at(-1)?.amountRisked,
    balance: dollars(balance),
    gain: dollars(maxFutureGain),
    loss: dollars(-maxFutureLoss),
  }
}

const current = (backend: RunningBackend) =>
  booked(backend, contestsOf(backend).find(isOpen))

/**
 * The leaderboard goes by the last contest that has had a scoring pass, which need not be the open
 * one that current finds.
 */
const ranked = (backend: RunningBackend) =>
  booked(
    backend,
    contestsOf(backend).findLast(({passes}) => passes.length > 0),
  )

/**
 * A player without a wallet counts as having an empty one.
 */
function wallet(backend: RunningBackend): string {
  const own = fantasyOf(backend).wallets.get(PLAYER) ?? emptyWallet()
  return dollars(balanceOf(own).currentBalance)
}

/**
 * A function and not a list, so that the amounts are read at the moment of the check and include
 * the wagers placed on the way.
 */
type Shown = (backend: RunningBackend) => string[]

/** What each tab shows once its content is there, with the amounts of the server's books. */
const GOLF: Record<string, Shown> = {
  Home: () => ['PLAY NOW'],
  Play: backend => {
    const {balance, gain, loss} = current(backend)
    return [balance, `${loss} / ${gain}`]
  },
  Rewards: () => ['Rewards & Offers'],
  Picks: backend => {
    const {lastStake} = current(backend)
    return [lastStake ? `Amount: ${dollars(lastStake)}` : 'PAST RESULTS']
  },
  Leaderboard: backend => {
    const {balance, gain, loss} = ranked(backend)
    // Compares the rounded text, so a gain below one dollar counts as nothing pending.
    const isPending = gain !== '$0'
    return [
      `Balance: ${balance}`,
      isPending ? `Pending: +${gain} / ${loss}` : 'No Pending Picks',
    ]
  },
}
const FANTASY: Record<string, Shown> = {
  "Pick 'Em": backend => ['Marcus Delaney', wallet(backend)],
  'More Games': backend => ['Score Six', wallet(backend)],
  Entries: backend => ['MAX PAY', wallet(backend)],
  'Recent Wins': backend => ['PAYOUT', wallet(backend)],
  More: backend => [`Balance: ${wallet(backend)}`],
}
/**
 * Names must differ between the two sections, as a shared one would overwrite the golf tab.
 */
const TABS = Object.entries({...GOLF, ...FANTASY})

/** The entries' tab begins with their number. */
const tabOf = (page: Page, name: string) =>
  page.getByRole('tab', {name: new RegExp(`^(\\d+ )?${name}$`)})

async function openTab(page: Page, name: string): Promise<void> {
  // isVisible answers at once without waiting, so the page must have settled. The check at the end
  // of the former visit sees to that.
  const isInFantasy = await tabOf(page, "Pick 'Em").isVisible()
  if (name in GOLF && isInFantasy) {
    // The way out of fantasy starts from its first tab, where Back asks for a confirmation.
    await tabOf(page, "Pick 'Em").click()
    await press(page, 'Back')
    await press(page, 'Yes')
  }
  if (name in FANTASY && !isInFantasy) {
    await tabOf(page, 'Home').click()
    await enterFantasy(page)
  }
  await tabOf(page, name).click()
}

const FAILURE =
  /could not be loaded|something went wrong|try again|unable to load|temporarily unavailable/i

/**
 * The order matters: on a page that is still empty, the checks for loading and failures would pass
 * at once. The expected texts are therefore awaited first, then the end of loading, and the
 * failures are read once at the end.
 */
async function expectAllWell(page: Page, texts: string[]): Promise<void> {
  for (const text of texts) {
    const found = page
      .getByText(text, {exact: true})
      .or(page.getByLabel(text, {exact: true}))
    await expect(found.filter({visible: true}).first()).toBeVisible()
  }
  const waiting = page.getByRole('progressbar').or(page.getByLabel('Loading'))
  await expect(waiting.filter({visible: true})).toHaveCount(0)
  const failures = page.getByText(FAILURE).filter({visible: true})
  expect(await failures.allInnerTexts()).toEqual([])
}

async function submitWager(page: Page): Promise<void> {
  await press(page, 'SUBMIT')
  await expect(page.getByText('Your pick is in!')).toBeVisible()
  await press(page, 'OK')
}

async function pickFromList(page: Page): Promise<void> {
  await press(page, 'PROPS')
  await page
    .getByRole('button', {name: /PICK NOW/})
    .last()
    .click()
  await page
    .getByRole('button', {name: /To Win/})
    .first()
    .click()
  await submitWager(page)
  await press(page, 'Back')
  await takeAMoment(page)
  await press(page, 'Back')
  await expect(page.getByRole('button', {name: 'PROPS'})).toBeVisible()
}

/** The former one is decided only now, so that its pick has been pending for a while. */
async function answerLiveQuestion(
  page: Page,
  backend: RunningBackend,
): Promise<void> {
  const questions = contestsOf(backend).find(isOpen)?.questions.values() ?? []
  // The latest live question is decided before a new one is made, unless a pass has decided it
  // already.
  const former = [...questions].findLast(({label}) => label === 'live')
  if (former && !former.decidedInPass) {
    await page.request.post('/control/golf/answer-question', {
      data: {questionId: former.id},
    })
  }
  await page.request.post('/control/golf/live-question')
  await page.getByRole('button', {name: /Yes$/}).click()
  await submitWager(page)
}

async function enterPicks(page: Page): Promise<void> {
  await pickTwo(page)
  await page.getByText('View Entry').click()
  await press(page, '$10')
  await press(page, 'PLACE ENTRY')
  await expect(page.getByText('successfully submitted')).toBeVisible()
}

/**
 * The third has no wager, so its Play tab is checked but never bet on.
 */
const DAYS = [
  {
    day: 'before a tournament’s first scoring',
    step: 'close-contest',
    wager: pickFromList,
  },
  {day: 'during a round', step: 'start-round', wager: answerLiveQuestion},
  {day: 'after a tournament', step: 'betting', data: {state: 'postBetting'}},
]

for (const {day, step, data = {}, wager} of DAYS) {
  test(`in whatever order, all tabs are well ${day}`, async ({
    page,
    backend,
    request,
  }) => {
    const [seed = 0] = seeds(1)
    const {next: random} = dice(seed)
    // sortBy asks for one random key per tab and sorts by these, which shuffles them.
    const route = Array.from({length: LAPS}, () => sortBy(TABS, random)).flat()
    const names = route.map(([name]) => name)
    console.info(`SEED=${seed} ${day}: ${names.join(', ')}`)
    skipPrompts(backend)
    // The tournament is moved to its state before the page opens, so the app starts out in it.
    await request.post(`/control/golf/${step}`, {data})
    await openLocated(page)
    // After every third wager.
    await page.addLocatorHandler(
      page.getByRole('dialog', {name: 'Sponsor'}),
      sponsor => sponsor.getByRole('button', {name: 'Close'}).click(),
    )
    for (const [name, shown] of route) {
      await test.step(name, async () => {
        await openTab(page, name)
        await expectAllWell(page, shown(backend))
        const pick = {Play: wager, "Pick 'Em": enterPicks}[name]
        // Tabs without a wager return before a number is drawn. The others skip about half of the
        // time.
        if (!pick || random() < 0.5) return
        await pick(page, backend)
        // The texts are worked out anew, so the tab must already show the new stake and balance.
        await expectAllWell(page, shown(backend))
      })
    }
  })
}
