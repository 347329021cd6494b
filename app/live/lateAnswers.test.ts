/*
 * Plays slow answers against newer events, on the real store with a fake clock and mocked
 * managers. The first tests start a thunk without awaiting it, move the clock until its question
 * is out, let a newer event in and then let the old answer arrive. The later ones put their own
 * contestManager into the shared registry and watch how scorings that come close together are
 * joined or read again.
 */
import {heldQuestions} from '@app/loading/heldQuestions'
import {questionUpdated} from '@app/loading/questionUpdated'
import {store} from '@app/store'
import {resetAllStateAction} from '@app/store/rootReducer'
import {setContests} from '@app/store/slices/contests'
import {addQuestions} from '@app/store/slices/questions'
import {setCurrentContestId} from '@app/store/slices/ui'
import {readNow} from '@platform/reads'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import type {GolfQuestion} from '@services/shared/records'
import {
  contestStatusUpdated,
  contestUpdated,
  scoreboardUpdated,
} from './contestEvents'
import {leaderboardCreated} from './leaderboardCreated'

const {dispatch, getState} = store
const ofC = {contestId: 'c'}
const graphQL = jest.fn()
managers.fill({
  configManager: {getCurrentConfig: () => ({})},
  networkingManager: {graphQL},
} as unknown as ManagerRegistry)

/** The server works on its answer while the events go on. */
const answerLate = (data: object) =>
  graphQL.mockImplementationOnce(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return {data}
  })

// The fake clock is in place before the first dispatch, so that the waits of the reads are
// scheduled on it.
beforeEach(() => {
  jest.useFakeTimers()
  dispatch(resetAllStateAction())
  dispatch(setCurrentContestId({currentContestId: 'c'}))
})
afterEach(() => {
  // Runs what is still scheduled before the fake clock goes, so that no waiting read is left over.
  // Timers that these set in turn aren't run, so a repeating one can't loop for ever.
  jest.runOnlyPendingTimers()
  jest.useRealTimers()
})

test('a resolved question stays resolved', async () => {
  const question = {_id: 'q', status: 'available'} as const
  dispatch(addQuestions({questions: [question]}))
  const news = {contestId: 'c', questionId: 'q'}
  answerLate({contests: [{questions: [{...question, title: 'Putt'}]}]})
  // Not awaited: the newer event has to overtake this one. The 1200 ms let the question go out but
  // not its answer, which takes 1000 ms more.
  const early = dispatch(questionUpdated(news))
  await jest.advanceTimersByTimeAsync(1200)
  await dispatch(questionUpdated({...news, newStatus: 'resolved'}))
  await jest.advanceTimersByTimeAsync(1000)
  await early
  // The title is in the late answer alone, so finding it shows that the answer was merged and only
  // its old status was passed over.
  expect(getState().questions.q).toEqual({
    _id: 'q',
    status: 'resolved',
    title: 'Putt',
  })
})

const nothing = () => ({key: undefined, ask: async () => {}})

test.each([
  ['last pass', scoreboardUpdated({...ofC, pass: 2}), {lastScoreboardPass: 2}],
  [
    'status',
    contestStatusUpdated({...ofC, newStatus: 'upcoming'}, nothing),
    {status: 'upcoming'},
  ],
])('a contest’s %s doesn’t go back', async (_, news, expected) => {
  // The late answer repeats this contest, so a final pass of 1 or status of 'shell' would mean
  // that it had won over the event.
  const contest = {_id: 'c', status: 'shell', lastScoreboardPass: 1} as const
  dispatch(setContests({contests: [contest]}))
  answerLate({contests: [contest]})
  const early = dispatch(contestUpdated(ofC))
  await jest.advanceTimersByTimeAsync(1200)
  await dispatch(news)
  await jest.advanceTimersByTimeAsync(1000)
  await early
  expect(getState().contests.c).toMatchObject(expected)
})

test('of two scorings that come together the newer one is read', async () => {
  const getContest = jest.fn(async () => ({contest: {_id: 'c'}}))
  const getContestScoreboards = jest.fn(async () => ({scoreboards: []}))
  const contestManager = {getContest, getContestScoreboards}
  managers.fill({contestManager} as unknown as ManagerRegistry)
  await dispatch(leaderboardCreated({...ofC, pass: 1, scoreboardUpdated: true}))
  await jest.advanceTimersByTimeAsync(400)
  await dispatch(leaderboardCreated({...ofC, pass: 2}))
  await dispatch(leaderboardCreated({...ofC, pass: 3, scoreboardUpdated: true}))
  await jest.advanceTimersByTimeAsync(1200)
  expect(getContest).toHaveBeenCalledTimes(1)
  // All three scorings ask for the contest, but only 1 and 3 for the scoreboards. Each kind is
  // read once, the scoreboards with pass 3.
  expect(getContestScoreboards.mock.calls).toEqual([[{...ofC, pass: 3}]])
})

test('a question that changes once more while it is read is read again', async () => {
  dispatch(addQuestions({questions: [{_id: 'q'} as GolfQuestion]}))
  const getQuestionWithJson = jest.fn(async ({pass}: {pass: number}) => {
    // Longer than the 2000 ms between the scorings, so that pass 2 arrives while the question is
    // still being read for pass 1.
    await new Promise(resolve => setTimeout(resolve, 5000))
    return {question: {_id: 'q', title: `Scoring ${pass}`}}
  })
  const getContest = async () => ({contest: {_id: 'c'}})
  const contestManager = {getContest, getQuestionWithJson}
  managers.fill({contestManager} as unknown as ManagerRegistry)
  for (const pass of [1, 2]) {
    const changedQuestionIds = ['q']
    await dispatch(leaderboardCreated({...ofC, pass, changedQuestionIds}))
    await jest.advanceTimersByTimeAsync(2000)
  }
  await jest.advanceTimersByTimeAsync(10_000)
  expect(getState().questions.q?.title).toBe('Scoring 2')
})

test('what was settled unheard takes no picks any more', async () => {
  const question = {_id: 'q', status: 'available', choices: [{_id: 'a'}]}
  dispatch(addQuestions({questions: [question as GolfQuestion]}))
  const getQuestions = jest.fn(async () => ({
    questions: [{_id: 'q', status: 'resolved'}],
  }))
  const contestManager = {getQuestions}
  managers.fill({contestManager} as unknown as ManagerRegistry)
  await readNow(heldQuestions('over'))
  expect(getQuestions).toHaveBeenCalledWith({
    contestId: 'over',
    questionIds: ['q'],
  })
  // The answer brings no choices and those held stay, since it is merged into the question rather
  // than put in its place.
  expect(getState().questions.q).toEqual({...question, status: 'resolved'})
})
