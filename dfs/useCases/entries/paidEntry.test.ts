/*
 * Checks that a paid entry is charged once and told once, whatever happens to its request, its
 * decision or the player meanwhile. Most tests call review, which signs in, fills the store with
 * entries and picks, gets a quote and renders the hook that places the entry. Next they add faults
 * or set the outcome, press, and compare the messages with the backend's wallet and entries.
 * Records of sent entries outlive a press, and later looks use them to find a lost entry. They
 * also outlive a test, so they are closed after each one.
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {formatSelections} from '@dfs/contests/submission'
import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import {followEntries} from '@dfs/entries/followEntries'
import {readBooked} from '@dfs/entries/lookForEntry'
import {sentEntries} from '@dfs/entries/sentEntries'
import {services} from '@dfs/services'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import type {PopupOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store, useSelected} from '@dfs/store'
import {selectPickEmSelections} from '@dfs/store/selectors'
import {addPrizeData, addSelection} from '@dfs/store/slices/pickEm'
import {setViewingWheel} from '@dfs/store/slices/ui'
import {followMoney} from '@dfs/wallet/followMoney'
import {appState} from '@platform/appState'
import {sleep} from '@platform/async/timing'
import {clock} from '@platform/clock'
import {Navigation} from '@platform/navigation'
import {network} from '@platform/network'
import {permissions} from '@platform/permissions'
import {desk} from '@platform/recorder'
import {act, waitFor} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import set from 'lodash/set'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {renderInModal} from './testing/renderInModal'
import {
  type PaidEntry,
  useVerifyAndSubmitEntry,
} from './useVerifyAndSubmitEntry'

const server = withLocalBackend()
const contestId = 'contest-pick-em'
const groupId = 'pelto-everyone'
const contest = {contestId, contestRenderType: 'multiLine'} as const
/**
 * Two picks, each a question's id with its chosen answer. Tests that expect the picks to stay
 * therefore count 2.
 */
const selections = Object.fromEntries(
  ['delaney', 'whitlock'].map(athlete => {
    const id = `${contestId}-nba-${athlete}-points`
    return [id, `${id}-2-over`]
  }),
)
const CREATE = `/api/v5/contests/${contestId}/entries`

/**
 * Filled by review, so a test can read it only after that call.
 */
let before: Record<string, number>
let prizesPerGroup: PrizesPerGroup
/**
 * Looked up on each call, so that no test holds on to an outdated world.
 */
const fantasy = () => server.backend.world.fantasy
const wallet = () => fantasy().wallets.get('player-1')!
/**
 * Cash and bonus together, so a fee of 1000 lowers the sum by 1000 whichever of them pays.
 */
const money = () => wallet().cash + wallet().bonus
/**
 * Entries placed during a test have ids such as entry-1, which tells them from those that were
 * there before.
 */
const placed = () =>
  [...fantasy().entries.values()].filter(({id}) => /^entry-\d/.test(id))

/** In milliseconds. */
const lookAfter = (...pauses: number[]) =>
  set(
    services.configService.getCurrentConfig()!,
    'defaults.settings.polling.entries',
    pauses,
  )

beforeEach(() => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  // The server decides before the first look.
  fantasy().outcomes.settleAfterMs = 10
  // The first look comes after 30 ms, when the 10 ms of the server are over. The pauses are
  // written into the config object itself, so they are set anew for each test.
  lookAfter(30, 15)
})
afterEach(async () => {
  // The real functions have to be back before the records are closed.
  jest.restoreAllMocks()
  // A record left open would make the next test look for an entry that it never sent.
  for (const record of await sentEntries.list()) await sentEntries.close(record)
})

