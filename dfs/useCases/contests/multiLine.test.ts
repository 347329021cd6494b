/*
 * Exercises the multi-line contest hooks together against a local backend and the app's store:
 * loading, picking, quoting, taking back and locking. Most tests start with board, which signs in,
 * renders the hooks side by side and waits for the contest. Picks are then made through the hook
 * and looked up in the store with picks. Faults, spies and changes to the backend's world bring
 * about failures, late answers and suspended questions.
 */
import {takeBackPicks} from '@dfs/contests/takeBackPicks'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {picksOf} from '@dfs/store/selectors/picks'
import {clearPrizeData, removeSelection} from '@dfs/store/slices/pickEm'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useGetMultiLineContest} from './useGetMultiLineContest'
import {useGetMultiLineMaxEntryFee} from './useGetMultiLineMaxEntryFee'
import {useGetMultiLineMultipliers} from './useGetMultiLineMultipliers'
import {useMakePickEmSelection} from './useMakePickEmSelection'
import {usePickEmSelectionQualifiers} from './usePickEmSelectionQualifiers'

const server = withLocalBackend()
const contestId = 'contest-pick-em'
const contest = {contestId, contestRenderType: ContestRenderTypes.multiLine}
/**
 * For 'delaney' this gives contest-pick-em-nba-delaney-points.
 */
const questionOf = (athlete: string) => `${contestId}-nba-${athlete}-points`
const PRIZES = '*/entries/prizes'

const setup = LibrarySetup.getInstance()
let nags: unknown[]
// The list of alerts starts empty for each test, and Math.random is fixed at 0 so that whatever
// draws on it does the same in each run.
beforeEach(() => {
  nags = []
  jest.spyOn(Math, 'random').mockReturnValue(0)
  jest
    .spyOn(setup, 'showNagAlert')
    .mockImplementation(({i18nKey}) => nags.push(i18nKey))
})
afterEach(() => jest.restoreAllMocks())

const rowOf = (athlete: string) => ({
  ...contest,
  questionId: questionOf(athlete),
  sportdataKeys: [athlete],
  selectionData: {__typename: 'MultiLinePlayerSectionType', teamId: athlete},
})

async function board() {
  await server.signIn()
  // One render holds all the hooks, so a pick made through one shows in the quote, the fee and the
  // qualifiers of the same result.
  const {result} = renderUseCase(() => ({
    contest: useGetMultiLineContest({contestId}),
    quote: useGetMultiLineMultipliers({contestId}),
    fee: useGetMultiLineMaxEntryFee({contestId}),
    delaney: useMakePickEmSelection(rowOf('delaney')),
    whitlock: useMakePickEmSelection(rowOf('whitlock')),
    ...usePickEmSelectionQualifiers(contest),
  }))
  await waitFor(() => expect(result.current.contest.contest).toBeTruthy())
  // A call for 'delaney' alone picks contest-pick-em-nba-delaney-points-2-over at 1.79. The same
  // call again takes that pick back, and 'under' changes it.
  const pick = (athlete: 'delaney' | 'whitlock', side = 'over') =>
    act(() =>
      result.current[athlete].selectChoice({
        choiceId: `${questionOf(athlete)}-2-${side}`,
        multiplier: side === 'over' ? 1.79 : 1.94,
      }),
    )
  return {result, pick}
}
const picks = () => picksOf(store.getState(), contest)

test('a contest is loading until it is there', async () => {
  await server.signIn()
  // Each render adds an entry, so even one render with neither a loading flag nor a contest fails
  // the test.
  const isKnown: boolean[] = []
  const {result} = renderUseCase(() => {
    const read = useGetMultiLineContest({contestId})
    isKnown.push(read.isLoading || !!read.contest)
    return read
  })
  await waitFor(() => expect(result.current.contest).toBeTruthy())
  expect(isKnown).not.toContain(false)
})

test('a contest whose leagues the server couldn’t make breaks nothing', async () => {
  // The contest comes without sections, which the hook goes through for lock times.
  jest
    .spyOn(services.clientBackendService, 'getMultiLineContest')
    .mockResolvedValue({data: {multiLineContest: {}}} as never)
  const {result} = renderUseCase(() => useGetMultiLineContest({contestId}))
  await waitFor(() =>
    expect(result.current).toMatchObject({contest: {}, isLoading: false}),
  )
})

test('two picks are quoted, each change anew, and fewer have no quote', async () => {
  const {result, pick} = await board()
  pick('delaney')
  // One pick is below the minimum of two, so no request may have gone out yet.
  expect(server.asked(PRIZES)).toEqual([])
  pick('whitlock')
  expect(result.current.validEntry).toBe(true)
  const multiple = () => picks()?.prizeData?.default?.maxMultiple
  await waitFor(() => expect(multiple()).toBe(3.2))
  expect(picks()?.rawMultipliers).toHaveProperty('pelto-everyone')
  expect(await act(() => result.current.fee.getMaxEntryFee())).toBe(10_000)

  // The older quote comes last and must not win.
  server.backend.faults.add({path: PRIZES, delay: 300, times: 1})
  pick('whitlock', 'under')
  pick('whitlock', 'over')
  pick('delaney', 'under')
  await waitFor(() => expect(multiple()).toBe(3.47))
  // 350 ms outlasts the 300 ms delay, so the quote that was held back has had time to arrive and
  // 3.47 must still stand.
  await act(() => new Promise(resolve => setTimeout(resolve, 350)))
  expect(multiple()).toBe(3.47)
  expect(result.current.quote).toMatchObject({isLoading: false, error: null})

  // Whitlock is at 'over' by now, so this takes the pick back. One pick is left, and the quote has
  // to go.
  pick('whitlock')
  expect(picks()).toMatchObject({
    selections: {[questionOf('delaney')]: expect.anything()},
  })
  expect(picks()?.prizeData).toBeUndefined()
})

