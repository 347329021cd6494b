/*
 * Plays random deposits, withdrawals, logins, logouts and reloads in two windows against a local
 * backend, with faults thrown in. `play` notes each amount that a player is told of, and the test
 * then settles what is left and compares those amounts with the wallets' transactions. The seed
 * drives the choices, and a failing run prints it with its log.
 */
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {openBrowser} from '@dfs/useCases/testing/browser'
import {sleep} from '@platform/async/timing'
import {dice, seeds} from '@platform/testing/dice'
import type {Fault} from '../../local-backend/control/Faults'
import {servedBackend} from '../../local-backend/testing/servedBackend'

// The pauses between the looks are made for slower servers.
jest.mock('@platform/async/timing', () => {
  const timing = jest.requireActual('@platform/async/timing')
  // Everything but `sleep` stays real. A pause of 60,000 ms lasts 3,000 here, and the pauses
  // between the steps below shrink alike.
  return {...timing, sleep: (ms: number) => timing.sleep(ms / 20)}
})

/**
 * Shared by all seeds; `play` resets it first, so no run sees the wallets of another.
 */
const server = servedBackend()
const IDS = {player: 'player-1', rookie: 'player-2'} as const
const NAMES = ['player', 'rookie'] as const
const STEPS = 16
/** In milliseconds, before each look for money. */
const PAUSES = [7000, 4000]

/**
 * The work is done and only the answer gets lost, so money may have moved although the sender sees
 * a failure.
 */
const LOST = {drop: true, afterWork: true}
/** What may befall the next request that moves money. */
const TROUBLES: Partial<Fault>[] = [
  {},
  {delay: 200},
  {drop: true},
  LOST,
  {workLater: 300},
  {status: 401, code: 'core.1'},
  {status: 429, code: 'core.5'},
]

/** The message with which a player reads of money, and how often it has moved. */
const ALERTS: Record<string, number> = {
  'wallet.deposit.success': 1,
  'wallet.deposit.twice': 1,
  'wallet.withdrawals.earlierConfirmed': -1,
}

beforeAll(() => {
  // Updates come from timers and answers outside `act`, and React would warn of each one while
  // this flag is on.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false})
})

/**
 * Required on call and not imported above, so `openBrowser` decides when the modules load. The
 * spreads merge their exports into the one `code` object of a window.
 */
const load = () => ({
  ...(require('@dfs/errors/failures') as typeof import('@dfs/errors/failures')),
  ...(require('@dfs/services/signedInUser') as typeof import('@dfs/services/signedInUser')),
  ...(require('./deposit/followDeposits') as typeof import('./deposit/followDeposits')),
  ...(require('./deposit/placeDeposit') as typeof import('./deposit/placeDeposit')),
  ...(require('./deposit/sentDeposits') as typeof import('./deposit/sentDeposits')),
  ...(require('./followMoney') as typeof import('./followMoney')),
  ...(require('./movements') as typeof import('./movements')),
  ...(require('./withdrawal/callOffWithdrawals') as typeof import('./withdrawal/callOffWithdrawals')),
  ...(require('./withdrawal/requestWithdrawal') as typeof import('./withdrawal/requestWithdrawal')),
  ...(require('./withdrawal/sentWithdrawals') as typeof import('./withdrawal/sentWithdrawals')),
})