/** A review screen with two picks, and what it was told. */
async function review(options: Partial<PaidEntry> = {}, name = 'player') {
  // The order matters: the session is needed for the reads, and picks and quote have to be there
  // when the hook renders.
  await server.signIn(name)
  await services.clientBackendService
    .getLiveEntries({userId: store.getState().authentication.userId ?? ''})
    .then(({entries}) => {
      const entriesMap = Object.fromEntries(entries.map(e => [e._id, e]))
      // The store knows the running entries before the press, as it would on a real screen.
      store.dispatch({type: 'entries/setEntries', payload: {entriesMap}})
    })
  for (const [questionId, choiceId] of Object.entries(selections)) {
    store.dispatch(addSelection({...contest, questionId, choiceId}))
  }
  const quote = await services.contestService.getMultiLineMultipliers({
    contestId,
    groupId,
    selections: formatSelections(selections),
  })
  // Shared with the tests, since those that render the hook a second time or enter directly need
  // the same quote.
  prizesPerGroup = quote.prizesPerGroup
  // This is the wallet of player-1, also when another name signs in.
  before = {money: money()}
  const told: string[] = []
  // Turns a result into one line and leaves out what is missing. A pending entry becomes 'pending
  // localErrors.entryStillPending entry-1', and lacking funds are just 'funds'.
  const tell = (outcome: string) => (result: object) => {
    const {error, entry} = result as {
      error?: {errorCode?: string}
      entry?: {_id: string}
    }
    told.push([outcome, error?.errorCode, entry?._id].filter(Boolean).join(' '))
  }
  // The options come after the defaults and before the callbacks, so a test can change the fee or
  // the type but not lose a message. The picks come from the store, so clearing them there reaches
  // the hook.
  const {result, close} = renderInModal(() =>
    useVerifyAndSubmitEntry({
      ...contest,
      contestType: 'multiLine',
      selections: useSelected(selectPickEmSelections, contest),
      entryFee: new Decimal(1000),
      prizesPerGroup,
      ...options,
      onSuccess: tell('success'),
      onPending: tell('pending'),
      onError: tell('error'),
      onInsufficientFunds: tell('funds'),
    }),
  )
  const press = () => act(() => result.current.verifyAndSubmitEntry())
  return {press, told, result, close}
}

/**
 * Once the picks of the contest are cleared there may be nothing under its key, which counts as 0.
 */
const picks = () =>
  Object.keys(store.getState().pickEm[getContestKey(contest)]?.selections ?? {})
    .length

/**
 * Tests add the id to this one, as a pending entry is known to be booked. An unconfirmed one has
 * no id to add.
 */
const PENDING = 'pending localErrors.entryStillPending'
const UNCONFIRMED = 'pending localErrors.entryUnconfirmed'
const DECISION = `${CREATE.replace('v5', 'v1')}/*`
/**
 * Differs from the next one only in afterWork: here the entry is booked and paid, there it never
 * reaches the books.
 */
const LOST = {path: CREATE, afterWork: true, drop: true}
const NEVER_SENT = {path: CREATE, drop: true}
const LIVE = '*/live'
/** Once the entry has left, nobody can tell what became of it. */
function hideEntries(): void {
  // The first fault has no status and just uses up one read, the one before the entry is sent. The
  // second then fails the reads that follow, so the two can't change places.
  server.backend.faults.add({path: LIVE, times: 1})
  server.backend.faults.add({path: LIVE, status: 500, times: 0})
}

// Each row has a name, what to prepare, the one expected message and the books. An unplaced entry
// keeps its 2 picks so that the player can try again, and a placed one leaves 0.
test.each<
  [
    string,
    () => unknown,
    string,
    {entries: number; paid: number; picks: number},
  ]