test('a quote that fails leaves none, until one comes', async () => {
  const {result, pick} = await board()
  // The fault serves one request, the one the second pick sets off, so asking by hand later
  // succeeds.
  server.backend.faults.add({path: PRIZES, status: 500, times: 1})
  pick('delaney')
  pick('whitlock')
  await waitFor(() => expect(result.current.quote.error).toBeTruthy())
  expect(picks()?.prizeData).toBeUndefined()
  await act(() => result.current.quote.getMultiLinePaytables())
  expect(result.current.quote.multipliers?.default).toBeTruthy()
  expect(result.current.quote.error).toBeNull()
})

test('what is quoted for other picks than there are by then is dropped', async () => {
  const {result, pick} = await board()
  pick('delaney')
  pick('whitlock')
  await waitFor(() => expect(picks()?.rawMultipliers).toBeTruthy())
  await act(async () => {
    // Asked with both picks in place and awaited only after one is gone and the quote is cleared,
    // so the answer comes for a set of picks that no longer exists.
    const asking = result.current.quote.getMultiLinePaytables()
    const questionId = questionOf('delaney')
    store.dispatch(removeSelection({...contest, questionId}))
    store.dispatch(clearPrizeData(contest))
    await asking
  })
  expect(picks()?.rawMultipliers).toBeUndefined()
})

test('a question that is suspended leaves the picks, and the player is told', async () => {
  const {pick} = await board()
  pick('delaney')
  pick('whitlock')
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  questions.get(questionOf('delaney'))!.status = 'suspended'
  // The event for another contest must lead to no read, and the two for this one must share a
  // single read. With the first load that makes two requests.
  sseEventEmitter.emit('cbeContestUpdated', {contestId: 'another'})
  sseEventEmitter.emit('cbeContestUpdated', {contestId})
  sseEventEmitter.emit('cbeContestUpdated', {contestId})
  await waitFor(() =>
    expect(Object.keys(picks()?.selections ?? {})).toEqual([
      questionOf('whitlock'),
    ]),
  )
  // Two events, yet the player is told once.
  expect(nags).toEqual(['pickSelection.errors.oneQuestionUnavailable'])
  await waitFor(() =>
    expect(server.asked('*/contests/multiLine/*')).toHaveLength(2),
  )
})

test('a pick that replaces the one that was asked about stays', async () => {
  const {pick} = await board()
  pick('delaney')
  const _id = questionOf('delaney')
  const ask = jest.spyOn(services.contestService, 'getQuestions')
  // The pick changes to 'under' while the question's status is being asked for. The answer was
  // meant for 'over', so the new pick must survive it.
  ask.mockImplementationOnce(async () => {
    pick('delaney', 'under')
    return {questions: [{_id, status: 'suspended'}]}
  })
  await act(() => takeBackPicks(contest))
  expect(picks()?.selections).toEqual({[_id]: `${_id}-2-under`})
})

test('a game that is put off after it was picked is counted down to its new start', async () => {
  const {result, pick} = await board()
  pick('delaney')
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  // 9e6 ms is two and a half hours from now.
  const lockTime = new Date(Date.now() + 9e6)
  questions.get(questionOf('delaney'))!.lockTime = lockTime
  await act(() => result.current.contest.fetchContest())
  // The new lock time is merged in beside the teamId that was stored with the pick.
  expect(picks()?.selectionsData).toMatchObject({
    [questionOf('delaney')]: {teamId: 'delaney', lockTime: lockTime.toJSON()},
  })
})

test('a pick locks in time, though no live event tells', async () => {
  const {questions} = server.backend.world.fantasy.contests.get(contestId)!
  // Set before the board loads, so the contest is first read with this lock time and the moment
  // passes while the test waits.
  const lockTime = new Date(Date.now() + 1500)
  for (const question of questions.values()) {
    if (question.id.includes('delaney')) question.lockTime = lockTime
  }
  const {result, pick} = await board()
  const offered = () => JSON.stringify(result.current.contest.contest)
  pick('delaney')
  expect(offered()).toContain(questionOf('delaney'))
  await waitFor(() => expect(offered()).not.toContain(questionOf('delaney')))
  await waitFor(() => expect(picks()?.selections).toEqual({}))
})

test('whoever is signed out is shown the rules instead', async () => {
  const open = jest.spyOn(setup, 'openModalV2')
  const {pick} = await board()
  // The board is loaded while signed in and the state is reset afterwards, so the pick meets a
  // store without an access token.
  act(() => void store.dispatch(resetAllStateAction()))
  pick('delaney')
  expect(open.mock.calls).toEqual([
    [expect.objectContaining({screen: '@multiLine/rules', props: {contestId}})],
  ])
  expect(picks()?.selections).toBeUndefined()
})