async function play(seed: number) {
  const {oneOf, upTo} = dice(seed)
  server.reset()
  const {faults, world} = server.backend
  const {wallets} = world.fantasy
  world.accounts.accounts.get(IDS.rookie)!.verification.verified = true
  // Both players start with equal wallets, but the clone keeps them apart; a shared object would
  // show one player's money in the other's transactions.
  wallets.set(IDS.rookie, structuredClone(wallets.get(IDS.player)!))

  const log: string[] = []
  /** In cents, by player. */
  const read: Record<string, number[]> = {[IDS.player]: [], [IDS.rookie]: []}
  // Withdrawals come with a negative amount. `hear(id, 2500, 2)` adds 2500 twice, just as two
  // charges would appear in the wallet.
  const hear = (userId: string, amount: number, times = 1) => {
    log.push(`  ${userId} reads of ${amount}, ${times} x`)
    for (let time = 0; time < times; time++) read[userId]?.push(amount)
  }
  const browser = openBrowser(server.url, load)
  const open = () =>
    browser.open({
      alert({i18nKey, additionalOptions = {}}, userId = '') {
        // Messages missing from `ALERTS` are logged but not counted. The sign there gives the
        // direction: -1 with an amount of 1500 is heard as -1500, once.
        const times = ALERTS[String(i18nKey)]
        log.push(`  ${userId} reads ${i18nKey}`)
        const {amount, depositAmount = amount} = additionalOptions
        if (times) {
          hear(
            userId,
            Number(depositAmount) * Math.sign(times),
            Math.abs(times),
          )
        }
      },
      popup() {},
    })
  type Window = Awaited<ReturnType<typeof open>>

  // Brings success and failure into one shape, so callers test `error` instead of catching: the
  // answer's fields with `error: null`, or what `handleNetworkError` makes of the failure.
  const answerOf = <Answer>({code}: Window, answer: Promise<Answer>) =>
    answer.then(found => ({...found, error: null}), code.handleNetworkError)
  const trouble = (method: string, path: string, fault: Partial<Fault>) => {
    log.push(`  ${path} ${JSON.stringify(fault)}`)
    // An empty fault means that the request goes through. Any other one waits for the next
    // matching request, which may come from either window.
    if (Object.keys(fault).length > 0) {
      faults.add({method, path, times: 1, ...fault})
    }
  }

  async function deposit(window: Window, userId: string) {
    const {code, services} = window
    const {paymentService} = services
    const amount = oneOf([2500, 5000])
    const isByPayPal = oneOf([true, false])
    /** A browser may send a request again by itself. */
    const isTwice = upTo(4) < 1
    // A second sending doubles the charge only if the first one did its work, so the fault isn't
    // left to chance then.
    const fault = isTwice
      ? LOST
      : oneOf([...TROUBLES, {status: 402, code: 'payments.6'}])
    log.push(`${userId} deposits ${amount}, ${isTwice}`)
    const isSamePlayer = code.rememberPlayer()
    if (await code.lookAtEarlier()) return

    const charge = {amount, xpointToken: 'here'}
    let send = () =>
      answerOf(
        window,
        paymentService
          .chargeCard({method: 'walletCard', cardId: 'card-visa', ...charge})
          .then(transaction => transaction!),
      )
    if (isByPayPal) {
      const order = {...charge, amount: String(amount)}
      const made = await answerOf(
        window,
        paymentService.createPayPalOrder(order),
      )
      if (made.error) return
      const {searchParams} = new URL(made.approvalURL)
      const orderId = searchParams.get('token') ?? ''
      send = () =>
        answerOf(
          window,
          paymentService.capturePayPalOrder({orderId, xpointToken: 'here'}),
        )
    }
    // Read just before the charge, so that money which had already moved isn't taken for this
    // deposit's. The player may have changed during the wait, hence the check after it.
    const others = await code.newestMovements()
    if (!isSamePlayer()) return
    // Set only now, or creating the order could use up the fault meant for the charge.
    trouble('POST', isByPayPal ? '*/paypal/order/*' : '*/card/charge/*', fault)
    const outcome = await code.placeDeposit(
      {method: isByPayPal ? 'payPal' : 'walletCard', amount, others},
      async () => {
        const answer = await send()
        return answer.error && isTwice ? send() : answer
      },
      PAUSES,
    )
    log.push(`  deposit of ${amount}: ${JSON.stringify(outcome)}`)
    // Each `done` and each `twice` stands for one movement: both together, for 2500, are heard as
    // two times 2500.
    const moves = outcome?.news.filter(one => one === 'done' || one === 'twice')
    if (moves) hear(userId, amount, moves.length)
  }

  /** Nobody learns the number of one whose creation gets no answer. */
  let creations = 0
  // Gets an entry when a new withdrawal is refused with `payments.23`; the test demands that it
  // stays empty.
  const blocked: unknown[] = []

  async function withdraw(window: Window, userId: string) {
    const {code, services} = window
    const {paymentService} = services
    const amount = oneOf([1000, 1500])
    log.push(`${userId} withdraws ${amount}`)
    trouble('DELETE', '*/api/v1/withdrawals/*', oneOf(TROUBLES))
    // Reloading waits until this is back at 0. It is lowered in `finally`, so a failed creation
    // can't hold reloads back for the rest of the run.
    creations += 1
    const wanted = {amount: String(amount), method: 'paypal'} as const
    const request = await code
      .createWithdrawal(amount, onCreated =>
        answerOf(
          window,
          paymentService.withdrawalCreate({...wanted, onCreated}),
        ),
      )
      .finally(() => {
        creations -= 1
      })
    const {errorCode} = (request?.error ?? {}) as {errorCode?: string}
    if (errorCode === 'payments.23') blocked.push(log.length)
    // Some withdrawals are left unconfirmed on purpose, to see whether they stand in the way of
    // later ones.
    if (!request || request.error || upTo(3) < 1) return

    const withdrawalId = request._id
    const isTwice = upTo(4) < 1
    const refusal = {status: 400, code: 'wallet.9'}
    const fault = isTwice ? LOST : oneOf([...TROUBLES, refusal])
    trouble('POST', '/api/v2/withdrawals/*', fault)
    const send = () =>
      answerOf(window, paymentService.withdrawalConfirm({withdrawalId}))
    const outcome = await code.confirmWithdrawal(
      {withdrawalId, amount},
      async () => {
        const answer = await send()
        return answer.error && isTwice ? send() : answer
      },
      PAUSES,
    )
    log.push(`  ${withdrawalId}: ${JSON.stringify(outcome)}`)
    if (outcome === 'confirmed') hear(userId, -amount)
  }

  const windows = [await open(), await open()]
  // After a login or logout the other window gets its `look()` before the next step begins.
  const change = async (window: Window, work: () => Promise<unknown>) => {
    await window.during(work())
    for (const other of windows) {
      if (other !== window) await other.during(other.look())
    }
  }
  // Payments aren't awaited step by step, so they overlap with each other and with logins, logouts
  // and reloads.
  const underWay: Promise<unknown>[] = []
  for (let step = 0; step < STEPS; step++) {
    for (const [index, {isOpen}] of windows.entries()) {
      // A reload only closes the window; its place is filled again at the start of the next step.
      if (!isOpen()) windows[index] = await open()
    }
    const window = oneOf(windows)
    const userId = window.session.now()?.userId
    const way = upTo(10)
    if (!userId) {
      const name = oneOf(NAMES)
      log.push(`logs in as ${name}`)
      await change(window, () => window.signIn(name))
      window.code.followMoney().catch(() => {})
    } else if (way < 4) {
      underWay.push(window.during(deposit(window, userId)))
    } else if (way < 7) {
      underWay.push(window.during(withdraw(window, userId)))
    } else if (way < 8) {
      window.code.followMoney().catch(() => {})
    } else if (way < 9) {
      log.push('logs out')
      await change(window, () => window.session.end())
    } else if (creations === 0) {
      log.push('reloads')
      window.close()
    }
    await sleep(oneOf([0, 1000, 4000, 10_000]))
  }
  // The order matters: payments under way end first, then unused faults are removed so that they
  // can't disturb the final check, and then late looks get 400 ms of real time. The window
  // returned is a fresh one.
  await Promise.all(underWay)
  faults.clear()
  await sleep(8000)
  return {log, read, blocked, window: await open()}
}