>([
  ['accepted', () => {}, 'success entry-1', {entries: 1, paid: 1000, picks: 0}],
  [
    'paid with bonus money alone',
    () => Object.assign(wallet(), {cash: 0, bonus: before.money}),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'accepted, though a read of its status failed',
    () =>
      server.backend.faults.add({
        path: DECISION,
        status: 500,
        times: 1,
      }),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'booked, as its answer says, though no look at it succeeds',
    () => server.backend.faults.add({path: DECISION, status: 500, times: 0}),
    `${PENDING} entry-1`,
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'accepted, though it can’t be counted',
    () =>
      jest
        .spyOn(services.googleAnalyticsService, 'logEntry')
        .mockImplementation(() => {
          // The entry is booked by then, so an error in counting it must not turn the success into
          // a failure.
          throw new Error('No analytics')
        }),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'booked, but the answer got lost',
    () => server.backend.faults.add({...LOST, times: 1}),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'booked, and nothing can be found out',
    () => {
      // The entry is booked and paid, yet neither the answer nor a look can say so. The picks
      // stay, as the app can't claim that it was placed.
      server.backend.faults.add({...LOST, times: 1})
      hideEntries()
    },
    UNCONFIRMED,
    {entries: 1, paid: 1000, picks: 2},
  ],
  [
    'booked after the connection broke',
    () => server.backend.faults.add({path: CREATE, workLater: 50, times: 1}),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'lost on its way',
    () => server.backend.faults.add({...NEVER_SENT, times: 1}),
    UNCONFIRMED,
    {entries: 0, paid: 0, picks: 2},
  ],
  [
    'refused for its token, then accepted',
    () =>
      server.backend.faults.add({
        path: CREATE,
        status: 401,
        code: 'core.1',
        times: 1,
      }),
    'success entry-1',
    {entries: 1, paid: 1000, picks: 0},
  ],
  [
    'refused',
    () =>
      server.backend.faults.add({
        path: CREATE,
        status: 400,
        code: 'contest.134',
        times: 1,
      }),
    'error contest.134',
    {entries: 0, paid: 0, picks: 2},
  ],
  [
    'rejected later',
    () => {
      // The entry remains in the books but its fee is given back, so one entry stands beside 0
      // paid.
      fantasy().outcomes.entries = 'rejected'
    },
    'error localErrors.entryRejected',
    {entries: 1, paid: 0, picks: 2},
  ],
  [
    'pending for long',
    () => {
      // Both reads find the entry undecided, so the press ends with a warning. It is booked all
      // the same, and its picks are gone.
      fantasy().outcomes.entryReads = ['pending', 'processing']
    },
    `${PENDING} entry-1`,
    {entries: 1, paid: 1000, picks: 0},
  ],
])('an entry that is %s', async (_, prepare, outcome, books) => {
  const {press, told} = await review()
  // Runs after review, because a row may use the balance noted there or change the wallet that the
  // quote was made with.
  prepare()
  await press()
  // The whole list is compared, so a second message would fail as well.
  expect(told).toEqual([outcome])
  expect({
    entries: placed().length,
    paid: before.money! - money(),
    picks: picks(),
  }).toEqual(books)
  // The picks tell what the app believes, not what the server has. In the row where nothing can be
  // found out there is 1 entry but 2 picks, so hasPlayed has to stay unset.
  const isPlaced = books.picks === 0
  expect(!!store.getState().settings.hasPlayed).toBe(isPlaced)
  if (isPlaced) {
    await waitFor(() =>
      expect(store.getState().user.wallet?.currentBalance).toBe(money()),
    )
  }
})

test('an accepted entry is among the player’s, also when it can’t be read again', async () => {
  const {press} = await review()
  // The read of the single entry fails for good, so the store must get the entry in another way.
  server.backend.faults.add({path: '*/entry/*', status: 500, times: 0})
  await press()
  expect(store.getState().entries['entry-1']?.status).toBe('open')
})

test.each([
  ['open', 'success'],
  ['rejected', 'error'],
] as const)(
  'an entry that is %s only later stands so in the lists, its fee is right, and it is told',
  async (status, type) => {
    const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    const {press, told} = await review()
    // The decision takes 400 ms, longer than the looks after 30 and 15 ms, so the press ends first
    // and the outcome comes later.
    Object.assign(fantasy().outcomes, {settleAfterMs: 400, entries: status})
    await press()
    expect(told).toEqual([`${PENDING} entry-1`])
    await waitFor(() =>
      expect(store.getState().entries['entry-1']?.status).toBe(status),
    )
    await waitFor(() =>
      expect(store.getState().user.wallet?.currentBalance).toBe(money()),
    )
    // Exactly one alert. A second look that told the same outcome again would make the list
    // longer.
    expect(tell.mock.calls).toEqual([[expect.objectContaining({type})]])
  },
)

