/*
 * Checks what happens between paying for a wheel entry and seeing its spin. The first tests hand
 * made-up outcomes straight to the callbacks of useSpinEntry and watch for a spin, an alert or a
 * closed modal. The later ones drive useSpinPage against a local backend, changing the store or
 * the contest between presses. Alerts are caught in one shared list, which is emptied before each
 * test.
 */
import {takeBackPicks} from '@dfs/contests/takeBackPicks'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {selectPickEmSelections} from '@dfs/store/selectors'
import {
  addChoiceMultipliers,
  addPrizeData,
  addSelection,
} from '@dfs/store/slices/pickEm'
import {renderInModal} from '@dfs/useCases/entries/testing/renderInModal'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {start} from '@platform/async/start'
import {permissions} from '@platform/permissions'
import {act, waitFor} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {WHEEL} from '../../local-backend/fantasy/contests/wheel'
import {useSpinPage} from './spin/useSpinPage'
import {useSpinEntry} from './useSpinEntry'

const server = withLocalBackend()
const contestId = 'contest-rondel'
const contest = {contestId, contestRenderType: 'wheels'} as const
/**
 * Maps each question to the chosen answer, for example contest-rondel-nba-delaney-points to the
 * same id with -2-over at its end.
 */
const rawSelections = Object.fromEntries(
  ['delaney', 'whitlock'].map(athlete => {
    const id = `${contestId}-nba-${athlete}-points`
    return [id, `${id}-2-over`]
  }),
)

/**
 * Puts the picks of rawSelections into the store as well, for the tests that check what becomes of
 * them there.
 */
function pick(): void {
  for (const [questionId, choiceId] of Object.entries(rawSelections)) {
    store.dispatch(addSelection({...contest, questionId, choiceId}))
    const multipliers = {[choiceId]: 1.8}
    store.dispatch(addChoiceMultipliers({...contest, multipliers}))
  }
}

const alerts: NagAlertOptions[] = []
beforeEach(() => {
  // Emptied in place, since the mock and the tests share this one array.
  alerts.length = 0
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  jest
    .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    .mockImplementation(alert => alerts.push(alert))
})
afterEach(() => jest.restoreAllMocks())

/**
 * What the tests of useSpinEntry have in common; each spreads it and adds its own showSpin. The
 * single segment covers 1 to 100 with boost 2, so the draw of 7 with boost 2 below lands on it.
 */
const press = {
  contestId,
  entrySelections: [],
  rawSelections,
  entryFee: new Decimal(500),
  wheelLayout: [{start: 1, end: 100, boost: 2}],
}
const line = {all: {multiplier: 3}}
const wheels = {rngNumber: 7, boost: 2, prizes: line}
const entry = {
  ...{_id: 'lost', contestId, entryFee: 500},
  prizeData: {group: {prizes: {default: line, wheels}}},
}
const accepted = {is: 'done', success: true, error: null} as const

// The earlier entry cost 500. A press for 500 may show its spin, but one for 5000 would show a
// result for another amount, so the player gets a message instead.
test.each([
  ['the same amount is spun', 500, 1, []],
  ['another amount is named', 5000, 0, ['pickSelection.earlierMessage']],
])('an earlier entry of %s', async (_, fee, spins, told) => {
  const showSpin = jest.fn()
  const {result} = renderUseCase(() =>
    useSpinEntry({...press, entryFee: new Decimal(fee), showSpin}),
  )
  await act(async () =>
    result.current.onSuccess?.({...accepted, entry, isEarlier: true}),
  )
  expect(showSpin).toHaveBeenCalledTimes(spins)
  expect(alerts.map(({i18nKey}) => i18nKey)).toEqual(told)
})

test.each(['onSuccess', 'onPending'] as const)(
  'a press stays busy until its spin covers the review (%s)',
  async outcome => {
    // Replaced by the promise's resolve function once showSpin is called, so the test decides when
    // the spin covers the review.
    let cover = () => {}
    const showSpin = () => new Promise<void>(covered => (cover = covered))
    const {result} = renderUseCase(() => useSpinEntry({...press, showSpin}))
    const ended = jest.fn()
    // One object serves both callbacks, with an error for onPending; the cast lets it pass for
    // either type.
    const told = {...accepted, error: new Error(), entry, isEarlier: false}
    act(() => {
      const telling = result.current[outcome]?.(told as never)
      start(Promise.resolve(telling).then(ended))
    })
    // An empty act lets the promises under way settle, so that a press which ended too early would
    // show here.
    await act(async () => {})
    expect(ended).not.toHaveBeenCalled()
    await act(async () => cover())
    expect(ended).toHaveBeenCalled()
  },
)

