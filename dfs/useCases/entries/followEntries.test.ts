/*
 * Checks that the entries in the store follow the server through live events, refreshes, failed
 * reads and late answers. Most tests start with follow, which signs in, renders the hooks
 * together, loads the entries and forgets the requests made so far. They then change an entry in
 * the backend's world, emit an event or add a fault, and look at the store or at the paths that
 * were asked for. The change has to come before the event, since the event only makes the app read
 * again.
 */
import {EntryTypes} from '@dfs/enums/entries'
import {store} from '@dfs/store'
import {setEntry} from '@dfs/store/slices/entries'
import {sleep} from '@platform/async/timing'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {session} from '@platform/session'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useMissedReads} from '../signals/useMissedReads'
import {useLoadAppData} from '../startUp/useLoadAppData'
import {withLocalBackend} from '../testing/localBackend'
import {useEntryHistory} from './useEntryHistory'
import {useFetchEntries} from './useFetchEntries'
import {useRealtimeEntries} from './useRealtimeEntries'

const server = withLocalBackend()
// Whatever draws on Math.random gets 0 here, so that no chance enters the tests.
beforeEach(() => jest.spyOn(Math, 'random').mockReturnValue(0))
afterEach(() => jest.restoreAllMocks())

/** Live events are gathered for half a second. */
const settled = () => act(() => sleep(800))
const entries = () => Object.values(store.getState().entries)

/** Own entries: one open with three picks, two active of two contests. */
async function follow() {
  await server.signIn()
  const {result} = renderUseCase(() => {
    useMissedReads()
    useRealtimeEntries()
    return useFetchEntries()
  })
  await act(() => result.current.fetchEntries())
  // From here on the list of requests holds only what a test itself has caused.
  server.backend.requests.clear()
  const open = entries().find(({status}) => status === 'open')!
  // The contest is named because there are active entries of two contests.
  const active = entries().find(
    ({status, contestId}) =>
      status === 'active' && contestId === 'contest-pick-em',
  )!
  // The question of the first pick is enough to address an entry. One without picks gives an empty
  // id.
  const questionOf = (entry: typeof open) =>
    entry.selections?.[0]?.question?._id ?? ''
  return {open, active, questionOf, result}
}
/**
 * The last part of the path is the entry's id, so '/entry/abc' counts as 'abc'.
 */
const reloaded = () =>
  server.asked('*/entry/*').map(request => request.split('/').at(-1))

test('only the entries that may have changed are read again, once for a burst', async () => {
  const {open, active, questionOf} = await follow()
  const contestId = 'contest-pick-em'
  const tell = (questionId: string, ...potentialNewEntryStatuses: string[]) =>
    sseEventEmitter.emit('entriesStatusesUpdated', {
      contestId,
      questionId,
      potentialNewEntryStatuses,
    })
  // None of these three is a reason to read: the active entry is active already, the open one
  // isn't read for 'closed', and the last question is in no own entry.
  tell(questionOf(active), 'active')
  tell(questionOf(open), 'closed')
  tell('nobody picked it', 'closed')
  await settled()
  expect(reloaded()).toEqual([])

  // Now each entry is told a status that it can move on to, from open to active and from active to
  // closed.
  tell(questionOf(open), 'active')
  tell(questionOf(active), 'closed')
  const changedQuestionIds = active.selections!.map(
    ({question}) => question!._id!,
  )
  // With a single question the next event would be no burst, and the test would prove nothing.
  expect(changedQuestionIds.length).toBeGreaterThan(1)
  // Names the active entry once more, through several of its questions. It still may be read only
  // once.
  sseEventEmitter.emit('leaderboardCreatedEvent', {
    contestId,
    changedQuestionIds,
  })
  await settled()
  // Sorted, as the order of the reads doesn't matter. Repeated ids would make the list too long.
  expect(reloaded().sort()).toEqual([open._id, active._id].sort())

  server.backend.requests.clear()
  sseEventEmitter.emit('contestStatusUpdated', {contestId: open.contestId!})
  await waitFor(() => expect(reloaded()).toContain(open._id))
  // No entry has ended, so the history has no reason to load again.
  expect(store.getState().ui.refreshHistoryTrigger).toBe(false)
})

test('an entry that has ended is shown so, though the first read after the event gets lost', async () => {
  const {active, questionOf} = await follow()
  // The trigger is a flag that flips with each refresh, so a test compares it with its earlier
  // value and not with true.
  const hadRefreshed = store.getState().ui.refreshHistoryTrigger
  server.backend.world.fantasy.entries.get(active._id)!.status = 'closed'
  // Only the first read fails, so the closed status can reach the store only through another try.
  server.backend.faults.add({path: '*/entry/*', status: 500, times: 1})
  sseEventEmitter.emit('entriesStatusesUpdated', {
    contestId: active.contestId!,
    questionId: questionOf(active),
    potentialNewEntryStatuses: ['closed'],
  })
  await waitFor(() =>
    expect(store.getState()).toMatchObject({
      entries: {[active._id]: {status: 'closed'}},
      ui: {refreshHistoryTrigger: !hadRefreshed},
      user: {wallet: {currentBalance: expect.any(Number)}},
    }),
  )
})