test('picks that are made while an entry is on its way stay', async () => {
  const {result} = await review()
  // Leaves 300 ms between the booking and the first look, in which the new pick is made.
  lookAfter(300)
  let placing: Promise<void> | undefined
  act(() => {
    placing = result.current.verifyAndSubmitEntry()
  })
  // Only when the entry is booked may the next pick come, or it could become part of it.
  await waitFor(() => expect(placed()).toHaveLength(1))
  const other = {questionId: 'holt', choiceId: 'over'}
  act(() => {
    store.dispatch(addSelection({...contest, ...other}))
    store.dispatch(addPrizeData({...contest, rawMultipliers: prizesPerGroup}))
  })
  await act(() => placing!)
  const left = store.getState().pickEm[getContestKey(contest)]
  // The two picks that were entered are gone and the later one is kept, so clearing goes by pick
  // and not by contest.
  expect(left?.selections).toEqual({holt: 'over'})
  // The quote was for all of them.
  expect(left?.rawMultipliers).toBeUndefined()
})

test('an earlier entry with the same picks is not taken for a lost one', async () => {
  const {press, told} = await review()
  // The first entry stays undecided for the whole test, so it is still running at the second
  // press.
  fantasy().outcomes.settleAfterMs = 60_000
  await press()
  // The server can't say what there is before the second one.
  server.backend.faults.add({path: LIVE, status: 500, times: 1})
  // The second request never arrives. Since the app couldn't read beforehand what was there, it
  // might take entry-1 for it.
  server.backend.faults.add({...NEVER_SENT, times: 1})
  await press()
  expect(told).toEqual([`${PENDING} entry-1`, UNCONFIRMED])
  expect(placed()).toHaveLength(1)
})

/** The same entry, past the app's books. */
const enterDirectly = () =>
  services.contestService.createContestEntry({
    contestId,
    groupIds: [groupId],
    selections: formatSelections(selections),
    entryFee: 1000,
    xpointToken: 'there',
    prizeType: 'default',
    prizesPerGroup,
  })

test('what another phone has entered is not taken for a lost entry', async () => {
  const {press, told} = await review()
  // This entry is there before the press, so it can't be the one that the press sends and loses.
  await enterDirectly()
  server.backend.faults.add({...NEVER_SENT, times: 1})
  await press()
  expect(told).toEqual([UNCONFIRMED])
})

test('a lost entry that comes late is found by the next press, which pays nothing', async () => {
  const ask = jest.spyOn(LibrarySetup.getInstance(), 'showPopup')
  const {press, told} = await review()
  // Pushes the same words for whatever alert comes, since the found entry may be told by an alert
  // or by the press itself.
  jest
    .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    .mockImplementation(() => told.push('success entry-1'))
  lookAfter(10, 60)
  server.backend.faults.add({...NEVER_SENT, times: 1})
  await press()
  // Cleared so that the looks counted next are those made after the press had ended.
  server.backend.requests.clear()
  // The next look that nobody asked for is some time away then.
  await waitFor(() => expect(server.asked(LIVE).length).toBeGreaterThan(1))
  // Stands for the lost request arriving late, with the same picks and the same fee.
  await enterDirectly()
  await press()
  expect(told).toEqual([UNCONFIRMED, 'success entry-1'])
  // Still one entry, so the second press has found it and not paid for another.
  expect([placed().length, picks()]).toEqual([1, 0])
  expect(ask).not.toHaveBeenCalled()
})

test('a lost entry that comes late is told of by itself', async () => {
  const {press, told} = await review()
  jest
    .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    .mockImplementation(({i18nKey}) => told.push(String(i18nKey)))
  // The booking comes after 400 ms, when the press has long given up. Only a later look can find
  // it.
  server.backend.faults.add({path: CREATE, workLater: 400, times: 1})
  await press()
  expect(told).toEqual([UNCONFIRMED])
  await waitFor(() =>
    expect(told).toEqual([UNCONFIRMED, 'pickSelection.earlierMessage']),
  )
  expect(picks()).toBe(0)
})

