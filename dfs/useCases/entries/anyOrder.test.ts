/*
 * Plays a random run of presses, sign-ins, reloads and network faults in two windows of one
 * browser, then compares what the players were told with what the backend booked. The dice made
 * from the seed decide each choice, so a failing run prints its seed and log. A press puts a fault
 * into a shared variable, and the wrapped fetch takes it out with the next request that creates an
 * entry. Whatever goes on without being awaited is gathered in one list, which has to be empty of
 * unfinished work before the books are read.
 */
import {formatSelections} from '@dfs/contests/submission'
import {sleep} from '@platform/async/timing'
import {dice, seeds} from '@platform/testing/dice'
import Decimal from 'decimal.js'
import countBy from 'lodash/countBy'
import uniq from 'lodash/uniq'
import type {Fault} from '../../../local-backend/control/Faults'
import {balanceOf} from '../../../local-backend/fantasy/wallet/wallet'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {openBrowser} from '../testing/browser'

/**
 * The backend is shared by all runs, so each run begins with a reset in prepare.
 */
const server = servedBackend()
const contestId = 'contest-pick-em'
const CREATE = `/api/v5/contests/${contestId}/entries`
const STEPS = 25
const PLAYERS = {player: 'player-1', rookie: 'player-2'} as const

/**
 * Maps a question's id to the chosen answer's id, so contest-pick-em-nba-delaney-points leads to
 * contest-pick-em-nba-delaney-points-2-over.
 */
const selections = Object.fromEntries(
  ['delaney', 'whitlock'].map(athlete => {
    const id = `${contestId}-nba-${athlete}-points`
    return [id, `${id}-2-over`]
  }),
)

/**
 * The backend does its work first and the answer is dropped after it, so the entry is booked but
 * the app can't know.
 */
const LOST = {drop: true, afterWork: true}
/** What may befall the next request for an entry. */
const troubles: (Partial<Fault> | undefined)[] = [
  undefined,
  undefined,
  {delay: 40},
  {drop: true},
  LOST,
  {workLater: 60},
  {status: 400, code: 'contest.134'},
  {status: 401, code: 'core.1'},
  {status: 429, code: 'core.5'},
]

/**
 * The modules are required when this is called, not when the test is imported. The imports inside
 * the casts are types only and load nothing.
 */
const load = () => ({
  ...(require('@dfs/wallet/followMoney') as typeof import('@dfs/wallet/followMoney')),
  ...(require('@dfs/entries/sentEntries') as typeof import('@dfs/entries/sentEntries')),
  ...(require('./useVerifyAndSubmitEntry') as typeof import('./useVerifyAndSubmitEntry')),
})

/** Two players with money, who share a browser. */
function prepare() {
  // The reset comes before the world is read and changed, or it would undo the changes below.
  server.reset()
  const {fantasy, accounts, configuration} = server.backend.world
  configuration.changes.push({
    defaults: {settings: {polling: {entries: [20, 20]}}},
  })
  accounts.accounts.get(PLAYERS.rookie)!.verification.verified = true
  const wallet = fantasy.wallets.get(PLAYERS.player)!
  // The spread copies only the top level, so the second wallet needs a transactions list of its
  // own. With a shared one, a booking of one player would show up in the other's list.
  fantasy.wallets.set(PLAYERS.rookie, {...wallet, transactions: []})
  return fantasy
}