test.each(seeds(1))(
  'whatever happens in whatever order, money that moved is told once, and no withdrawal stands in the way (%i)',
  async seed => {
    const {log, read, blocked, window} = await play(seed)
    const {code, clock} = window
    const ends: unknown[] = []
    const due: unknown[] = []
    for (const name of NAMES) {
      log.push(`in the end, ${name}`)
      await window.signIn(name)
      const {now} = clock
      // Moves the window's clock ahead by twice the longest booking time while both kinds of
      // payment are settled. It is put back before the next player signs in.
      clock.now = () => Date.now() + 2 * LONGEST_BOOKING
      await code.followMoney()
      await code.callOffWithdrawals()
      clock.now = now
      const left = [
        ...(await code.sentDeposits.list()),
        ...(await code.sentWithdrawals.list()),
      ]
      const wallet = server.backend.world.fantasy.wallets.get(IDS[name])
      // Transactions with `earlier` in their id were there before the run, so nobody reads of
      // them.
      const moved = wallet?.transactions
        .filter(({id}) => !id.includes('earlier'))
        .map(({amount}) => amount)
      // Payments overlap and may be told in any order, so both lists are sorted the same way and
      // only the amounts and their number count.
      ends.push({left, moved: read[IDS[name]]?.sort(), blocked})
      due.push({left: [], moved: moved?.sort(), blocked: []})
    }
    try {
      expect(ends).toEqual(due)
    } catch (error) {
      console.log(`SEED=${seed}\n${log.join('\n')}\n${error}`)
      throw error
    }
  },
  60_000,
)