test('a lost entry that ended before the player came back was placed after all', async () => {
  const {press, told} = await review()
  server.backend.faults.add({...LOST, times: 1})
  hideEntries()
  await press()
  jest
    .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    .mockImplementation(({i18nKey}) => told.push(String(i18nKey)))
  // A closed entry is no longer a running one, so it has to be recognised although it has ended.
  fantasy().entries.get('entry-1')!.status = 'closed'
  // The looks can succeed again from here on. Without this the record would stay unconfirmed.
  server.backend.faults.clear()
  // Ten minutes pass for the app without any waiting. The real time still moves on underneath.
  jest.spyOn(clock, 'now').mockImplementation(() => Date.now() + 600_000)
  await followEntries()
  expect(told).toEqual([UNCONFIRMED, 'pickSelection.earlierMessage'])
})

test('a lost pick’em entry holds up no spin with the same picks', async () => {
  const {press} = await review()
  server.backend.faults.add({...NEVER_SENT, times: 1})
  await press()
  // The same contest, picks and fee, but shown as a wheel. The lost entry of the other kind must
  // not make this press ask first.
  const wheel = renderUseCase(() =>
    useVerifyAndSubmitEntry({
      ...{contestId, contestRenderType: 'wheels', contestType: 'multiLine'},
      ...{selections, entryFee: new Decimal(1000), prizesPerGroup},
    }),
  )
  await act(() => wheel.result.current.verifyAndSubmitEntry())
  // One request was lost and one belongs to the spin, so the spin was sent at once.
  expect(server.asked(CREATE)).toHaveLength(2)
})

test('while a lost entry isn’t there, the player is asked before another one is placed', async () => {
  // The popup isn't shown but its properties are recorded, so the test can press its button.
  const ask = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue()
  const {press, told} = await review()
  server.backend.faults.add({...NEVER_SENT, times: 1})
  await press()
  await press()
  // The second press has neither told nor placed anything. It waits for the player's answer.
  expect([told, placed().length]).toEqual([[UNCONFIRMED], 0])

  const [{passProps}] = ask.mock.lastCall!
  const {buttons} = passProps as PopupOptions
  // The second button is the one that places another entry in spite of the lost one.
  await act(async () => buttons?.[1]?.onPress?.())
  expect(told).toEqual([UNCONFIRMED, 'success entry-1'])
})

test('a refusal is told once, though nobody could tell at first whether it was booked', async () => {
  const {press, told} = await review()
  const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const refusal = {path: CREATE, status: 400, code: 'contest.134', times: 1}
  // The refusal itself arrives, but the looks that could confirm that nothing was booked fail.
  server.backend.faults.add(refusal)
  hideEntries()
  await press()
  expect(told).toEqual(['error contest.134'])
  // The record is kept although the refusal has been told, and goes away only when a look
  // succeeds.
  expect(await sentEntries.list()).toHaveLength(1)
  server.backend.faults.clear()
  await waitFor(async () => expect(await sentEntries.list()).toEqual([]))
  // Closing the record later must not bring the same refusal a second time.
  expect(tell).not.toHaveBeenCalled()
})

test.each([
  ['open', ['pickSelection.twiceMessage']],
  ['rejected', []],
] as const)(
  'a second one that the browser has sent by itself is told when it is %s',
  async (status, alerts) => {
    const {press, told} = await review()
    jest
      .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
      .mockImplementation(({i18nKey}) => told.push(String(i18nKey)))
    const {contestService} = services
    // Bound before the spy takes its place. Otherwise the replacement would call itself.
    const create = contestService.createContestEntry.bind(contestService)
    jest
      .spyOn(contestService, 'createContestEntry')
      .mockImplementation(async entry => {
        const {outcomes} = fantasy()
        Object.assign(outcomes, {settleAfterMs: 0, entries: status})
        // The first of the two is booked and its answer thrown away, as when a browser repeats a
        // request. The app only hears of the second.
        await create(entry)
        const answer = await create(entry)
        // Set back before the answer is handed on, as entry-2 is to succeed in both rows.
        outcomes.entries = 'open'
        return answer
      })
    await press()
    // What comes last lies on top.
    expect(told).toEqual(['success entry-2', ...alerts])
  },
)