/** Plays one order. Resolves to what the players have read, and to what the books say. */
async function play(seed: number, log: string[]) {
  const fantasy = prepare()
  const {faults, requests} = server.backend
  const {oneOf, upTo} = dice(seed)

  /** By id where the entry was named, else by fee. */
  const read = {ids: [] as string[], fees: [] as number[], rejections: 0}
  // The upper limit for the requests that may be sent. A twin press counts as two, and agreeing to
  // place another entry counts as one more.
  let presses = 0
  /** Presses, and requests that go on when their window has closed. */
  const underWay: Promise<unknown>[] = []

  // A browser may send again by itself what got no answer. One of two that is rejected is no
  // case here.
  const hasTwins = oneOf([true, false])
  // Handed from press to the wrapped fetch. A press that sends nothing leaves it for the next
  // request, unless another press overwrites it first.
  let next: {trouble?: Partial<Fault>; isTwin?: boolean} = {}
  let twins: Promise<unknown> | undefined
  const {fetch} = globalThis
  globalThis.fetch = (...request) => {
    const send = () => fetch(...request)
    if (!String(request[0]).endsWith(CREATE)) return send()
    const {trouble, isTwin} = next
    // Emptied at once, so that a repeated request of the same press meets no second fault.
    next = {}
    // Added right before sending and for one time only, so that it meets this request and not an
    // earlier one.
    if (trouble) faults.add({path: CREATE, times: 1, ...trouble})
    // The twin goes out once the first has ended, whether it was answered or failed. The caller
    // gets only the second answer.
    const answer = isTwin ? send().then(send, send) : send()
    // This copy never rejects, so waiting for what is under way can't fail the run. The caller
    // still sees the failure in the answer itself.
    const ended = answer.catch(() => {})
    if (isTwin) twins = ended
    underWay.push(ended)
    return answer
  }

  const browser = openBrowser(server.url, load)
  type Window = Awaited<ReturnType<typeof browser.open>>

  async function open(): Promise<Window> {
    const own: Window = await browser.open({
      alert({i18nKey = '', additionalOptions}) {
        const [key = ''] = [i18nKey].flat()
        log.push(`  reads ${key}`)
        if (key.includes('entryRejected')) read.rejections += 1
        // These messages carry a fee but no id, so such entries can only be counted by fee.
        if (/earlierMessage|twiceMessage/.test(key)) {
          read.fees.push(Number(additionalOptions?.entryFee))
        }
      },
      popup({buttons}) {
        const placesAnother = oneOf([true, false])
        log.push(`  is asked: ${placesAnother}`)
        // Turning the offer down is no press, so nothing more may be sent for it.
        if (!placesAnother) return
        presses += 1
        underWay.push(own.during(Promise.resolve(buttons?.[1]?.onPress?.())))
      },
    })
    return own
  }

  function press(window: Window): void {
    const fee = oneOf([500, 1000])
    const isTwin = hasTwins && upTo(5) < 1
    // A twin press has its first request booked without an answer, which is what makes the browser
    // send it again.
    next = {isTwin, trouble: isTwin ? LOST : oneOf(troubles)}
    log.push(`presses for ${fee} ${JSON.stringify(next)}`)
    presses += isTwin ? 2 : 1
    // Serves success and pending alike. If one entry came through both, its id would be in the
    // list twice and the comparison at the end would fail.
    const hear = ({entry}: {entry?: {_id: string}}) => {
      log.push(`  hears of ${entry?._id}`)
      if (entry) read.ids.push(entry._id)
    }
    const {result} = window.renderUseCase(() =>
      window.code.useVerifyAndSubmitEntry({
        contestId,
        contestRenderType: 'multiLine',
        contestType: 'multiLine',
        selections,
        entryFee: new Decimal(fee),
        prizesPerGroup,
        onSuccess: hear,
        onPending: hear,
        // Only a rejection stands for a booked entry. Other errors are just logged, as the books
        // have nothing to match them.
        onError({error}) {
          const {errorCode} = error as {errorCode?: string}
          log.push(`  hears ${errorCode}`)
          if (errorCode?.includes('entryRejected')) read.rejections += 1
        },
      }),
    )
    // Not awaited, so that later steps can overtake a press that is still under way.
    underWay.push(window.during(result.current.verifyAndSubmitEntry()))
  }

  const first = await open()
  await first.signIn('player')
  // The presses use this quote, so none may come before it has been read.
  const {prizesPerGroup} =
    await first.services.contestService.getMultiLineMultipliers({
      contestId,
      groupId: 'pelto-everyone',
      selections: formatSelections(selections),
    })
  const windows = [first, await open()]

  /** Signs in or out, which the other windows hear of. */
  async function change(window: Window, work: Promise<void>): Promise<void> {
    // The change has to be complete before the other windows look, or they would still find the
    // old session.
    await window.during(work)
    for (const other of windows) {
      if (other !== window) await other.during(other.look())
    }
  }

  const steps: Record<string, (window: Window) => unknown> = {
    'comes back'(window) {
      // It goes on until it has news.
      window.code.followMoney().catch(() => {})
    },
    'the server decides otherwise'() {
      fantasy.outcomes.entries = hasTwins ? 'open' : oneOf(['open', 'rejected'])
      fantasy.outcomes.settleAfterMs = oneOf([0, 30, 100])
    },
    'no entry can be read for once'() {
      const path = '*/live'
      // One such fault at a time, so that failures of this read don't pile up over several steps.
      if (faults.list().some(fault => fault.path === path)) return
      faults.add({path, status: 500, times: 1})
    },
    // Only closes the window. The loop puts a new one in its place before the next step.
    reloads: window => window.close(),
    'logs out': window => change(window, window.session.end()),
    'logs in as player': window => change(window, window.signIn('player')),
    'logs in as rookie': window => change(window, window.signIn('rookie')),
  }
  for (let step = 0; step < STEPS; step++) {
    for (const [index, {isOpen}] of windows.entries()) {
      if (!isOpen()) windows[index] = await open()
    }
    const window = oneOf(windows)
    if (window.session.now() && upTo(3) < 2) press(window)
    else {
      const name = oneOf(Object.keys(steps))
      log.push(name)
      await steps[name]?.(window)
    }
    await sleep(oneOf([0, 10, 50]))
    // Only a server that has both can tell of both.
    await twins
    // Now and then all work is awaited, so that a run has both overlapping presses and presses
    // that follow a quiet moment.
    if (upTo(3) < 1) await Promise.all(underWay)
  }
  await Promise.all(underWay)
  // Faults that no request has used up would otherwise spoil the final looks.
  faults.clear()
  // The server may still be at work on what got no answer.
  await sleep(200)

  // Ten minutes later both have a look.
  const last = windows.find(({isOpen}) => isOpen()) ?? (await open())
  const ends: unknown[] = []
  const dues: unknown[] = []
  for (const name of ['player', 'rookie'] as const) {
    log.push(`in the end, ${name}`)
    await last.signIn(name)
    const {now} = last.clock
    // Puts this window's clock 600,000 ms ahead for the one look. It is set back before the next
    // player signs in.
    last.clock.now = () => Date.now() + 600_000
    await last.code.followMoney()
    last.clock.now = now
    const left = await last.code.sentEntries.list()
    const due = balanceOf(fantasy.wallets.get(PLAYERS[name])!).currentBalance
    const shown = () => last.store.getState().user.wallet?.currentBalance
    // Waits at most 100 times 20 ms, so two seconds, for the balance on screen to match the books.
    // If it never does, the comparison shows both numbers.
    for (let look = 0; look < 100 && shown() !== due; look++) await sleep(20)
    ends.push({balance: shown(), left})
    // No record of a sent entry may be left, as each one should have been cleared up by then.
    dues.push({balance: due, left: []})
  }
  globalThis.fetch = fetch

  const booked = [...fantasy.entries.values()].filter(({id}) =>
    /^entry-\d/.test(id),
  )
  const accepted = booked.filter(({status}) => status !== 'rejected')
  // Accepted entries that nobody named by id must have been told by fee instead.
  const unnamed = accepted.filter(({id}) => !read.ids.includes(id))
  // Both halves have the same shape, so one comparison covers all. The ids are held against their
  // own unique list, which fails on a repeated one. Two unnamed entries for 500 and one for 1000
  // require the fees {500: 2, 1000: 1}.
  return {
    told: {
      ends,
      ids: read.ids,
      fees: countBy(read.fees),
      rejections: read.rejections,
    },
    booked: {
      ends: dues,
      ids: uniq(read.ids),
      fees: countBy(unnamed, 'fee'),
      rejections: booked.length - accepted.length,
    },
    presses,
    // One with an outdated token is sent again with the next.
    sent: requests.find({path: CREATE}).filter(({status}) => status !== 401),
  }
}

beforeAll(() => {
  // Updates here happen outside of act, which React would otherwise warn about.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false})
})

test.each(seeds(1))(
  'in any order what was booked is told once, and nothing is sent twice (SEED=%i)',
  async seed => {
    const log: string[] = []
    const {told, booked, sent, presses} = await play(seed, log)
    try {
      expect(told).toEqual(booked)
      expect(sent.length).toBeLessThanOrEqual(presses)
    } catch (error) {
      // The log is printed only for a failure, which is then thrown on so that the test still
      // fails.
      console.log(`SEED=${seed}\n${log.join('\n')}`)
      throw error
    }
  },
  60_000,
)