test.each(['onSuccess', 'onPending', 'onError'] as const)(
  'what leads to no spin can’t be paid again (%s)',
  async outcome => {
    const showSpin = jest.fn()
    const closesFor = ['contest.195']
    const {result, isOpen} = renderInModal(() =>
      useSpinEntry({...press, closesFor, showSpin}),
    )
    // Without prizeData there is no draw to match with a segment, so no winner can be found. The
    // error code is the one in closesFor, which matters for onError.
    const lost = {...accepted, entry: {...entry, prizeData: undefined}}
    const told = {...lost, error: {errorCode: closesFor[0]}, isEarlier: false}
    await act(async () => result.current[outcome]?.(told as never))
    expect(isOpen()).toBe(false)
    expect(alerts).toHaveLength(1)
  },
)

test('who leaves as their entry is accepted reads so, and finds no picks to pay for again', async () => {
  const showSpin = jest.fn()
  // The picks have to be in the store beforehand, or finding none at the end would prove nothing.
  pick()
  const {result, close} = renderInModal(() =>
    useSpinEntry({...press, showSpin}),
  )
  // The modal closes before the outcome is told, so the callback runs for a player who has already
  // left.
  close()
  await act(async () =>
    result.current.onSuccess?.({...accepted, entry, isEarlier: false}),
  )
  expect(showSpin).not.toHaveBeenCalled()
  expect(alerts).toMatchObject([{i18nKey: 'pickSelection.successMessage'}])
  expect(selectPickEmSelections(contest)(store.getState())).toBeUndefined()
})

/**
 * The page takes segments that already have a label value; 1 will do, as no test here reads it.
 */
const wheelSegments = WHEEL.map(segment => ({...segment, value: 1}))

/** The first spin, with both picks still there. */
async function openWheel() {
  await server.signIn()
  pick()
  const wheel = renderUseCase(() =>
    useSpinPage({
      ...{componentId: 'spin', contestId, entryId: 'first', rawSelections},
      ...{entryFee: 500, entrySelections: [], wheelSegments},
      ...{winningSegmentIndex: 0, multiplier: 3, potentialPayout: 1500},
    }),
  )
  // The quote isn't there at the first render, and the tests press again right after this.
  await waitFor(() => expect(wheel.result.current.quote).toBeTruthy())
  return wheel
}

test('after the odds have moved, the next press spins for the new ones, unseen until the wheel stops', async () => {
  const {result} = await openWheel()
  // Ends the first spin, so that the next press starts from a wheel at rest.
  act(() => result.current.onSpinEnd())
  const rawMultipliers = {'pelto-everyone': {}}
  act(() => void store.dispatch(addPrizeData({...contest, rawMultipliers})))

  // The backend's live map, so the same variable shows the entries before and after each press.
  const {entries} = server.backend.world.fantasy
  // The first press meets the moved odds: it brings the alert and makes no entry. Only the second
  // one pays.
  await act(() => result.current.spinAgain())
  expect([alerts[0]?.errorCode, entries.has('entry-1')]).toEqual([
    'contest.195',
    false,
  ])
  await act(() => result.current.spinAgain())
  expect(entries.has('entry-1')).toBe(true)
  // The second spin is under way with the drawer shut, so its result stays hidden until the wheel
  // stops.
  expect(result.current).toMatchObject({
    current: {spin: 2},
    isSpinFinished: false,
    showDrawer: false,
  })
})

test('picks that go while the wheel turns are told once they are in view again', async () => {
  const {unmount} = await openWheel()
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  for (const questionId of Object.keys(rawSelections)) {
    questions.get(questionId)!.status = 'locked'
    // Each round locks one question and takes back just that pick, so two separate losses happen
    // during the spin.
    expect(await takeBackPicks(contest)).toBe(1)
  }
  expect(alerts).toEqual([])
  unmount()
  // The array has to match in length too: both losses come in a single alert that counts 2.
  expect(alerts).toMatchObject([{additionalOptions: {numUnavailable: 2}}])
})