test.each([
  ['', 'multiLine', ['pickSelection.successMessage']],
  [', unless a wheel shows it', 'wheels', []],
] as const)(
  'once an entry is accepted, the success takes the place of the warning%s',
  async (_, contestRenderType, alerts) => {
    const {press, told} = await review({contestRenderType})
    // Two undecided reads outlast the press, so it ends with the warning that the later success
    // has to replace.
    fantasy().outcomes.entryReads = ['pending', 'pending']
    await press()
    expect(told).toEqual([`${PENDING} entry-1`])

    // Set in both rows, so the open wheel alone silences nothing. The entry also has to be one of
    // a wheel.
    store.dispatch(setViewingWheel({viewingWheel: true}))
    const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    const dismiss = jest.spyOn(Navigation, 'dismissOverlay')
    // Only one of two looks tells it.
    await Promise.all([followEntries(), followEntries()])
    expect(tell.mock.calls.map(([{i18nKey}]) => i18nKey)).toEqual(alerts)
    // The warning is found by the entry's id, so a warning about another entry would stay.
    expect(dismiss).toHaveBeenCalledWith('@nagAlerts/entry-1')
    // The callbacks of the press have told their part and must not be called again.
    expect(told).toHaveLength(1)
  },
)

test('what comes while the player looks at another app is told on their return', async () => {
  const {press} = await review()
  fantasy().outcomes.entryReads = ['pending', 'pending']
  await press()
  const tell = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  const phase = jest.spyOn(appState, 'current').mockReturnValue('background')
  const watch = jest.spyOn(appState, 'onChange')
  // Not awaited yet, as it can't end while the app is in the background.
  const following = followMoney()
  await sleep(100)
  expect(tell).not.toHaveBeenCalled()
  // It rests until then.
  expect(watch.mock.calls.length).toBeLessThan(10)
  // The app has to count as active again before the listeners are called, in case they look at the
  // state themselves.
  phase.mockRestore()
  // The spy kept each listener that was registered, so the test can play the return itself.
  for (const [hear] of watch.mock.calls) hear('active')
  await following
  expect(tell).toHaveBeenCalledTimes(1)
})

test('what a look brings too late may be a newer entry, and is not taken for a lost one', async () => {
  await review()
  // Makes the record of a sent entry by hand. Nothing is sent and no other entry is noted, so only
  // the time of the answer speaks against a match.
  const lost = await sentEntries.open({
    ...{...contest, contestType: 'multiLine', prizeType: 'default'},
    ...{selections, entryFee: 1000, others: []},
  })
  await enterDirectly()
  // Read while the timers are real, so that the late answer can be made of true entries.
  const entries = await readBooked()
  jest.useFakeTimers()
  // The answer takes 6 seconds, and moving the timers on by 7 lets it arrive.
  jest
    .spyOn(services.clientBackendService, 'getLiveEntries')
    .mockImplementation(() => sleep(6000).then(() => ({entries})))
  const looking = followEntries()
  await jest.advanceTimersByTimeAsync(7000)
  await looking
  jest.useRealTimers()
  // The entry has the same picks and fee, yet the record stays open because the answer was too old
  // to prove anything.
  expect(await sentEntries.list()).toEqual([lost])
})

test('a press that finds a lost entry tells of it, though the next looks fail', async () => {
  const {press, told} = await review()
  fantasy().outcomes.settleAfterMs = 60_000
  // Only the press looks again.
  lookAfter(30, 600)
  server.backend.faults.add({...LOST, times: 1})
  hideEntries()
  await press()
  server.backend.faults.clear()
  // The first read of the decision passes and the ones after it fail, so these two have to be
  // added in this order.
  server.backend.faults.add({path: DECISION, times: 1})
  server.backend.faults.add({path: DECISION, status: 500, times: 0})
  await press()
  expect(told).toEqual([UNCONFIRMED, `${PENDING} entry-1`])
})

test('an entry that waits for its turn is not paid by whoever is there then', async () => {
  // The second player gets money and a verified account, so that neither can be the reason why
  // nothing is sent.
  fantasy().wallets.set('player-2', {...wallet(), transactions: []})
  server.accounts.accounts.get('player-2')!.verification.verified = true
  const {result} = await review()
  // The promise replaces this with its own resolve as soon as it is made.
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  // Takes the turn for this contest and keeps it until release is called, so the press has to
  // queue.
  const turn = sentEntries.alone(contestId, () => held)
  // Set after the test has taken its own turn, so the call that is waited for is that of the
  // press.
  const wait = jest.spyOn(sentEntries, 'alone')
  act(() => void result.current.verifyAndSubmitEntry())
  await waitFor(() => expect(wait).toHaveBeenCalled())
  await server.signIn('rookie')
  release()
  await turn
  // An empty turn at the end of the queue. When it has run, the turn of the press is over too, and
  // a request would have been seen.
  await sentEntries.alone(contestId, async () => {})
  expect(server.asked(CREATE)).toEqual([])
})