test.each([
  EntryTypes.multiLine,
  // No list of running entries tells of it.
  EntryTypes.pickEm,
])(
  'a %s entry that ended while the live events were cut off is shown as ended, never as gone',
  async type => {
    const {active} = await follow()
    renderUseCase(useLoadAppData)
    // The loading at start-up must be over before the entry is changed below, or it could write
    // over it.
    await settled()
    // Changes the type in the store only. The backend keeps the entry as it was.
    act(() => void store.dispatch(setEntry({entry: {...active, type}})))
    const hadRefreshed = store.getState().ui.refreshHistoryTrigger
    server.backend.world.fantasy.entries.get(active._id)!.status = 'closed'
    const seen = new Set<string | undefined>()
    // Notes the status after every dispatch. An undefined would mean that the entry was missing
    // for a moment, which the final state couldn't show.
    store.subscribe(() =>
      seen.add(store.getState().entries[active._id]?.status),
    )
    sseEventEmitter.emit('reopened')
    await waitFor(() =>
      expect(store.getState()).toMatchObject({
        entries: {[active._id]: {status: 'closed'}},
        ui: {refreshHistoryTrigger: !hadRefreshed},
      }),
    )
    expect(seen).not.toContain(undefined)
  },
)

test('a refresh forgets only entries of the types that were asked for', async () => {
  const {result, open} = await follow()
  const hadRefreshed = store.getState().ui.refreshHistoryTrigger
  const free = {_id: 'free', type: EntryTypes.pickEm}
  // The backend knows neither of the two. One has the pick'em type and the other the type of the
  // open entry, so only the type can decide which one is dropped.
  act(() => {
    const entriesMap = {free, gone: {...open, _id: 'gone'}}
    store.dispatch({type: 'entries/setEntries', payload: {entriesMap}})
  })
  await act(() => result.current.fetchEntries())
  await waitFor(() =>
    expect(store.getState().ui.refreshHistoryTrigger).toBe(!hadRefreshed),
  )
  const {free: kept, gone} = store.getState().entries
  expect([kept, gone]).toEqual([free, undefined])
})

test('the history grows without gaps, and a page that failed comes later', async () => {
  await server.signIn()
  // One entry per page, so the three entries of the history make three pages.
  const {result} = renderUseCase(() => useEntryHistory({count: 1}))
  const ids = () => result.current.entries.map(({_id}) => _id)
  await waitFor(() => expect(ids()).toHaveLength(1))
  expect(result.current).toMatchObject({hasMoreResults: true, totalPages: 3})

  // The second page fails once. The first one stays, the error shows, and the page then arrives
  // without another call of readMore.
  server.backend.faults.add({path: '*/history', status: 500, times: 1})
  act(() => result.current.readMore())
  await waitFor(() => expect(result.current.error).toBeTruthy())
  expect(ids()).toHaveLength(1)
  await waitFor(() => expect(ids()).toHaveLength(2))
  act(() => result.current.readMore())
  await waitFor(() => expect(ids()).toHaveLength(3))
  // Three different ids, so no page was added twice.
  expect(new Set(ids()).size).toBe(3)
  expect(result.current).toMatchObject({hasMoreResults: false, error: null})

  act(() => void session.end())
  await waitFor(() => expect(ids()).toEqual([]))
})

test('an answer that comes late doesn’t undo a newer one', async () => {
  const {open, active, result} = await follow()
  const world = server.backend.world.fantasy.entries
  const ids = {entryId: active._id, contestId: active.contestId!}
  // The backend reads the entry at once but holds its answer back for 200 ms, so the answer still
  // has the old status.
  const late = {afterWork: true, delay: 200, times: 1}
  server.backend.faults.add({path: '*/entry/*', ...late})
  server.backend.faults.add({path: '*/live', ...late})

  await act(async () => {
    const slow = [result.current.fetchEntry(ids), result.current.fetchEntries()]
    // After 80 ms both slow requests have been worked on, but neither has been answered. The
    // status changes in between, and the quick read brings 'closed'.
    await new Promise(resolve => setTimeout(resolve, 80))
    world.get(active._id)!.status = 'closed'
    await result.current.fetchEntry(ids)
    // The slow answers arrive last and still say 'active', which must not replace the newer
    // status.
    await Promise.all(slow)
  })
  expect(store.getState().entries).toMatchObject({
    [active._id]: {status: 'closed'},
    [open._id]: {status: 'open'},
  })
})