test('two presses pay once, even from two screens', async () => {
  const {result, told} = await review()
  lookAfter(300)
  // The second screen has its own listener, so its refusal can be told from the messages of the
  // first.
  const refused = jest.fn()
  const other = renderUseCase(() =>
    useVerifyAndSubmitEntry({
      ...contest,
      contestType: 'multiLine',
      selections,
      entryFee: new Decimal(1000),
      prizesPerGroup,
      onError: refused,
    }),
  )
  const presses: Promise<void>[] = []
  const pressOn = (screen: typeof result) =>
    act(() => void presses.push(screen.current.verifyAndSubmitEntry()))
  pressOn(result)
  // A repeated press on the same screen is dropped without a message, while one from another
  // screen gets an error.
  pressOn(result)
  // The first entry is booked but still waits 300 ms for its look, so the other screen presses in
  // the middle of it.
  await waitFor(() => expect(placed()).toHaveLength(1))
  pressOn(other.result)
  await act(() => Promise.all(presses))
  expect(told).toEqual(['success entry-1'])
  expect(refused).toHaveBeenCalledWith({
    error: expect.objectContaining({errorCode: 'localErrors.entryUnderWay'}),
  })
  expect(server.asked(CREATE)).toHaveLength(1)
})

test('a press stays busy until the player sees what came of it', async () => {
  await review()
  let show = () => {}
  // The promise stays open until the test calls show, like a screen that takes its time to appear.
  const onSuccess = jest.fn(() => new Promise<void>(shown => (show = shown)))
  const {result} = renderUseCase(() =>
    useVerifyAndSubmitEntry({
      ...contest,
      contestType: 'multiLine',
      selections,
      entryFee: new Decimal(1000),
      prizesPerGroup,
      onSuccess,
    }),
  )
  act(() => void result.current.verifyAndSubmitEntry())
  await waitFor(() => expect(onSuccess).toHaveBeenCalled())
  // Returns without placing anything, as the first press isn't over.
  await act(() => result.current.verifyAndSubmitEntry())
  expect([result.current.isLoading, placed().length]).toEqual([true, 1])
  // Only when the promise from onSuccess is resolved does the hook stop loading.
  await act(async () => show())
  expect(result.current.isLoading).toBe(false)
})

// Each row makes one of the checks before payment also close the screen, so the player is gone
// when the check succeeds.
test.each<[string, (leave: () => void) => unknown]>([
  [
    'money',
    leave =>
      jest
        .spyOn(services.walletService, 'checkSufficientFunds')
        .mockImplementation(async () => {
          leave()
          return {sufficientFunds: true}
        }),
  ],
  [
    'place',
    leave =>
      jest.spyOn(permissions, 'check').mockImplementation(async () => {
        leave()
        return 'granted'
      }),
  ],
])(
  'a player who goes back while their %s is checked pays nothing',
  async (_, during) => {
    const {result, told, close} = await review()
    // The replacement goes in after review, so only the check of the press can close the screen.
    during(close)
    let placing: Promise<void> | undefined
    act(() => {
      placing = result.current.verifyAndSubmitEntry()
    })
    await placing
    expect([told, placed().length]).toEqual([[], 0])
  },
)

test('a press pays nothing once a lost one turns out to have entered its picks', async () => {
  const {result, told} = await review()
  jest
    .spyOn(services.walletService, 'checkSufficientFunds')
    .mockImplementation(async () => {
      // Clears the picks as a found entry would do. The 10 ms give the hook time to render without
      // them before the check ends.
      clearEnteredPicks({...contest, selections})
      await sleep(10)
      return {sufficientFunds: true}
    })
  let placing: Promise<void> | undefined
  act(() => {
    placing = result.current.verifyAndSubmitEntry()
  })
  await placing
  // The press began with two picks, but they are gone when it is time to pay, so it ends silently.
  expect([told, placed().length]).toEqual([[], 0])
})

test('the answer for a player who has signed out changes nothing', async () => {
  const {result, told} = await review()
  // Keeps the press waiting after the booking, so that the sign-out falls in between.
  lookAfter(300)
  let placing: Promise<void> | undefined
  act(() => {
    placing = result.current.verifyAndSubmitEntry()
  })
  await waitFor(() => expect(placed()).toHaveLength(1))
  act(() => void store.dispatch(resetAllStateAction()))
  await act(() => placing!)
  expect(told).toEqual([])
  const {settings, entries} = store.getState()
  // The store is as empty as the reset left it, so the late answer wrote nothing into it.
  expect([settings.hasPlayed, entries]).toEqual([null, {}])
  // They are told when they are back.
  expect(await sentEntries.list()).toHaveLength(1)
})

test('the identity screen goes on with the newest press only', async () => {
  // This player has money but no verified identity, so each press ends at the identity screen.
  fantasy().wallets.set('player-2', {...wallet(), transactions: []})
  const open = jest.spyOn(LibrarySetup.getInstance(), 'openModalV2')
  const {press, told, result} = await review({}, 'rookie')
  await press()
  await press()
  // Waiting for the identity screen doesn't count as loading, so a further press is possible.
  expect(result.current.isLoading).toBe(false)
  server.accounts.accounts.get('player-2')!.verification.verified = true
  // Every press has opened the screen with its own way to go on. The test keeps both.
  const [first, second] = open.mock.calls.map(
    ([{props}]) => (props as {onSuccess: () => Promise<void>}).onSuccess,
  )
  // The older one does nothing, or two entries would be paid after a single check.
  await act(() => first!())
  expect(told).toEqual([])
  await act(() => second!())
  expect(told).toEqual(['success entry-1'])
})

// Each row has a name, options for the hook, what to prepare and the message of a single press. An
// empty list means that the press ends without calling back.
test.each<[string, Partial<PaidEntry>, () => unknown, string[]]>([
  ['no fee', {entryFee: null}, () => {}, []],
  ['a squad without its quote', {contestType: 'squad'}, () => {}, []],
  ['picks without their quote', {prizesPerGroup: undefined}, () => {}, []],
  ['too much', {entryFee: new Decimal(1e7)}, () => {}, ['funds']],
  [
    'a device that is offline',
    {},
    () => jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: false}),
    ['error localErrors.noConnection'],
  ],
  [
    'a forbidden place',
    {},
    () => {
      desk.answers['xpoint.status'] = 'DENIED'
    },
    [],
  ],
])(
  '%s places nothing, and the next press counts',
  async (_, options, prepare, outcome) => {
    const {press, told} = await review(options)
    prepare()
    // Pressed twice and told twice, which shows that a press that places nothing doesn't leave the
    // hook busy.
    await press()
    await press()
    expect(told).toEqual([...outcome, ...outcome])
    expect(placed()).toEqual([])
  },
)

test('whose money was spent elsewhere sees what is left', async () => {
  const {press, told} = await review()
  // Changed after review, so the app still shows the old balance. The fee of 1000 is more than the
  // 300 that are left.
  Object.assign(wallet(), {cash: 300, unplayed: 0, bonus: 0})
  await press()
  expect(told).toEqual(['funds'])
  await waitFor(() =>
    expect(store.getState().user.wallet?.currentBalance).toBe(300),
  )
})

test('what the host is told is the balance from before the entry', async () => {
  const success = jest.spyOn(LibrarySetup.getInstance(), 'onSubmitEntrySuccess')
  const {press} = await review()
  // The 7 exists only in the store and not in the backend's wallet. The host gets it only if the
  // balance is taken before the wallet is read again.
  store.dispatch({type: 'user/setUserBalance', payload: {currentBalance: 7}})
  await press()
  expect(success).toHaveBeenCalledWith(
    expect.objectContaining({currentBalance: 7, entryFee: new Decimal(1000)}),
  )
})
